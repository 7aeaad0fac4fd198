/*
 * Hands server replies straight to the socket manager's listener and checks what the shared player
 * store makes of them: its records, its events and the values worked out from both. The
 * constructor fills the store and subscribes one list to each event name, so a test reads events
 * in the order they came. Receive delivers synchronously; only the battle power request needs the
 * scheduler to be run. The store, caches and managers are static, which is why Dispose drops them
 * after each test.
 */
namespace Sixfold.Tests;

public sealed class PlayerStoreTests : IDisposable
{
    /// <summary>
    /// Module and command of each answer of the load, in the order the test delivers them. The
    /// fifteenth is 3-35; the three after it arrive when the load already counts as complete.
    /// </summary>
    static readonly string[] initialPairs =
    [
        "2-1", "2-2", "3-1", "3-6", "3-9", "3-12", "3-14", "6-6", "27-2", "31-1", "31-6", "36-1", "36-4", "36-13", "3-35", "24-12", "3-41", "36-11",
    ];

    readonly ClientLog log = new();
    readonly Stage stage = new();
    /// <summary>
    /// The very instance that the reply handlers and the static LuaInitUser write to, so tests can
    /// look at it without fetching it again.
    /// </summary>
    readonly GlobalModel store = ModelManager.GetModel<GlobalModel>();
    readonly List<string> events = [];

    public PlayerStoreTests()
    {
        // A new directory for each test keeps the hero locks saved by one from turning up in
        // another.
        Services.Preferences = new FilePreferences(Path.Combine(Directory.CreateTempSubdirectory("sixfold").FullName, "preferences"));
        // The event names are read by reflection, so a new constant is heard without a change
        // here. An unexpected event then breaks the exact comparisons below.
        foreach (var name in typeof(GlobalEventType).GetFields().Select(field => (string)field.GetValue(null)!))
            store.AddObserver(name, _ => events.Add(name));
        // The same level as the hero added below, who is the main hero; the push test relies on
        // both moving together from 11 to 12.
        store.User.level = 11;
        store.User.orders = 50;
        store.User.orders_max = 100;
        store.User.endurace = store.User.endu_max = 30;
        store.Heroes.Add(new HeroValue { htid = 1, hero_id = 100, hero_level = 11, is_on = 1, hpos = 1 });
    }

    public void Dispose()
    {
        log.Dispose();
        HeroHelper.InvalidateCache();
        ModelManager.DisposeInstance();
        TimeHelper.ServerTime = 0;
        UpdateManager.DisposeInstance();
        SocketManager.DisposeInstance();
        (Services.Preferences as IDisposable)?.Dispose();
    }

    /// <summary>
    /// No connection is needed: the reply enters where a decoded packet would. Handlers finish
    /// within the call, so asserts may follow at once.
    /// </summary>
    static void Receive(int module, int command, ASObject reply) =>
        ((ISocketListener)SocketManager.GetInstance()).OnReceive(new SocketProtocol { Dest = module, Cmd = command, Response = reply });

    static ASObject Success(string key = "", params object?[] items) =>
        new() { ["actionResult"] = new ASObject { ["result"] = 1 }, [key] = items };

    /// <summary>
    /// With 50 of 100 orders in hand, a 112 push of 1 leaves a wait of 300 and one of 50 leaves
    /// none, which fits an amount added up to the maximum. The same command leaves endurace at 30
    /// and gold at 0. The expected values are boxed, so their type counts too: gold must be a long.
    /// </summary>
    [Theory]
    [InlineData(101, "level", "12", "level", 12, "UserLevelup")]
    [InlineData(101, "level", "11", "level", 11, "")]
    [InlineData(101, "vip_lv", "3", "vip_lv", 3, "VipLevelup")]
    [InlineData(101, "gold", "5000000000", "gold", 5_000_000_000, "")]
    [InlineData(101, "battle_num", "5000000000", "battle_num", 5_000_000_000, "")]
    [InlineData(101, "nickname", "鱼跃", "nickname", "鱼跃", "")]
    [InlineData(101, "hero_id", "200", "hero_id", 200, "UpdateUserImage")]
    [InlineData(101, "level", "twelve", "level", 11, "")]
    [InlineData(112, "orders", "1", "order_left_time", 300, "")]
    [InlineData(112, "orders", "50", "order_left_time", 0, "")]
    [InlineData(112, "endurace", "-2", "endurace", 30, "")]
    [InlineData(112, "hero_soul", "-7", "hero_soul", -7, "")]
    [InlineData(112, "gold", "5", "gold", 0L, "")]
    public void PushesChangeThePlayer(int command, string type, string value, string field, object expected, string eventName)
    {
        static ASObject Change(string type, string value) => new() { ["type"] = type, ["value"] = value };
        // The unknown type stands between the tested change and exp, so exp reaching 9 proves that
        // neither an unreadable value nor an unknown name stops the rest of the list.
        Receive(100, command, new ASObject { ["list"] = new object[] { Change(type, value), Change("nobody", "1"), Change("exp", "9") } });
        Assert.Equal(expected, ObjectHelper.GetValue(store.User, field));
        Assert.Equal(9, store.User.exp);
        // UpdateUserAfter comes once per reply and last, however many changes the list had. Trim
        // removes the leading space in rows without an event of their own.
        Assert.Equal($"{eventName} UpdateUserAfter".Trim(), string.Join(' ', events));
        // The main hero follows the player: level 12 raises him to 12, and a pushed hero_id of 200
        // replaces his 100.
        Assert.Equal((store.User.level, store.User.hero_id == 0 ? 100 : 200), (store.GetMainHero()!.hero_level, store.GetMainHero()!.hero_id));
    }

