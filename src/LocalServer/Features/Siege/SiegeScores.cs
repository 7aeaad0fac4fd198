/*
 * Works out the rankings of the siege afresh at each request, from the duels that are past at the
 * given time. Of walks through the evenings and credits each winner and the guild he fights for
 * through Add, and Order turns both tables into sorted lists. The two answers number those lists
 * from 1 and join the look of a guild to each row. No score is kept between calls.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Points of the week. They come from duels that everybody can see again, and from nothing else.</summary>
static class SiegeScores
{
    public sealed class Score
    {
        /// <summary>Of the guild, or of somebody.</summary>
        public int Id;
        public int Points;

        /// <summary>How many duels of the week had been fought when it had them: who had them first stands first.</summary>
        public int Reached;
        public SiegeWarrior? Warrior;
    }

    /// <summary>The best ones first. Guilds that take part are there without any points, too.</summary>
    public static (List<Score> Guilds, List<Score> People) Of(World world, int now)
    {
        // ToDictionary throws on a repeated id, so Signed must hold a guild only once;
        // SiegeSigning checks for that before it adds one.
        var guilds = world.Part<Siege.State>().Signed.ToDictionary(static id => id, static id => new Score { Id = id });
        Dictionary<int, Score> people = [];
        var count = 0;
        foreach (var evening in world.Part<Siege.Evenings>().All)
            foreach (var match in evening.Matches.OrderBy(static match => match.Begins))
                foreach (var duel in match.Past(now))
                {
                    var winner = evening.WarriorOf(duel.Winner);
                    // One counter runs through the whole week and serves both tables, so Reached
                    // can be compared between any two rows of a list.
                    count++;
                    Add(guilds, winner.Guild, evening.Points, count);
                    // A later win replaces the warrior of an earlier one. People get a row only
                    // here, so Warrior is set in each of theirs, while it stays null for guilds.
                    Add(people, winner.Id, evening.Points, count).Warrior = winner;
                }

        return (Order(guilds), Order(people));
    }

    static Score Add(Dictionary<int, Score> scores, int id, int points, int count)
    {
        if (!scores.TryGetValue(id, out var score))
            scores[id] = score = new Score { Id = id };
        score.Points += points;
        score.Reached = count;
        return score;
    }

    /// <summary>
    /// With 6 points each, whoever scored last at duel 9 stands before whoever did so at duel 12.
    /// </summary>
    static List<Score> Order(Dictionary<int, Score> scores) => [.. scores.Values.OrderByDescending(static score => score.Points).ThenBy(static score => score.Reached)];

    [Answers(40, 6), Needs(ModuleName.GroupWar)]
    static object OfPeople(Player player)
    {
        // The points of a warrior sent to help went to the guild he fought for, but his row shows
        // the look of Own, the guild that sent him.
        var (world, state) = (player.World, Siege.Now(player.World));
        return new
        {
            listvo = from place in Of(world, world.Now).People.Take(SiegeRewards.PlacesOfPeople).Index()
                     let warrior = place.Item.Warrior!
                     let look = SiegeLook.Of(world, state, warrior.Own)
                     select new
                     {
                         hero_id = warrior.Hero,
                         nickname = warrior.Name,
                         level = warrior.Level,
                         look.family_name,
                         win = place.Item.Points,
                         look.platformid,
                         order_num = place.Index + 1,
                     },
        };
    }

    [Answers(40, 7), Needs(ModuleName.GroupWar)]
    static object OfGuilds(Player player)
    {
        var (world, state) = (player.World, Siege.Now(player.World));
        return new
        {
            listvo = from place in Of(world, world.Now).Guilds.Index()
                     let look = SiegeLook.Of(world, state, place.Item.Id)
                     select new { look.huid, look.pattern, look.family_name, score = place.Item.Points, look.platformid, order_num = place.Index + 1 },
        };
    }
}
