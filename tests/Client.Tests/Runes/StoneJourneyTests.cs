/*
 * Drives the rune stone screens by taps and compares what they show with the client's models. The
 * constructor opens the stone module, so every test starts on its first page with a new host. Each
 * tap goes through the Tap helper, which lets the client run on for a moment, so the next path can
 * already be found when a popup has to open first. Some tests give stones to the server's player
 * with host.Do and must then wait until the client has heard of them. Others change the client's
 * models directly.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What becomes of a rune stone, by taps from the city on, and after a restart.</summary>
public sealed class StoneJourneyTests : IDisposable
{
    const string Screen = "Modules/Stone/";
    /// <summary>
    /// The paths end in a slash so that they can be put together; whoever looks for the object
    /// itself has to trim it off.
    /// </summary>
    const string Work = Screen + "StoneUpgradeRender(Clone)/";
    const string WashPage = Work + "Wash/StoneDescWashRender/";

    readonly ClientHost host = new();

    public StoneJourneyTests()
    {
        host.OpenModule(ModuleName.Stone);
        host.Run(1);
    }

    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    public void Dispose() => host.Dispose();

    [Fact]
    public void AStoneIsBoughtAndSetIn()
    {
        var owned = Store.Stones.Count;
        Tap(Screen + "Insert/Top/BtnShop");
        Tap(Screen + "ExploreShop(Clone)/ScrollView/Layout/ExploreShopRender(Clone)/Exchange");
        // The form starts at one, so a single tap makes it two stones.
        Tap(Screen + "ExploreExchange(Clone)/Form/Increase");
        Tap(Screen + "ExploreExchange(Clone)/Confirm");
        Assert.Equal(owned + 2, Store.Stones.Count);
        Tap("ExploreStoneRewardPopup(Clone)/Popup/Confirm");
        Tap(Screen + "ExploreShop(Clone)/Back");

        // Only the sixth socket of the lord is empty.
        var (power, attack) = (GlobalModel.GetUser().battle_num, HeroHelper.CalculateAttribute(Store.GetMainHero()!).damage);
        Tap(Screen + "Insert/Top/Stone/Parts/Part6");
        // Opening the socket has already chosen a stone. Single also fails if more than one is
        // marked.
        var chosen = Store.Stones.Single(static stone => stone.isSelect);
        Tap(Screen + "Insert/StoneSelectRender(Clone)/Insert");
        // Suit is the place of the hero who wears the stone, here the first, and minor_type is the
        // socket that it fits.
        Assert.Equal((1, 6), (chosen.suit, XmlModel.Get<XmlFushi>(chosen.item_id)!.minor_type));
        Assert.Same(chosen, host.Find(Screen + "Insert/Top/Stone/Parts/Part6").Get<UIStonePart>()!.value);
        Assert.True(HeroHelper.CalculateAttribute(Store.GetMainHero()!).damage > attack);
        // The attributes are worked out by the client and are right at once, but the power in the
        // user record is waited for.
        host.RunUntil(() => GlobalModel.GetUser().battle_num > power);
    }

    /// <summary>The next stones come when they would have come anyway.</summary>
    [Fact]
    public void OtherStonesInTheShopDontPutOffTheNext()
    {
        Tap(Screen + "Insert/Top/BtnShop");
        var next = host.Find(Screen + "ExploreShop(Clone)/Fuzhi/Time").Get<Countdown>()!;
        // Ten minutes have to be gone first. Otherwise a countdown that started anew on Refresh
        // would look the same as one that went on.
        host.Clock.Advance(TimeSpan.FromMinutes(10));
        host.Run(1);
        var left = next.Left;
        Tap(Screen + "ExploreShop(Clone)/Fuzhi/Refresh");
        // It may only have gone down, by less than a minute for the tap itself. A restart would
        // put it above the earlier value.
        Assert.InRange(next.Left, left - 60, left);
        // They stand at the end, where one sees them now.
        Assert.True(host.Find(Screen + "ExploreShop(Clone)/ScrollView").Position.Y > 0);
    }

    [Fact]
    public void NewStonesLeaveThePlayerWhereHeReads()
    {
        Tap(Screen + "Menu/TabPackage");
        var panel = host.Find(Screen + "Package/ScrollView");
        // Away from the top, since a list that jumps back there would otherwise go unnoticed.
        panel.Get<ScrollView>()!.ScrollBy(new Vector2(0, 400));
        var (place, owned) = (panel.Position, Store.Stones.Count);
        host.Do(static player => player.Add("14,14131,3"));
        // The stones are added on the server, so the list changes only when the client has been
        // told.
        host.RunUntil(() => Store.Stones.Count == owned + 3);
        host.Run(0.5f);
        Assert.Equal(place, panel.Position);
    }

    [Theory]
    [InlineData(Screen + "Insert/Top/BtnDecompose", "StoneDecomRender(Clone)/StoneListMutiSelectRender/", "StoneDecomRender(Clone)/StoneDecomDesc/Decom")]
    [InlineData(Screen + "Menu/TabPackage|" + Screen + "Package/Sell", "Seller/", "Seller/Bottom/Sell", "CheckBox")]
    [InlineData(Screen + "Insert/Top/Stone/Parts/Part1|StonePopup(Clone)/Upgrade", "StoneUpgradeRender(Clone)/Strength/StoneListMutiUpgradeRender/", "StoneUpgradeRender(Clone)/Strength/StoneListMutiUpgradeRender/Bottom/Upgrade")]
    public void SpentStonesLeaveThePlayerWhereHeReads(string ways, string list, string button, string part = "Item")
    {
        // Forty stones make the list long enough to be scrolled by 300.
        host.Do(static player => player.Add("14,14131,40"));
        host.Run(1);
        // The ways are the taps that lead to the list, in order, parted by a bar. The second case,
        // for example, opens the package and then its seller.
        foreach (var way in ways.Split('|'))
            Tap(way);
        // The stone is chosen before scrolling, so that the scrolled place is the last thing that
        // changes before the button is tapped.
        Tap(Cell(Screen + list + "ScrollView/Layout", part));
        var panel = host.Find(Screen + list + "ScrollView");
        panel.Get<ScrollView>()!.ScrollBy(new Vector2(0, 300));
        var (place, owned) = (panel.Position, Store.Stones.Count);
        Tap(Screen + button);
        // One stone fewer proves that the list was really filled anew while its place stayed.
        Assert.Equal((place, owned - 1), (panel.Position, Store.Stones.Count));
    }

    [Fact]
    public void AWornStoneIsFedAndWashedAndKeepsWhatWasAnnounced()
    {
        var stone = host.Find(Screen + "Insert/Top/Stone/Parts/Part1").Get<UIStonePart>()!.value!;
        Tap(Screen + "Insert/Top/Stone/Parts/Part1");
        Tap("StonePopup(Clone)/Upgrade");
        Tap(Work + "Strength/StoneListMutiUpgradeRender/Bottom/AutoSelect");
        Tap(Work + "Strength/StoneListMutiUpgradeRender/StoneStarUpgradePopup(Clone)/Upgrade");
        // The list is made now, because isSelect may change with the upgrade and a query run later
        // would find other stones.
        var (level, food) = (stone.level, Store.Stones.Where(static one => one.isSelect).ToList());
        Tap(Work + "Strength/StoneListMutiUpgradeRender/Bottom/Upgrade");
        Assert.Equal(level + 1, stone.level);
        Assert.Empty(Store.Stones.Intersect(food));
        // The label says that the third extra line can now be washed.
        Assert.Equal("第3条副属性可以洗练了", Label("StoneUpgradeSuccPopup(Clone)/Line"));
        Tap("StoneUpgradeSuccPopup(Clone)/Confirm");

        Tap(Work + "TitleBg/Grid/Tab2");
        Tap(WashPage + "WashBackground/Grid/Attr2");
        // Ten washes of the second line are paid for here. The paper is counted only afterwards,
        // so that the next tap can be seen to cost none.
        Tap(WashPage + "WashBackground/Wash10");
        // What nobody has answered waits, and isn't paid for again.
        var paper = Store.GetDirectCountByID(StoneRules.Paper);
        // The list of results lies inside the popup, so the inner one is closed first and then the
        // outer one.
        Tap(WashPage + "StoneWashReplacePopup(Clone)/StoneWash1ReplacePopup(Clone)/Background/Title/Close");
        Tap(WashPage + "StoneWashReplacePopup(Clone)/Background/Title/Close");
        Tap(WashPage + "WashBackground/Wash10");
        Assert.Equal(paper, Store.GetDirectCountByID(StoneRules.Paper));
        // What follows goes on in the way that the player chose.
        Assert.Equal("洗练10次", Label(WashPage + "StoneWashReplacePopup(Clone)/Background/WashBtn/Label"));
        // Read before Replace is tapped, to compare the line that was promised with the one that
        // the stone gets.
        var announced = Label(WashPage + "StoneWashReplacePopup(Clone)/StoneWash1ReplacePopup(Clone)/Background/Attr2");
        Tap(WashPage + "StoneWashReplacePopup(Clone)/StoneWash1ReplacePopup(Clone)/Background/Replace");
        Assert.Equal(announced, Label(WashPage + "StoneWashReplacePopup(Clone)/Background/Attr1"));
        // The first eight characters are left out on both sides; only the rest of the two labels
        // has to agree.
        Assert.Equal(announced[8..], Label(WashPage + "WashBackground/Grid/Attr2/Line")[8..]);

        // Four fifths of what the line has cost come back.
        var silver = GlobalModel.GetUser().silver;
        Tap(WashPage + "StoneWashReplacePopup(Clone)/Background/ResetBtn");
        Tap("Alert(Clone)/ButtonGrid/Yes");
        // The ten washes cost 50000 silver, and four fifths of that are 40000. The second line is
        // at index 1 and is empty again.
        Assert.Equal((silver + 40000, null), (GlobalModel.GetUser().silver, stone.stone_add_data![1]));
    }

    /// <summary>The next sure gain is one wash nearer, also when nobody has heard of the last one.</summary>
    [Fact]
    public void AWashWithoutAnAnswerCounts()
    {
        const string popup = WashPage + "StoneWashReplacePopup(Clone)/Background/";
        ClientHost.LogInAgain();
        Tap(Screen + "Insert/Top/Stone/Parts/Part1");
        Tap("StonePopup(Clone)/Wash");
        Tap(WashPage + "WashBackground/Grid/Attr1/Wash");
        // The first wash leaves ten more until an attribute is sure to grow.
        Assert.Equal("再洗练10次后，必然增加属性", Label(popup + "TipLabel"));
        // Set only after the first wash has been answered, so that it hits the one tapped next.
        host.Server.Switches.CutNext = true;
        Tap(popup + "WashBtn");
        // The number has to fall to nine although the answer was lost, so the client must learn it
        // in another way, and that takes time.
        host.WaitFor(() => Label(popup + "TipLabel") == "再洗练9次后，必然增加属性");
    }

    [Fact]
    public void BothPlacesForSmeltingSayTheQualityThatTheyShare()
    {
        Tap(Screen + "Menu/TabIdentify");
        Tap(Screen + "Menu/TabForge");
        // Goes there and back, so that the label is read after the other page has been opened too.
        Tap(Screen + "Menu/TabIdentify");
        Assert.Contains("二重", host.Find(Screen + "Identify/Bottom/Quality").Get<Button>()!.Text, StringComparison.Ordinal);
    }

    [Fact]
    public void WhatHasGrownIsNotMeltedWithoutAQuestion()
    {
        Tap(Screen + "Menu/TabForge");
        Tap(Screen + "Forge/AutoPut");
        var count = Store.Stones.Count;
        // Changes only the client's copy of a stone that AutoPut has laid in; a level of 2 is
        // enough to bring up the question.
        host.Find(Screen + "Forge/Stones").GetBelow<UIStonePart>()[1].value!.level = 2;
        Tap(Screen + "Forge/Forge");
        Tap("Alert(Clone)/ButtonGrid/No");
        // Leaves time for a melting that shouldn't have begun to show in the count.
        host.Run(3);
        Assert.Equal(count, Store.Stones.Count);
        Tap(Screen + "Forge/Forge");
        Tap("Alert(Clone)/ButtonGrid/Yes");
        // Three stones go and one comes, which makes two fewer.
        host.RunUntil(() => Store.Stones.Count == count - 2);
    }

    [Fact]
    public void ThreeBecomeOneAndTheRestGoes()
    {
        Tap(Screen + "Menu/TabForge");
        Tap(Screen + "Forge/AutoPut");
        // A copy, because the stones that are new are found later by comparing with it.
        var known = Store.Stones.ToList();
        Tap(Screen + "Forge/Forge");
        // An impatient player melts no more for it.
        Tap(Screen + "Forge/Forge");
        host.RunUntil(() => Store.Stones.Except(known).Any());
        // A second melting from the impatient tap would have ended by now, and Single below would
        // find two new stones.
        host.Run(2);
        var made = Store.Stones.Except(known).Single();
        Assert.Equal((3, known.Count - 2), (XmlModel.Get<XmlFushi>(made.item_id)!.quality, Store.Stones.Count));
        Tap("StoneRewardPopup(Clone)/Popup/Confirm");

        Tap(Screen + "Menu/TabInsert");
        Tap(Screen + "Insert/Top/BtnDecompose");
        Tap(Cell(Screen + "StoneDecomRender(Clone)/StoneListMutiSelectRender/ScrollView/Layout", "Item"));
        // The number itself is kept, not the entry, which may change in place when more paper
        // comes.
        var paper = Store.GetDirectByID(12094)!.num;
        Tap(Screen + "StoneDecomRender(Clone)/StoneDecomDesc/Decom");
        Assert.True(Store.GetDirectByID(12094)!.num > paper);
        Tap("RewardPopup(Clone)/Popup/Background/Confirm");
        Tap(Screen + "StoneDecomRender(Clone)/GoBack");

        Tap(Screen + "Menu/TabPackage");
        Tap(Screen + "Package/Sell");
        Tap(Cell(Screen + "Seller/ScrollView/Layout", "CheckBox"));
        var (count, silver) = (Store.Stones.Count, GlobalModel.GetUser().silver);
        Tap(Screen + "Seller/Bottom/Sell");
        // One stone is sold for 400 silver.
        Assert.Equal((count - 1, silver + 400), (Store.Stones.Count, GlobalModel.GetUser().silver));
        // What was sold must not stay counted as chosen.
        Assert.Equal("0", Label(Screen + "Seller/Bottom/Select/Label"));
    }

    /// <summary>What a filter hides isn't taken apart with the rest.</summary>
    [Fact]
    public void OnlyWhatIsSeenIsChosen()
    {
        const string list = Screen + "StoneDecomRender(Clone)/StoneListMutiSelectRender/";
        Tap(Screen + "Insert/Top/BtnDecompose");
        Tap(list + "AllSelect");
        // Suit 0 means that no hero wears the stone; worn ones aren't in this list.
        var all = Store.Stones.Where(static stone => stone.suit == 0).ToList();
        Assert.All(all, static stone => Assert.True(stone.isSelect));
        Tap(list + "Menu/Filter5");
        Tap(list + "StoneStarPopup(Clone)/Grid/Button2");
        var seen = all.Where(static stone => XmlModel.Get<XmlFushi>(stone.item_id)!.star == 2).ToList();
        // Scripts may leave one out.
        host.Find(list.TrimEnd('/')).Get<StoneListMutiSelectRender>()!.Data = seen[0];
        host.Run(0.1f);
        seen.RemoveAt(0);
        // At least one stone must be left, as the wait below looks at the first.
        Assert.InRange(seen.Count, 1, all.Count - 1);
        Tap(Screen + "StoneDecomRender(Clone)/StoneDecomDesc/Decom");
        host.RunUntil(() => !Store.Stones.Contains(seen[0]));
        // What remains is the stone left out by hand and whatever the filter hid, although
        // AllSelect had marked it before.
        Assert.Equal(all.Except(seen), Store.Stones.Where(static stone => stone.suit == 0));
    }

    [Fact]
    public void WhatHasCostMuchIsNotLostByOneTouch()
    {
        host.Do(static player =>
        {
            player.Add("14,14141,2");
            (player.Things.Stones[^1].level, player.Things.Stones[^2].stone_add_data) = (25, [new() { type = AttributeId.Attack, line = 1, value = "9" }]);
            player.Things.Stones[^2..].ForEach(player.Tell);
        });
        // The last stone is told last, so once its level has come the washed one is known too.
        host.WaitFor(static () => Store.Stones[^1].level == 25);
        var (grown, washed) = (Store.Stones[^1], Store.Stones[^2]);
        Tap(Screen + "Insert/Top/BtnDecompose");
        Tap(Screen + "StoneDecomRender(Clone)/StoneListMutiSelectRender/AllSelect");
        Tap(Screen + "StoneDecomRender(Clone)/StoneDecomDesc/Decom");
        Tap("Alert(Clone)/ButtonGrid/No");
        Assert.Contains(washed, Store.Stones);

        Tap(Screen + "StoneDecomRender(Clone)/GoBack");
        Tap(Screen + "Insert/Top/Stone/Parts/Part1");
        Tap("StonePopup(Clone)/Upgrade");
        const string food = Work + "Strength/StoneListMutiUpgradeRender/";
        Tap(food + "Bottom/AutoSelect");
        Tap(food + "StoneStarUpgradePopup(Clone)/Grid/Button4");
        Tap(food + "StoneStarUpgradePopup(Clone)/Confirm");
        // The automatic choice of food passes over a stone that much was spent on, without asking.
        Assert.False(grown.isSelect);
    }

    /// <summary>What the heroes of the line-up have, the page shows, whoever stands there.</summary>
    [Fact]
    public void AnotherHeadShowsItsOwnStones()
    {
        Tap(host.Find(Screen + "Insert/Top/Heroes/ScrollView/Grid").Children[1]);
        // The second hero wears nothing yet. Stones seen here would be left over from the first.
        Assert.All(host.Find(Screen + "Insert/Top/Stone/Parts").GetBelow<UIStonePart>(), static part => Assert.Null(part.value));
        Tap(Screen + "Insert/Top/Stone/Parts/Part1");
        Tap(Screen + "Insert/StoneSelectRender(Clone)/Insert");
        Assert.Equal(1, Store.GetStoneByHPos(2).Count);
        // The lord keeps the five that he started with, as his sixth socket is empty.
        Assert.Equal(5, Store.GetStoneByHPos(1).Count);
    }

    /// <summary>Else stones are missing, and nothing says why.</summary>
    [Fact]
    public void AListSaysByWhichFiltersOfAnotherOneItGoes()
    {
        // The package is opened once beforehand, so its list already exists when the filter is
        // changed in another one.
        Tap(Screen + "Menu/TabPackage");
        Tap(Screen + "Menu/TabInsert");
        Tap(Screen + "Insert/Top/BtnPackage");
        const string list = Screen + "StoneWarehouseRender(Clone)/StoneListRender/";
        // Kept to show that opening the menu twice doesn't push the buttons aside.
        var place = host.Find(list + "Menu/Filter1").Position;
        Tap(list + "Menu/Filter5");
        Tap(list + "StoneStarPopup(Clone)/Grid/Button2");
        // The menu that opens again needs no room among the buttons.
        Tap(list + "Menu/Filter5");
        Tap(list + "StoneStarPopup(Clone)/Grid/Button2");
        Assert.Equal(place, host.Find(list + "Menu/Filter1").Position);
        Tap(Screen + "StoneWarehouseRender(Clone)/GoBack");
        Tap(Screen + "Menu/TabPackage");
        // The label reads two stars, as chosen in the other list, and the stones below it must
        // agree.
        Assert.Equal("二星▼", Label(Screen + "Package/Menu/Filter5/Label"));
        Assert.All(host.Find(Screen + "Package/ScrollView/Layout").Get<UIListLayoutVertical>()!.DataProvider!.Cast<StoneValue>(), static stone => Assert.Equal(2, XmlModel.Get<XmlFushi>(stone.item_id)!.star));
    }

    /// <summary>The filters of another list may have hidden all of them at first.</summary>
    [Fact]
    public void StonesThatAFilterShowsAgainCanBeUsedAtOnce()
    {
        const string list = Screen + "StoneWarehouseRender(Clone)/StoneListRender/";
        // Set in the model before the list opens, so that it begins with no stones at all.
        ModelManager.GetModel<StoneModel>().SelectStar = 6;
        Tap(Screen + "Insert/Top/BtnPackage");
        Assert.True(host.Find(list + "NoStoneLabel").Active);
        Tap(list + "Menu/Filter5");
        Tap(list + "StoneStarPopup(Clone)/Grid/Button0");
        // Nothing is tapped in between: the stones that come back must include one that can be
        // upgraded at once.
        Tap(Screen + "StoneWarehouseRender(Clone)/Upgrade");
        Assert.True(host.Find(Work.TrimEnd('/')).IsShown);
    }

    [Fact]
    public void TheOwnPowerIsNotShownAsSomebodyElses()
    {
        var others = ModelManager.GetModel<CheckFormationModel>();
        others.DoCheckOthersFormation(900003, "", "");
        // The line-up is asked of the server, and the popup needs the stones from its answer.
        host.RunUntil(() => others.checkFormationValue.fushi is not null);
        StoneCheckOthersPopup.Show(others.checkFormationValue.fushi!, 900003, 1, null);
        host.Run(1);
        Assert.False(host.Find("StoneCheckOthersPopup(Clone)/Stone/Insert/Top/Heroes/Power").Active);
    }

    void Tap(string path) => Tap(host.Find(path));

    void Tap(SceneObject target)
    {
        host.Tap(target);
        // Gives popups, animations and answers time to finish; tests look for the next path right
        // after this.
        host.Run(0.6f);
    }

    /// <summary>
    /// Takes the first cell in use. Inactive children and the one named Bounds are no entries of
    /// the list, and First throws if nothing else is there.
    /// </summary>
    SceneObject Cell(string list, string part) => host.Find(list).Children.First(static cell => cell is { Active: true, Name: not "Bounds" }).Find(part)!;

    string Label(string path) => host.Find(path).Get<Label>()!.Text;
}