    /// <summary>Screens keep the stored record, whatever becomes of it.</summary>
    [Fact]
    public void APushedThingIsAddedChangedAndUsedUp()
    {
        // Its id matches the item_id of the pushed thing, so the first push must activate this
        // entry, and using the thing up must not undo that.
        store.EquipCollect.Add(new CollectInfoVO { id = 7 });
        static ASObject Item(int level, int num) => new() { ["etid"] = 5, ["item_id"] = 7, ["level"] = level, ["num"] = num };
        Receive(120, 1, Item(1, 1));
        // Kept across the later pushes to prove that they write into this object: a replaced
        // record would still show level 1.
        var stored = store.GetEquipByTID(5)!;
        Receive(120, 1, Item(4, 1));
        Assert.Equal(4, stored.level);
        Receive(120, 1, Item(4, 0));
        // Using up what is already gone must do no harm, and it still raises its event.
        Receive(120, 1, Item(4, 0));
        Assert.Equal((0, 0, 1), (stored.num, store.Equips.Count, store.EquipCollect[0].activate));
        Assert.Equal(["UpdateEquip", "UpdateEquip", "UpdateEquip", "UpdateEquip"], events);
    }

    [Fact]
    public void TheLoadIsCompleteWithTheFifteenthAnswerHoweverTheListsWent()
    {
        store.DoInitializeData();
        foreach (var pair in initialPairs)
        {
            var (module, command) = (int.Parse(pair.Split('-')[0]), int.Parse(pair.Split('-')[1]));
            // Noting each pair before its reply makes the place of Complete among the answers
            // visible.
            events.Add(pair);
            // Answer 3-9 has no result at all and the others carry text where records belong. Each
            // must count, or the load would never end.
            Receive(module, command, command == 9 ? new ASObject() : Success("max", "x"));
        }

        // Index 14 is the fifteenth pair. That it stands there also shows that the fourteen before
        // it raised no events.
        Assert.Equal(["3-35", "Complete", "24-12"], events[14..17]);
        Assert.Single(events, "Complete");
    }

    [Fact]
    public void LockedHeroesStayLockedOnThisDevice()
    {
        store.User.id = 9;
        // The key is made of player id and server id, so the id has to be set before the hero list
        // arrives. The unreadable middle entry is skipped and 34 after it still counts.
        Services.Preferences.Set($"9_{Config.ServerId}", "12|abc|34");
        Receive(2, 1, Success("herolist", new ASObject { ["htid"] = 12 }, new ASObject { ["htid"] = 13 }, new ASObject { ["htid"] = 34 }));
        Assert.Equal([1, 0, 1], store.Heroes.Select(hero => hero.isLock));
    }

    [Fact]
    public void EveryTreasureListsTheCrystalsThatAreSetInIt()
    {
        // Commas part the crystals of one treasure and a space parts the treasures, so " 7,8"
        // means an empty first one and both crystals in the second.
        string Places() => string.Join(' ', store.Treasures.Select(treasure => string.Join(',', treasure.listStone.Select(stone => stone.etid))));
        static ASObject Crystal(int etid, int hpos, int num = 1) => new() { ["etid"] = etid, ["hpos"] = hpos, ["position"] = hpos == 0 ? 0 : 1, ["num"] = num };
        Receive(3, 14, Success("listvo", new ASObject { ["etid"] = 1 }, new ASObject { ["etid"] = 2 }));
        Receive(3, 41, Success("listvo", Crystal(7, 1), Crystal(8, 2), Crystal(9, 0)));
        Assert.Equal("7 8", Places());
        // Crystal 7 moves from the first treasure to the second, so it has to leave the old list
        // as well as enter the new one.
        Receive(120, 16, Crystal(7, 2));
        Assert.Equal(" 7,8", Places());
        Receive(120, 16, Crystal(8, 0));
        // This one still names its treasure, but with num 0 it is used up and must vanish from
        // there too.
        Receive(120, 16, Crystal(7, 2, 0));
        Assert.Equal(" ", Places());
    }

