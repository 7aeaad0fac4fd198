/*
 * Checks the sums of attributes that HeroHelper works out for a hero from his table row, his own
 * values, what he wears and what a script adds. The constructor puts one hero and a handmade row
 * into the shared models, and the tests change the hero, the script or the store and ask for the
 * sum again. HeroHelper keeps finished sums, so half of the tests are about when a kept sum has to
 * give way to a new one.
 */
namespace Sixfold.Tests;

public sealed class AttributeTests : IDisposable
{
    readonly ClientLog log = new();
    readonly ScriptState scripts = new();
    readonly HeroValue hero = new() { htid = 5, hero_id = 100, hero_level = 1, is_on = 1 };

    /// <summary>
    /// The test runner builds a new instance for each case, so this and Dispose enclose every
    /// single one. The key of the row, 100, has to match the hero_id above.
    /// </summary>
    public AttributeTests()
    {
        _ = new Stage();
        ScriptTypes.Register(typeof(HeroHelper));
        ModelManager.GetModel<GlobalModel>().Heroes.Add(hero);
        ModelManager.GetModel<XmlModel>().AddXml(nameof(XmlHero), new OrderedDictionary<string, object>
        {
            ["100"] = new XmlHero
            {
                attack_type = 2, physical = 80, strength = 80, magic = 130,
                base_hp = 1000, grow_hp = 100, base_attack = 100, grow_attack = 10, base_physical_defend = 50, base_magic_defend = 50,
                hero_evolution_cliadd = "1:2,100|2:1,50|3:2,100",
            },
        });
    }

    public void Dispose()
    {
        log.Dispose();
        // Sums and the script function are held in statics and would outlive the test, and the
        // next one uses the same htid 5.
        HeroHelper.InvalidateCache();
        scripts.Dispose();
        HeroHelper.onCalculate = null;
        ModelManager.DisposeInstance();
        UpdateManager.DisposeInstance();
        SocketManager.DisposeInstance();
    }

    /// <summary>
    /// Six digits hide the noise of floating point, and the invariant culture keeps the decimal
    /// point wherever the test runs.
    /// </summary>
    static string Text(AttributeValue sum) => FormattableString.Invariant($"{sum.hp:G6} {sum.damage:G6} {sum.phyDefend:G6} {sum.magDefend:G6}");

    /// <summary>
    /// Level 2 with one life gives 1000 + 100 * 1.51 = 1151 hp and (100 + 10 * 1.51) * 1.5 = 172.65
    /// damage. Evolution 9 lies beyond the last entry of the row, so all three count: hp rises by
    /// 150 twice, damage by 112.5 once.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, "1050 157.5 50 75")]
    [InlineData(2, 1, 0, "1151 172.65 50 75")]
    [InlineData(1, 0, 1, "1200 157.5 50 75")]
    [InlineData(1, 0, 9, "1350 270 50 75")]
    public void AHeroGrowsWithLevelsLivesAndEvolutions(int level, int lives, int evolutions, string expected)
    {
        (hero.hero_level, hero.relive_level, hero.evo_lv) = (level, lives, evolutions);
        Assert.Equal(expected, Text(HeroHelper.CalculateAttribute(hero)));
    }

    /// <summary>
    /// Shares come before the numbers from 1001 on: 1050 * 1.1 + 500 = 1655. In the second case
    /// text is read as numbers and the two halves add up: (50 + 10) * 2 + 1 = 121. Entries that
    /// can't be used are skipped with one error each, and a script that fails or returns no table
    /// costs one error and leaves the sum alone, while nil is no error.
    /// </summary>
    [Theory]
    [InlineData("{ [11] = 0.1, [1001] = 500 }", "1655 157.5 50 75", 0)]
    [InlineData("{ ['5'] = '10', [15] = 0.5, [18] = 0.5, [1006] = 1, [1007] = 2 }", "1050 157.5 121 172", 0)]
    [InlineData("nil", "1050 157.5 50 75", 0)]
    [InlineData("{ [1] = 50, [2] = 'much', attack = 3, [6] = 0/0 }", "1100 157.5 50 75", 3)]
    [InlineData("'much'", "1050 157.5 50 75", 1)]
    [InlineData("hero.nothing.at.all", "1050 157.5 50 75", 1)]
    public void WhatAScriptReturnsIsAdded(string returned, string expected, int errors)
    {
        scripts.DoString($"function add(hero) return {returned} end");
        HeroHelper.onCalculate = scripts.GetFunction("add");
        Assert.Equal(expected, Text(HeroHelper.CalculateAttribute(hero)));
        Assert.Equal(errors, log.Errors);
    }

