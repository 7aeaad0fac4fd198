/*
 * Checks which bonds HeroHelper reports for a hero, and how many bonds a candidate in a pick list
 * would fill. The constructor sets up a lord, a fighter and a waiting hero with small tables, in
 * which the fighter alone has bonds. The tests then change heroes, slots, treasures and equipment
 * in the shared GlobalModel, or the selection, and ask again.
 */
namespace Sixfold.Tests;

public sealed class BondTests : IDisposable
{
    readonly ClientLog log = new();
    readonly GlobalModel store;
    readonly HeroValue lord = new() { htid = 1, hero_id = 100, is_on = 1, hpos = 1 };
    readonly HeroValue fighter = new() { htid = 2, hero_id = 200, is_on = 2, hpos = 2 };
    /// <summary>
    /// He is in the store but not in the line-up, so he doesn't count for bond 1 until somebody
    /// puts him there.
    /// </summary>
    readonly HeroValue waiting = new() { htid = 3, hero_id = 300, is_on = 8 };

    public BondTests()
    {
        _ = new Stage();
        store = ModelManager.GetModel<GlobalModel>();
        store.Heroes.AddRange([lord, fighter, waiting]);
        Fill(
            new XmlHero { id = 100, union_realid = 100 },
            new XmlHero { id = 200, union_realid = 200, union_id_group = "1,2,3,4,5", new_union = "1,6|2,7|9,8" },
            // A later form of 300.
            new XmlHero { id = 301, union_realid = 300 },
            new XmlHero { id = 300, union_realid = 300 });
        // In these lists 1 stands before a hero, 2 before a treasure and 3 before equipment. Bond
        // 2 is content with 50 or one of the substitutes 51 and 52. Bonds 4 and 5 have a torn and
        // an empty list and must never become active.
        Fill(
            new XmlUnion { id = 1, group_heros_id = "1,100|1,300" },
            new XmlUnion { id = 2, group_heros_id = "2,50", group_heros_id2 = "2,51|2,52" },
            new XmlUnion { id = 3, group_heros_id = "1,100|3,60" },
            new XmlUnion { id = 4, group_heros_id = "1,100|torn" },
            new XmlUnion { id = 5, group_heros_id = "" },
            new XmlUnion { id = 6, group_heros_id = "1,100" },
            new XmlUnion { id = 7, group_heros_id = "1,100" });
        Fill(new XmlFate { fate_level = 6101, fate_supply_c = "1,5" }, new XmlFate { fate_level = 6102, fate_supply_c = "80" });
    }

    public void Dispose()
    {
        log.Dispose();
        HeroHelper.InvalidateCache();
        ModelManager.DisposeInstance();
        UpdateManager.DisposeInstance();
        SocketManager.DisposeInstance();
    }

    static void Fill<T>(params T[] rows) where T : class
    {
        // The first public field serves as the key, so this suits only row types that begin with
        // their id.
        var key = typeof(T).GetFields()[0];
        ModelManager.GetModel<XmlModel>().AddXml(typeof(T).Name, new(rows.Select(row => KeyValuePair.Create($"{key.GetValue(row)}", (object)row))));
    }

    string Bonds() => string.Join(' ', HeroHelper.GetHeroUnions(fighter, true).Select(bond => $"{bond.id}{(bond.isActive ? "!" : "")}{bond.msg}"));

    [Fact]
    public void ABondIsActiveWhenAllItAsksForIsThere()
    {
        // A locked bond is followed by what unlocks it, so the last entry is bond 7 with the text
        // "2层天命解锁". The pair "9,8" yields no bond at all.
        Assert.Equal("1 2 3 4 5 6进阶+7解锁 72层天命解锁", Bonds());

        // Two forms of one hero, one fighting and one helping, are still that hero.
        store.Heroes.AddRange([new HeroValue { htid = 4, hero_id = 301, is_on = 2, hpos = 3 }, new HeroValue { htid = 5, hero_id = 300, is_on = 4, hpos = 7 }]);
        // Two treasures that would do, on the hero's slot; a piece on another one.
        store.Treasures.AddRange([new TreasureValue { item_id = 51, hpos = 2 }, new TreasureValue { item_id = 52, hpos = 2 }]);
        // Slot 3 belongs to another hero, so bond 3 stays inactive until the piece moves to the
        // fighter's slot 2.
        store.Equips.Add(new EquipValue { etid = 1, item_id = 60, hpos = 3 });
        (lord.relive_level, store.User.fate_lv) = (7, 6103);
        Assert.Equal("1! 2! 3 4 5 6! 7!", Bonds());

        store.Equips[0].hpos = 2;
        Assert.Equal("1! 2! 3! 4 5 6! 7!", Bonds());
        // Without a place in the line-up none of his bonds is active, whatever the others wear.
        fighter.hpos = 0;
        Assert.Equal("1 2 3 4 5 6 7", Bonds());
    }

    [Fact]
    public void PickListsCountTheBondsThatSomebodyWouldFill()
    {
        FormationController.selectedHPos = 1;
        // The counts are written into the heroes themselves. Only the waiting hero gets 1, because
        // he is the 300 that the fighter's bond 1 lacks.
        HeroHelper.SetHeroActiveUnionNum(store.Heroes);
        Assert.Equal([0, 0, 1], store.Heroes.Select(hero => hero.unionactivenum));
        // The bond asks for the lord, too, whose place it would be.
        Assert.False(HeroHelper.CompletesBond(waiting));
        // Place 3 is empty, so he joins the lord and the fighter instead of replacing one of them.
        FormationController.selectedHPos = 3;
        Assert.True(HeroHelper.CompletesBond(waiting));
        // Whoever replaces the selected hero doesn't serve him.
        FormationController.selectedHPos = 2;
        Assert.Equal((0, false), (HeroHelper.GetHeroActiveUnionNum(waiting), HeroHelper.CompletesBond(waiting)));

        var treasure = new TreasureValue { item_id = 52 };
        // Treasures and equipment are counted for the selected hero, so without one the count is
        // 0.
        Assert.Equal(0, HeroHelper.GetTreasureActiveUnionNum(treasure));
        store.SelectedHero = fighter;
        // Treasure 52 would fill bond 2 as a substitute, and equipment 60 would fill bond 3, whose
        // other half, the lord, is already there.
        Assert.Equal((1, 1), (HeroHelper.GetTreasureActiveUnionNum(treasure), HeroHelper.GetEquipActiveUnionNum(new EquipValue { item_id = 60 })));
    }
}
