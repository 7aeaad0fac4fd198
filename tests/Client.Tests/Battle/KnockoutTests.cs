/*
 * Plays a whole knockout of sixteen on the server, then asks for each of its games as a client
 * would. The bracket is made and played inside server.Do and kept in a local, so the checks after
 * it can follow the winners and the keys of the games.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class KnockoutTests
{
    [Fact]
    public void EveryGameCanBeSeenAndEndsAsTheBracketSays()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = new FakeClock(), Random = new Random(3), StartingPlayer = "middle" });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        var bracket = new Knockout();
        server.Do(player =>
        {
            var world = player.World;
            // Fifteen strangers from 120000 down to 92000 in steps of 2000, and the player, whose
            // power isn't given here.
            bracket = Knockout.Of([.. Strangers.All(world).Take(15).Select((person, index) => new Contestant { Id = person.Id, Power = 120_000 - index * 2_000 }).Append(new Contestant { Id = player.Id })]);
            while (!bracket.IsOver)
                bracket.PlayRound(world, 2, static player => player.User.battle_num, "cup", 20);
            // The player's power was taken from his battle_num while the rounds were played.
            Assert.Equal(player.User.battle_num, bracket.Find(player.Id).Power);
        });
        Assert.Equal([8, 4, 2, 1], bracket.Rounds.Select(static round => round.Count));
        Assert.Equal(bracket.Rounds[2].Select(static match => match.Winner), [bracket.Rounds[3][0].First, bracket.Rounds[3][0].Second]);
        // One win for each of the four rounds.
        Assert.Equal(4, bracket.WinsOf(bracket.Champion));
        foreach (var match in bracket.Rounds.SelectMany(static round => round))
        {
            // Two won games decide a match.
            Assert.Equal(2, match.WinsOf(match.Winner));
            Assert.All(match.Games, game =>
            {
                var info = client.Ask<BattleFightValue>(20, 4, new { battle_key = game.Key }).battleInfo!;
                // Whoever is first in the match is the attacker in each of its games.
                Assert.Equal((game.IsWon ? "ATTACKER" : "DEFENCER", $"{match.First}", $"{bracket.Find(match.First).Power}"), (info.btResult, info.akObj!.userid, $"{info.akObj.power}"));
            });
        }

        using var stranger = new TestClient(server);
        // Somebody who hasn't entered is shown nothing, even with a valid key.
        Assert.Null(stranger.Ask<BattleFightValue>(20, 4, new { battle_key = bracket.Rounds[0][0].Games[0].Key }).battleInfo);

        // Nobody's things are told by a key that names a player.
        Assert.Null(client.Ask<BattleFightValue>(20, 4, new { battle_key = "B1-5000-910001-5000-7-1" }).battleInfo);
    }
}