    /// <summary>Screens show the old values beside the new ones.</summary>
    [Fact]
    public void ASumStaysUntilTheHeroChanges()
    {
        var before = HeroHelper.CalculateAttribute(hero);
        Assert.Same(before, HeroHelper.CalculateAttribute(hero.htid));
        // The push has the same htid but is another object. The sum handed out earlier must keep
        // its 1050, while the new one is 1000 + 100 * 1.5 = 1150.
        ModelManager.GetModel<GlobalModel>().UpdateHero(new HeroValue { htid = 5, hero_id = 100, hero_level = 3, is_on = 1 });
        Assert.Equal((1050, 1150), (before.hp, HeroHelper.CalculateAttribute(hero.htid).hp));
    }

    /// <summary>Everything that a sum is made of: what the hero is, and what it wears.</summary>
    [Fact]
    public void ASumEndsWithEverySourceThatChanges()
    {
        var store = ModelManager.GetModel<GlobalModel>();
        hero.hpos = 1;
        // Changes a copy, so that the store meets a difference between what it has and what is
        // pushed.
        HeroValue Hero(Action<HeroValue> change)
        {
            var pushed = ObjectHelper.Copy(hero);
            change(pushed);
            return pushed;
        }

        (string What, Action Happens)[] changes =
        [
            ("faction", () => store.UpdateHero(Hero(pushed => pushed.race_level++))),
            ("affection", () => store.UpdateHero(Hero(pushed => pushed.daoheng_lv++))),
            ("awakening slot", () => store.UpdateHero(Hero(static pushed => pushed.awaken_equip = new AwakeEquipVO { awaken_equip2 = 7 }))),
            ("put on", () => store.AddEquip(new EquipValue { etid = 9, hpos = 1 })),
            ("washed", () => store.UpdateEquip(new EquipValue { etid = 9, hpos = 1, property_add = new AttributeAddValue { phy_def = 3 } })),
            ("moved away", () => store.UpdateEquip(new EquipValue { etid = 9, hpos = 2 })),
            ("moved back", () => store.UpdateEquip(new EquipValue { etid = 9, hpos = 1 })),
            ("gone", () => store.RemoveEquip(9)),
        ];
        // The order matters: equipment 9 has to be put on before it can be washed, moved and
        // removed.
        foreach (var (what, happens) in changes)
        {
            var before = HeroHelper.CalculateAttribute(hero);
            happens();
            // Only a new object is asked for, not other numbers, since a change may leave the sum
            // equal.
            Assert.False(ReferenceEquals(before, HeroHelper.CalculateAttribute(hero)), what);
        }
    }

    /// <summary>Partners share in what the whole account gives, as the server reckons it.</summary>
    [Fact]
    public void WhatEverybodyGetsReachesPartners()
    {
        var store = ModelManager.GetModel<GlobalModel>();
        new HandMadeTables(new XmlDress { id = 51, collect_give = "1,80" }).Load();
        var partner = new HeroValue { htid = 6, hero_id = 100, hero_level = 1, is_on = 4, hpos = 7 };
        store.Heroes.Add(partner);
        // Asking beforehand makes sure that a sum is already kept when the dress arrives, so the
        // 80 can only show if that one is dropped.
        var before = HeroHelper.CalculateAttribute(partner).hp;
        store.AddEquipDress(new EquipDressValue { etid = 1, item_id = 51 });
        Assert.Equal(before + 80, HeroHelper.CalculateAttribute(partner).hp);
    }
}
