/*
 * Walks through the friends, mail and bulletin board modules by taps and compares the labels with
 * the state on the server. Each test enters as 墨白 on a ClientHost of its own; where a second
 * person has to act, a TestClient joins the same server and sends requests without a screen. Open,
 * Tap and Text work on paths below Modules/ and let some time run after each step, whereas popups
 * lie outside that folder and are tapped through the host. Several tests change static fields such
 * as FriendModel.ShowType, which outlive the host.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What players do with friends, mails and announcements, by taps.</summary>
public sealed class LetterTests : IDisposable
{
    readonly ClientHost host = new(new HostOptions { Player = "top" });

    /// <summary>
    /// The name matters: another player's letter is addressed to it further down.
    /// </summary>
    public LetterTests() => host.Enter("墨白");

    public void Dispose() => host.Dispose();

    void Open(string module)
    {
        host.OpenModule(module);
        host.Run(0.5f);
    }

    void Tap(string path)
    {
        host.Tap("Modules/" + path);
        host.Run(0.3f);
    }

    /// <summary>
    /// Marks are stripped, so a label that holds "0/100[-]" reads "0/100" here.
    /// </summary>
    string Text(string path) => Label.Strip(host.Find("Modules/" + path).Get<Label>()!.Text);

    [Fact]
    public void StrangersBecomeFriendsWhoCanBeGivenStrengthWrittenToAndRemoved()
    {
        const string list = "Friend/ScrollView/ListContent";
        // Someone friendly is needed, because the test later waits for him to accept by himself,
        // and he must not know the player yet.
        var stranger = host.Server.World.People.First(person => person.IsFriendly && !person.Knows("top"));
        Open(ModuleName.Friend);
        Tap("Friend/Menu/Tab/ToggleTabSmall2");
        Tap("Friend/RecommendCanvas/Input");
        host.Type(stranger.Name);
        Tap("Friend/RecommendCanvas/SearchBtn");
        // Rows are addressed by the name they have at run time, so it is read from the list, and
        // read again after the list was rebuilt.
        var cell = host.Find("Modules/" + list).Children[0].Name;
        Assert.Equal(stranger.Name, Text($"{list}/{cell}/InfoCanvs/Name"));
        Tap($"{list}/{cell}/InviteBtn");
        Tap("Friend/FriendsCanvas/OKBtn");
        Assert.Equal("已申请", host.Find($"Modules/{list}/{cell}/InviteBtn").Get<Button>()!.Text);
        // The acceptance happens on the server without a tap. Only then does the number of friends
        // on the first tab include him.
        host.RunUntil(() => host.See(player => Friends.IsFriend(player, stranger.Id)));
        Tap("Friend/Menu/Tab/ToggleTabSmall1");
        Assert.Equal($"{host.See(player => Friends.Of(player).Friends.Count)}/100", Text("Friend/MyFriendCanvas/HasFriendLabelBg/HasFriendNum"));

        // The newest friend comes last, so the others go first.
        host.Do(player => Friends.Of(player).Friends.RemoveAll(id => id != stranger.Id));
        // Leaving and opening again makes the client load the shortened list, in which the
        // stranger is the only row.
        Tap("Friend/Menu/ReturnBtn");
        Open(ModuleName.Friend);
        cell = host.Find("Modules/" + list).Children[0].Name;
        Tap($"{list}/{cell}/FriendType/GiveStaminaBtn");
        // Strength has been given, so the button must not offer it again.
        Assert.False(host.Find($"Modules/{list}/{cell}/FriendType/GiveStaminaBtn").Get<Button>()!.Usable);

        Tap($"{list}/{cell}/FriendType/InterflowBtn");
        host.Tap(host.Find("Modules/Friend/InterfloCanvas/Form/Canvas/BtnList").Children[0]);
        host.Run(0.3f);
        // Nothing has been typed yet, so OK must leave the form open; with a text the same button
        // closes it.
        Tap("Friend/FriendsCanvas/OKBtn");
        Assert.True(host.Find("Modules/Friend/FriendsCanvas").Active);
        host.Run(2);
        Tap("Friend/FriendsCanvas/Input");
        host.Type("今晚看灯？");
        Tap("Friend/FriendsCanvas/OKBtn");
        Assert.False(host.Find("Modules/Friend/FriendsCanvas").Active);
        // Counted after the message has gone out, so that growth from here on is the friend's
        // reply.
        var letters = host.See(player => player.Part<Mailbox.State>().Letters.Count);
        host.RunUntil(() => host.See(player => player.Part<Mailbox.State>().Letters.Count) > letters);

        Tap($"{list}/{cell}/FriendType/InterflowBtn");
        host.Tap(host.Find("Modules/Friend/InterfloCanvas/Form/Canvas/BtnList").Children[3]);
        host.Run(0.5f);
        // Removal, the fourth entry of the menu, asks for a confirmation first. He was the last
        // friend left, hence 0/100.
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.Run(0.3f);
        Assert.Equal("0/100", Text("Friend/MyFriendCanvas/HasFriendLabelBg/HasFriendNum"));
    }

    [Fact]
    public void TheOpenListOfFriendsFollowsWhatAnotherPlayerDecides()
    {
        using var other = new TestClient(host.Server);
        other.Enter(host.Server, "青禾");
        var id = host.See(static player => player.World.Players.Single(static one => one.User.nickname == "青禾").Id);
        Open(ModuleName.Friend);
        // Reads the label anew at each call, so the waits below see it change while the module
        // stays open.
        string Count() => Text("Friend/MyFriendCanvas/HasFriendLabelBg/HasFriendNum");
        var before = Count();
        ModelManager.GetModel<FriendModel>().DoSendFriendMail(new ASObject { ["suser_id"] = id, ["content"] = "" });
        // The next step takes the last letter in the other's mailbox, which is the request only
        // once it has arrived there.
        host.RunUntil(() => host.See(player => Mailbox.HasRequest(player.World.Find(id)!, player.Id)));
        other.Ask(12, 5, new { id = host.See(player => player.World.Find(id)!.Part<Mailbox.State>().Letters[^1].Id), ctype = Letter.Accepted });
        host.RunUntil(() => Count() != before);
        // The other player removes the friendship from his side, and the open list must go back to
        // the first number.
        other.Ask(13, 3, new { del_uid = GlobalModel.GetUser().id });
        host.RunUntil(() => Count() == before);
    }

    [Fact]
    public void WhoHasChangedHisNameSinceHeWroteCanBeAnswered()
    {
        using var other = new TestClient(host.Server);
        other.Enter(host.Server, "青禾");
        other.Ask(12, 3, new { name = "墨白", title = "在吗", content = "今晚看灯？" });
        // The item is put into his bag on the server before he asks for the new name; the letter
        // was sent under the old one.
        host.Do(static player => player.World.Players.Single(static one => one.User.nickname == "青禾").Add("6,12092,1"));
        Assert.Equal(1, other.Ask(1, 10, new { nickname = "青禾不青" })["result"]);
        Open(ModuleName.Mail);
        var letter = (MailInfoValue)ModelManager.GetModel<MailModel>().GetAllMail()![0]!;
        // An answer goes to the name.
        Assert.Equal(("青禾不青", "青禾不青 · 在吗"), (letter.src_name, letter.mtitle));
    }

    [Fact]
    public void WhoWasLedToStrangersFindsHisFriendsTheNextTime()
    {
        FriendModel.ShowType = 1;
        Open(ModuleName.Friend);
        // ShowType 1 leads to the strangers for one visit. Nothing here sets it back, yet the
        // second opening must show the player's own friends.
        Assert.True(host.Find("Modules/Friend/RecommendCanvas").Active);
        Tap("Friend/Menu/ReturnBtn");
        Open(ModuleName.Friend);
        Assert.True(host.Find("Modules/Friend/MyFriendCanvas").Active);
    }

    [Fact]
    public void StrengthIsClaimedOnceAndAtMostSoOftenADay()
    {
        FriendModel.ShowType = 2;
        Open(ModuleName.Friend);
        // The field is static, so it is put back by hand once the module has read it.
        FriendModel.ShowType = 0;
        var before = GlobalModel.GetUser().endurace;
        host.Tap(host.Find("Modules/Friend/ScrollView/ListContent").Children[0].Find("ReceiveBtn")!);
        host.Run(0.3f);
        // One claim leaves 14, so 15 are allowed a day.
        Assert.Equal("今日剩余领取次数:14", Text("Friend/ReceiveCanvas/Below/LaveLabel"));
        Assert.True(Waiting.At(ModuleName.Friend));
        host.Run(2);
        Tap("Friend/ReceiveCanvas/Below/AllReceiveBtn");
        Assert.Equal("今日剩余领取次数:0", Text("Friend/ReceiveCanvas/Below/LaveLabel"));
        // The button claims the other 14. Fifteen claims add 30, which is 2 for each.
        Assert.Equal(before + 30, GlobalModel.GetUser().endurace);
        // Gifts remain, yet the mark goes out in the next check, since today's claims are used up.
        // A day later it must light again for the same gifts.
        Assert.Equal(12, host.See(player => player.Part<Strength.State>().Gifts.Count));
        Assert.False(Waiting.At(ModuleName.Friend));
        host.Clock.Advance(TimeSpan.FromDays(1));
        host.RunUntil(static () => Waiting.At(ModuleName.Friend));
    }

    [Fact]
    public void StrengthThatComesWhileThePlayerLooksCanBeClaimed()
    {
        const string all = "Friend/ReceiveCanvas/Below/AllReceiveBtn";
        host.Do(player =>
        {
            // The gifts a player starts with are created first, so that they can be cut down; done
            // the other way round, the cut would find nothing to remove.
            Strength.Begin(player);
            player.Part<Strength.State>().Gifts.RemoveAll(static gift => gift.Id > 1);
        });
        FriendModel.ShowType = 2;
        Open(ModuleName.Friend);
        // Claims what is left, which turns the button off.
        Tap(all);
        Assert.False(host.Find("Modules/" + all).Get<Button>()!.Usable);
        // A gift sent on the server must turn the button on again without the module being
        // reopened.
        host.Do(player => Strength.Receive(player, Friends.Of(player).Friends[0]));
        host.Run(0.5f);
        Assert.True(host.Find("Modules/" + all).Get<Button>()!.Usable);
    }

    [Fact]
    public void ARequestInTheMailboxIsAnsweredWhereverItIsListed()
    {
        const string list = "Mail/ScrollView/ListContent";
        // Read before the mailbox opens, because the opening itself pays out 5,000,000 silver and
        // raises the popup that is confirmed below.
        var silver = GlobalModel.GetUser().silver;
        Open(ModuleName.Mail);
        Assert.Equal(silver + 5_000_000, GlobalModel.GetUser().silver);
        host.Run(0.5f);
        host.Tap("RewardPopup(Clone)/Popup/Background/Confirm");
        Tap("Mail/Menu/TabFriends");
        var request = host.Find("Modules/" + list).Children[0];
        Assert.Equal("断桥不断雪 · 想加你为好友", request.Find<Label>("MailType/DesLabel")!.Text);
        host.Tap(request.Find("MailType/TopBtn")!);
        host.Run(0.3f);
        // The same row object is checked again, so it must have changed in place.
        Assert.Equal("已同意", request.Find<Button>("MailType/CenterBtn")!.Text);
        Tap("Mail/Menu/TabAll");
        // Another tab fills the list anew, so its row is looked up again instead of using the one
        // kept above.
        Assert.Equal("已同意", host.Find("Modules/" + list).Children[0].Find<Button>("MailType/CenterBtn")!.Text);
    }

    [Fact]
    public void WhoHasFollowedAReportComesBackToTheReports()
    {
        Open(ModuleName.Mail);
        host.Run(0.5f);
        host.Tap("RewardPopup(Clone)/Popup/Background/Confirm");
        Tap("Mail/Menu/TabFight");
        // Raises the event straight at the controller, so no report with a fight is needed in the
        // mailbox.
        host.Find("Modules/Mail").Get<MailController>()!.OnEventHandler(MailEventType.CLICK_GO_TO_ARENA, null);
        host.Run(0.5f);
        ModuleManager.Back(ModuleManager.Current!);
        host.Run(0.5f);
        Assert.True(host.Find("Modules/Mail/Menu/TabFight").Get<Toggle>()!.IsOn);
    }

    /// <summary>
    /// A report offers its fight only with both a battle key and the arena as its place; each of
    /// the other two rows lacks one of them.
    /// </summary>
    [Theory]
    [InlineData("", MailInfoValue.Arena, false)]
    [InlineData("1001", MailInfoValue.Arena, true)]
    [InlineData("1001", 0, false)]
    public void OnlyAReportWithAFightToBeSeenOffersIt(string fight, int place, bool isOffered)
    {
        // A single row is put up from its template and fed by hand, without a mailbox behind it.
        var cell = host.Put("Mail/MailItemRenderer");
        cell.Get<UIItemRenderer>()!.Data = new MailInfoValue { status = MailInfoValue.Report, ctype = place, battle_key = fight };
        Assert.Equal(isOffered, cell.Find("MailType/LookBtn")!.Active);
    }

    [Fact]
    public void TheBoardDescribesWhatIsChosenAndLeadsToThePictureOfTheDayOnce()
    {
        const string about = "NewBulletinBoard/Popup/DescCanvas/Sprite/ScrollView/Outline/";
        // The flag is static and must be off before the board opens; the end of the test turns it
        // on again.
        Config.IsHideNewModules = false;
        Open(ModuleName.BulletinBoard);
        // The height of the text depends on the topic: -319 for this one and -92 for the letter
        // below. The cast drops the fraction.
        Assert.Equal(("开城告示", -319), (Text(about + "Tittle/Label"), (int)host.Find("Modules/" + about + "Desc").Position.Y));
        var titles = host.Find("Modules/NewBulletinBoard/Popup/TittleCanvas/ScrollView/ListContent").Children;
        var letter = titles.First(static title => title.Get<UIItemRenderer>()!.Data is BoardsNewsInfoValue { title: "更夫留言" });
        var list = letter.Parent!.Get<UIListContent>()!;
        // Brings the row into the window first, since it may lie further down than can be tapped.
        list.MoveTo(list.DataProvider!.IndexOf(letter.Get<UIItemRenderer>()!.Data));
        host.Run(1);
        host.Tap(letter);
        host.Run(0.3f);
        Assert.Equal(("更夫留言", -92), (Text(about + "Tittle/Label"), (int)host.Find("Modules/" + about + "Desc").Position.Y));
        Assert.Equal([false, true], [titles[0].Find("Select")!.Active, letter.Find("Select")!.Active]);

        Tap("NewBulletinBoard/Popup/BtnPanel/CloseBtn");
        // The picture appears when the board is closed for the first time. After the second
        // closing it must be absent.
        host.Tap("ImagePopup(Clone)/Close");
        Open(ModuleName.BulletinBoard);
        Tap("NewBulletinBoard/Popup/BtnPanel/CloseBtn");
        // Set back ahead of the last check, so that a failure there does not leave the flag
        // changed for other tests.
        Config.IsHideNewModules = true;
        Assert.Null(host.Root.Find("ImagePopup(Clone)"));
    }

    /// <summary>Marks in other players' texts are shown as they were written, and names stay in their line.</summary>
    [Theory]
    [InlineData("Friend/MyFriendItemRenderer", "FriendType/InfoCanvs/Name")]
    [InlineData("Friend/FriendsItemRenderer", "InfoCanvs/Name")]
    [InlineData("Friend/ReceiveEndeItemRenderer", "InfoCanvs/Name")]
    [InlineData("Mail/MailItemRenderer", "MailType/DesLabel")]
    [InlineData("Mail/MailItemRenderer", "MailType/InfoLabel")]
    public void HostileTextsForgeNothing(string template, string label)
    {
        // Holds a link, a line break, a colour mark and a smiley, each of which would change the
        // label if taken as markup.
        const string hostile = "[url=1]甲[/url]\n[ff0000]乙{smile}";
        var cell = host.Put(template);
        cell.Get<UIItemRenderer>()!.Data = template switch
        {
            "Friend/MyFriendItemRenderer" => new MyFriendValue { nickname = hostile },
            "Friend/FriendsItemRenderer" => new FriendsValue { nickname = hostile },
            "Friend/ReceiveEndeItemRenderer" => new FriendEnduraceValue { nickname = hostile },
            _ => new MailInfoValue { mtitle = hostile, text = hostile },
        };
        var shown = cell.Find<Label>(label)!.Text;
        // The text of a mail keeps its line break. Names and titles have to stay in one line, so
        // there the break becomes a space.
        Assert.Equal(label.EndsWith("InfoLabel") ? hostile : hostile.Replace('\n', ' '), Label.Strip(shown));
        // Checked in the raw text, since the stripped one reads as the player wrote it.
        Assert.DoesNotContain("{smile}", shown);
    }
}
