/*
 * Hands reports straight to the fighting view, with tables loaded but no game entered. Show sets
 * the view's Data, which starts a duel, and host.Run lets it play. What the view triggers is
 * gathered in told, in order, while LeftX and RightX tell where the two heroes stand: the left one
 * at a negative x, the right one at its mirror image.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Duels of the siege as they are shown, one after the other.</summary>
public sealed class DuelTests : IDisposable
{
    /// <summary>
    /// Seconds that are enough for a duel to play to its end, including its MatchFinish.
    /// </summary>
    const float WholeDuel = 6;

    readonly ClientHost host = new();
    readonly GroupWarFinalFighting view;
    readonly List<string> told = [];

    public DuelTests()
    {
        host.LoadTables();
        view = host.Put("GroupWar/GroupWarFinalFighting").Get<GroupWarFinalFighting>()!;
        // A trigger that carries no report adds just its type, as the cast gives null; one with a
        // report also adds its bkey, as in "MatchFinish甲乙".
        view.onTrigger = (type, duel) => told.Add(type + (duel as GroupWarReportValue)?.bkey);
    }

    public void Dispose() => host.Dispose();

    float LeftX => view.Object.Find("Left/Hero")!.X;

    float RightX => view.Object.Find("Right/Hero")!.X;

    /// <summary>
    /// A winner of 1 means the left side, 2 the right side.
    /// </summary>
    void Show(string left, string right, int winner) => view.Data = new GroupWarReportValue
    {
        akinfo = new GroupWarFightValue { name = left, hero_id = 11001, curhp = 1, maxhp = 1 },
        dfinfo = new GroupWarFightValue { name = right, hero_id = 11002, curhp = 1, maxhp = 1 },
        bkey = left + right,
        wside = winner,
    };

    [Fact]
    public void WhoeverWonStaysWhereHeIs()
    {
        Show("甲", "乙", 1);
        host.Run(WholeDuel);
        Assert.Equal(["ShakeScene", "MatchFinish甲乙"], told);
        var place = LeftX;
        // If the left hero stands at -100, the right one's place is 100, and a loser has to be
        // beyond 200.
        Assert.True(RightX > -place * 2, "The one who lost is still there.");

        Show("甲", "丙", 2);
        host.Run(0.2f);
        Assert.Equal(place, LeftX);
        Assert.True(RightX > -place, "The next one doesn't come from outside.");
        host.Run(WholeDuel);
        Assert.Equal(-place, RightX);
        Assert.True(LeftX < place * 2, "The one who lost is still there.");
    }

    /// <summary>It begins at its first clash, however far the other one was.</summary>
    [Theory]
    [InlineData(0.3f)]
    [InlineData(1.2f)]
    [InlineData(2.4f)]
    public void AReportDuringADuelTakesItsPlace(float after)
    {
        Show("甲", "乙", 1);
        host.Run(after);
        // Only what the second report triggers is to be counted.
        told.Clear();
        Show("丙", "丁", 2);
        host.Run(1.2f);
        // After 1.2 seconds the new duel has had its first clash but not its end, and nothing of
        // the old one may follow.
        Assert.Equal(["ShakeScene"], told);
        Assert.True(LeftX > -view.beyond, "The loser falls at the first clash.");
        host.Run(WholeDuel);
        Assert.Equal(["ShakeScene", "MatchFinish丙丁"], told);
    }
}
