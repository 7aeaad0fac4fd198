/*
 * Gives strength once for each of three daily servings. Present turns the local hour into an index
 * in served, and IsReady checks that index against Eaten; Ask, Eat and Left all rely on it.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Three meals a day at the sushi counter, each to be eaten while it is served.</summary>
static class Meals
{
    const int Event = 1;
    const int Strength = 15;

    /// <summary>From when until when, in hours.</summary>
    static readonly (int From, int Until)[] served = [(11, 14), (17, 20), (21, 24)];

    public sealed class State : DailyState
    {
        /// <summary>
        /// Holds indexes into served, not hours; BeginDay empties it.
        /// </summary>
        public SortedSet<int> Eaten = [];

        protected override void BeginDay() => Eaten = [];
    }

    [Answers(24, 1)]
    static object Ask(Player player) => new { status = IsReady(player) ? 1 : 0 };

    [Answers(24, 2)]
    static object Eat(Player player)
    {
        if (!IsReady(player))
            throw new Refusal("还没到开饭的时候");
        player.Part<State>().Eaten.Add(Present(player.World));
        player.Add(MajorType.Order, Strength);
        return new { orders = Strength, gold = 0 };
    }

    [Unclaimed(Event)]
    static IEnumerable<string> Left(Player player, EventRun run) => IsReady(player) ? [$"9,{MajorType.Order},{Strength}"] : [];

    static bool IsReady(Player player) => Present(player.World) is >= 0 and var meal && !player.Part<State>().Eaten.Contains(meal);

    /// <summary>Below 0 between the meals.</summary>
    static int Present(World world)
    {
        var hour = world.Clock.GetLocalNow().Hour;
        // The end hour is excluded: 13:59 gives 0, 14:00 gives -1. An Until of 24 covers hour 23,
        // the last there is.
        return Array.FindIndex(served, meal => hour >= meal.From && hour < meal.Until);
    }
}
