/*
 * Checks the collection, where owned heroes, equipment and treasures are entered for lasting
 * attributes, and the handbook that rewards complete groups of them. Most tests change the local
 * server's player through Do, let the client act by taps or model requests, and compare both
 * sides. The constructor gives the means for this: tallies to pay with and two copies each of one
 * piece and one treasure. Several tests lose or cut an answer to see that the client still arrives
 * at the server's state.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class CollectionTests : IDisposable
{
    const int Tallies = 12093;
    const int Piece = 21004;
    const int Treasure = 31004;

    readonly ClientHost host = new(new HostOptions { Player = "middle" });
    readonly Player served;

    public CollectionTests()
    {
        host.Enter();
        // This is the player object the server itself works on, so it serves both to prepare a
        // test and to check its outcome. It has to be set before the first Do, whose actions use
        // it.
        served = host.See(static player => player);
        Do(() =>
        {
            served.Add(ResourceType.DirectBid, Tallies, 500);
            served.Add(ResourceType.EquipBid, Piece, 2);
            served.Add(ResourceType.TreasureBid, Treasure, 2);
            // One copy is raised to level 9 and so counts as worked on, which lets a later test
            // see that it is not used up.
            served.Things.Equips.Last(static piece => piece.item_id == Piece).level = 9;
        });
    }

    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(ResourceType.HeroBid)]
    [InlineData(ResourceType.EquipBid)]
    [InlineData(ResourceType.TreasureBid)]
    public void WhatIsEnteredStrengthensTheLineupAndIsPaidOnce(int kind)
    {
        // An owned hero will do as found, but for the other kinds only the items given in the
        // constructor are taken.
        var entry = Entries(kind).First(entry => entry.IsOwned && (kind == ResourceType.HeroBid || entry.Id is Piece or Treasure));
        var fighter = Store.Heroes.First(static hero => hero.hpos == 1);
        var attribute = entry.GainsAt(1).First().Attribute;
        var (before, tallies) = (HeroHelper.CalculateAllAttribute(fighter).GetValueOrDefault(attribute), Store.GetDirectCountByID(Tallies));
        // The second round confirms the alert for an entry that is already in. It must change
        // nothing: the level stays 1 and the tallies fall by one price only.
        for (var times = 0; times < 2; times++)
        {
            HeroBuffAlert.Show(entry);
            host.Run(0.5f);
            host.Tap("HeroBuffAlert(Clone)/BtnYes");
            host.Run(0.5f);
        }

        Assert.Equal(1, entry.Level);
        Assert.Equal(tallies - entry.Price[0].num, Store.GetDirectCountByID(Tallies));
        Assert.True(HeroHelper.CalculateAllAttribute(fighter).GetValueOrDefault(attribute) > before);
        // The server sums the attributes by its own code, so a bonus missing or counted twice on
        // one side shows up here.
        Assert.Equivalent(served.Attributes.Sum(served.Own<HeroValue>(fighter.htid)), HeroHelper.CalculateAttribute(fighter));
    }

    [Fact]
    public void ALevelTakesACopyThatNobodyHasWorkedOn()
    {
        Do(() =>
        {
            served.Things.EquipCollect.Add(new CollectInfoVO { id = Piece, level = 1, activate = 2 });
            served.Add(ResourceType.EquipBid, Piece, 1);
            // This copy is still at level 1 but carries added attributes, the second way in which
            // a copy can be worked on. The index relies on Add putting new equipment at the end.
            served.Things.Equips[^1].property_add = new AttributeAddValue { attack_area = 9 };
        });
        // Loads the client's data again, so that it knows the entry written straight into the
        // server's list.
        Store.DoInitializeData();
        host.Run(1);
        // Counts the copies that may be used up: level 1, not worn by a hero and without added
        // attributes. They are counted, not assumed, because the player may have brought some
        // along.
        var fresh = served.Things.Equips.Count(static piece => piece is { item_id: Piece, level: 1, hpos: 0, property_add: null });
        var entry = Entries(ResourceType.EquipBid).Single(static entry => entry.Id == Piece);
        EquipBuffUpController.Show(entry);
        // Taps once more than there are fresh copies. With two of them there are three taps and
        // the level goes from 1 to 3; the last tap must find nothing to take.
        for (var times = 0; times <= fresh; times++)
        {
            host.Run(0.5f);
            host.Tap("EquipBuffUp(Clone)/BtnYes");
            host.Run(0.5f);
        }

        Assert.Equal(1 + fresh, entry.Level);
        Assert.Contains(served.Things.Equips, static piece => piece is { item_id: Piece, level: 9 });
        Assert.Contains(served.Things.Equips, static piece => piece is { item_id: Piece, property_add.attack_area: 9 });
    }

    [Fact]
    public void ADotStandsByWhatCanBeRaisedNow()
    {
        host.OpenModule(ModuleName.CollectActivity);
        host.Run(1);
        host.Tap("Modules/CollectActivity/Tab/Treasures");
        host.Run(0.5f);
        var dot = host.Find("Modules/CollectActivity/Treasures").GetBelow<HeroBuffItemRenderer>().First(static cell => cell.Data is CollectionEntry { Id: Treasure }).Object.Find("RedDot")!;
        // Entered through the model, not by a tap, so the dot has to follow the data by itself.
        ModelManager.GetModel<TreasureBuffModel>().DoGetActivationTreasureRequest(new ASObject { ["treasureid"] = Treasure });
        host.RunUntil(() => dot.Active);
        // Takes every tally and leaves the treasures alone, so the dot can go out only because the
        // price can't be paid.
        Do(() => served.Pay(ResourceType.DirectBid, Tallies, served.Count(ResourceType.DirectBid, Tallies)));
        host.RunUntil(() => !dot.Active);
    }

    [Fact]
    public void WhatWasEnteredUnseenStaysWhereItWasTouched()
    {
        ClientHost.LogInAgain();
        host.OpenModule(ModuleName.CollectActivity);
        host.Run(1);
        var window = host.Find("Modules/CollectActivity/Heroes/HeroPanel");
        var entries = window.Find<UIListLayout>("Grid")!.DataProvider!.OfType<CollectionEntry>().ToList();
        // The first entry that is owned but not yet entered. If there were none, the index would
        // be -1 and reading the entry below would throw.
        var index = entries.FindIndex(static entry => entry is { IsOwned: true, Level: 0 });
        // Whole rows of four cells, each 242 high: for index 9 the division gives 2, so the list
        // moves by 484.
        window.Get<ScrollView>()!.ScrollBy(new Vector2(0, index / 4 * 242));
        var id = entries[index].Id;
        // Looks the cell up by its entry each time, because a refreshed list may show the same
        // entry in another renderer.
        SceneObject Cell() => window.GetBelow<HeroBuffItemRenderer>().First(cell => cell.Data is CollectionEntry entry && entry.Id == id).Object;
        var place = Cell().WorldPosition;
        host.Tap(Cell().Find("Btn")!);
        host.Run(0.5f);
        // Set once the alert is open, so that the cut falls on the request sent by the next tap.
        host.Server.Switches.CutNext = true;
        host.Tap("HeroBuffAlert(Clone)/BtnYes");
        host.WaitFor(() => Cell().Find<Button>("Btn")!.Text == "已激活");
        host.Run(1);
        // Refreshing the list must neither scroll it back nor move the entry to another place.
        Assert.Equal(place, Cell().WorldPosition);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ACompleteGroupOfTheHandbookStrengthensTheLineupOnce(bool isAnswerLost)
    {
        Do(() =>
        {
            // One treasure of the group is already entered and the other is only owned, so the
            // group lacks a single step and cannot be activated yet.
            served.Things.TreasuresCollect.Add(new CollectInfoVO { id = 31001, level = 1, activate = 2 });
            served.Add(ResourceType.TreasureBid, 31002, 1);
        });
        Store.DoInitializeData();
        host.OpenModule(ModuleName.CollectActivity);
        host.Run(1);
        var fighter = Store.Heroes.First(static hero => hero.hpos == 1);
        var (before, power) = (HeroHelper.CalculateAttribute(fighter).hp, GlobalModel.GetUser().battle_num);
        var handbook = ModelManager.GetModel<CollectActivityModel>();
        Assert.False(handbook.CanActivate());
        ModelManager.GetModel<TreasureBuffModel>().DoGetActivationTreasureRequest(new ASObject { ["treasureid"] = 31002 });
        host.RunUntil(handbook.CanActivate);
        CollectHandbookCanvas.Show();
        host.Run(0.5f);
        host.Tap("CollectHandbookCanvas(Clone)/ItemCanvas/Chapter");
        host.Run(1);
        var groups = host.Find("CollectHandbookCanvas(Clone)/Detail").GetBelow<UICollectHandbookCellItemRenderer>();
        if (isAnswerLost)
        {
            ClientHost.LogInAgain();
            // Set after the treasure has been entered, so that only the answer to activating the
            // group is lost.
            host.Server.Switches.Lost.Add((36, 10));
        }

        host.Tap(groups[0].Object);
        // Waits for three separate results: the group is no longer on offer, the fighter has more
        // hp, and the player's total power has risen. With a lost answer they come later, hence
        // the longer limit.
        host.RunUntil(() => !handbook.CanActivate() && HeroHelper.CalculateAttribute(fighter).hp > before && GlobalModel.GetUser().battle_num > power, 60);
        host.Server.Switches.Lost.Clear();
        host.Run(0.5f);
        Assert.False(groups[0].Object.Find("Shine")!.Active);
        // The second is complete only in part.
        foreach (var group in new[] { 101, 102 })
            handbook.DoHandbookActivating(new ASObject { ["handbook_cell_id"] = group });
        host.Run(1);
        // Asking for 101 again and for the incomplete 102 has changed nothing: only the first
        // group is active.
        Assert.Equal([1, 0, 0], handbook.GetListHandbookCellByType(1).OfType<HandbookListCellValue>().Select(static group => group.status));
        // The achievements count one activated group, so the repeated request was not counted.
        Assert.All(handbook.GetListAchievementByType(3).OfType<CollectAchievementItemValue>(), static step => Assert.Equal(1, step.activityNum));
        Assert.Equivalent(served.Attributes.Sum(served.Own<HeroValue>(fighter.htid)), HeroHelper.CalculateAttribute(fighter));
    }

    [Fact]
    public void ScriptsHearWhatTheyHaveAskedTheHandbookFor()
    {
        using var scripts = new ScriptState();
        var heard = new List<string>();
        var handbook = ModelManager.GetModel<CollectActivityModel>();
        foreach (var name in (string[])["GET_COLLECT_HANDBOOK_DETAIL_SUCCESS", "GET_COLLECT_HANDBOOK_DETAIL_RED_DOT", "GET_COLLECT_HANDBOOK_OPEN_INFO_SUCCESS", "GET_HANDBOOK_ATTRIBUTES_SUCCESS"])
            handbook.AddObserver(name, _ => heard.Add(name));
        scripts.DoString("""
            handbook = ModelManager.GetModel("CollectActivityModel")
            handbook.IsOpenHandbookDetail = true
            handbook:DoOpenCollectHandbookDetail()
            handbook:DoOpenCollectHandbook()
            handbook:DoGetAttributeAdd()
            """);
        host.Run(1);
        // The flag set in the first script is used up by the first answer. The same request now
        // ends in the red dot event instead of the detail event.
        scripts.DoString("handbook:DoOpenCollectHandbookDetail()");
        host.Run(1);
        Assert.Equal(["GET_COLLECT_HANDBOOK_DETAIL_SUCCESS", "GET_COLLECT_HANDBOOK_OPEN_INFO_SUCCESS", "GET_HANDBOOK_ATTRIBUTES_SUCCESS", "GET_COLLECT_HANDBOOK_DETAIL_RED_DOT"], heard);
        Assert.Equal("false", scripts.DoString("return tostring(handbook:CheckHasHandbookCanActivate()[1])"));
    }

    [Fact]
    public void AGroupMayAskForHeroesAndEquipment()
    {
        Do(() =>
        {
            // Removes the two heroes first, so that no older record with another state stands
            // beside the new ones.
            served.Things.DaohengHeroes.RemoveAll(static hero => hero.hero_id is 12002 or 12008);
            served.Things.DaohengHeroes.AddRange([new DaoHengHeroValue { hero_id = 12002, activate = 1 }, new DaoHengHeroValue { hero_id = 12008, activate = 1 }]);
            served.Things.EquipCollect.AddRange(new[] { 21003, 22003, 23003 }.Select(static id => new CollectInfoVO { id = id, level = 1, activate = 2 }));
        });
        var handbook = ModelManager.GetModel<CollectActivityModel>();
        handbook.DoOpenCollectHandbookDetail();
        host.RunUntil(() => Group(2, 1).isCanActivate);
        // Compares thing by thing: a group can hold several kinds, and here only the third is
        // still short of its level.
        Assert.Equal([true, true, false, true], Group(4, 1).listItemValue.Select(static thing => thing.level >= thing.openLevel));
        // Goes through all groups of all chapters, so a thing in the tables that cannot be
        // displayed is found here.
        Assert.All(XmlModel.GetAll<XmlHandbook>().SelectMany(chapter => handbook.GetListHandbookCellByType(chapter.id).OfType<HandbookListCellValue>()).SelectMany(static group => group.listItemValue),
            static thing => Assert.NotNull(GoodsLook.Of(thing.itemData)));

        // Places count from one, list positions from zero.
        HandbookListCellValue Group(int chapter, int place) => (HandbookListCellValue)handbook.GetListHandbookCellByType(chapter)[place - 1]!;
    }

    static List<CollectionEntry> Entries(int kind) => kind switch
    {
        ResourceType.HeroBid => CollectionEntry.Heroes(),
        ResourceType.EquipBid => CollectionEntry.Equips(),
        _ => CollectionEntry.Treasures(),
    };

    /// <summary>
    /// The half second afterwards lets the client take in what has changed on the server before the
    /// test goes on.
    /// </summary>
    void Do(Action change)
    {
        host.Do(_ => change());
        host.Run(0.5f);
    }
}
