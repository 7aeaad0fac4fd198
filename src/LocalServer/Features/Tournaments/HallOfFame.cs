/*
 * Turns the finished last bracket of a week into lasting records: a short list of terms with their
 * best four, and a career for everybody who was in it. Enter writes both and should run once for
 * each decided bracket, as it doesn't check whether one was entered before. Champions and Ranking
 * only read them, after asking TopFightWeek for the current week.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The best of earlier weeks, and who has come how far in all of them.</summary>
[Needs("StrongestMatch")]
static class HallOfFame
{
    const int Best = 4;
    const int TermsKept = 20;
    const int Shown = 50;

    /// <summary>
    /// Wins in the last bracket that each column of Reached asks for. A champion with 4 raises all
    /// four; a loser of the final has 3 and raises the first three.
    /// </summary>
    static readonly int[] winsNeeded = [0, 1, 2, 4];

    public sealed class State
    {
        /// <summary>The newest last.</summary>
        public List<Term> Terms = [];

        /// <summary>By id.</summary>
        public SortedDictionary<int, Career> Careers = [];
    }

    public sealed class Career
    {
        /// <summary>How often he was among the last 16, 8 and 4, and has won.</summary>
        public int[] Reached = new int[4];

        /// <summary>When he was last among them.</summary>
        public long Power;
    }

    public sealed class Term
    {
        /// <summary>
        /// Counts on even after old terms are dropped, so it is no index into Terms.
        /// </summary>
        public int Number;
        public List<Contestant> Best = [];
    }

    public static void Enter(World world)
    {
        var (week, state) = (world.Part<TopFightWeek.State>(), world.Part<State>());
        // The champion comes first, then the loser of the final. Those who went out in the same
        // round are told apart by power.
        var order = week.Last.Field.OrderByDescending(one => week.Last.WinsOf(one.Id)).ThenByDescending(static one => one.Power).ToList();
        // The 1 holds only for the very first term. Otherwise the loop below gives it the number
        // after the one before it: behind twenty terms numbered 1 to 20 it becomes 21.
        state.Terms.Add(new Term { Number = 1, Best = [.. order.Take(Best)] });
        // Older worlds have had a number twice.
        for (var i = 1; i < state.Terms.Count; i++)
            state.Terms[i].Number = state.Terms[i - 1].Number + 1;
        // Only one is added at a time, so dropping one is enough. The next oldest keeps its
        // number, from which the others are counted.
        if (state.Terms.Count > TermsKept)
            state.Terms.RemoveAt(0);
        // Everybody in the bracket gets a career, not just the best four.
        foreach (var one in order)
        {
            if (!state.Careers.TryGetValue(one.Id, out var career))
                state.Careers[one.Id] = career = new Career();
            career.Power = one.Power;
            for (var i = 0; i < winsNeeded.Length; i++)
                career.Reached[i] += week.Last.WinsOf(one.Id) >= winsNeeded[i] ? 1 : 0;
        }
    }

    [Answers(21, 27)]
    static object Champions(World world)
    {
        // Called for its effect alone, before the terms are read.
        TopFightWeek.Of(world);
        return new
        {
            listvo = world.Part<State>().Terms.AsEnumerable().Reverse().Select(term => new TopFightPassTopListVO
            {
                num = term.Number,
                listvo = [.. term.Best.Select(one => TopFight.Describe(world, one.Id, one.Power))],
            }),
        };
    }

    [Answers(21, 29)]
    static object LineUp(World world, int accountid) => Visits.LineUp(world, accountid);

    [Answers(21, 28)]
    static object Ranking(Player player)
    {
        var world = player.World;
        TopFightWeek.Of(world);
        // Titles count first, then the last 4, 8 and 16. Power decides only between equal careers.
        var order = world.Part<State>().Careers.OrderByDescending(static one => one.Value.Reached[3]).ThenByDescending(static one => one.Value.Reached[2])
            .ThenByDescending(static one => one.Value.Reached[1]).ThenByDescending(static one => one.Value.Reached[0]).ThenByDescending(static one => one.Value.Power).ToList();
        static TopFightSixtenListVO Tell(TopFightTWedndayVO info, int[] reached, int place) =>
            new() { order = place, type1 = reached[0], type2 = reached[1], type3 = reached[2], type4 = reached[3], userinfo = info };
        // Without a career this is -1, which gives place 0 and four zeros. His own line shows his
        // power of now, the list that of his last bracket.
        var own = order.FindIndex(one => one.Key == player.Id);
        return new
        {
            selflist = Tell(TopFight.Describe(Citizen.Of(player), player.User.battle_num), own < 0 ? new int[4] : order[own].Value.Reached, own + 1),
            listvo = order.Take(Shown).Select((one, index) => Tell(TopFight.Describe(world, one.Key, one.Value.Power), one.Value.Reached, index + 1)),
        };
    }
}
