using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Refining, washing and forging, as the server decides them.</summary>
public sealed class ForgingTests : IDisposable
{
    readonly Server server = new(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = new FakeClock(), Random = new Random(1) });
    readonly TestClient client;
    readonly Player player;
    readonly int number;

    public ForgingTests()
    {
        client = new TestClient(server);
        client.Enter(server, "墨白");
        player = server.See(static player => player);
        number = player.Things.Equips.First(piece => piece.item_id == 21004 && piece.hpos > 0).etid;
        server.Do(player =>
        {
            player.Add("6,12061,100|6,12062,100|6,12064,20|6,12071,500|9,99901,900000000");
            (Sword.refine, Sword.refine_exp) = (0, 0);
        });
    }

    /// <summary>A refusal puts another record in its place.</summary>
    EquipValue Sword => player.Things.Equips.First(piece => piece.etid == number);

    public void Dispose()
    {
        client.Dispose();
        server.Dispose();
    }

    /// <summary>Steps of 100, 200, 300 …: what is too much carries over, but beyond the last step nothing is taken.</summary>
    [Theory]
    [InlineData("12061:2", 1, 100, 12061, 2)]
    [InlineData("12062:2", 3, 0, 12062, 2)]
    [InlineData("12064:9", 10, 0, 12064, 6)]
    public void StonesRefine(string stones, int step, int experience, int stone, int taken)
    {
        var before = player.Count(6, stone);
        Assert.Equal(1, client.Ask(3, 48, new { Sword.etid, item_str = stones })["result"]);
        Assert.Equal((step, experience, taken), (Sword.refine, Sword.refine_exp, (int)(before - player.Count(6, stone))));
    }

    [Theory]
    [InlineData("12071:1")]
    [InlineData("12061:-1")]
    [InlineData("12061:9999")]
    [InlineData("")]
    public void OtherThingsDoNot(string stones)
    {
        client.Ask(3, 48, new { Sword.etid, item_str = stones });
        Assert.Equal((0, 0, 500 + 96), (Sword.refine, Sword.refine_exp, (int)player.Count(6, 12071)));
    }

    /// <summary>Else none would ever be washed to the end.</summary>
    [Fact]
    public void EveryPieceCanBeWashedInWhatItHasAndInNothingElse() => Assert.All(server.World.Tables.All<XmlItemArm>(), static row => Assert.Equal(
        (row.base_hp > 0, row.base_attack > 0, row.base_physical_defend > 0, row.base_magic_defend > 0),
        (EquipWash.Ceiling(row.forge_hp_limit, 0) > 0, EquipWash.Ceiling(row.forge_atk_limit, 0) > 0, EquipWash.Ceiling(row.forge_physical_defend_limit, 0) > 0, EquipWash.Ceiling(row.forge_magic_defend_limit, 0) > 0)));

    /// <summary>Only what the piece has changes, up to its most, and then nobody pays for another wash; nothing before the player keeps it.</summary>
    [Fact]
    public void WashingStaysBetweenItsLimits()
    {
        for (var kept = 0; client.Ask(3, 3, new { Sword.etid, wtype = 3, proc = 10 })["result"] is 1; kept = Sword.property_add.attack_area)
        {
            Assert.Equal(kept, Sword.property_add!.attack_area);
            var change = Sword.wash_data!.attack_area;
            client.Ask(3, 4, new { Sword.etid });
            Assert.Equal(kept + change, Sword.property_add.attack_area);
        }

        var most = EquipWash.Ceiling(server.World.Tables.Get<XmlItemArm>(21004).forge_atk_limit, Sword.level);
        Assert.Equal((most, 0, 0), (Sword.property_add!.attack_area, Sword.property_add.hp_area, Sword.property_add.phy_def));
        Assert.Equal(0, client.Ask(3, 4, new { Sword.etid })["result"]);
    }

    /// <summary>The third step turns it into the next quality's piece, on the same hero; what was spent comes back, but for washing, which it keeps.</summary>
    [Fact]
    public void AFullyForgedPieceBecomesABetterOne()
    {
        server.Do(player => (Sword.refine, Sword.sellPrice, Sword.property_add, player.User.level) = (2, 5000, new AttributeAddValue { attack_area = 300 }, 50));
        var (slot, hero) = (Sword.hpos, Sword.hero_id);
        var blows = 0;
        ASObject? last = null;
        while (player.Things.Equips.Exists(piece => piece.etid == number) && blows++ < 46)
            last = (ASObject)client.Ask(3, 34, new { Sword.etid, type = 0 })["item_evolve"]!;

        var better = player.Things.Equips.Single(piece => piece.hpos == slot && server.World.Tables.Get<XmlItemArm>(piece.item_id).minor_type == 1);
        Assert.Equal((21005, 1, 0, 300, hero), (better.item_id, better.level, better.refine, better.property_add?.attack_area, better.hero_id));
        Assert.Equal(better.etid, last!["etid"]);
        Assert.Equal(2, ((object?[])last["award"]!).Length);
        Assert.InRange(blows, 3, 45);
        Assert.Empty(player.Part<Forging.State>().Values);
    }

    /// <summary>Each step gives more than the one before it, and what the piece turns into more than all of them, at the same level.</summary>
    [Fact]
    public void NobodyForgesForLess() => Assert.All(server.World.Tables.All<XmlItemArm>().Where(static row => row.evolve_id > 0), row =>
    {
        var next = ForgeLine.Of(row.id, server.World.Tables)!.LevelUpEquipId;
        EquipValue[] steps = [new() { item_id = row.id }, new() { item_id = row.id, evolve_lv = 1 }, new() { item_id = row.id, evolve_lv = 2 }, new() { item_id = next }];
        var worth = Array.ConvertAll(steps, piece =>
        {
            piece.level = 100;
            var given = new EquipCalculator(server.World.Tables).CalculateCurrentAttribute(piece);
            return given.hp + given.damage + given.phyDefend + given.magDefend;
        });
        Assert.True(worth[0] < worth[1] && worth[1] < worth[2] && worth[2] < worth[3], $"{row.name}: {string.Join(", ", worth)}");
    });

    [Theory]
    [InlineData("", 2)]
    [InlineData("3,21005", 3)]
    public void ALineEndsWhereItsTableSays(string change, int end)
    {
        var line = ForgeLine.Of(1, new HandMadeTables(new XmlItemArm { id = 1, evolve_id = 1 }, new XmlItemEvolve { id = 1, evolve_exp = "10,15,20", change_id = change }))!;
        Assert.NotNull(line.Need(end - 1));
        Assert.Null(line.Need(end));
    }
}
