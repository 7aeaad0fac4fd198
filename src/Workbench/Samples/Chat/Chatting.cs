/*
 * Fills the chat with written messages and opens it. Said makes a message, Own makes one from the
 * player, and Open puts them into the channel of ChatModel before the module opens. Typing and
 * UserCard go on from World, and the black list samples open a module of their own. The messages
 * in world are shared by several samples, so a change to one shows in each of them.
 */
namespace Sixfold.Workbench.Samples;

static class Chatting
{
    /// <summary>
    /// A fixed time for the messages made by Said, so they do not vary with the clock.
    /// </summary>
    const int evening = 1_700_049_600;

    /// <summary>
    /// Their order counts: UserCard takes the third one by its index, so a message put in before it
    /// changes whose card is shown.
    /// </summary>
    static readonly ChatMessageValue[] world =
    [
        new() { playerName = "城门官", isNotice = true, msg = "今晚八点开灯会，城门口的灯谜答对有赏。{flower}" },
        Said("老王修灯", 15038, "灯修好了，谁家又灭了喊我。", vip: 15, cname: "1"),
        Said("阿梨不吃梨", 15039, "长明君真的要攒好久，但是他睁眼那一下……值了。{love}[ff8040]抽到的都来报个数[-]，我请全队喝茶，先到先得，喝完为止，不许打包带走！{cheer}{cheer}", vip: 12, huid: "6"),
        Said("半盏茶", 12018, "潮退听琴那一下，对面怒气全没了{laugh}", tname: "茶社"),
        Said("铁锅炖自己", 11013, "开饭了开饭了！{smile}{smile}{smile}{smile}{smile}{smile}{smile}{smile}{smile}{smile}{smile}{smile}{smile}{smile}{smile}{smile}{smile}{smile}", vip: 6),
        Said("新手小林", 11002, "请问第三关的影子怎么打？"),
        Said("看守老周", 11004, "先把灯吹灭，再打影子。", vip: 17),
    ];

    [Sample("Chat/ChatModule", "world")]
    static void World(ClientHost host) => Open(host, ChatChannelType.WORLD, [.. world, Own(host, "谢谢！我去试试{thumb}")]);

    /// <summary>
    /// Repeats the seven messages four times, 28 entries in all; the entries are the same seven
    /// objects, not copies.
    /// </summary>
    [Sample("Chat/ChatModule", "long")]
    static void Long(ClientHost host) => Open(host, ChatChannelType.WORLD, [.. world, .. world, .. world, .. world]);

    [Sample("Chat/ChatModule", "private")]
    static void Private(ClientHost host)
    {
        host.Enter();
        var me = GlobalModel.GetUser();
        // Said gives 900001 as the sender, so the player's own id is set afterwards. The pname of
        // each message is the one spoken to: the other person here, the player in the answer.
        var question = Said(me.nickname, 11001, "在吗？一起去看灯？", ChatChannelType.PRIVATE);
        (question.playerId, question.pname) = (me.id, "半盏茶");
        var answer = Said("半盏茶", 12018, "等我泡完这壶茶{wink}", ChatChannelType.PRIVATE);
        answer.pname = me.nickname;
        ModelManager.GetModel<ChatModel>().TargetName = "半盏茶";
        Open(host, ChatChannelType.PRIVATE, [question, answer]);
    }

    [Sample("Chat/ChatModule", "quiet")]
    static void Quiet(ClientHost host) => Open(host, ChatChannelType.PRIVATE, []);

    [Sample("Chat/ChatModule", "guild")]
    static void Guild(ClientHost host) => Open(host, ChatChannelType.FAMILY, [Said("断桥不断雪", 11020, "渡口缺一个会划船的。", ChatChannelType.FAMILY, huid: "3")]);

    [Sample("Chat/ChatModule", "typing")]
    static void Typing(ClientHost host)
    {
        World(host);
        // The input needs the focus before anything is typed. Composed letters come after the
        // typed text, and one tick lets the screen take them in.
        host.Find("Modules/Chat/Bottom/ChatInput").Get<Input>()!.HasFocus = true;
        host.Type("今晚灯会{love}一起去");
        host.Stage.Input.Compose("kan'deng");
        host.Tick();
    }

