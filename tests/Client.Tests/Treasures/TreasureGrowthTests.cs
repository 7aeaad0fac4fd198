/*
 * Checks the server's rules for growing a treasure, with no screen involved. The constructor picks
 * one worn treasure and keeps its etid in number; Mount finds its current record by it. A test
 * brings it into a starting state with Become, makes materials with Give, sends a command with
 * Ask, where 1 means accepted and 0 refused, and then compares records, stocks and silver.
 * Refusals are checked as closely as successes, because they must leave the player's things as
 * they were.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Feeding, refining and sublimating treasures, and setting crystals into them, as the server decides it.</summary>
public sealed class TreasureGrowthTests : IDisposable
{
    readonly Server server = new(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = new FakeClock(), Random = new Random(1) });
    readonly TestClient client;
    readonly Player player;
    readonly int number;

    public TreasureGrowthTests()
    {
        client = new TestClient(server);
        client.Enter(server, "墨白");
        player = server.See(static player => player);
        number = player.Things.Treasures.First(static treasure => treasure is { item_id: 31004, hpos: > 0 }).etid;
        // Silver is ample, so a refusal in these tests comes from the rule under test and not from
        // the price.
        server.Do(static player => (player.User.level, player.User.silver) = (60, 100_000_000));
    }

    /// <summary>A refusal puts another record in its place.</summary>
    TreasureValue Mount => player.Things.Treasures.First(treasure => treasure.etid == number);

    public void Dispose()
    {
        client.Dispose();
        server.Dispose();
    }

    /// <summary>
    /// Returns the etid that Add reports. For food this may be a stack that already exists, so two
    /// calls can return the same number. The change is made on the server's own record within the
    /// same Do.
    /// </summary>
    int Give(int template, Action<TreasureValue>? change = null)
    {
        var etid = 0;
        server.Do(player =>
        {
            etid = player.Add($"3,{template},1")[0].tid;
            change?.Invoke(player.Own<TreasureValue>(etid));
        });
        return etid;
    }

    /// <summary>
    /// Writes each of these fields, so what a call leaves out falls back to its default and nothing
    /// is left from an earlier step. The exp towards the next level isn't touched.
    /// </summary>
    void Become(int template, int level = 30, int refine = 0, int tier = 0, int points = 0) => server.Do(_ =>
        (Mount.item_id, Mount.level, Mount.refine, Mount.evolve_lv, Mount.evolve_exp) = (template, level, refine, tier, points));

    object? Ask(int command, object request) => client.Ask(3, command, request)["result"];

    /// <summary>Each point costs 15 silver; of a stack as many are eaten as it is named, and what no level needs is lost at the end.</summary>
    [Fact]
    public void FoodBecomesLevels()
    {
        var calculator = new TreasureCalculator(server.World.Tables);
        var (feed, deer) = (Give(33002), Give(31003, static treasure => treasure.level = 2));
        // If both gifts lie in one stack, two pieces are eaten and the rest stays: of 5 there
        // remain 3.
        var left = Give(33002) == feed ? player.Count(3, 33002) - 2 : 0;
        // Must be worked out before the request, which destroys the food and changes the mount.
        // The feed counts twice because the request names it twice.
        var gained = new[] { feed, deer, feed }.Sum(etid => (long)calculator.CalculateExperience(player.Own<TreasureValue>(etid)));
        var (level, silver) = (Mount.level, player.User.silver);
        var expected = level + calculator.CalculateLevelIncrease(Mount, gained);
        Assert.Equal(1, Ask(15, new { etid = number, istr = $"{feed},{deer},{feed}" }));
        Assert.Equal((expected, silver - 15 * gained), (Mount.level, player.User.silver));
        Assert.Equal(left, player.Count(3, 33002));
        Assert.DoesNotContain(player.Things.Treasures, treasure => treasure.etid == deer);
        // Names one piece more than the stack still holds, which refuses the whole request.
        Assert.Equal(0, Ask(15, new { etid = number, istr = string.Join(',', Enumerable.Repeat(feed, (int)left + 1)) }));

        Become(31004, level: 79);
        Assert.Equal(1, Ask(15, new { etid = number, istr = string.Join(',', Enumerable.Range(0, 10).Select(_ => Give(33005))) }));
        // Ten pieces from level 79 stop at 80 with no exp carried over, and at 80 even a single
        // piece is refused.
        Assert.Equal((80, 0), (Mount.level, Mount.exp));
        Assert.Equal(0, Ask(15, new { etid = number, istr = $"{Give(33002)}" }));
    }

    /// <summary>Books, better things, refined ones, what is worn and itself.</summary>
    [Fact]
    public void OtherThingsAreNotEaten()
    {
        int[] others = [Give(34002), Give(31005), Give(31003, static treasure => treasure.refine = 1), Give(31003, static treasure => treasure.hpos = 1), number, 999999];
        // The tuple is evaluated from left to right, so stock already includes the food just
        // given.
        var (food, stock) = (Give(33002), player.Count(3, 33002));
        // Good food comes first in each request. The unchanged stock at the end shows that a
        // refused request eats nothing, not even its valid part.
        foreach (var other in others)
            Assert.Equal(0, Ask(15, new { etid = number, istr = $"{food},{other}" }));
        Assert.Equal(0, Ask(15, new { etid = number, istr = "" }));
        Assert.Equal(stock, player.Count(3, 33002));
    }

    /// <summary>Some came one by one, from before it lay in stacks.</summary>
    [Fact]
    public void FoodLiesInStacks()
    {
        server.Do(static player =>
        {
            for (var i = 0; i < 100; i++)
                player.Things.Treasures.Add(new TreasureValue { etid = 90000 + i, item_id = 33002, num = 1 });
        });
        var count = player.Count(3, 33002);
        client.Enter(server, player.User.nickname);
        server.Do(static player => player.Add("3,33002,150"));
        // Adding 98 before dividing rounds up to full stacks of 99: 250 pieces give 348 / 99 = 3
        // stacks, and 198 give 2.
        Assert.Equal((count + 150, (count + 150 + 98) / 99), (player.Count(3, 33002), player.Things.Treasures.Count(static treasure => treasure.item_id == 33002)));
    }

    /// <summary>The fourth step asks for a copy, too; a stand-in does where there is none.</summary>
    [Fact]
    public void AStandInTakesTheCopysPlace()
    {
        Become(31004, refine: 3);
        server.Do(static player => player.Add("6,12072,100"));
        Assert.Equal("踏霜鹿不足，可用替身符顶上", client.Ask(3, 16, new { etid = number })["msg"]);

        server.Do(static player => player.Add("6,12073,1"));
        var copy = Give(31004);
        Assert.Equal(1, Ask(16, new { etid = number }));
        Assert.Equal((4, 1L, 88L), (Mount.refine, player.Count(6, 12073), player.Count(6, 12072)));
        Assert.DoesNotContain(player.Things.Treasures, treasure => treasure.etid == copy);

        Become(31004, refine: 3);
        Assert.Equal(1, Ask(16, new { etid = number }));
        Assert.Equal(0, player.Count(6, 12073));
        Become(31004, refine: 10);
        Assert.Equal(0, Ask(16, new { etid = number }));
    }

    /// <summary>Ten points make a tier; after the last one it is another treasure, with its crystals and levels.</summary>
    [Theory]
    [InlineData(31005, 0, 0, 31005, 0, 1)]
    [InlineData(31005, 2, 10, 31005, 3, 0)]
    [InlineData(31005, 5, 10, 31006, 0, 0)]
    [InlineData(31008, 5, 10, 31008, 5, 10)]
    [InlineData(31004, 0, 0, 31004, 0, 0)]
    public void PointsBecomeTiers(int template, int tier, int points, int then, int thenTier, int thenPoints)
    {
        // An accepted request adds a point, or with ten points already there moves on: tier 2
        // becomes tier 3 with none, and tier 5 of 31005 becomes 31006 at tier 0.
        Become(template, tier: tier, points: points);
        server.Do(static player => player.Add("6,12074,100"));
        var given = Give(31005);
        // These two refusals come first and must leave no trace, as the final check allows for one
        // accepted request at most.
        Assert.Equal(0, Ask(54, new { etid = number, etid1 = Give(32005) }));
        Assert.Equal(0, Ask(54, new { etid = number, etid1 = number }));
        // A case whose expected state equals its start stands for a refusal, such as 31008 at tier
        // 5 with ten points. Then the answer is 0 and the offered treasure is kept.
        var isPossible = (then, thenTier, thenPoints) != (template, tier, points);
        Assert.Equal(isPossible ? 1 : 0, Ask(54, new { etid = number, etid1 = given }));
        Assert.Equal((then, thenTier, thenPoints, 30), (Mount.item_id, Mount.evolve_lv, Mount.evolve_exp, Mount.level));
        Assert.Equal(isPossible, !player.Things.Treasures.Exists(treasure => treasure.etid == given));
        // A treasure reached by sublimation has to be recorded as owned, as if it had been
        // received.
        Assert.True(then == template || player.HasOwned(ResourceType.TreasureBid, then));
    }

    /// <summary>Sockets open with refining, take two of a kind, and give back what was in them. When the treasure is gone its crystals are loose.</summary>
    [Fact]
    public void CrystalsAreSet()
    {
        Become(31004, refine: 6);
        server.Do(static player => player.Add("16,16011,3|16,16021,1"));
        // The last four are the ones just added; crystals the player had before come earlier in
        // the list.
        var stones = player.Things.TreasureStones[^4..].ConvertAll(static stone => stone.etid);
        TreasureStoneValue Stone(int index) => player.Things.TreasureStones.First(stone => stone.etid == stones[index]);
        object? Set(int index, int socket) => Ask(42, new { etid = number, gtid = stones[index], pos = socket });

        // The calls run in order, each on what the last one left. Socket 4 is closed at refine 6;
        // crystals 0 and 1 go in; crystal 2 would be the third of its kind; crystal 0 is already
        // set; crystal 3 is of another kind and fits.
        Assert.Equal([0, 1, 1, 0, 0, 1], [Set(0, 4), Set(0, 1), Set(1, 2), Set(2, 3), Set(0, 3), Set(3, 3)]);
        // Replacing crystal 1 keeps the number of that kind at two, so crystal 2 is allowed here,
        // and crystal 1 becomes loose with hpos and position at zero. A set crystal's hpos holds
        // the treasure's etid.
        Assert.Equal(1, Set(2, 2));
        Assert.Equal([(number, 1), (0, 0), (number, 2), (number, 3)], Enumerable.Range(0, 4).Select(index => (Stone(index).hpos, Stone(index).position)));

        server.Do(player => player.Use(Mount));
        Assert.All(Enumerable.Range(0, 4), index => Assert.Equal((0, 0), (Stone(index).hpos, Stone(index).position)));
    }
}
