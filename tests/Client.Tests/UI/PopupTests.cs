/*
 * Opens the game's popups in a ClientHost and checks how they stack, close, answer and show their
 * contents. Most tests follow one path: an opener from the popups table or a direct Show call,
 * then Tick or Run to let time pass, then a tap by scene path or screen point, then a look at the
 * scene tree. A key of the table plus "(Clone)" is also the name of the opened object in the
 * scene, so a key must match its popup. The table, the reward list and the Config flag are static
 * and outlive a test, while the host is made anew for it.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class PopupTests : IDisposable
{
    /// <summary>
    /// A single reward shared by the openers. The tests that pass rewards as text write the same
    /// one as "9,99901,5", and the list test recognises it by its id 99901.
    /// </summary>
    static readonly ListCollection rewards = new(new object[] { new ResourceValue { id = 99901, num = 5 } });

    /// <summary>Opens each popup; those that tell of their closing are given a handler.</summary>
    static readonly Dictionary<string, Action<Action?>> popups = new()
    {
        ["Alert"] = closed => Alert.Show("?", closeHandler: _ => closed?.Invoke()),
        ["RewardPopup"] = closed => RewardPopup.Show(rewards, _ => closed?.Invoke()),
        ["RewardPreviewPopup"] = closed => RewardPreviewPopup.Show(rewards, handler: _ => closed?.Invoke()),
        ["RewardShowPopup"] = closed => RewardShowPopup.Show(rewards, handler: _ => closed?.Invoke()),
        ["LevelupPopup"] = closed => LevelupPopup.Show(() => closed?.Invoke()),
        ["DirectPopup"] = _ => DirectPopup.Show(rewards[0]!),
        ["GoodsAlert"] = _ => GoodsAlert.Show(rewards[0]),
        ["DropForwardPopup"] = _ => DropForwardPopup.Show(DropForwardPopup.SLIVER),
        ["WaitAlert"] = _ => WaitAlert.Show(20),
        ["CommonTextDialog"] = closed => CommonTextDialog.Show("?", closeHandler: _ => closed?.Invoke()),
        ["ImagePopup"] = closed => ImagePopup.Show("login_prompt_1.png", (_, _) => closed?.Invoke()),
        ["ExplainPopup"] = _ => ExplainPopup.Show("?"),
        ["BuyConfirmPopup"] = closed => BuyConfirmPopup.Show(1, "?", _ => closed?.Invoke()),
        ["MoneyAlert"] = _ => MoneyAlert.Show(),
        ["ItemAlert"] = _ => ItemAlert.Show(ItemAlert.ORDERS, 0),
    };

    /// <summary>
    /// xUnit builds a new instance of the class for each test case, so no popup or elapsed time
    /// carries over from one case to the next.
    /// </summary>
    readonly ClientHost host = new();

    public PopupTests()
    {
        // The flag is static and decides whether ImagePopup shows at all, so it has to be off
        // before a test opens anything. Dispose turns it on again for the test classes that run
        // later.
        Config.IsHideNewModules = false;
        host.LoadTables();
    }

    public void Dispose()
    {
        Config.IsHideNewModules = true;
        host.Dispose();
    }

    /// <summary>
    /// Hands out names instead of delegates, so each case is listed under its popup. A new entry in
    /// the table is picked up by the theory that uses this without further work.
    /// </summary>
    public static TheoryData<string> All => [.. popups.Keys];

    /// <summary>Otherwise it would lie unseen over the next scene, and swallow its touches.</summary>
    [Fact]
    public void WhatOpensWhileTheSceneGoesGoesWithIt()
    {
        // The scene goes first and the popups open afterwards. The search below therefore starts
        // at the stage, as the root has gone with its parent.
        host.Root.Parent!.Destroy();
        foreach (var (name, open) in popups)
        {
            // Null means that no close handler is wanted: the openers call closed?.Invoke(), which
            // then does nothing.
            open(null);
            host.Tick();
            Assert.Null(host.Stage.Find(name + "(Clone)"));
        }
    }

    /// <summary>Whatever depths they bring, the other way round too.</summary>
    [Theory]
    [InlineData("ItemAlert", "RewardPopup", "Popup/Background/Confirm")]
    [InlineData("RewardPopup", "ItemAlert", "Background/BtnClose")]
    [InlineData("LevelupPopup", "DropForwardPopup", "Background/BtnBack")]
    public void ThePopupOpenedLastIsInFront(string first, string second, string button)
    {
        // The first two cases open the same pair in both orders, so a fixed depth per popup could
        // not satisfy them. The tap has to reach the second popup's button and close that popup
        // alone.
        popups[first](null);
        host.Run(1);
        popups[second](null);
        host.Run(1);
        host.Tap($"{second}(Clone)/{button}");
        Assert.Null(host.Root.Find(second + "(Clone)"));
        Assert.NotNull(host.Root.Find(first + "(Clone)"));
    }

    /// <summary>A bar of a screen lies above that screen, but not above a popup.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void ATapBesideAPopupTouchesNothingBehindIt(string name)
    {
        var taps = 0;
        PutBar().Clicked.Add(_ => taps++);
        // Proves that the bar can be hit while nothing covers it. Without this tap, a button that
        // never hears anything would pass the last check too.
        host.Tap("Bar/Button");
        Assert.Equal(1, taps);
        popups[name](null);
        host.Run(1);
        // This tap names a screen point and no object, so it is up to the scene what receives it.
        // The count staying at 1 shows that the bar did not.
        host.TapAt(new Vector2(320, 1069));
        Assert.Equal(1, taps);
    }

    [Fact]
    public void APictureThatItsEditionHidesIsInNobodysWay()
    {
        // Reverses what the constructor set, before the popup opens. No assertion follows: the
        // test passes if Tap can reach the bar's button without throwing.
        Config.IsHideNewModules = true;
        popups["ImagePopup"](null);
        PutBar();
        host.Run(1);
        host.Tap("Bar/Button");
    }

    SceneObject PutBar()
    {
        // "Sample/Bar" is only the key that joins AddTemplate and Put. Scene paths such as
        // "Bar/Button" begin with the name given to the Panel.
        host.AddTemplate("Sample/Bar", """<Panel name="Bar" depth="4" order="1" pos="0 500"><Button name="Button" look="button"/></Panel>""");
        return host.Put("Sample/Bar").Find("Button")!;
    }

    /// <summary>
    /// The new popup is opened from inside the close handler of the old one, and both bear the same
    /// name. A close that cleaned up by name or kind after calling its handler would take the new
    /// one away as well. RewardPopup stands here twice because two of its buttons close it.
    /// </summary>
    [Theory]
    [InlineData("Alert", "ButtonGrid/Yes")]
    [InlineData("RewardPopup", "Popup/Background/Confirm")]
    [InlineData("RewardPopup", "Popup/Close")]
    [InlineData("RewardPreviewPopup", "Popup/Confirm")]
    [InlineData("RewardShowPopup", "Popup/Confirm")]
    [InlineData("LevelupPopup", "Center/Confirm")]
    [InlineData("CommonTextDialog", "Confirm")]
    [InlineData("ImagePopup", "Close")]
    [InlineData("BuyConfirmPopup", "Confirm")]
    public void APopupOpenedByTheCloseHandlerOfItsKindStays(string name, string button)
    {
        var closed = 0;
        popups[name](() =>
        {
            // The first closing raises the count from 0 to 1 and opens the successor, whose own
            // handler merely counts. A second call of this handler would not open a third popup.
            if (++closed == 1)
                popups[name](() => closed++);
        });
        host.Run(1);
        host.Tap($"{name}(Clone)/{button}");
        host.Run(1);
        // Still 1, so the successor has not been told that it closed. The next tap must find its
        // button, which brings the count to 2 and leaves no popup.
        Assert.Equal(1, closed);
        host.Tap($"{name}(Clone)/{button}");
        host.Run(1);
        Assert.Equal(2, closed);
        Assert.Null(host.Root.Find(name + "(Clone)"));
    }

    /// <summary>
    /// The answer depends on the button and not on the flags: Yes gives 1 and No gives 2, whether
    /// or not the box is modal.
    /// </summary>
    [Theory]
    [InlineData(Alert.YES, "ButtonGrid/Yes", 1)]
    [InlineData(Alert.YES | Alert.NO, "ButtonGrid/Yes", 1)]
    [InlineData(Alert.YES | Alert.NO | Alert.NONMODAL, "ButtonGrid/No", 2)]
    public void AMessageBoxTellsItsAnswerEvenOverTheWaitingOverlay(uint flags, string button, int answer)
    {
        var answers = new List<int>();
        Alert.Show("?", flags: flags, closeHandler: answers.Add);
        // Opened after the message box, and yet the tap on the box's button must get through.
        // Comparing with a list of one also catches an answer that is told twice.
        WaitAlert.Show(20);
        host.Run(1);
        host.Tap("Alert(Clone)/" + button);
        Assert.Equal([answer], answers);
    }

    /// <summary>It is gone at once for the game, and soon after for the eye.</summary>
    [Fact]
    public void AClosedPopupLeavesNothingBehind()
    {
        // Counts objects instead of looking for a name, so anything the popup made under another
        // name would be noticed as well.
        var before = host.Count();
        GoodsAlert.Show(rewards[0]);
        host.Run(1);
        host.Tap("GoodsAlert(Clone)/Alert/CloseButton");
        Assert.Null(host.Root.Find("GoodsAlert(Clone)"));
        host.Run(0.5f);
        Assert.Equal(before, host.Count());
    }

    /// <summary>Whoever has touched a gift once too often still sees what it held.</summary>
    [Fact]
    public void ATouchBesideRewardsThatStillOpenLeavesThemThere()
    {
        host.Run(1);
        popups["RewardPopup"](null);
        // The same tap is tried twice: 0.4 seconds after opening it must be ignored, and at about
        // 0.9 seconds it must close the popup.
        host.Run(0.4f);
        host.TapAt(new(30, 30));
        Assert.NotNull(host.Root.Find("RewardPopup(Clone)"));
        host.Run(0.5f);
        host.TapAt(new(30, 30));
        Assert.Null(host.Root.Find("RewardPopup(Clone)"));
    }

    /// <summary>
    /// Four rewards fit in a line, so 5 need 2 lines and 13 need 4. A further line adds 130 to the
    /// height, from 380 to 510, but the window stops at 640, the height of three lines. With no
    /// rewards it keeps the height of one line.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 380)]
    [InlineData(4, 1, 380)]
    [InlineData(5, 2, 510)]
    [InlineData(13, 4, 640)]
    public void TheRewardsWindowIsAsHighAsItsLinesNeed(int count, int lines, int height)
    {
        // Thirty rewards come first, so the text that follows has to shrink a filled popup. Cells
        // left over from them must be inactive, which is why only active ones are counted.
        RewardPopup.Show(new ListCollection(Enumerable.Repeat(rewards[0], 30).ToArray()));
        host.Tick();
        // A lone comma makes a list without rewards. Otherwise the text repeats one entry, joined
        // by the bar sign that separates rewards.
        RewardPopup.LuaShowStr(count == 0 ? "," : string.Join('|', Enumerable.Repeat("9,99901,5", count)));
        host.Run(1);
        var cells = host.Find("RewardPopup(Clone)/Popup/ScollerView/Reward").Children.Where(static cell => cell.Active).ToArray();
        Assert.Equal(count, cells.Length);
        // Cells of one line share their Y position, so the number of different positions is the
        // number of lines.
        Assert.Equal(count == 0 ? 0 : lines, cells.Select(static cell => cell.Position.Y).Distinct().Count());
        Assert.Equal(height, host.Find("RewardPopup(Clone)/Popup/Background").Get<Widget>()!.Size.Y);
    }

    [Fact]
    public void ScriptsOpenAPopupAddToItAndHearItsAnswer()
    {
        // The script sets onShow before it shows the popup, because that callback creates the
        // variable told, to which the answer is later appended. Of the three entries in its text,
        // "what" is no reward and is dropped, so the decoded list has 2.
        var scripts = ScriptManager.LuaManager!;
        scripts.AddVTLuaBytes("zip64.ab", new()
        {
            ["Main.lua.bytes"] = """
                function Main()
                  RewardPopup.onShow = function(popup, json, title, depth, animation, button) told = popup.Name .. " " .. title .. " " .. depth .. " " .. #require("cjson").decode(json) end
                  RewardPopup.LuaShowStr("9,99901,5|6,12012,2|what", function(detail) told = told .. " " .. detail end, "礼物")
                end
                function report() return told end
                """u8.ToArray(),
        });
        // Runs the Main function of the script, so the bytes have to be added before this call.
        scripts.InitStart();
        host.Run(1);
        host.Tap("RewardPopup(Clone)/Popup/Background/Confirm");
        // Read from left to right: the object's name, the title, the depth 95, the 2 rewards, and
        // the answer 1 that the tap on Confirm gave.
        Assert.Equal("RewardPopup(Clone) 礼物 95 2 1", scripts.CallFunction("report")![0]);
    }

    [Fact]
    public void TheLevelPopupClosesItselfAndTellsWhatIsNew()
    {
        var closed = 0;
        var user = GlobalModel.GetUser();
        // The popup takes its numbers from the user, so the level must be set before Show. Level
        // 12 appears as a step from 11 to 12.
        user.level = 12;
        LevelupPopup.Show(() => closed++);
        host.Run(4.8f);
        Assert.True(host.Find("LevelupPopup(Clone)/Center/Grid/HeroNumber").Active);
        Assert.Equal(("11", "12"), (host.Find("LevelupPopup(Clone)/Center/LevelNumber/Value").Get<Label>()!.Text, host.Find("LevelupPopup(Clone)/Center/LevelNumber/NewValue").Get<Label>()!.Text));
        // Nobody taps here. The popup is still there after 4.8 seconds and has called its handler
        // once by 5.3.
        host.Run(0.5f);
        Assert.Equal(1, closed);

        // The line about heroes is shown at level 12 but not at 13, so it depends on whether the
        // new level brings any.
        user.level = 13;
        LevelupPopup.Show();
        host.Tick();
        Assert.False(host.Find("LevelupPopup(Clone)/Center/Grid/HeroNumber").Active);
    }

    /// <summary>Beginners are only told; others are led, if their level allows it.</summary>
    [Fact]
    public void WhatHasRunOutLeadsToWhereMoreIs()
    {
        var guide = ModelManager.GetModel<GuideModel>();
        var ended = 0;
        guide.AddObserver("DestroyGuide", _ => ended++);
        guide.Step = 9000;
        // At step 9000 no popup is made: Show returns null, a short message appears and the guide
        // is told once to end.
        Assert.Null(DropForwardPopup.Show(DropForwardPopup.HEROGHOST));
        Assert.Equal(("武魂不足", 1), (host.Find("LabelAlert(Clone)/Text").Get<Label>()!.Text, ended));
        host.Run(2);

        guide.Step = 0;
        DropForwardPopup.Show(DropForwardPopup.HEROGHOST);
        host.Run(1);
        // The user's level is too low for this way, so the tap only brings a message naming level
        // 29. The popup stays open, as the tap on its back button shows.
        host.Tap("DropForwardPopup(Clone)/Background/Grid/Explore");
        Assert.Equal("探宝29级开放", host.Find("LabelAlert(Clone)/Text").Get<Label>()!.Text);
        host.Tap("DropForwardPopup(Clone)/Background/BtnBack");
        Assert.Null(host.Root.Find("DropForwardPopup(Clone)"));
    }

    /// <summary>The choice first, then the closing; and the handler may offer the next list.</summary>
    [Fact]
    public void AChoiceFromAListClosesIt()
    {
        var heard = new List<string>();
        var other = new ListCollection(new object[] { new DirectValue { item_id = 12012, num = 1 } });
        CommonListPopup.Show(rewards, (type, data) =>
        {
            heard.Add($"{type} {(data as ResourceValue)?.id}");
            // Closing comes with null data. Without this test the closing of the first list would
            // offer the second one again.
            if (data is not null)
                CommonListPopup.Show(other, (type, _) => heard.Add(type), listItemName: "GoodsItemRenderer", listModuleName: "Controls", title: "选择道具");
        }, listItemName: "GoodsItemRenderer", listModuleName: "Controls", title: "选择奖励");
        // A list shown while another is already asked for does not replace it: the tap below still
        // delivers 99901 to the first handler.
        CommonListPopup.Show(other);
        host.Run(1);
        host.Tap("CommonListPopup/ScrollPanel/ListContent/GoodsItemRenderer(Clone)");
        host.Run(1);
        // The trailing space in the second entry comes from the first handler, which writes an
        // empty id when the data is null.
        Assert.Equal(["clickGoodsItem 99901", "OnClickClose "], heard);
        Assert.Equal("选择道具", host.Find("CommonListPopup/Top/TitleBg/Title").Get<Label>()!.Text);
        CommonListPopup.Hide();
        // No trailing space this time, so it was the second list's handler that heard of the
        // closing.
        Assert.Equal("OnClickClose", heard[^1]);

        // An empty list shows a tip in place of items, and the tip names the same thing as the
        // title.
        CommonListPopup.Show([], title: "选择宝物");
        host.Run(1);
        Assert.Equal("当前还未有可选的宝物！", host.Find("CommonListPopup/TipsPopup/Label").Get<Label>()!.Text);
    }

    /// <summary>The gift is that of the present level, under the name of the next.</summary>
    [Theory]
    [InlineData(0, "VIP0", "再充值60元宝,您将成为VIP1", "首充大礼")]
    [InlineData(3, "VIP3", "再充值60元宝,您将成为VIP4", "VIP4尊贵礼包")]
    [InlineData(15, "VIP15", "您的VIP等级已经达到最高", "VIP16尊贵礼包")]
    [InlineData(16, "GM1", "您的VIP等级已经达到最高", "")]
    public void WhoeverLacksGoldLearnsWhatMoreOfItBrings(int level, string now, string next, string gift)
    {
        (GlobalModel.GetUser().vip_lv, GlobalModel.GetUser().vip_point) = (level, 40);
        // Fixes the sum to reach at 100. The user has 40 points, so the text must ask for 60 more,
        // whatever the loaded table says.
        if (XmlModel.GetAll<XmlVipLevel>().Find(row => row.id == level + 1) is { } above)
            above.need_charge = 100;
        MoneyAlert.Show();
        // Asking twice must leave a single popup, since one tap on its button has to clear the
        // scene of it.
        MoneyAlert.Show();
        host.Tick();
        Assert.Equal((now, next, gift), (Text("LabelVIP/Label"), Text("LabelPoint", "LabelPoint/LabelVipPoint", "LabelVipDesc", "LabelVipDesc/Label"), Text("Item/ItemTittle/LabelVip", "Item/ItemTittle/Label")));
        Assert.Equal(next.EndsWith("最高") ? 0 : 4, host.Find("MoneyAlert(Clone)/Popup/Background/Item/ScorllView/Grid").Children.Count());
        host.Run(1);
        host.Tap("MoneyAlert(Clone)/Popup/Background/BtnRecharge");
        Assert.Null(host.Root.Find("MoneyAlert(Clone)"));

        // The popup spreads a sentence over several labels. Joining them lets a test compare the
        // sentence as a player reads it.
        string Text(params string[] paths) => string.Concat(paths.Select(path => host.Find("MoneyAlert(Clone)/Popup/Background/" + path).Get<Label>()!.Text));
    }

    /// <summary>Every resource and consumable can stand in a text under the name of its picture.</summary>
    [Fact]
    public void CodesInATextBecomePictures()
    {
        BuyConfirmPopup.Show(1, "{daoju_05} 5, {wish_lamp} 2, {nothing}");
        host.Run(0.5f);
        var text = host.Find("BuyConfirmPopup(Clone)/Description");
        // Nothing has been written since.
        text.Get<UIAddSpriteAtLabel>()!.Refresh();
        // Two pictures, in the order of the text. The extra Refresh must not add them again, and
        // the unknown code stays in the text as written.
        Assert.Equal(["daoju_05", "wish_lamp"], text.GetBelow<Sprite>().Where(sprite => sprite.Shown is not null).Select(sprite => sprite.Picture));
        Assert.Contains("{nothing}", text.Get<Label>()!.Text, StringComparison.Ordinal);
    }
}
