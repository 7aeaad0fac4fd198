/*
 * Tests the workshop, where things are recast, taken apart or exchanged, partly by requests to the
 * server and partly by taps on its pages. The constructor gives the player level 100 and plenty of
 * silver, gold and materials before a test begins. A recasting test adds a thing, takes stock with
 * Owned, spends on the thing through Ask, and lets Recast or AssertNothingIsMissing compare the
 * stock again; stock taken earlier or later would make the comparison wrong. Tests of the pages
 * mostly change the player on the server, wait until the client knows of it, and then open the
 * workshop.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Whatever was spent on a thing comes back, in the same coin or in what is worth as much.</summary>
public sealed class WorkshopTests : IDisposable
{
    const string silver = "silver";

    readonly ClientHost host = new();

    public WorkshopTests()
    {
        host.Enter();
        host.See(static player =>
        {
            player.User.level = 100;
            player.Add(MajorType.Silver, 100_000_000);
            player.Add(MajorType.Gold, 1000);
            // 900 of each material, so that the spending in the tests does not run dry.
            foreach (var thing in new[] { 12071, 12072, 12073, 12031, 12061, 12062, 12063, 12064 })
                player.Add(ResourceType.DirectBid, thing, 900);
            return 0;
        });
        // The server's player has this level from above; the client's user is brought to the same
        // by hand, since the pages read that one.
        GlobalModel.GetUser().level = 100;
        host.Run(0.5f);
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Turns the pairs into one request and waits for the answer through host.Ask. Of two pairs
    /// with the same name the later would win. A refusal by the server comes out as an
    /// InvalidOperationException, which some tests expect.
    /// </summary>
    ASObject Ask(int module, int command, params (string Name, object Value)[] fields)
    {
        var request = new ASObject();
        foreach (var (name, value) in fields)
            request[name] = value;
        return host.Ask(module, command, request);
    }

    /// <summary>All that the player owns: experience that lies in food and stones as one sum each, the rest one by one.</summary>
    SortedDictionary<string, long> Owned() => host.See(static player =>
    {
        var (owned, tables) = (new SortedDictionary<string, long> { [silver] = player.User.silver }, player.World.Tables);
        // Adds instead of setting, because several entries can share a name: two heroes with the
        // same id make 2. A name not seen before starts at 0.
        void Count(string what, long count) => owned[what] = owned.GetValueOrDefault(what) + count;
        // Stones and food are weighed by their experience, since recasting may return other pieces
        // of the same worth: 3 of 10 and 30 of 1 both make 30. The stone table is asked first,
        // then the gift value; what is in neither is counted by its number.
        foreach (var item in player.Things.Directs)
            if (tables.Find<XmlArmRefineStone>(item.item_id) is { } stone)
                Count("refining", item.num * stone.exp);
            else if (tables.Get<XmlItemDirect>(item.item_id) is { award_gifts: > 0 } food)
                Count("affection", item.num * food.award_exp);
            else
                Count($"item {item.item_id}", item.num);
        // A treasure that has been fed or refined drops out of the stock until recasting makes it
        // new again. Those of minor type 8 or 9 count by the experience they would give, the
        // others by number.
        foreach (var treasure in player.Things.Treasures.Where(static treasure => treasure.IsUntouched()))
            if (tables.Get<XmlItemTreasure>(treasure.item_id) is { minor_type: 8 or 9 })
                Count("wisdom", treasure.num * new TreasureCalculator(tables).CalculateExperience(new TreasureValue { item_id = treasure.item_id }));
            else
                Count($"treasure {treasure.item_id}", treasure.num);
        foreach (var item in player.Things.AwakeEquips)
            Count($"awakening item {item.item_id}", item.num);
        foreach (var (resource, count) in player.Things.Resources)
            Count($"resource {resource}", count);
        // Heroes are counted by id whatever their level. Gear, costumes and stones for sockets do
        // not appear in the stock at all, which is why the tests also look at the recast piece
        // itself.
        foreach (var hero in player.Things.Heroes)
            Count($"hero {hero.hero_id}", 1);
        return owned;
    });

    /// <summary>
    /// Recasts a thing on which silver has been spent since `before` was taken. With is_start 0 the
    /// server just tells what would come back, and the stock must not move. With 1 it does the
    /// work, and the stock must equal `before` exactly: a surplus fails as well as a loss.
    /// </summary>
    void Recast(int type, int number, SortedDictionary<string, long> before)
    {
        // Had nothing been spent, the comparison at the end would hold without any recasting.
        Assert.NotEqual(before[silver], Owned()[silver]);
        var middle = Owned();
        Ask(26, 4, ("type", type), ("recastid", number), ("is_start", 0));
        Assert.Equal(middle, Owned());
        Ask(26, 4, ("type", type), ("recastid", number), ("is_start", 1));
        Assert.Equal(before, Owned());
    }

    /// <summary>
    /// The looser check, for cases where more may come back than was spent. A name that is gone
    /// from the stock counts as 0, so 5 before and 3 now are reported as 2 missing.
    /// </summary>
    void AssertNothingIsMissing(SortedDictionary<string, long> before)
    {
        var now = Owned();
        foreach (var (what, count) in before)
            Assert.True(now.GetValueOrDefault(what) >= count, $"{count - now.GetValueOrDefault(what)} of {what} are missing");
    }

    /// <summary>
    /// One example of each of five kinds. They become different types of value, yet the same
    /// question has to give quality 5 for them.
    /// </summary>
    [Theory]
    [InlineData(ResourceType.HeroBid, 11004)]
    [InlineData(ResourceType.EquipBid, 21005)]
    [InlineData(ResourceType.TreasureBid, 31005)]
    [InlineData(ResourceType.StoneBid, 14151)]
    [InlineData(ResourceType.DressBid, 5003)]
    public void ItTellsRareThingsFromPlainOnes(int kind, int id) =>
        Assert.Equal(5, RecycledKind.QualityOf(new ResourceValue { bid = kind, id = id, num = 1 }.ToValueByBID()));

    [Fact]
    public void AHeroForgetsAndNothingIsLost()
    {
        const int hero = 11004;
        var number = host.See(static player =>
        {
            // Twelve of him come before the stock is taken, so copies that the training uses up
            // are missing from the later stock until recasting returns them.
            player.Add(ResourceType.HeroBid, hero, 12);
            player.Add(player.World.Tables.Get<XmlAssociation>(0).yingxiong_cost);
            var one = player.Things.Heroes.Last(static one => one.hero_id == hero && one.IsUntouched());
            // Only a head start gives that.
            one.evo_lv = 4;
            return one.htid;
        });
        var before = Owned();
        // Eight requests of five each, 40 in all, to bring him over level 30, which is checked
        // before the recasting.
        for (var i = 0; i < 8; i++)
            Ask(2, 10, ("htid", number), ("num", 5));
        Ask(2, 9, ("htid", number));
        Ask(2, 21, ("htid", number), ("ctype", 1));
        // This is the client's own object. The loop below reads its level again and again, so it
        // ends only if the answers change this object in place.
        var affection = ModelManager.GetModel<DaoHengModel>().DaoHengHeroVO.Find(static affection => affection.hero_id == hero)!;
        var known = affection.daoheng_lv;
        // Some meals are lucky, and nobody has paid for that.
        while (host.See(static player => player.Part<Affection.State>().Luck.Count) == 0 || affection.daoheng_lv == known)
            Ask(27, 4, ("hero_id", hero), ("tid", number));
        // Makes sure that there is something to undo in all three ways. The meals before it went
        // on until one had been lucky and the level had risen.
        Assert.True(host.See(player => player.Own<HeroValue>(number)) is { hero_level: > 30, relive_level: 1, daoheng_lv: > 0 });
        Recast(1, number, before);
        Assert.True(host.See(player => player.Own<HeroValue>(number)).IsUntouched());
        // Earlier versions have left it to him.
        Assert.True(host.See(player =>
        {
            // Gives the recast hero his head start back and runs the entry handlers, which have to
            // take it away again.
            player.Own<HeroValue>(number).evo_lv = 4;
            Handlers.RunAtEntry(player);
            return player.Own<HeroValue>(number).IsUntouched();
        }));
        // The client, too, must be back at the level from before the meals, through the object it
        // had from the start.
        Assert.Equal(known, affection.daoheng_lv);
    }

    [Fact]
    public void APieceLosesItsLevelsAndItsRefining()
    {
        var number = host.See(static player =>
        {
            player.Add(ResourceType.EquipBid, 21005, 1);
            return player.Things.Equips.Last(static piece => piece.item_id == 21005).etid;
        });
        var before = Owned();
        for (var i = 0; i < 4; i++)
            Ask(3, 2, ("etid", number), ("num", 5));
        // The materials are written as id and number, joined by a bar: 30 of 12061 and 5 of 12062.
        Ask(3, 48, ("etid", number), ("item_str", "12061:30|12062:5"));
        // Both kinds of progress have to be there, or the recasting would prove nothing about one
        // of them.
        Assert.True(host.See(player => player.Own<EquipValue>(number)) is { level: > 15, refine: > 0 });
        Recast(2, number, before);
        Assert.True(host.See(player => player.Own<EquipValue>(number)) is { level: 1, refine: 0, sellPrice: 0 });
    }

    /// <summary>Where copies are missing, something else stands in for them.</summary>
    [Theory]
    [InlineData(9)]
    [InlineData(1)]
    public void ATreasureGivesBackWhatItHasEaten(int copies)
    {
        var (number, food) = host.See(player =>
        {
            // The treasure itself is one of the copies: nine leave eight for the refining to use,
            // one leaves none.
            player.Add(ResourceType.TreasureBid, 31005, copies);
            player.Add(ResourceType.TreasureBid, 33005, 10);
            // They go before the stock is taken, so the comparison starts without them.
            player.Things.Treasures.RemoveAll(static treasure => treasure.item_id == 33002);
            return (player.Things.Treasures.Last(static treasure => treasure.item_id == 31005).etid, player.Things.Treasures.Last(static treasure => treasure.item_id == 33005).etid);
        });
        var before = Owned();
        // The ten pieces of food share one id, as they lie in one stack; the list names it ten
        // times, once for each piece that is eaten.
        Ask(3, 15, ("etid", number), ("istr", string.Join(',', Enumerable.Repeat(food, 10))));
        for (var step = 0; step < 4; step++)
            Ask(3, 16, ("etid", number));
        Assert.True(host.See(player => player.Own<TreasureValue>(number)) is { level: > 5, refine: 4 });
        // The crystal is added and set into the treasure by hand: `hpos` takes the treasure's id.
        // That may happen after the stock was taken, because Owned does not count such stones.
        // Recasting has to set it free, which shows as an `hpos` of 0.
        var crystal = host.See(player =>
        {
            player.Add(ResourceType.TreasureStoneBid, player.World.Tables.All<XmlItemTreasureGem>().First().id, 1);
            // Relies on Add putting the new stone at the end of the list.
            var last = player.Things.TreasureStones[^1];
            (last.hpos, last.position) = (number, 1);
            return last.etid;
        });
        Recast(3, number, before);
        Assert.Equal(0, host.See(player => player.Own<TreasureStoneValue>(crystal)).hpos);
        Assert.True(host.See(player => player.Own<TreasureValue>(number)).IsUntouched());
    }

    [Fact]
    public void AnAwakenedHeroGivesBackWhatWokeHim()
    {
        const int wolf = 11017;
        var number = host.See(static player =>
        {
            player.Add(ResourceType.HeroBid, wolf, 3);
            // Entries are divided by bars and hold kind, id and number: 6,12110,100 is a hundred
            // of item 12110. Everything the awakening uses has to be here before the stock is
            // taken.
            player.Add("15,15012,1|15,15022,1|15,15032,1|15,15042,1|15,15013,1|6,12110,100");
            var hero = player.Things.Heroes.Last(static hero => hero.hero_id == wolf);
            (hero.hero_level, hero.relive_level) = (70, 5);
            return hero.htid;
        });
        var before = Owned();
        // The item's id follows from the place: 15002 + 1 * 10 = 15012 for the first, 15042 for
        // the fourth. These are four of the things added above, and they have to be in place
        // before the awakening is asked for.
        for (var place = 1; place <= 4; place++)
            Ask(2, 15, ("place", place), ("htid", number), ("etid", host.See(player => player.Things.AwakeEquips.Find(item => item.item_id == 15002 + place * 10)!.etid)));
        Ask(2, 16, ("etid", number));
        Assert.Equal(1, host.See(player => player.Own<HeroValue>(number)).awaken_lv);
        Ask(26, 4, ("type", 1), ("recastid", number), ("is_start", 1));
        // Level 70 and the five lives were set by hand and cost nothing, so recasting may return
        // more than was spent. The exact comparison in Recast would not fit here.
        AssertNothingIsMissing(before);
        Assert.Equal((1, 0), host.See(player => (player.Own<HeroValue>(number).hero_level, player.Own<HeroValue>(number).awaken_lv)));
    }

    [Fact]
    public void AForgedPieceGivesBackItsMaterials()
    {
        var number = host.See(static player =>
        {
            player.Add(ResourceType.EquipBid, 21005, 1);
            return player.Things.Equips.Last(static piece => piece.item_id == 21005).etid;
        });
        var before = Owned();
        Ask(3, 2, ("etid", number), ("num", 5));
        // A single try need not bring a forging level, so it is repeated until the first is
        // reached.
        while (host.See(player => player.Own<EquipValue>(number)).evolve_lv == 0)
            Ask(3, 34, ("etid", number), ("type", 0));
        // One try beyond the level leaves material in the piece that has not yet made a level;
        // that has to come back too.
        Ask(3, 34, ("etid", number), ("type", 0));
        Recast(2, number, before);
        Assert.Equal((1, 0), host.See(player => (player.Own<EquipValue>(number).level, player.Own<EquipValue>(number).evolve_lv)));
    }

    [Fact]
    public void ASublimatedTreasureLetsTheOthersGo()
    {
        var (number, food) = host.See(static player =>
        {
            player.Add(ResourceType.TreasureBid, 31005, 1);
            // Chosen before three more of the same id are added, so that its number is certain and
            // the others are there to be used up.
            var treasure = player.Things.Treasures.Last(static treasure => treasure.item_id == 31005);
            player.Add("3,31005,3|6,12072,100|6,12074,100");
            player.Add(ResourceType.TreasureBid, 33005, 10);
            return (treasure.etid, player.Things.Treasures.Last(static treasure => treasure.item_id == 33005).etid);
        });
        var before = Owned();
        Ask(3, 15, ("etid", number), ("istr", string.Join(',', Enumerable.Repeat(food, 10))));
        // Looks for another copy afresh each time, since the one before has been used up, and
        // leaves out the treasure itself. Two rounds make the 2 that is checked next.
        for (var i = 0; i < 2; i++)
            Ask(3, 54, ("etid", number), ("etid1", host.See(player => player.Things.Treasures.Find(other => other.item_id == 31005 && other.etid != number)!.etid)));
        Assert.Equal(2, host.See(player => player.Own<TreasureValue>(number)).evolve_exp);
        Recast(3, number, before);
    }

    [Fact]
    public void ACostumeIsSewnAnew()
    {
        const int plain = 5001;
        var number = host.See(static player =>
        {
            player.Add("6,12201,100");
            player.Add(ResourceType.DressBid, plain, 1);
            return player.Things.Dresses.Last().etid;
        });
        var before = Owned();
        // Goes through the client's model instead of a direct request, so the run afterwards is
        // needed for the answers to arrive.
        for (var i = 0; i < 3; i++)
            ModelManager.GetModel<DressModel>().DoStrengthen(number);
        host.Run(0.5f);
        // Has to be set before the module opens: it decides where the workshop begins, here at the
        // recast page, whose slot is tapped next.
        DragonController.OPEN_FLAG = 4;
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap("Modules/Dragon/DragonRecast/Slot");
        host.Run(0.5f);
        host.Tap("DragonSelect(Clone)/Tabs/Tab4");
        host.Run(0.5f);
        host.Tap("DragonSelect(Clone)/ScrollView/ListContent/DragonDressItemRenderer(Clone)/CheckBox");
        host.Tap("DragonSelect(Clone)/Confirm");
        // The button becomes usable some time after the choice is confirmed; a tap before that
        // would do nothing.
        host.RunUntil(() => host.Find("Modules/Dragon/DragonRecast/Recast").Get<Button>()!.Usable);
        host.Tap("Modules/Dragon/DragonRecast/Recast");
        host.RunUntil(() => host.Root.Find("DragonRewardPopup(Clone)") is not null);
        // The preview has no part here, and the stock may have grown, so this asks for no loss
        // rather than for equality.
        AssertNothingIsMissing(before);
        Assert.Equal(0, host.See(player => player.Own<EquipDressValue>(number)).level);
    }

    /// <summary>Who looks at another tab, or comes back to add something, finds them.</summary>
    [Fact]
    public void TicksStay()
    {
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        // The first round ticks one hero and expects one filled slot; the second adds another and
        // expects two, so the first tick must have lasted.
        for (var chosen = 1; chosen < 3; chosen++)
        {
            host.Tap("Modules/Dragon/DragonSmelt/Slots/Slot0");
            host.Run(0.5f);
            var rows = host.Find("DragonSelect(Clone)/ScrollView/ListContent").GetBelow<UIHeroSellItemRenderer>();
            // Takes a row that is not ticked yet. Tapping the first row again in the second round
            // would take the earlier choice back.
            host.Tap(rows.First(static row => row.Data is HeroCheckValue { isSelected: false }).Object.Find("CheckBox")!);
            // Looks at the other tab and returns to the first before confirming, which is where
            // ticks could be lost.
            foreach (var tab in new[] { 1, 0 })
            {
                host.Tap($"DragonSelect(Clone)/Tabs/Tab{tab}");
                host.Run(0.5f);
            }

            host.Tap("DragonSelect(Clone)/Confirm");
            host.Run(0.5f);
            Assert.Equal(chosen, host.Find("Modules/Dragon/DragonSmelt/Slots").GetBelow<UIGoodsItemRenderer>().Count(static cell => cell.Object.IsShown));
        }
    }

    [Fact]
    public void ThingsAreTakenApartOnce()
    {
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        var pieces = ModelManager.GetModel<GlobalModel>().GetBackupEquips().Count;
        host.Tap("Modules/Dragon/DragonSmelt/BtnEquip");
        host.Tap("Modules/Dragon/DragonSmelt/Smelt");
        host.RunUntil(() => host.Root.Find("RewardPopup(Clone)") is not null);
        host.Run(0.5f);
        // Counted against the number before, so it does not matter how many pieces the button
        // picks.
        Assert.True(ModelManager.GetModel<GlobalModel>().GetBackupEquips().Count < pieces);
        // With the pieces gone the button must rest, or a second tap could ask for them again.
        Assert.False(host.Find("Modules/Dragon/DragonSmelt/Smelt").Get<Button>()!.Usable);
    }

    /// <summary>What lies in the slots may become something else there, or be gone.</summary>
    [Fact]
    public void AnotherTabOfTheWorkshopEndsTheChoice()
    {
        List<UIGoodsItemRenderer> Chosen() => host.Find("Modules/Dragon/DragonSmelt/Slots").GetBelow<UIGoodsItemRenderer>(false).FindAll(static cell => cell.Data is not null);
        host.Do(static player =>
        {
            var hero = player.Things.Heroes.Last(static hero => hero.is_on == 8);
            // Level 20 gives recasting something to undo. Tell carries the change to the client,
            // which the wait further down relies on.
            hero.hero_level = 20;
            player.Tell(hero);
        });
        host.WaitFor(static () => ModelManager.GetModel<GlobalModel>().Heroes.Exists(static hero => hero is { is_on: 8, hero_level: 20 }));
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap("Modules/Dragon/DragonSmelt/BtnEquip");
        // Shows that the slots were filled, without which finding them empty later would say
        // nothing.
        Assert.NotEmpty(Chosen());
        host.Tap("Modules/Dragon/Tabs/Recast");
        host.Tap("Modules/Dragon/DragonRecast/Slot");
        host.Run(0.5f);
        host.Tap("DragonSelect(Clone)/ScrollView/ListContent/DragonHeroSellItemRenderer(Clone)/CheckBox");
        host.Tap("DragonSelect(Clone)/Confirm");
        var recast = host.Find("Modules/Dragon/DragonRecast/Recast").Get<Button>()!;
        host.RunUntil(() => recast.Usable);
        // Scripts know resources by it.
        Assert.Equal(ResourceType.Resource, ModelManager.GetModel<DragonModel>().Rewards[0].ctype);
        host.Tap("Modules/Dragon/Tabs/Smelt");
        // Going to the other tab and back has to empty these slots; the check at the end asks the
        // same of the recast slot, whose button must rest again.
        Assert.Empty(Chosen());
        host.Tap("Modules/Dragon/Tabs/Recast");
        Assert.False(recast.Usable);
    }

    [Fact]
    public void ThePlayerIsAskedForTheBestOfWhatHeTakesApart()
    {
        const int orange = 14151;
        const int red = 14161;
        host.Do(static player =>
        {
            // The sockets are filled first, so that no loose stone is held back for them. Then the
            // other loose stones go, which leaves just the four and the one added below to choose
            // from.
            FillSockets(player);
            foreach (var stone in player.Things.Stones.FindAll(static stone => stone.suit == 0))
                player.Use(stone);
            player.Add($"{ResourceType.StoneBid},{orange},4|{ResourceType.StoneBid},{red},1");
        });
        host.WaitFor(static () => ModelManager.GetModel<GlobalModel>().Stones.Exists(static stone => stone.item_id == red));
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        // The quality is set before the stones are picked, because the button goes by it.
        host.Tap("Modules/Dragon/DragonSmelt/Quality");
        host.Tap("Modules/Dragon/DragonSmelt/Menu/Grid/lv0");
        host.Tap("Modules/Dragon/DragonSmelt/BtnStone");
        host.Tap("Modules/Dragon/DragonSmelt/Smelt");
        host.Run(0.5f);
        // Four stones of the lower quality and one of the higher lie in the slots; the question
        // has to name the six stars of the better one.
        Assert.Contains("6星", host.Root.GetBelow<Alert>(false)[0].uiText!.Text, StringComparison.Ordinal);
    }

    /// <summary>One drummer completes a bond, the others are of no use; the herbalist is a copy of somebody who has more lives to come.</summary>
    [Fact]
    public void WhomTheLineUpNeedsIsNotTakenApartInPassing()
    {
        const int drummer = 11014;
        const int herbalist = 13002;
        host.Do(static player =>
        {
            foreach (var friend in player.Things.Heroes.FindAll(static hero => hero is { is_on: 8, hero_id: 13007 or 14008 }))
                player.Use(friend);
            player.Add($"{ResourceType.HeroBid},{drummer},2|{ResourceType.HeroBid},{herbalist},1");
        });
        // The hero added last is awaited, so that the page opens on a client that knows the whole
        // change.
        host.WaitFor(static () => ModelManager.GetModel<GlobalModel>().Heroes.Exists(static hero => hero is { is_on: 8, hero_id: herbalist }));
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap("Modules/Dragon/DragonSmelt/BtnHero");
        var chosen = host.Find("Modules/Dragon/DragonSmelt/Slots").GetBelow<UIGoodsItemRenderer>().Select(static cell => (cell.Data as HeroValue)?.hero_id).ToList();
        // One drummer is kept back and the rest are chosen: of two in the store, one lies in the
        // slots.
        Assert.Equal(ModelManager.GetModel<GlobalModel>().Heroes.Count(static hero => hero.hero_id == drummer) - 1, chosen.Count(static hero => hero == drummer));
        Assert.DoesNotContain(herbalist, chosen);
    }

    /// <summary>The last of the line-up has no weapon, and there is a single one for him.</summary>
    [Fact]
    public void WhatSomebodyLacksIsNotTakenApartInPassing()
    {
        const int spear = 21003;
        host.Do(static player =>
        {
            // Dividing by 1000 leaves the kind: 21003 / 1000 = 21. Loose weapons of that kind go,
            // and so does the one worn at place 6, so the spear added afterwards is the one that
            // is left for him.
            foreach (var weapon in player.Things.Equips.FindAll(static piece => piece.hpos is 0 or 6 && piece.item_id / 1000 == spear / 1000))
                player.Use(weapon);
            player.Add(ResourceType.EquipBid, spear, 1);
        });
        // Waits for both halves of the change, the empty hand and the new spear. With just one of
        // them the page would judge by an older state.
        host.WaitFor(static () => ModelManager.GetModel<GlobalModel>() is var store && store.GetEquipsByHPosAndType(6, 1) is null && store.Equips.Exists(static piece => piece is { hpos: 0, item_id: spear }));
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap("Modules/Dragon/DragonSmelt/BtnEquip");
        Assert.DoesNotContain(host.Find("Modules/Dragon/DragonSmelt/Slots").GetBelow<UIGoodsItemRenderer>(), static cell => cell.Data is EquipValue { item_id: spear });
    }

    /// <summary>Each of the six who fight has six.</summary>
    static void FillSockets(Player player)
    {
        const int first = 14111;
        // Counts through six suits of six sockets: place 8 belongs to suit 8 / 6 + 1 = 2 and takes
        // stone 14111 + 2 = 14113, whose last digit, 3, is 8 % 6 + 1. Sockets that already hold a
        // fitting stone are left alone.
        for (var place = 0; place < 36; place++)
            if (!player.Things.Stones.Exists(stone => stone.suit == (place / 6) + 1 && stone.item_id % 10 == (place % 6) + 1))
            {
                player.Add(ResourceType.StoneBid, first + (place % 6), 1);
                // Relies on Add putting the new stone last in the list. Its suit is set after it
                // was added, so Tell has to send it once more.
                player.Things.Stones[^1].suit = (place / 6) + 1;
                player.Tell(player.Things.Stones[^1]);
            }
    }

    /// <summary>Only what is left when everybody has one.</summary>
    [Fact]
    public void StonesForEmptySocketsAreNotTakenApartInPassing()
    {
        const int plain = 14113;
        const int better = 14123;
        host.Do(static player =>
        {
            // Walks over a copy, because Use takes stones out of the list that is being emptied.
            foreach (var stone in player.Things.Stones.ToList())
                player.Use(stone);
            player.Add($"{ResourceType.StoneBid},{better},1|{ResourceType.StoneBid},{plain},7");
        });
        host.WaitFor(static () => ModelManager.GetModel<GlobalModel>().Stones.Count(static stone => stone is { suit: 0, item_id: plain }) == 7);
        // The sum below counts on six heroes in the line-up, so that is made certain first.
        Assert.Equal(6, ModelManager.GetModel<GlobalModel>().GetLineupHeroes().Count);
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap("Modules/Dragon/DragonSmelt/BtnStone");
        // Both kinds end in 3 and fit the same socket. Six heroes need six: the better stone
        // serves one and five plain ones serve the others, so 7 - 5 = 2 are left to take apart.
        Assert.Equal([plain, plain], host.Find("Modules/Dragon/DragonSmelt/Slots").GetBelow<UIGoodsItemRenderer>().Select(static cell => cell.Data).OfType<StoneValue>().Select(static stone => stone.item_id));
    }

    /// <summary>Nothing gives that back.</summary>
    [Fact]
    public void ThePlayerIsAskedForWhatHeHasWashed()
    {
        const int purple = 21004;
        var number = host.See(static player =>
        {
            // The loose gear goes first, so the piece added next is the one row in its tab, and
            // the tap on the check box cannot hit another.
            foreach (var other in player.Things.Equips.FindAll(static other => other.hpos == 0))
                player.Use(other);
            player.Add(ResourceType.EquipBid, purple, 1);
            var piece = player.Things.Equips[^1];
            // The washing is written in by hand after the piece was added, so Tell has to send it
            // again before the client can know of it.
            piece.property_add = new AttributeAddValue { attack_area = 50 };
            player.Tell(piece);
            return piece.etid;
        });
        host.WaitFor(() => ModelManager.GetModel<GlobalModel>().GetEquipByTID(number)?.WasWashed() == true);
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap("Modules/Dragon/DragonSmelt/Slots/Slot0");
        host.Run(0.5f);
        host.Tap("DragonSelect(Clone)/Tabs/Tab1");
        host.Run(0.5f);
        host.Tap("DragonSelect(Clone)/ScrollView/ListContent/DragonEquipSellItemRenderer(Clone)/CheckBox");
        host.Tap("DragonSelect(Clone)/Confirm");
        host.Tap("Modules/Dragon/DragonSmelt/Smelt");
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/No");
        host.Run(0.5f);
        // Asked on the server, where the piece would be gone if the answer "No" had not been
        // heeded.
        Assert.NotNull(host.See(player => player.Things.Equips.Find(piece => piece.etid == number)));
    }

    /// <summary>Nobody owes points that he has learned with, and nobody learns with them again.</summary>
    [Fact]
    public void TalentsOutliveTheLevelOfACostume()
    {
        var number = host.See(static player =>
        {
            player.Add(ResourceType.DressBid, 5001, 1);
            player.Things.Dresses[^1].level = 60;
            // One for each level.
            player.Things.Talents = [new NatureSkillValue { id = 7131, num = 24 }];
            return player.Things.Dresses[^1].etid;
        });
        // Taken before the recasting, when the costume still has its level 60.
        var points = host.See(TalentPoints.All);
        Ask(26, 4, ("type", 4), ("recastid", number), ("is_start", 1));
        // The costume is back at level 0, yet the points stay at the 24 that were learned with:
        // neither a debt nor a gain.
        Assert.Equal((0, 24, 24), (host.See(player => player.Own<EquipDressValue>(number).level), points, host.See(TalentPoints.All)));
        host.Do(static player => player.Things.Talents.Clear());
        // Once the talents are forgotten the 24 no longer hold the number up. It has to fall below
        // them, or the same points could be learned with again, and it must not be negative.
        Assert.InRange(host.See(TalentPoints.All), 0, 23);
    }

    [Fact]
    public void WhatWasWashedIsNotTakenApartInPassing()
    {
        const int washed = 14111;
        const int plain = 14112;
        host.Do(static player =>
        {
            FillSockets(player);
            player.Add($"{ResourceType.StoneBid},{washed},1|{ResourceType.StoneBid},{plain},1");
            // A stone with the same id may sit in one of the filled sockets, so the last one is
            // taken, which is the loose one just added.
            var stone = player.Things.Stones.Last(static stone => stone.item_id == washed);
            stone.stone_add_data = [new() { type = AttributeId.Attack, line = 1, value = "9" }];
            player.Tell(stone);
        });
        host.WaitFor(static () => ModelManager.GetModel<GlobalModel>().Stones.Exists(static stone => stone is { suit: 0, item_id: washed } && StoneRules.IsWashed(stone)));
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap("Modules/Dragon/DragonSmelt/BtnStone");
        var chosen = host.Find("Modules/Dragon/DragonSmelt/Slots").GetBelow<UIGoodsItemRenderer>().Select(static cell => (cell.Data as StoneValue)?.item_id).ToList();
        // Shows that the button did choose something; with empty slots the next check would pass
        // for the wrong reason.
        Assert.Contains(plain, chosen);
        Assert.DoesNotContain(washed, chosen);
    }

    [Fact]
    public void AHeroTakenApartLeavesSoulJade()
    {
        var number = host.See(static player => player.Things.Heroes.Last(static hero => hero.is_on == 8 && hero.IsUntouched()).htid);
        var before = host.See(static player => (player.User.seyen, player.User.hero_soul));
        // The list ends in a comma even when it holds a single number.
        Ask(26, 3, ("type", 1), ("smelt_list", $"{number},"));
        var after = host.See(static player => (player.User.seyen, player.User.hero_soul));
        Assert.True(after.seyen > before.seyen);
        // The two counters are easily confused: taking a hero apart must raise the first and leave
        // this one as it was.
        Assert.Equal(before.hero_soul, after.hero_soul);
    }

    /// <summary>As the page's rules say, whatever the quality.</summary>
    [Theory]
    [InlineData(21003, 1)]
    [InlineData(21005, 1)]
    [InlineData(21007, 3)]
    public void GearTakenApartLeavesSilverAndTallies(int piece, int tallies)
    {
        const string tally = "item 12093";
        // Add returns what it has made, so the number is certain even if the player has other
        // pieces of the same kind.
        var number = host.See(player => player.Add(ResourceType.EquipBid, piece, 1).tid);
        var before = Owned();
        Ask(26, 3, ("type", 2), ("smelt_list", $"{number},"));
        var after = Owned();
        Assert.True(after[silver] > before[silver]);
        // Counts what was gained: none before and 3 now make 3. Before, the tally may be missing
        // from the stock; afterwards its absence would throw.
        Assert.Equal(tallies, after[tally] - before.GetValueOrDefault(tally));
    }

    /// <summary>He stands among others of his name, here one of plain quality and there a rare one.</summary>
    [Fact]
    public void ALockedHeroIsNotGivenAwayWithoutAQuestion()
    {
        const int drummer = 11014;
        const int wolf = 11017;
        const string exchange = "Modules/Dragon/HeroExchange/";
        var store = ModelManager.GetModel<GlobalModel>();
        host.Do(static player =>
        {
            foreach (var hero in player.Things.Heroes.FindAll(static hero => hero.is_on == 8))
                player.Use(hero);
            player.Add($"{ResourceType.HeroBid},{drummer},1|{ResourceType.HeroBid},{wolf},1");
        });
        List<HeroValue> locked = [];
        // The wait also fills `locked` with the client's own objects. The pattern asks for exactly
        // two, the drummer first and the wolf second, so `locked[1]` is the wolf later on.
        host.WaitFor(() => (locked = store.Heroes.FindAll(static hero => hero.is_on == 8)) is [{ hero_id: drummer }, { hero_id: wolf }]);
        locked.ForEach(static hero => HeroLocks.Set(hero, true));

        // Opens the choice through a slot, finds the row by the hero's id, makes sure that its
        // lock is shown, and confirms him. A locked hero can thus be chosen; the question comes
        // later, at the button.
        void Choose(string slot, int id)
        {
            host.Tap(slot);
            host.Run(0.5f);
            var row = host.Find("DragonSelect(Clone)/ScrollView/ListContent").GetBelow<UIHeroSellItemRenderer>().First(row => row.Data is HeroCheckValue entry && entry.hero.hero_id == id).Object;
            Assert.True(row.Find("Lock")!.Active);
            host.Tap(row.Find("CheckBox")!);
            host.Tap("DragonSelect(Clone)/Confirm");
        }

        // Presses a button that must lead to a question and answers it with "No", which has to
        // leave the hero where he is.
        void Refuse(string button)
        {
            host.Tap(button);
            host.Run(0.5f);
            host.Tap("Alert(Clone)/ButtonGrid/No");
            host.Run(0.5f);
        }

        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        Choose("Modules/Dragon/DragonSmelt/Slots/Slot0", drummer);
        Refuse("Modules/Dragon/DragonSmelt/Smelt");
        host.Tap("Modules/Dragon/Tabs/Exchange");
        Choose(exchange + "Slot", wolf);
        var first = host.Find(exchange + "Targets/Target0");
        // The targets appear once the server has made its offer, so the first is awaited before it
        // is tapped.
        host.RunUntil(() => first.Active);
        host.Tap(first);
        Refuse(exchange + "Displace");
        // Nobody is missing after two refusals: what is left of `locked` without the heroes in the
        // store must be empty.
        Assert.Empty(locked.Except(store.Heroes));
        host.Tap(exchange + "Displace");
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        // The same button with "Yes" does go through, and the wolf leaves the store; so it was the
        // answer that kept him before.
        host.WaitFor(() => !store.Heroes.Contains(locked[1]));
    }

    [Fact]
    public void NobodyPaysToSeeTheSameHeroesAgain()
    {
        const int rare = 11010;
        var number = host.See(static player =>
        {
            player.Add(ResourceType.HeroBid, rare, 1);
            return player.Things.Heroes.Last(static hero => hero.hero_id == rare && hero.IsUntouched()).htid;
        });
        // The offer for this hero comes with a `num` of 0, and asking again with proc 1 is then
        // refused by the server.
        Assert.Equal(0, ObjectHelper.Get<HeroExchangeValue>(Ask(2, 25, ("htid", number), ("dir", 1), ("proc", 0))["listvo"])!.num);
        Assert.Throws<InvalidOperationException>(() => Ask(2, 25, ("htid", number), ("dir", 1), ("proc", 1)));
    }

    [Fact]
    public void WhoWasExchangedWithoutAWordLeavesTheSlot()
    {
        const string page = "Modules/Dragon/HeroExchange/";
        const int wolf = 11017;
        ClientHost.LogInAgain();
        host.Do(static player => player.Add(ResourceType.HeroBid, wolf, 1));
        host.WaitFor(static () => ModelManager.GetModel<GlobalModel>().Heroes.Exists(static hero => hero.hero_id == wolf));
        // Opens the workshop at the exchange, and has to be set before the module is opened.
        DragonController.OPEN_FLAG = DragonController.Exchanging;
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap(page + "Slot");
        host.Run(0.5f);
        host.Tap("DragonSelect(Clone)/ScrollView/ListContent/HeroExchangeSelectItemRenderer(Clone)/CheckBox");
        host.Tap("DragonSelect(Clone)/Confirm");
        var first = host.Find(page + "Targets/Target0");
        host.RunUntil(() => first.Active);
        host.Tap(first);
        // Set just before the tap, so that it falls on the exchange and not on the offer before
        // it.
        host.Server.Switches.CutNext = true;
        host.Tap(page + "Displace");
        // The target must go although the answer was cut off, so the page has to learn of the
        // exchange in another way.
        host.WaitFor(() => !first.Active);
    }

    [Fact]
    public void ScriptsAskTheWorkshop()
    {
        const int wolf = 11017;
        using var scripts = new ScriptState();
        var number = host.See(static player =>
        {
            player.Add(ResourceType.HeroBid, wolf, 1);
            return player.Things.Heroes.Last(static hero => hero.hero_id == wolf).htid;
        });
        // With two dollar signs single braces stay as they are, so the Lua table {} survives and
        // {{number}} is filled in. `exchange` is not local, because the wait below reads it in a
        // later call.
        scripts.DoString($$"""
            exchange = ModelManager.GetModel("HeroExchangeModel")
            exchange:DoPutHeroIntoExchange({{number}}, 1, 0)
            local workshop = ModelManager.GetModel("DragonModel")
            workshop:DoSmeltListRequest()
            workshop.IsStart = 0
            workshop.Rewards = {}
            """);
        // Until the answer has come the value is nil, and `and` stops there; the result is then
        // not true and the wait goes on.
        host.RunUntil(() => scripts.DoString("return exchange.HeroExchangeListValue and #exchange.HeroExchangeListValue.listvo.quath == 6") is true);
    }

    [Fact]
    public void AHeroIsExchangedForOneOfThoseWhoAreOffered()
    {
        const int wolf = 11017;
        var number = host.See(static player =>
        {
            player.Add(ResourceType.HeroBid, wolf, 1);
            return player.Things.Heroes.Last(static hero => hero.hero_id == wolf && hero.IsUntouched()).htid;
        });
        // Asks for the heroes offered in exchange and gives back their ids; `proc` is 0 wherever
        // this test asks.
        List<int> Offer(int proc) => ObjectHelper.Get<HeroExchangeValue>(Ask(2, 25, ("htid", number), ("dir", 1), ("proc", proc))["listvo"])!.quath;
        var offered = Offer(0);
        Assert.Equal((6, 6), (offered.Count, offered.Distinct().Count()));
        // The offer stays within the hero's own rank: the table must give the same qualifications
        // for him and for those offered.
        Assert.All(offered, static hero => Assert.Equal(XmlModel.Get<XmlHero>(wolf)!.qualifications, XmlModel.Get<XmlHero>(hero)!.qualifications));
        // Equal also in their order, so asking again is no way to get other heroes.
        Assert.Equal(offered, Offer(0));
        var before = Owned();
        // Somebody who is not among the six has to be refused, and the stock taken before shows
        // later that this cost nothing.
        Assert.Throws<InvalidOperationException>(() => Ask(2, 26, ("htid", number), ("dir", 15032)));
        Ask(2, 26, ("htid", number), ("dir", offered[0]));
        Assert.Equal(before.GetValueOrDefault($"hero {wolf}") - 1, Owned().GetValueOrDefault($"hero {wolf}"));
        // One wolf less and one of the chosen more. The player may not have had that hero before,
        // which counts as 0, so he must have 1 now.
        Assert.Equal(before.GetValueOrDefault($"hero {offered[0]}") + 1, Owned()[$"hero {offered[0]}"]);
    }
}
