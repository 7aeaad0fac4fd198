/*
 * Fights thirty times and collects the card won, which comes first in the spoils, apart from the
 * other cards shown. Both sets must end up equal, so the cards not won have to be drawn from the
 * same things as the winning one.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>After a fight for a rank the winner turns one of three cards.</summary>
public class CardTests
{
    [Fact]
    public void TheOthersHoldWhatOtherVictoriesBring()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = new FakeClock(), Random = new Random(1), StartingPlayer = "top" });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        var self = server.See(static player => player.Id);
        HashSet<(int, long)> won = [], shown = [];
        for (var i = 0; i < 30; i++)
        {
            // Filled up each round, since fights use up endurance and thirty would not be possible
            // otherwise.
            server.Do(static player => player.User.endurace = 10);
            var near = ((object?[])client.Ask(14, 1)["defianterList"]!).Cast<ASObject>().Last(row => row.Int("userid") != self);
            var cards = client.Ask<BattleFightValue>(14, 6, new { order_num = near["order_num"], opponentid = near["userid"] }).spoils!.Select(static card => (card.id, card.num)).ToList();
            won.Add(cards[0]);
            shown.UnionWith(cards[1..]);
        }

        // Sets drop repeats and are sorted, so only which things came up counts, not how often.
        Assert.Equal(won.Order(), shown.Order());
    }
}