    [Fact]
    public void OfStonesThatLookAlikeTheRightOneIsUsedUp()
    {
        static ASObject Stone(int etid, int num) => new() { ["etid"] = etid, ["level"] = 1, ["num"] = num };
        Receive(120, 14, Stone(1, 1));
        Receive(120, 14, Stone(2, 1));
        // Both stones have level 1, so only etid tells them apart; a match by looks could remove
        // the first.
        Receive(120, 14, Stone(2, 0));
        Assert.Equal(1, Assert.Single(store.Stones).etid);
    }

    [Fact]
    public void AStoneIsWorthTheSameHoweverOftenItIsShown()
    {
        Receive(120, 14, new ASObject
        {
            ["etid"] = 3,
            ["level"] = 3,
            ["num"] = 1,
            ["property_add"] = new ASObject { ["type"] = 1, ["value"] = "1.5" },
            ["stone_add_data"] = new object[] { new ASObject { ["line"] = 3 }, new ASObject { ["line"] = 9 }, new ASObject { ["line"] = 1 } },
        });
        var stone = store.GetStoneByTID(3)!;
        // The value is level times property_add, 3 * 1.5 = 4.5, and must be worked out from these
        // each time. Starting from the last result, the copy at level 4 would give 18 instead of
        // 6.
        store.FormatStoneWashAddBuyOne(stone);
        var copy = new StoneValue();
        copy.Copy(stone);
        copy.level = 4;
        store.FormatStoneWashAddBuyOne(copy);
        Assert.Equal(("4.5", "6"), (stone.wash_add![0]!.value, copy.wash_add![0]!.value));
        Assert.Equal([1, null, 3, null], stone.stone_add_data!.Select(attribute => attribute?.line));
    }

    /// <summary>What a hero's attributes depend on asks for the new battle power, once for all changes of a moment.</summary>
    [Theory]
    [InlineData("sarm_lv", true)]
    [InlineData("hpos", true)]
    [InlineData("exp", false)]
    public void StrongerHeroesChangeTheBattlePower(string field, bool isAsked)
    {
        // The tested field comes last and overwrites an equal key before it, as with hpos. The
        // others repeat what the hero already has.
        Receive(120, 7, new ASObject { ["htid"] = 1, ["hero_id"] = 100, ["hero_level"] = 11, ["is_on"] = 1, ["hpos"] = 1, ["num"] = 1, [field] = 3 });
        Assert.Equal(3, ObjectHelper.GetValue(store.GetHeroByTID(1)!, field));
        // The request is put off so that several changes share it; 0.6 seconds is enough for it to
        // go out.
        UpdateManager.GetInstance().Update(0.6f);
        Assert.Equal(isAsked, log.Lines.Any(line => line.StartsWith("发送数据: 2 - 12 ", StringComparison.Ordinal)));
    }

    /// <summary>The scripts hand over what the server sent when the game is entered, also after a reconnect.</summary>
    [Fact]
    public void TheRecordsOfTheScriptsKeepWhatOnlyThisClientKnows()
    {
        Config.IsLogined = true;
        store.User.max_hero = 80;
        // The record sent has no max_hero, yet the 80 must survive, and its wlevel of 5 must not
        // get through.
        GlobalModel.LuaInitUser(ProtobufCoder.Encode(new UserValue { nickname = "鱼跃", ext_icon = [1, 2], wlevel = 5 })!, ProtobufCoder.Encode(new UdidValue { server_id = 4 })!);
        Assert.Equal(("鱼跃", 80, 0, 2), (store.User.nickname, store.User.max_hero, store.User.wlevel, store.User.ext_icon!.Length));
        Assert.Equal(4, ModelManager.GetModel<LoginModel>().Parameter?.server_id);
        // Bytes that can't be read leave the record as it was.
        GlobalModel.LuaInitUser([255, 255], [1]);
        Assert.Equal("鱼跃", store.User.nickname);
        Config.IsLogined = false;
    }

    [Fact]
    public void ScriptsSeeThatNothingWaitsInAnEmptyStore()
    {
        using var scripts = new ScriptState();
        ScriptTypes.Register(typeof(GlobalModel));
        scripts.SetGlobal("store", store);
        // The names are read with a dot, as properties, and tostring would show a missing one as
        // nil rather than false.
        Assert.Equal("false false", scripts.DoString("return tostring(store.IsCanEquipDress) .. ' ' .. tostring(store.CheckTreasureFargmentCompose)"));
    }
}
