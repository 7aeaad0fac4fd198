using Sixfold.LocalServer.Features;

namespace Sixfold.Tests;

public class FactionZealTests
{
    /// <summary>What the heroes' screen promises: so much more against the other side, so much less against the own one.</summary>
    [Theory]
    [InlineData(2, 1.1)]
    [InlineData(1, 0.9)]
    [InlineData(0, 1)]
    public void WhoHasJoinedASideStrikesHarderAtTheOther(int foesSide, double expected)
    {
        var (zealot, foe) = (Make(1, 0.1), Make(foesSide, 0));
        _ = new Side(new BattleUserValue(), [zealot, foe]);
        Assert.Equal(expected, Blow.Weight(zealot, foe, zealot.Plain, 1) / Blow.Weight(foe, foe, foe.Plain, 1), 6);
    }

    static Fighter Make(int side, double zeal) =>
        new() { Card = new BattleCardValue { race_type = side }, Prowess = new Prowess(100, 1000, 50, 50), Plain = new Skill(), Rage = new Skill(), Zeal = zeal };
}
