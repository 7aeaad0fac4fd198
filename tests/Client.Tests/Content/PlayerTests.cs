/*
 * Starts a local server with each described player, enters the game through a test client and
 * compares what the player owns with the server's tables. The checks go from the line-up to the
 * existence of each thing's row, then to how gear and stones are worn, and end with a request to
 * the workshop. A fixed seed and a fake clock keep the runs alike.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The described players enter the game with things that exist, worn by heroes that stand in the line-up.</summary>
public sealed class PlayerTests
{
    [Theory]
    [InlineData("begin", "小满满", 1)]
    [InlineData("middle", "小满满", 6)]
    [InlineData("top", "小满满", 6)]
    public void DescribedPlayersAreWhole(string described, string name, int lineUp)
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = described, Clock = new FakeClock(), Random = new Random(1) });
        using var client = new TestClient(server);
        client.Enter(server, name);
        var player = server.See(static player => player);
        var tables = server.World.Tables;
        var things = player.Things;

        // The sorted places must be exactly 1 to lineUp, so a gap, a double or a place 0 fails.
        // For a line-up of 6 that is 1, 2, 3, 4, 5, 6.
        Assert.Equal(Enumerable.Range(1, lineUp), things.Heroes.Where(hero => hero.is_on is 1 or 2).Select(hero => hero.hpos).Order());
        // The user's own count must agree with the one taken from the list of heroes.
        Assert.Equal(lineUp, player.User.GetLineupHeroCount(-1));
        // The row itself is not used: this check and the similar ones below rely on Get throwing
        // when an id has no row.
        Assert.All(things.Heroes, hero => tables.Get<XmlHero>(hero.hero_id));
        Assert.All(things.HeroDebris, debris => tables.Get<XmlHerosDebris>(debris.id));
        Assert.All(things.Equips, equip => tables.Get<XmlItemArm>(equip.item_id));
        Assert.All(things.EquipFragments, fragment => tables.Get<XmlItemFragment>(fragment.item_id));
        // A dress must have a row and also fit the player's sex.
        Assert.All(things.Dresses, dress => Assert.Equal(player.User.sex, tables.Get<XmlDress>(dress.item_id).gender));
        Assert.All(things.Directs, direct => tables.Get<XmlItemDirect>(direct.item_id));
        Assert.All(things.Treasures, treasure => tables.Get<XmlItemTreasure>(treasure.item_id));
        Assert.All(things.TreasureFragments, fragment => tables.Get<XmlItemTreasureFragment>(fragment.item_id));
        Assert.All(things.TreasureStones, stone => tables.Get<XmlItemTreasureGem>(stone.item_id));
        Assert.All(things.Genuines, orb => tables.Get<XmlZhenqi>(orb.item_id));
        Assert.All(things.Stones, stone => tables.Get<XmlFushi>(stone.item_id));
        Assert.All(things.AwakeEquips, item => tables.Get<XmlHeroAwakenDirect>(item.item_id));
        Assert.All(things.TacticsFragments, fragment => tables.Get<XmlFormationFragment>(fragment.item_id));

        // One weapon, one armour and so on for each place.
        Assert.All(things.Equips.Where(equip => equip.hpos > 0).CountBy(equip => (equip.hpos, tables.Get<XmlItemArm>(equip.item_id).minor_type)), worn => Assert.Equal(1, worn.Value));
        // Gear names its wearer twice, by place and by hero, and both must agree. Single also
        // fails when nobody or more than one hero stands at that place.
        Assert.All(things.Equips.Where(equip => equip.hpos > 0), equip => Assert.Equal(things.Heroes.Single(hero => hero.hpos == equip.hpos).hero_id, equip.hero_id));
        // For a stone, hpos holds the etid of the treasure it sits in, not a place in the line-up.
        Assert.All(things.TreasureStones.Where(stone => stone.hpos > 0), stone => Assert.Contains(things.Treasures, treasure => treasure.etid == stone.hpos));

        // The workshop takes all that has levels.
        Assert.All(things.Equips.Where(equip => equip is { hpos: 0, level: > 1 }), equip => Assert.Equal(1, client.Ask(26, 4, new { type = 2, recastid = equip.etid, is_start = 0 })["result"]));
    }
}
