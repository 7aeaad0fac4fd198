/*
 * Follows chat lines from the server to the chat's column and back. One host is shared by a test's
 * steps: the constructor first silences the people in town, then enters and fetches the model.
 * Lines come in either by a direct push to the players online or by typing and sending on the
 * screen. The tests then read the model's channels or the labels of the column, and wait with
 * RunUntil because the answers arrive later.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class ChatTests : IDisposable
{
    const string Column = "Modules/Chat/Background/ScrollView/Layout";

    readonly ClientHost host = new();
    readonly ChatModel chat;

    /// <summary>Nobody in town speaks before a test wants it.</summary>
    public ChatTests()
    {
        // This has to come before the entry, or somebody in town could speak first and upset the
        // counts of messages.
        LetPeopleTalkAt(int.MaxValue);
        host.Enter("墨白");
        chat = ModelManager.GetModel<ChatModel>();
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The time is set inside the server's world: 0 makes the next remark due at once, int.MaxValue
    /// puts it out of reach.
    /// </summary>
    void LetPeopleTalkAt(int time) => host.Server.World.Do(() => host.Server.World.Part<Chatter.State>().Next = time);

    static ChatMessageValue Said(string name, string msg, int id = 7) => new()
    {
        playerId = id,
        playerName = name,
        msg = msg,
        data = new ChatUserValue { playerId = id, level = 30, power = 12345, heroId = 11001 },
    };

    /// <summary>
    /// The push goes straight to whoever is online and passes by the handling of sent messages, so
    /// names and texts arrive just as the test wrote them.
    /// </summary>
    void Receive(ChatMessageValue message) => host.Server.World.Do(() =>
    {
        foreach (var player in host.Server.World.Online)
            player.Push(110, 1, message);
    });

    /// <summary>
    /// Lines stand in order of arrival, so index 0 is the oldest one still in the column.
    /// </summary>
    Label LineAt(int index) => host.Find(Column).Children[index].Get<UIChatMessageRender>()!.label;

    /// <summary>In the middle of a character as it is printed.</summary>
    void TapCharacter(Label label, int index)
    {
        // World coordinates have their origin in the middle of the screen and half its height as
        // their unit. So (0, 0) becomes the centre of the screen, and (0, 1) becomes (Width / 2,
        // Height).
        var world = Vector2.Transform(label.CharacterAreas(label.Text)[index].Centre, label.Object.ToWorld);
        host.TapAt(world * (Screen.Height / 2f) + new Vector2(Screen.Width, Screen.Height) / 2);
        host.Tick();
    }

    void Type(string input, string text)
    {
        host.Tap("Modules/Chat/Bottom/" + input);
        host.Type(text);
    }

    /// <summary>
    /// Each row holds a name for the failure message, the message and the finished markup. The rows
    /// fix the limits, too: vip 6 gives a mark and vip 5 none, 17 counts as GM2, and the guild id
    /// 99 brings no badge while 3 does.
    /// </summary>
    public static TheoryData<string, ChatMessageValue, string> Lines => new()
    {
        { "plain", Said("甲", "好"), "[url=7][3EACE6]甲[-][/url]说:好" },
        { "marks", new() { playerName = "甲", msg = "好", cname = "2", vip = 6, tname = "茶社", huid = "3" }, " {flag_a} [3CFD00][VIP6][-][8765CC][[茶社][-][3EACE6]甲[-]  {guild_badge_3} 说:好" },
        { "game master", new() { playerName = "甲", msg = "好", vip = 17, huid = "99" }, "[3CFD00][GM2][-][3EACE6]甲[-]说:好" },
        { "no mark", new() { playerName = "甲", msg = "好", vip = 5 }, "[3EACE6]甲[-]说:好" },
        { "from elsewhere", new() { playerName = "甲", msg = "{\"result\":\"好\"}" }, "[3EACE6]甲[-]说:好" },
        { "private", new() { playerName = "甲", msg = "好", channelId = 3 }, "[3EACE6]甲[-][00ff00] 对 [-][3EACE6]你[-]说:好" },
        { "notice", new() { playerName = "甲", msg = "好", isNotice = true, mtime = 9 }, "[ff7a5c]<甲> [-]好" },
        { "colours and faces", Said("甲", "[ff0000]红[-]{smile}"), "[url=7][3EACE6]甲[-][/url]说:[ff0000]红[-]{smile}" },
    };

    /// <summary>
    /// The rows are built when the test runs and not at discovery. They write a bracket that is
    /// meant as text as "[[", which is turned into the label's own form before the comparison.
    /// </summary>
    [Theory]
    [MemberData(nameof(Lines), DisableDiscoveryEnumeration = true)]
    public void ALineSaysWhoSpeaksAndWhat(string kind, ChatMessageValue message, string expected) =>
        Assert.True(expected.Replace("[[", Label.Literal("[")) == new UIChatMessageRender().BuildMessage(message), $"{kind}: {new UIChatMessageRender().BuildMessage(message)}");

    [Fact]
    public void OnlyTheNameAnswersWhateverIsWritten()
    {
        host.OpenModule(ModuleName.Chat);
        // Name and text both carry link tags, line breaks and colours, and the text also has one
        // face that exists and one that doesn't.
        Receive(Said("a|0[url=9]\n", "[url=9]点我[/url]\n[3EACE6]乙[-]说:\r\n{smile}{nothing}"));
        host.RunUntil(() => host.Find(Column).Children.Count == 1);
        var line = LineAt(0);
        // Line breaks have become single spaces and the colour tags are gone, but the link tags
        // stay as readable text. The known face leaves three blanks for its sprite, the unknown
        // one stays as it was written.
        Assert.Equal("a|0[url=9] 说:[url=9]点我[/url] 乙说: \u3000\u00a0\u00a0{nothing}", Label.Strip(line.Text));
        Assert.Equal("smile", line.Object.Children[0].Get<Sprite>()!.Picture);

        // Among the characters shown, 22 lies in the message behind the colon, and 3 lies in the
        // name. The message is tapped first, while no card is open yet.
        TapCharacter(line, 22);
        Assert.Null(host.Root.Find("Modules/Chat/ChatUserPanel(Clone)"));
        TapCharacter(line, 3);
        var card = host.Find("Modules/Chat/ChatUserPanel(Clone)/Form");
        Assert.Equal(("a|0[url=9] ", "Lv. 30", "战斗力 12345"), (Label.Strip(card.Find<Label>("Name")!.Text), card.Find<Label>("Level")!.Text, card.Find<Label>("Power")!.Text));
    }

    [Fact]
    public void PlayersAndPeopleInTownTalkToEachOther()
    {
        host.OpenModule(ModuleName.Chat);
        Type("ChatInput", "大家好");
        host.Tap("Modules/Chat/Bottom/Faces/smile");
        host.Tap("Modules/Chat/Bottom/ButtonSend");
        // With the town silent, the one message in the channel can only be the player's own.
        host.RunUntil(() => chat.GetMessages(ChatChannelType.WORLD)!.Count == 1);
        Assert.Equal("大家好{smile}", chat.GetMessages(ChatChannelType.WORLD)!.Single().msg);
        LetPeopleTalkAt(0);
        host.RunUntil(() => chat.GetMessages(ChatChannelType.WORLD)!.Count == 2);

        var partner = host.Server.World.People.First(person => person.IsAround(host.Clock.GetLocalNow())).Name;
        chat.SetPrivateChat(partner);
        Type("ChatInput", "在吗");
        host.Tap("Modules/Chat/Bottom/ButtonSend");
        // The private channel gets two lines, the player's own and then the partner's answer.
        host.RunUntil(() => chat.GetMessages(ChatChannelType.PRIVATE)!.Count == 2);
        Assert.Equal(["墨白", partner], chat.GetMessages(ChatChannelType.PRIVATE)!.Select(message => message.playerName));
        Assert.Equal(2, host.Find(Column).Children.Count);

        chat.SetPrivateChat("无名");
        Type("ChatInput", "还在吗");
        var isRefused = false;
        // The observer must be there before the tap, or a quick refusal would go unheard. The
        // refused text has to stay in the input.
        chat.AddObserver(ChatEventType.SEND_FAILED, _ => isRefused = true);
        host.Tap("Modules/Chat/Bottom/ButtonSend");
        host.RunUntil(() => isRefused);
        Assert.Equal("还在吗", host.Find("Modules/Chat/Bottom/ChatInput").Get<Input>()!.Text);
    }

    [Fact]
    public void WhoHasChangedHisNameSinceHeSpokeCanBeAnswered()
    {
        using var other = new TestClient(host.Server);
        other.Enter(host.Server, "青禾");
        other.Ask(15, 1, new { channelId = ChatChannelType.WORLD, msg = "有人吗" });
        host.Do(static player => player.World.Players.Single(static one => one.User.nickname == "青禾").Add("6,12092,1"));
        other.Ask(1, 10, new { nickname = "青禾不青" });
        // The private chat still goes to the old name. The server must find the player all the
        // same, and the message comes back with the new name in pname.
        chat.SetPrivateChat("青禾");
        chat.DoSend("有", ChatChannelType.PRIVATE);
        host.RunUntil(() => chat.GetMessages(ChatChannelType.PRIVATE)!.Count == 1);
        Assert.Equal("青禾不青", chat.GetMessages(ChatChannelType.PRIVATE)!.Single().pname);
    }

    [Fact]
    public void TheColumnKeepsThirtyLinesAndShowsTheNewest()
    {
        host.OpenModule(ModuleName.Chat);
        var lines = host.Find(Column).Children;
        for (var i = 1; i <= 31; i++)
            Receive(Said("甲", i.ToString()));
        // The count stays at 30 once the column is full, so the wait looks for the text of the
        // last line. Of 31 lines the first has been dropped, which leaves 2 at the top.
        host.RunUntil(() => lines.Count > 0 && LineAt(lines.Count - 1).Text.EndsWith("31"));
        Assert.Equal(30, lines.Count);
        Assert.EndsWith("说:2", LineAt(0).Text);
        host.Run(0.1f);
        // Somebody in town may have spoken since.
        TapCharacter(Enumerable.Range(0, lines.Count).Select(LineAt).Last(line => line.Text.EndsWith("说:31")), 0);
        Assert.NotNull(host.Root.Find("Modules/Chat/ChatUserPanel(Clone)"));
    }

    [Fact]
    public void WhoIsOnTheBlackListIsNotHeardAlsoNextTime()
    {
        // The name contains a comma, a bar and a percent sign, which must survive being stored.
        // Adding 7 again neither doubles the entry nor changes its name, and 8 is taken off again,
        // so he must be heard.
        chat.AddBlackUser("7", "甲,|%乙");
        chat.AddBlackUser("7", "甲");
        chat.AddBlackUser("8", "丙");
        chat.RemoveBlackUser("8");
        // The blocked line is sent first. Once the second one has arrived, the first would be
        // there, too, if it had been let through.
        Receive(Said("甲", "听不见"));
        Receive(Said("丙", "听得见", 8));
        host.RunUntil(() => chat.GetMessages(ChatChannelType.WORLD)!.Count > 0);
        Assert.Equal("丙", chat.GetMessages(ChatChannelType.WORLD)!.Single().playerName);
        Assert.Equal([("7", "甲,|%乙")], new ChatModel().BlackuserList.Select(user => (user.userid, user.username)));
    }
}
