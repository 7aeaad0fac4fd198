/*
 * Drives the line-up module by taps and drags and checks that its heads, pages and marks follow
 * the player's state. Open enters the module and gives it a second to settle; tests that need
 * another level first enter the game and set it beforehand. Changes are made on the server with
 * host.Do, or on the client's models, and the page that is already open must take them in. Store
 * and Lineup are the client's models, while Page, Weapon and Standing boil the screen or the
 * heroes down to one comparable value.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The line-up as a player uses it.</summary>
public sealed class LineupScreenTests : IDisposable
{
    /// <summary>
    /// heads, like tabs, ends where the number begins: heads + "3" is the head of slot 3.
    /// </summary>
    const string heads = "Modules/Formation/Lineup/HeadPanel/ScrollView/ListContent/FormationHead";
    const string choices = "Modules/Formation/Backup/ScrollPanel/ListContent";

    const string tabs = "Modules/Formation/Lineup/HeadPanel/TabPanel/Grid/Toggle";

    const string gear = "Modules/Formation/Lineup/FormationOthersViewPopup/HeroEquip/Center/HeroEquip/";

    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    static FormationModel Lineup => ModelManager.GetModel<FormationModel>();

    static long Power => Store.User.battle_num;

    void Open()
    {
        host.OpenModule(ModuleName.Formation);
        host.Run(1);
    }

    /// <summary>
    /// Writes slot:hero@place in the order of the slots, such as 2:11001@6. A hero's slot and his
    /// place on the stage are separate numbers.
    /// </summary>
    static string Standing() => string.Join(' ', Store.GetLineupHeroes().OrderBy(hero => hero.hpos).Select(hero => $"{hero.hpos}:{hero.hero_id}@{hero.form_id}"));

    /// <summary>It may still be counting for the hero before, or to what was true while his weapon was off.</summary>
    [Fact]
    public void TheShownPowerIsThatOfTheHeroAsHeIs()
    {
        host.Enter();
        Store.User.heroPower = [new UserHeroPowerValue { pos = 1, power = 100 }, new UserHeroPowerValue { pos = 2, power = 900 }];
        var place = new SceneObject("Power", host.Root);
        var label = place.Add<Label>();
        var power = place.Add<HeroPowerLabel>();
        power.Slot = 1;
        Store.User.heroPower[0].power = 200;
        // Setting the same slot again makes the label read the power anew. It has begun to count
        // from 100 to 200 when slot 2 is chosen, and the old count must not overwrite 900.
        power.Slot = 1;
        power.Slot = 2;
        host.Run(1);
        Assert.Equal("900", label.Text);

        Store.User.heroPower[1].power = 500;
        power.Slot = 2;
        // The power falls to 500 and is back at 900 before any frame has run. The label must end
        // at 900 although a count towards 500 was under way.
        Store.User.heroPower[1].power = 900;
        power.Slot = 2;
        host.Run(1);
        Assert.Equal("900", label.Text);
    }

    [Fact]
    public void WhoIsLedAwayComesBackToTheSameHeroAndPage()
    {
        Open();
        host.Tap(heads + "3");
        host.Run(0.5f);
        host.Tap(tabs + "3");
        host.Run(0.5f);
        ModuleGate.Open(ModuleName.Shop);
        host.Run(0.5f);
        ModuleManager.Back(ModuleManager.Current!);
        host.Run(0.5f);
        // Coming back from the shop restores slot 3 and the gear page. Leaving the module itself
        // forgets both, as the second check shows.
        Assert.Equal((3, (int)FormationPromoteType.Equip), (Lineup.selectHero!.hpos, Lineup.FormationOpenType));
        // Who enters it anew begins with the first.
        ModuleManager.Back(ModuleManager.Current!);
        Open();
        Assert.Equal((1, 0), (Lineup.selectHero!.hpos, Lineup.FormationOpenType));
    }

    [Fact]
    public void AnEmptyHeadIsFilledAndHeroesMoveOnTheStage()
    {
        Open();
        // Kept as the measure for the end: with the first hero on the list in slot 6, the power
        // must be exactly this again.
        var full = Power;
        ModelManager.GetModel<FormationModel>().DoLineDownParner(6, Store.GetHeroByHPos(6)!.htid);
        host.Run(1.5f);
        Assert.True(Power < full);

        host.Tap(heads + "6");
        host.Run(0.5f);
        var chosen = host.Find(choices).GetBelow<UIFormationBackupHeroRenderer>().First();
        // Read before the tap, since the list may be redrawn or closed once its hero has been
        // chosen.
        var newcomer = ((HeroValue)chosen.Data!).hero_id;
        host.Tap(chosen.Object.Find("Lineup")!);
        host.Run(1.5f);
        Assert.Equal((newcomer, full), (Store.GetHeroByHPos(6)!.hero_id, Power));

        host.Tap("Modules/Formation/Lineup/HeadPanel/Design");
        host.Run(0.5f);
        host.Drag("FormationDesignPopup(Clone)/Grid/Cell2/FormationDesignCardItemRenderer(Clone)", 206, -436);
        host.Run(1);
        // The drag from place 2 to place 6 swaps the places of two heroes; their slots stay as
        // they were, so slot 2 now stands at 6 and slot 6 at 2.
        Assert.Contains("2:11001@6", Standing());
        Assert.Contains($"6:{newcomer}@2", Standing());
    }

    /// <summary>Once one that a new level had opened was still offered for gold, and then refused.</summary>
    [Fact]
    public void PlacesForPartnersOpenWhileThePlayerLooksAtThem()
    {
        Open();
        host.Tap("Modules/Formation/Lineup/HeadPanel/Partner");
        host.Run(0.5f);
        var places = host.Find("Modules/Formation/Lineup/FormationPartner").GetBelow<UIPartnerHeadItemRenderer>().ToArray();
        // Counts the padlocks on renderers fetched once, so the open page must unlock a place by
        // itself. Exactly one may open.
        int Closed() => places.Count(static place => place.Object.Find("Locker")!.Active);
        var before = Closed();
        host.Do(static player => player.Add("9,99911,95000"));
        host.RunUntil(() => Closed() == before - 1);
    }

    [Fact]
    public void ASlotOpensWhileThePlayerLooksAtTheHeads()
    {
        host.Enter();
        host.Do(static player => player.User.level = 19);
        // The client has to know level 19 before the page is built; otherwise slot 5 might be
        // drawn for another level and the first check would mean nothing.
        host.RunUntil(static () => Store.User.level == 19);
        Open();
        bool IsLocked(int slot) => host.Find($"{heads}{slot}/Locker").Active;
        Assert.True(IsLocked(5));
        host.Do(static player => player.User.level = 20);
        host.RunUntil(() => !IsLocked(5));
        // Level 20 opens slot 5 alone; slot 6 remains locked.
        Assert.True(IsLocked(6));
        Assert.Equal("20", host.Find(heads + "1/Level").Get<Label>()!.Text);
    }

    [Fact]
    public void ANewPlaceForAPartnerIsMarkedWhileThePlayerLooksAtTheHeads()
    {
        Open();
        var mark = host.Find("Modules/Formation/Lineup/HeadPanel/Partner/RedDot");
        // The mark must be off at first, or its appearance at level 50 would prove nothing.
        Assert.False(mark.Active);
        host.Do(static player => player.User.level = 50);
        host.RunUntil(() => mark.Active);
    }

    [Fact]
    public void APlaceForAnOrbOpensWhileThePlayerLooksAtTheOrbs()
    {
        Open();
        host.Tap(tabs + "7");
        host.Run(0.5f);
        var place = host.Find("Modules/Formation/Lineup/FormationOthersViewPopup/HeroEquip/Center/HeroGenuine/Genuine7").Get<UIItemRenderer>()!;
        // Data is read anew at each call, because the page may give the renderer another value
        // when the level changes.
        bool IsLocked() => ((FormationGenuineItemValue)place.Data!).isLock;
        Assert.True(IsLocked());
        host.Do(static player => player.User.level = 50);
        host.RunUntil(() => !IsLocked());
    }

    [Fact]
    public void TheLordsPagesFollowHisLevel()
    {
        // Waits until the client has the new level; whether the pages follow is left to the caller
        // to check.
        void Reach(int level)
        {
            host.Do(player => player.User.level = level);
            host.RunUntil(() => Store.User.level == level);
        }

        Open();
        const string pages = "Modules/Formation/Lineup/FormationOthersViewPopup/";
        host.Tap(tabs + "1");
        host.Run(0.5f);
        var padlock = host.Find(pages + "HeroStrengthen").GetBelow<FeatureButton>().Find(static button => button.feature == "Awake")!.Object.Find("OpenFlag")!;
        Assert.True(padlock.Active);
        Reach(60);
        host.RunUntil(() => !padlock.Active);
        // Lowered again so that the next page is first drawn at 30 and the jump to 168 has to
        // change its figures while it is open.
        Reach(30);
        host.Run(2);
        host.Tap(tabs + "2");
        host.Run(0.5f);
        string Strength() => string.Join(' ', host.Find(pages + "HeroRelive/Bottom/NowAttribute/Grid").GetBelow<Label>().Select(static label => label.Text));
        var before = Strength();
        Reach(168);
        host.RunUntil(() => Strength() != before);
    }

    [Fact]
    public void NothingRemindsOfFoodWhenTheLastHasBeenEaten()
    {
        Open();
        host.Tap(heads + "2");
        host.Tap(tabs + "4");
        host.Run(1);
        var mark = host.Find(tabs + "4/RedDot");
        Assert.True(mark.Active);
        var table = ModelManager.GetModel<DaoHengModel>();
        // Cut down in the client's model to one piece of one food, so that a single tap eats the
        // last of it.
        table.DaoHengFood = [table.DaoHengFood[0]];
        table.DaoHengFood[0].num = 1;
        host.Tap("Modules/Formation/Lineup/FormationOthersViewPopup/HeroFriendship/Bottom/Scrollview/ItemList/Food/Item");
        host.RunUntil(() => !mark.Active);
    }

    [Fact]
    public void FoodIsRemindedOfBeforeItsPageWasEverOpen()
    {
        Open();
        host.Tap(heads + "2");
        // The dot may not exist yet when the module opens, so the pattern accepts a missing object
        // and keeps waiting. The food page itself is never tapped.
        host.RunUntil(() => host.Find(tabs + "4").Find("RedDot") is { Active: true });
    }

    /// <summary>What one hero takes another has worn: they change.</summary>
    [Fact]
    public void AWeaponIsTakenFromAnotherHero()
    {
        Open();
        var (mine, his) = (Weapon(1), Weapon(2));
        host.Tap(tabs + "3");
        host.Run(1);
        // His own weapon comes off first, so the slot is empty and the power without it can be
        // compared at the end.
        ModelManager.GetModel<FormationModel>().DoSetdownItem(1, mine!.etid, 1);
        host.RunUntil(static () => Weapon(1) is null);
        var bare = Power;

        host.Tap(gear + "Equip1");
        host.Run(1);
        // The list also offers what another hero wears; Single fails if that weapon is missing or
        // listed twice.
        var row = host.Find(choices).GetBelow<UIFormationBackupEquipRenderer>().Single(row => ((EquipValue)row.Data!).etid == his!.etid);
        host.Tap(row.Object.Find("Setup")!);
        host.RunUntil(() => Weapon(1)?.etid == his!.etid);
        host.Run(1);
        // The other hero is left without a weapon, as there was none to give him in return.
        Assert.Null(Weapon(2));
        Assert.Equal(his!.etid, (host.Find(gear + "Equip1").Get<UIItemRenderer>()!.Data as EquipValue)?.etid);
        Assert.NotEqual(bare, Power);
        // After the choice the line-up itself must be shown again in place of the list.
        Assert.True(host.Find("Modules/Formation/Lineup").IsShown);
    }

    /// <summary>Once the page of the hero before him stayed open, and what he was given went to the other one.</summary>
    [Fact]
    public void ANewcomerWhomTheOpenPageDoesNotFitIsShownFromTheBeginning()
    {
        Open();
        ModelManager.GetModel<FormationModel>().DoLineDownParner(3, Store.GetHeroByHPos(3)!.htid);
        host.Run(1);
        host.Tap(heads + "2");
        host.Tap(tabs + "4");
        host.Run(0.5f);
        // Makes sure that a page unfit for the newcomer is really open before he arrives.
        Assert.Equal("HeroFriendship", Page());

        host.Tap(heads + "3");
        host.Run(0.5f);
        // Picks a hero whose improvement is 0, one whom the friendship page doesn't fit; any other
        // might leave that page open.
        host.Tap(host.Find(choices).GetBelow<UIFormationBackupHeroRenderer>().First(static row => XmlModel.Get<XmlHero>(((HeroValue)row.Data!).hero_id)!.improvement == 0).Object.Find("Lineup")!);
        host.Run(1);
        Assert.Equal("HeroStrengthen", Page());
    }

    /// <summary>An orb can be fed before it is chosen; afterwards the same hero's orbs are there again.</summary>
    [Fact]
    public void FromAnOrbInTheListTheWayLeadsBackToItsHero()
    {
        Open();
        host.Tap(heads + "2");
        // Opens the orb page by the model's event instead of a tab, with hero 2 already selected.
        ModelManager.GetModel<FormationModel>().NotifyAnObserver(FormationEventType.SHOW_VIEW, (int)FormationPromoteType.Genuine);
        host.Run(1);
        host.Tap(host.Find("Modules/Formation/Lineup/FormationOthersViewPopup/HeroEquip/Center/HeroGenuine/Genuine5"));
        host.Run(0.5f);
        host.Tap(host.Find(choices).GetBelow<UIFormationBackupGenuineRenderer>().First().Object.Find("Head")!);
        host.Run(0.5f);
        host.Tap(host.Find("GenuineAlert(Clone)").GetBelow<Button>().Single(static button => button.Text == "进阶").Object);
        host.Run(1);
        host.Tap("GenuineStreng(Clone)/Top/Back");
        host.Run(1);
        // The way back must restore the hero as well as the page: slot 2 and not the first.
        Assert.Equal(("HeroEquip", 2), (Page(), ModelManager.GetModel<FormationModel>().selectHero!.hpos));
    }

    [Fact]
    public void AnEmptySlotShowsNobodysStones()
    {
        Open();
        var page = host.Find("Modules/Formation/Lineup/FormationOthersViewPopup").Get<FormationOthersViewPopup>()!;
        // An empty slot comes before and after a hero: the first checks the untouched page, the
        // last that the stones shown for him go away again.
        foreach (var hero in (HeroValue?[])[null, Store.GetHeroByHPos(2), null])
        {
            page.Show(FormationPromoteType.Stone, new FormationItemValue { hpos = 2, hero = hero }, null, null, false);
            host.Run(0.5f);
            Assert.Equal(hero is not null, page.Object.Find("HeroStone/Stone")!.Active);
        }
    }

    /// <summary>
    /// Single throws unless exactly one page is shown, so a page left open beside another fails the
    /// test here.
    /// </summary>
    string Page() => host.Find("Modules/Formation/Lineup/FormationOthersViewPopup").Children.Single(static page => page.IsShown).Name;

    /// <summary>
    /// Null when the slot holds no weapon, which is a piece with minor_type 1.
    /// </summary>
    static EquipValue? Weapon(int slot) => Store.GetEquipsByHPos(slot).FirstOrDefault(static equip => XmlModel.Get<XmlItemArm>(equip.item_id)!.minor_type == 1);
}