    /// <summary>
    /// Names and messages full of what could be read as the chat's own marks: link and colour
    /// brackets, an unknown face, bars, three kinds of line break, 80 characters without a gap and
    /// a text shaped like JSON.
    /// </summary>
    [Sample("Chat/ChatModule", "hostile")]
    static void Hostile(ClientHost host) => Open(host, ChatChannelType.WORLD,
    [
        Said("[url=7]假[/url]", 11013, "[url=900001|x]点我领元宝[/url] [b]粗体"),
        Said("{smile}[ff0000]", 11013, "第一行\n[3EACE6]城门官[-]说:第二行\r\n\u2028第三行"),
        Said("a|0|1|1|1", 11013, "{不存在} {flag_s} [VIP99] [-][-][-]颜色"),
        Said("甲", 11013, new string('哈', 80)),
        Said("乙", 11013, "{\"result\":\"来自别处的话[/url]\"}", tname: "ff0000"),
    ]);

    [Sample("Chat/ChatUserPanel")]
    static void UserCard(ClientHost host)
    {
        World(host);
        host.Run(0.5f);
        var column = host.Find("Modules/Chat/Background/ScrollView/Layout");
        // Calls the row's handler as a click on the name would. The row and the message are both
        // picked by index 2 and have to stay a pair.
        column.Children[2].Get<UIChatMessageRender>()!.eventHandler!(ChatEventType.CLICK_NAME, world[2]);
    }

    [Sample("Chat/ChatUserPanel", "treasure map")]
    static void Invite(ClientHost host)
    {
        host.Enter();
        // Set before the card is opened, so that it is already true when the click is handled.
        ModelManager.GetModel<ChatModel>().IsTreasureMap = true;
        UserCard(host);
    }

    [Sample("Blackuser/BlackuserModule")]
    static void BlackList(ClientHost host)
    {
        host.Enter();
        // Puts at most twelve people of the world on the list, fewer if there are fewer, before
        // the module opens.
        host.Do(static player =>
        {
            foreach (var person in player.World.People.Take(12))
                ModelManager.GetModel<ChatModel>().BlackuserList.Add(new ChatBlackUserValue { userid = person.Id.ToString(), username = person.Name });
        });
        host.OpenModule("Blackuser");
    }

    [Sample("Blackuser/BlackuserModule", "empty")]
    static void EmptyBlackList(ClientHost host) => host.OpenModule("Blackuser");

    static void Open(ClientHost host, int channel, IEnumerable<ChatMessageValue> messages)
    {
        host.Enter();
        var chat = ModelManager.GetModel<ChatModel>();
        chat.DefaultChannel = channel;
        // Adds to what the channel already holds and does not clear it; an empty sequence, as in
        // Quiet, adds nothing.
        chat.GetMessages(channel)!.AddRange(messages);
        host.OpenModule(ModuleName.Chat);
    }

    static ChatMessageValue Own(ClientHost host, string msg)
    {
        // Needed although Open enters too: World builds its messages before Open is called, and
        // the user's name is read right here.
        host.Enter();
        var own = Said(GlobalModel.GetUser().nickname, 11001, msg);
        own.playerId = GlobalModel.GetUser().id;
        return own;
    }

    /// <summary>
    /// The fourth argument is the channel, so the other optional ones are given by name when it is
    /// left out. The hero serves as the head as well.
    /// </summary>
    static ChatMessageValue Said(string name, int hero, string msg, int channel = ChatChannelType.WORLD, int vip = 0, string cname = "", string tname = "", string huid = "") => new()
    {
        channelId = channel,
        playerId = 900001,
        playerName = name,
        msg = msg,
        vip = vip,
        cname = cname,
        tname = tname,
        huid = huid,
        mtime = evening,
        data = new ChatUserValue { playerId = 900001, heroId = hero, headId = hero, level = 88, power = 1_284_560 },
    };
}
