/*
 * Turns the duels of an evening into the reports that clients read. Present gives those of this
 * moment, or the wait for the next; Page gives those already seen, filtered and cut into pages.
 * Both describe a duel through Describe, which puts a key into each report. When a client sends
 * that key back, Show finds the duel by its positions in the evening's lists and fights it again
 * from its seed. The order of matches and duels must therefore stay as it is once a key has been
 * given out.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Duels as clients read them: those that begin now, and those of a day, page by page.</summary>
static class SiegeReports
{
    const int DuelsOfPage = 4;
    /// <summary>
    /// Health is counted in thousandths, so this is the full bar for everybody, whatever his real
    /// health.
    /// </summary>
    const int WholeHealth = 1000;

    /// <summary>
    /// One instance serves all answers that have nothing more to show, so it must not be changed
    /// after this.
    /// </summary>
    static readonly GroupWarReportValue end = new() { dayend = 1 };

    /// <summary>Its names are those that clients read, as in <see cref="Duels"/>.</summary>
    public sealed record Pages(IEnumerable<GroupWarReportValue> listvo, int pagecount);

    public sealed record Duels(IEnumerable<GroupWarReportValue> listvo, int ctime);

    /// <summary>
    /// Whose duels a page holds. The requests number them differently, so each translates its own
    /// numbers into these.
    /// </summary>
    public enum Whose
    {
        All,
        Guild,
        Player,
        Named,
    }

    /// <summary>The match's duels of this moment, or the seconds until the next; a report that says so when nothing more comes.</summary>
    public static Duels Present(Player player, int day, SiegeMatch? match)
    {
        // No match counts like one that has run out: no duels and no wait, which gives the closing
        // report. An empty list with a wait above 0 means that more comes.
        var (duels, wait) = match?.At(player.World.Now) ?? ([], 0);
        return new Duels(duels.Count == 0 && wait == 0 ? [end] : duels.Select(duel => Describe(player, Siege.Evening(player.World, day)!, match!, duel)), wait);
    }

    /// <summary>In the order in which they were fought, as far as everybody has seen them.</summary>
    public static Pages Page(Player player, int day, Whose whose, int page, string name)
    {
        var world = player.World;
        if (Siege.Evening(world, day) is not { } evening)
            return new Pages([], 0);
        // A duel is wanted when either fighter is in this set. Whose.Guild also takes those whom
        // the guild has sent to help another, as their Guild is the one they fight for and only
        // Home names their own.
        var wanted = evening.Warriors.Where(warrior => whose switch
        {
            Whose.Guild => warrior.Guild == player.User.family_id || warrior.Home == player.User.family_id,
            Whose.Player => warrior.Id == player.Id,
            Whose.Named => warrior.Name.Contains(name, StringComparison.OrdinalIgnoreCase),
            _ => true,
        }).Select(static warrior => warrior.Id).ToHashSet();
        // Matches that begin together are mixed turn by turn, and duels of the same turn keep the
        // order of their matches, since the sort is stable. Nine duels make three pages, the last
        // with one.
        var pages = evening.Matches.SelectMany(match => match.Past(world.Now).Select(duel => (match, duel)))
            .Where(one => wanted.Contains(one.duel.Left.Who) || wanted.Contains(one.duel.Right.Who))
            .OrderBy(static one => one.match.Begins).ThenBy(static one => one.duel.Turn).Chunk(DuelsOfPage).ToList();
        // A page that doesn't exist gives an empty list, still with the true number of pages.
        return new Pages((pages.Numbered(page) ?? []).Select(one => Describe(player, evening, one.match, one.duel)), pages.Count);
    }

    /// <summary>
    /// The key holds the week's Begins, the day and two positions counted from 0: one ending in
    /// -3-0-7 is the eighth duel of the first match on day 3. The wintype stays 0 until a winner
    /// has two victories in a row, then names his side.
    /// </summary>
    public static GroupWarReportValue Describe(Player player, SiegeEvening evening, SiegeMatch match, SiegeDuel duel) => new()
    {
        akinfo = Describe(player, evening, match, duel, duel.Left),
        dfinfo = Describe(player, evening, match, duel, duel.Right),
        bkey = SiegeDuel.KeyOf(player.World.Part<Siege.State>().Begins, evening.Day, evening.Matches.IndexOf(match), match.Duels.IndexOf(duel)),
        wside = duel.IsWonByLeft ? 1 : 2,
        wintype = duel.Streak < 2 ? 0 : duel.IsWonByLeft ? 1 : 2,
    };

    static GroupWarFightValue Describe(Player player, SiegeEvening evening, SiegeMatch match, SiegeDuel duel, SiegeDuel.Fighter fighter)
    {
        var (world, warrior) = (player.World, evening.WarriorOf(fighter));
        var look = SiegeLook.Of(world, world.Part<Siege.State>(), warrior.Own);
        return new GroupWarFightValue
        {
            hero_id = warrior.Hero,
            name = warrior.Name,
            fname = look.family_name,
            pid = look.platformid,
            level = warrior.Level,
            pattern = look.pattern,
            huid = look.huid,
            curhp = fighter.Health,
            maxhp = WholeHealth,
            iself = warrior.Guild == player.User.family_id ? 1 : 0,
            power = (int)Math.Min(warrior.Power, int.MaxValue),
            // Duels that are shown side by side begin together: nobody has fallen in the one above yet.
            curnum = match.Duels.Where(other => other.Turn == duel.Turn).SelectMany(static other => new[] { other.Left, other.Right })
                .Where(other => evening.WarriorOf(other).Guild == warrior.Guild).Max(static other => other.Standing),
        };
    }

    [Replays('S')]
    static BattleFightValue Show(World world, string key)
    {
        // A part that is no number becomes -1, which no match or duel has as its position, so it
        // ends in the refusal below.
        var numbers = key[1..].Split('-').Select(static part => int.TryParse(part, CultureInfo.InvariantCulture, out var number) ? number : -1).ToArray();
        // Past lists a duel only once its five seconds are over. Adding them to the clock lets it
        // be watched from the moment it begins, but not before. A key of another week is refused,
        // as the positions in it would point to other duels.
        if (numbers is not [var week, var day, var match, var duel] || week != Siege.Now(world).Begins || Siege.Evening(world, day) is not { } evening
            || evening.Matches.ElementAtOrDefault(match)?.Past(world.Now + SiegeMatch.SecondsOfDuel).ElementAtOrDefault(duel) is not { } found)
            throw new Refusal("战报不存在或已过期");
        // Show fights from seed, sides and wounds and is told no key, so the record gets here the
        // one asked for.
        var record = found.Show(world, evening);
        record.battleInfo!.battle_key = key;
        return record;
    }
}
