/*
 * Checks levels, experience and new lives against tables small enough to reckon by hand. The
 * constructor puts one hero and one row for each table into shared singletons, where HeroHelper
 * finds them; Dispose takes these down again, so that no test sees another's hero or cached
 * values.
 */
namespace Sixfold.Tests;

public sealed class GrowthTests : IDisposable
{
    readonly ClientLog log = new();
    readonly GlobalModel store;
    readonly HeroValue hero = new() { htid = 1, hero_id = 100, hero_level = 1, exp = 5, is_on = 2 };

    public GrowthTests()
    {
        _ = new Stage();
        store = ModelManager.GetModel<GlobalModel>();
        store.Heroes.Add(hero);
        Config.Relive = 12;
        Fill(new XmlHero { id = 100, value_exp = 1000, level_exp = 1, awake_consume = 3, awakeskill_id_group = "0,7|5,8" });
        Fill(new XmlHeroLevelUp { id = 1, lv = [10, 20, 30] });
        Fill(new XmlAwakeLevelUp
        {
            id = 3, level_limit_lv = [20, 30], spend_resouce_lv = ["9,99901,500|6,71,2|12,1,9|torn", "9,99901,500"], spend_oneself_lv = ["1,1", ""],
        });
        Fill(new XmlAwakeLimit { id = 1, awake_lv = 1, need_lv = 3 });
    }

    public void Dispose()
    {
        log.Dispose();
        HeroHelper.InvalidateCache();
        ModelManager.DisposeInstance();
        UpdateManager.DisposeInstance();
        SocketManager.DisposeInstance();
    }

    /// <summary>
    /// Files a row under the text of its first public field, in a table named after its type, so
    /// the key must be the field declared first.
    /// </summary>
    static void Fill(IXmlRecord row) => ModelManager.GetModel<XmlModel>().AddXml(row.GetType().Name, new() { [$"{row.GetType().GetFields()[0].GetValue(row)}"] = row });

    /// <summary>
    /// Level L asks for lv[L - 1]. From level 1 with 5 experience, 4 more make 9 of 10 and gain
    /// nothing, while 25 more make 30, which pays for 10 and 20. Level 4 lies past the table and
    /// gains nothing.
    /// </summary>
    [Theory]
    [InlineData(1, 4, 0)]
    [InlineData(1, 5, 1)]
    [InlineData(1, 25, 2)]
    [InlineData(2, 44, 1)]
    [InlineData(2, 1000000, 2)]
    [InlineData(4, 1000000, 0)]
    public void ExperienceBecomesLevelsUpToTheLast(int level, int experience, int gained)
    {
        hero.hero_level = level;
        Assert.Equal(gained, HeroHelper.CalculateLevelIncrease(hero, experience));
    }

    /// <summary>
    /// Worth is value_exp, the hero's own 5 and the steps climbed: 1000 + 5 + 10 + 20 = 1035 at
    /// level 3. Level 9 counts just the three steps there are.
    /// </summary>
    [Theory]
    [InlineData(1, 1005)]
    [InlineData(3, 1035)]
    [InlineData(9, 1065)]
    public void AHeroIsWorthWhatHeHasLearned(int level, int worth)
    {
        hero.hero_level = level;
        Assert.Equal(worth, HeroHelper.CalculateExperience(hero));
    }

    [Fact]
    public void TheNextLifeTakesALevelSilverThingsACopyAndAffection()
    {
        // Each step meets one more demand, and the hero must be refused before each. The entry of
        // type 12 and the torn one in the cost don't hold him back.
        Action[] steps =
        [
            () => hero.hero_level = 20,
            () => store.User.silver = 500,
            () => store.Direct.Add(new DirectValue { item_id = 71, num = 2 }),
            () => store.Heroes.Add(new HeroValue { htid = 2, hero_id = 100, hero_level = 1, is_on = 8 }),
        ];
        foreach (var step in steps)
        {
            Assert.False(HeroHelper.GetRevivable(hero));
            step();
        }

        Assert.True(HeroHelper.GetRevivable(hero));
        // Now the second entries apply: level 30, and affection 3 from the limit row.
        hero.relive_level = 1;
        Assert.False(HeroHelper.GetRevivable(hero));
        hero.hero_level = 99;
        Assert.False(HeroHelper.GetRevivable(hero));
        hero.daoheng_lv = 3;
        Assert.True(HeroHelper.GetRevivable(hero));
        // The table ends here.
        hero.relive_level = 2;
        Assert.False(HeroHelper.GetRevivable(hero));
        // A record that arrived damaged.
        hero.relive_level = -1;
        Assert.False(HeroHelper.GetRevivable(hero));
        (hero.relive_level, Config.Relive) = (1, 0);
        Assert.False(HeroHelper.GetRevivable(hero));
    }

    /// <summary>
    /// From 1000000 on the value is divided by 10000 and cut, not rounded, to one decimal: 234.5678
    /// becomes 234.5.
    /// </summary>
    [Theory]
    [InlineData(12.4f, "12")]
    [InlineData(999999, "999999")]
    [InlineData(1000000, "100w")]
    [InlineData(2345678, "234.5w")]
    public void LargeAttributesAreShownInTenThousands(float value, string text) => Assert.Equal(text, HeroHelper.GetAttributeShowText(value));
}
