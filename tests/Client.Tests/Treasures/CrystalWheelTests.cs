/*
 * Checks how the server turns crystals into shards and packs, and shards into packs, without any
 * screen. Each case starts a fresh Server with a player at level 60, hands out things with
 * server.Do, sends numbered commands through the TestClient and compares the answers with the
 * player's state. The Player object is fetched once and read directly from then on.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class CrystalWheelTests : IDisposable
{
    const int shards = 99924;

    /// <summary>
    /// The fixed seed repeats the same draws on every run, so the range checked for a batch doesn't
    /// fail by chance.
    /// </summary>
    readonly Server server = new(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "begin", Clock = new FakeClock(), Random = new Random(1) });
    readonly TestClient client;
    readonly Player player;

    public CrystalWheelTests()
    {
        client = new TestClient(server);
        client.Enter(server, "墨白");
        player = server.See(static player => player);
        server.Do(static player => player.User.level = 60);
    }

    public void Dispose()
    {
        client.Dispose();
        server.Dispose();
    }

    /// <summary>What the answer counts is what the player gets, and whoever goes on with the crystals from packs and shards ends with none.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    public void ABatchGivesWhatItTells(int star)
    {
        server.Do(player => player.Add($"16,{16010 + star},200"));
        // The crystals are named by etid, each followed by a bar, including the last.
        var answer = client.Ask(3, 53, new { star, istr = string.Join('|', player.Things.TreasureStones.Select(static stone => stone.etid)) + "|" });
        var counts = ((object?[])answer["listvo"]!).Select(Convert.ToInt32).ToArray();
        // Doubles with each star: 4 shards for one star, 64 for five. The second count pays this
        // much and the sixth three times as much, so counts of 10 and 2 at one star make 40 + 24 =
        // 64.
        var small = 4 << (star - 1);
        Assert.Equal((8, 200), (counts.Length, counts.Sum()));
        Assert.Equal(counts[1] * small + counts[5] * 3 * small, player.Count(9, shards));
        Assert.Equal(player.Count(9, shards), Convert.ToInt64(((ASObject)answer["actionResult"]!)["exp"]));
        Assert.Empty(player.Things.TreasureStones);

        var price = server.World.Tables.Get<XmlGemExchange>(star).buy_cuilian;
        var sameStar = counts[2] + player.Count(9, shards) / (double)price;
        // Shards are turned into packs at the store's price, and three crystals are reckoned for
        // each pack. The upper bound lies below the 200 crystals put in, so going on shrinks the
        // stock.
        Assert.InRange(3 * (sameStar + 2 * counts[4]), 20, 190);
    }

    [Fact]
    public void OnlyLooseCrystalsUpToFiveStarsAreTaken()
    {
        server.Do(static player =>
        {
            player.Add("16,16011,1|16,16012,1|16,16016,1|16,16013,1");
            player.Things.TreasureStones[0].hpos = 5;
        });
        var (set, two, six, three) = (player.Things.TreasureStones[0].etid, player.Things.TreasureStones[1].etid, player.Things.TreasureStones[2].etid, player.Things.TreasureStones[3].etid);
        // Refused are the one that is set, the six-star one, and the two-star one offered as one
        // star. Then the two-star and three-star ones go in properly, leaving two of four. The
        // refusal has to come before the same crystal is accepted.
        Assert.Equal([0, 0, 0, 1, 1], [
            client.Ask(3, 44, new { etid = set })["result"], client.Ask(3, 44, new { etid = six })["result"],
            client.Ask(3, 53, new { star = 1, istr = $"{two}" })["result"], client.Ask(3, 44, new { etid = two })["result"],
            client.Ask(3, 53, new { star = 3, istr = $"{three}" })["result"]]);
        Assert.Equal(2, player.Things.TreasureStones.Count);
        // What wasn't won is no stack of none.
        Assert.DoesNotContain(player.Things.Directs, static stack => stack.num == 0);
    }

    [Fact]
    public void ShardsBuyPacks()
    {
        Assert.Equal("结晶碎片不足", client.Ask(3, 45, new { id = 1 })["msg"]);
        server.Do(static player => player.Add($"9,{shards},70"));
        client.Ask(3, 45, new { id = 1 });
        // A pack costs 60 of the 70 shards.
        Assert.Equal((10, 1L), (client.Ask(3, 43, new { }).Int("exp"), player.Count(6, 12311)));
    }
}
