using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;

namespace Sixfold.Tests;

// What he does among others: in the arena, in his guild, at night and on the way.
sealed partial class SensiblePlayer
{
    const int StonesOfArena = 6;
    /// <summary>
    /// An item id, compared with the goods of the guild's shop, whereas the number above is the id
    /// of an exchange in the arena.
    /// </summary>
    const int Stone = 12071;

    /// <summary>Whom he dares to fight, beside his own power.</summary>
    const double Weaker = 0.9;

    /// <summary>The best treasure of which pieces can be found, once a session.</summary>
    void Snatch()
    {
        var treasure = ((object?[])client.Ask(16, 1)["fragment"]!).Cast<ASObject>().Last();
        // The first piece he has none of: with 2, 0 and 1 in hand it is the second. When no piece
        // is missing, the search is skipped.
        if (((object?[])treasure["frag"]!).Cast<ASObject>().FirstOrDefault(static piece => piece.Int("num") == 0)?.Int("item_id") is { } fragmentid)
        {
            Do(16, 2, new { fragmentid });
            // The list of strollers is read after the request above has been answered, and must
            // not be empty.
            Do(16, 7, new { fragmentid, steal_type = 2, steal_id = Look(static player => player.Part<Snatching.State>().Strollers[0]) });
        }

        Do(16, 6, new { treasureid = treasure.Int("treaid"), num = 1 });
    }

    /// <summary>As high as he can, then against whoever stands behind him.</summary>
    void FightInArena()
    {
        while (User.endurace >= 2)
        {
            var rank = Look(Ladder.RankOf);
            var others = ((object?[])client.Ask(14, 1)["defianterList"]!).Cast<ASObject>().Select(static other => (Rank: other.Int("order_num"), Id: other.Int("userid"), Power: other.Int("btscore"))).ToList();
            // Tuples are ordered by their first member, so the best rank comes first. With rank 50
            // and power 1000, an opponent at 40 with 850 will do, one at 30 with 950 won't. If
            // nobody fits, the default has the id 0.
            var above = others.Where(other => other.Rank < rank && other.Power < power * Weaker).Order().FirstOrDefault();
            // A win changes his rank, so the list is asked for again. After a loss, or without a
            // target, he turns to those behind him.
            if (above.Id != 0 && Wins(14, 6, new { order_num = above.Rank, opponentid = above.Id }))
                continue;
            var behind = others.FirstOrDefault(other => other.Rank > rank);
            // Spends the endurance in one request: 7 gives num 3.
            if (behind.Id == 0 || !Do(14, 23, new { order_num = behind.Rank, opponentid = behind.Id, num = User.endurace / 2 }))
                break;
        }

        while (Do(14, 5, new { exid = StonesOfArena, num = 1 }))
        {
        }
    }

    void ServeGuild()
    {
        if (User.family_id == 0)
        {
            // Only the first guild with room is asked. He returns even if it accepts him, so the
            // work below waits for a later session.
            foreach (var guild in ((object?[])client.Ask(9, 1, new { page_id = 1 })["listVO"]!).Cast<ASObject>().Where(static guild => guild.Int("cur_player") < guild.Int("max_player")).Take(1))
                Do(9, 4, new { family_id = guild.Int("family_id") });
            return;
        }

        Do(9, 13, new { con_id = 1 });
        // The bosses are listed anew before each fight, as a fight may change which one is open. A
        // lost fight doesn't end the loop; only an answer without battleInfo or a list without an
        // open boss does.
        while (((object?[])((ASObject)client.Ask(9, 64)["listvo"]!)["fblist"]!).Cast<ASObject>().FirstOrDefault(static boss => boss.Int("opend") == 1) is { } boss
            && client.Ask<BattleFightValue?>(9, 68, new { fbid = boss.Int("fuben_id") })?.battleInfo is not null)
        {
        }

        Do(9, 67, new { fbid = 0, batch = 1 });
        Do(9, 63, new { num = 1 });
        foreach (var goods in ((object?[])client.Ask(9, 17)["shopListVO"]!).Cast<ASObject>().Where(static goods => goods.Int("id") == Stone && goods.Int("can_buy") == 1))
            Do(9, 18, new { item_id = Stone, num = goods.Int("num") });
    }

    void HuntAtNight()
    {
        do
        {
            // The first suspect who is wanted and not yet caught, or -1.
            var wanted = Look(static player => player.Part<NightHunt.State>() is var hunt ? hunt.Suspects.FindIndex(suspect => hunt.Wanted.Contains(suspect) && !hunt.Caught.Contains(suspect)) : 0);
            if (wanted < 0 && Do(7, 3))
                continue;
            // Positions count from 1, so index 2 is sent as 3. When nobody is wanted and command 3
            // was refused, the -1 becomes position 1.
            if (!Do(7, 2, new { pos = Math.Max(wanted, 0) + 1 }))
                break;
        }
        while (true);
        Do(7, 5);
    }

    void Travel()
    {
        // The answer isn't used; the request comes first so that the state below is read after the
        // server has handled it.
        client.Ask(35, 11);
        var travels = Look(static player => player.Part<Travels.State>());
        Do(35, 13, new { id = travels.Away, tick = ExploreTick.Take });
        Do(35, 13, new { id = travels.Cards[0], tick = ExploreTick.SetOut });
    }

    void RunGauntlet()
    {
        if (!Do(33, 4))
            return;
        Do(33, 5, new { type_id = 2 });
        // Command 7 follows only while a revive is left. The two requests after the loop are made
        // however it ended.
        while (Do(33, 13) && Look(static player => player.Part<Gauntlet.State>().Revives) > 0)
            Do(33, 7, new { cstar = 3 });
        Do(33, 3, new { type = 1 });
        Do(33, 16, new { exid = 1, num = 1 });
    }
}
