/*
 * Checks two things that contests rest on: a citizen set to a given power fights like one of that
 * power, and a fight can be called up again by its key. Fights are played directly in the server's
 * world; the records are then asked for by a client, as a player would.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Fights of contests can be seen again long after.</summary>
public sealed class MatchTests
{
    /// <summary>However far somebody has come: what he has grown beside it doesn't count.</summary>
    [Theory]
    [InlineData("阿福的福")]
    [InlineData("柳坡剑客")]
    [InlineData("墨点无多")]
    [InlineData("老王修灯")]
    public void AnOpponentIsAsStrongAsTheNumberSays(string name)
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = new FakeClock(), Random = new Random(1), StartingPlayer = "middle" });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        // Counts wins in ten fights, with the seeds 0 to 9, against the named citizen at a share
        // of the player's own battle_num.
        int WinsAgainst(double share) => server.See(player => Enumerable.Range(0, 10)
            .Count(seed => Fight.Play(player.World, Sides.Of(player), Sides.Of(player.World, Town.Find(player.World, name)!, (long)(player.User.battle_num * share)), seed).IsWon));

        // With a quarter less power he loses all ten, and with a quarter more he wins them all.
        Assert.Equal((10, 0), (WinsAgainst(0.75), WinsAgainst(1.25)));
    }

    [Fact]
    public void EveryFightOfAContestIsThereAgain()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = new FakeClock(), Random = new Random(1), StartingPlayer = "middle" });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        List<string> keys = [];
        var wins = new List<bool>();
        byte[][] twice = [];
        var forged = "";
        static Contestant Enter(Citizen citizen) => new() { Id = citizen.Id, Power = citizen.Power };
        server.Do(self =>
        {
            var world = self.World;
            var (player, near) = (Citizen.Of(self), Town.All(world).Where(static citizen => citizen.Person is not null).OrderByDescending(static citizen => citizen.Power).Take(6).ToList());
            // The same sides with the same seed are played twice, and have to give the same record
            // down to the last byte.
            twice = [.. Enumerable.Range(0, 2).Select(_ => ProtobufCoder.Encode(Fight.Play(world, Sides.Of(world, near[0]), Sides.Of(world, near[1]), 7).Record)!)];
            // The player takes part once as the first and once as the second, so both ends of a
            // record are tried.
            foreach (var (one, other) in new[] { (near[0], near[1]), (near[2], near[3]), (player, near[4]), (near[5], player) })
            {
                var (key, isWon) = Bouts.Play(world, Enter(one), Enter(other), "contest", 2);
                keys.Add(key);
                wins.Add(isWon);
            }

            // Built like a key, but it names the player, whose fight must not be told by it.
            forged = $"B{near[0].Id}-1000-{self.Id}-1000-5-1";

            // Forty other fights are kept after those of the contest, which must still be found.
            for (var i = 0; i < 40; i++)
                Replays.Keep(world, Fight.Play(world, Sides.Of(world, near[0]), Sides.Of(world, near[1])).Record);
        });
        Assert.Equal(twice[0], twice[1]);
        foreach (var (key, isWon) in keys.Zip(wins))
        {
            var record = client.Ask<BattleFightValue>(20, 4, new { battle_key = key });
            // The record has to have the winner that was told when the bout was played, and to
            // bear the key it was asked by.
            Assert.Equal((isWon ? "ATTACKER" : "DEFENCER", key), (record.battleInfo!.btResult, record.battleInfo.battle_key));
        }

        // Nobody's things are told by a key that names a player.
        Assert.Null(client.Ask<BattleFightValue>(20, 1, new { battle_key = forged }).battleInfo);
    }
}
