/*
 * Ranks players and people in town by the stars they won at the passes on the day before. Of
 * computes the ranking when it is first asked for on a new day and keeps it in the world's State,
 * which Show, PlaceOf and Pay then share. Close makes the list for one day, with stars from a
 * player's own record or, for people in town, from a simulated run. Call Of rather than reading
 * State directly, or the list may be an older day's.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Who has won most stars at the passes yesterday. The first twenty are paid at midnight, and get no bonus for their next run.</summary>
[Needs("HellBattle")]
static class PassRanking
{
    const int Shown = 20;

    /// <summary>A town that has just been founded has lived before.</summary>
    const int DaysBefore = 6;

    public sealed class State
    {
        /// <summary>The day after the one that it is about.</summary>
        public DateOnly Day;
        public List<Place> First = [];

        /// <summary>How often somebody was among them.</summary>
        public Dictionary<int, int> Days = [];
    }

    public sealed class Place
    {
        public int Id;
        public int Stars;
    }

    static State Of(World world)
    {
        var state = world.Part<State>();
        if (state.Day == world.Today)
            return state;
        // A new state goes through earlier days first, the oldest one first, because each Close
        // replaces First while Days adds up.
        if (state.Day == default)
            for (var day = DaysBefore; day > 0; day--)
                Close(world, state, world.Today.AddDays(-day));
        state.Day = world.Today;
        Close(world, state, world.Today.AddDays(-1));
        return state;
    }

    static void Close(World world, State state, DateOnly day)
    {
        // Whoever has no stars is dropped before the cut, so the list can be shorter than Shown.
        // Equal stars are ordered by power.
        state.First = [.. Town.All(world).Select(citizen => (Citizen: citizen, Stars: StarsOf(world, citizen, day))).Where(static one => one.Stars > 0)
            .OrderByDescending(static one => one.Stars).ThenByDescending(static one => one.Citizen.Power).Take(Shown)
            .Select(static one => new Place { Id = one.Citizen.Id, Stars = one.Stars })];
        foreach (var place in state.First)
            state.Days[place.Id] = state.Days.GetValueOrDefault(place.Id) + 1;
    }

    /// <summary>People in town get as far as their strength and their patience of that day lead them.</summary>
    static int StarsOf(World world, Citizen citizen, DateOnly day)
    {
        if (citizen.Player is { } player)
            return player.Part<Gauntlet.State>().StarsOf(day);
        // The seed depends on citizen and day alone, so the same day gives the same mood whenever
        // it is asked about.
        var mood = new Random(citizen.Id * 1000 + day.DayNumber % 1000);
        // Strength lies between 0.85 and 1.25 times the power, and patience ends the run after 45
        // to 99 passes. A power of 1000 and a draw of 0.5 give 1050.
        var (strength, patience) = (citizen.Power * (0.85 + mood.NextDouble() * 0.4), mood.Next(45, 100));
        var stars = 0;
        foreach (var pass in world.Tables.All<XmlHellArmy>().Take(patience))
        {
            // Looks for the hardest difficulty within his strength, from 3 downwards. With 1050
            // against 1200 for 3 and 1000 for 2 it stops at 2; at 0 even the easiest is too strong
            // and the run ends.
            var hardest = 3;
            while (hardest > 0 && pass.PowerOf(hardest) > strength)
                hardest--;
            if (hardest == 0)
                break;
            stars += pass.StarsOf(hardest);
        }

        return stars;
    }

    /// <summary>Of yesterday; 0 for who wasn't among the first.</summary>
    public static int PlaceOf(Player player) => Of(player.World).First.FindIndex(place => place.Id == player.Id) + 1;

    [At("0:00")]
    static void Pay(World world)
    {
        // People in town and places without a row in the reward table get no letter.
        foreach (var (index, place) in Of(world).First.Index())
            if (Town.Find(world, place.Id)?.Player is { } player && world.Tables.Find<XmlHellReward>(index + 1) is { } row)
                Mailbox.Post(player, new Letter
                {
                    Kind = Letter.FromTown,
                    Sender = "守关人",
                    Title = "昨日闯关",
                    Text = $"昨天你过关斩将得了{place.Stars}颗星，排在第{index + 1}名。",
                    Reward = row.reward,
                });
    }

    [Answers(33, 2)]
    static object Show(Player player)
    {
        var world = player.World;
        var state = Of(world);
        return new
        {
            hell_list = state.First.Index().Select(row => Describe(world, state, row.Index + 1, row.Item)),
            self_order = PlaceOf(player),
        };
    }

    static HellBattleRankVO Describe(World world, State state, int order, Place place)
    {
        var citizen = Town.Find(world, place.Id);
        // Somebody who can't be found keeps an otherwise empty row, so that the places after him
        // don't shift.
        return citizen is null ? new HellBattleRankVO { order_num = order } : new HellBattleRankVO
        {
            user_id = citizen.Id,
            order_num = order,
            level = citizen.Level,
            hero_id = citizen.Hero,
            nickname = citizen.Name,
            fname = citizen.Guild,
            floor = place.Stars,
            total_day = state.Days.GetValueOrDefault(citizen.Id),
        };
    }
}
