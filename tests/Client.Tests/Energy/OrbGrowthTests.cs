/*
 * Checks the arithmetic of orbs on small tables made by hand, without a client or server. An orb
 * is worth its own value, the cost of each level behind it and what it has begun: 50 + 20 + 50 + 7
 * = 127 at level 3. An id missing from the tables is worth 0.
 */
namespace Sixfold.Tests;

public class OrbGrowthTests
{
    /// <summary>100 to leave level 3, 200 to leave 4, 300 to leave 5; 6 is the last one.</summary>
    readonly OrbGrowth growth = new(new HandMadeTables(
        new XmlZhenqi { id = 1, levelup_id = 1, level_limit = 6, value_exp = 50 },
        new XmlZhenqi { id = 2, value_exp = 100, level_limit = 1 },
        new XmlZhenqiLevelup { id = 1, upgrade_exp = "0,0|1,20|2,50|3,100|4,200|5,300|6,400" }));

    /// <summary>
    /// The orb starts with 50, so 250 makes 300: 100 and 200 are paid and level 5 begins at 0. At
    /// level 6 the surplus is lost.
    /// </summary>
    [Theory]
    [InlineData(250, 5, 0)]
    [InlineData(249, 4, 199)]
    [InlineData(40, 3, 90)]
    [InlineData(50, 4, 0)]
    [InlineData(9999, 6, 0)]
    public void FoodBringsLevels(int food, int level, int left)
    {
        var orb = new GenuineValue { item_id = 1, level = 3, exp = 50 };
        Assert.Equal(level - 3, growth.LevelsFor(orb, food));
        growth.Feed(orb, food);
        Assert.Equal((level, left), (orb.level, orb.exp));
    }

    /// <summary>What went into an orb comes out again when it is eaten.</summary>
    [Theory]
    [InlineData(1, 1, 0, 50)]
    [InlineData(1, 3, 7, 50 + 20 + 50 + 7)]
    [InlineData(2, 1, 0, 100)]
    [InlineData(3, 1, 0, 0)]
    public void AnOrbIsWorthAllThatWentIntoIt(int id, int level, int exp, int worth) =>
        Assert.Equal(worth, growth.ExperienceOf(new GenuineValue { item_id = id, level = level, exp = exp }));
}
