using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class PowerTests
{
    /// <summary>Only who stays weaker for a whole day is measured anew.</summary>
    [Fact]
    public void TakingEverythingOffForAMomentMakesNobodyElseWeaker()
    {
        var clock = new FakeClock();
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = clock });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        var player = server.See(static player => player);
        long StrongestGuard()
        {
            client.Ask(2, 12);
            player.Part<Expedition.State>().Guards.Clear();
            client.Ask(4, 22);
            return player.Part<Expedition.State>().Guards[^1].Power;
        }

        var before = StrongestGuard();
        server.Do(static player => player.Things.Equips.ForEach(static piece => piece.hpos = 0));
        Assert.Equal(before, StrongestGuard());
        Assert.True(player.User.battle_num < before);
        clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(before, StrongestGuard());
        clock.Advance(TimeSpan.FromDays(1));
        Assert.True(StrongestGuard() < player.User.battle_num);
    }

    /// <summary>One strong hero beats more than the number of his side, so beginners beside him would win every duel.</summary>
    [Fact]
    public void WhoWeakensHisLineUpMeetsTheSameDuellists()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = new FakeClock() });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        object? PowerOfFoe()
        {
            client.Ask(2, 12);
            return new[] { "info", "dfinfo", "info", "power" }.Aggregate((object?)client.Ask(34, 1), static (part, name) => ((ASObject)part!)[name]);
        }

        var before = PowerOfFoe();
        server.Do(static player => player.Things.Heroes.RemoveAll(static hero => hero.hpos is > 1 and <= 6));
        Assert.Equal(before, PowerOfFoe());
    }

    /// <summary>They are measured once, and would fall at the first blow.</summary>
    [Fact]
    public void BossesOfAGuildAreAsStrongAsItsMembersAtTheirBest()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = new FakeClock() });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        server.Do(static player => Guilds.Found(player.World, "一个人", "", player.Id));
        (long Field, long Dragon) Bosses()
        {
            client.Ask(2, 12);
            var god = server.See(static player =>
            {
                var (world, guild) = (player.World, Guilds.Own(player));
                world.Part<GuildCopy.State>().Of.Clear();
                world.Part<DragonGods.State>().Of.Clear();
                var row = world.Tables.All<XmlBoss>().First();
                guild.Pearls[row.Pearls.id] = (int)row.Pearls.num;
                return row.dragon_id;
            });
            Assert.Equal([1, 1], [client.Ask(9, 64)["result"], client.Ask(9, 40, new { dragon_id = god })["result"]]);
            return server.See(static player => Guilds.Own(player).Id is var id && player.World is var world ? (world.Part<GuildCopy.State>().Of[id].Full[0], world.Part<DragonGods.State>().Of[id][0].Full) : default);
        }

        var before = Bosses();
        server.Do(static player => player.Things.Heroes.RemoveAll(static hero => hero.hpos is > 1 and <= 6));
        Assert.Equal(before, Bosses());
    }
}
