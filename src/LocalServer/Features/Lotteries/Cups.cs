/*
 * Lets a player pick one random prize a day from those he hasn't won yet. Won keeps indexes into
 * the prize list of the table, so reordering that list changes which prizes count as won. List and
 * Pick get the state through Of, which starts a new round when it is due, and Pick then renews the
 * mark of the game.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Ten prizes under ten cups, of which a player wins one a day: lists/luck.xml.</summary>
static class Cups
{
    const int Level = 12;

    public sealed class State : DailyState
    {
        public bool HasPicked;

        /// <summary>Places of the prizes that were won. They stay over the days, until none is left.</summary>
        public SortedSet<int> Won = [];

        protected override void BeginDay() => HasPicked = false;
    }

    [Answers(24, 40)]
    static object List(Player player)
    {
        var (state, prizes) = (Of(player), Prizes(player.World));
        // Place counts the goods that were read, so it matches Won only while each part of the
        // list reads as a single item.
        return new { reward = prizes.SelectMany(Goods.Read).Select((prize, place) => new { prize.bid, prize.ctype, prize.id, prize.num, get = state.Won.Contains(place) ? 1 : 0 }) };
    }

    [Answers(24, 41)]
    static object Pick(Player player)
    {
        var (state, prizes) = (Of(player), Prizes(player.World));
        if (player.User.level < Level)
            throw new Refusal($"{Level}级开放");
        if (state.HasPicked)
            throw new Refusal("今天已经猜过了，明天再来吧");
        // With ten prizes and 0 and 3 won, eight indexes are left to pick from.
        var left = Enumerable.Range(0, prizes.Length).Except(state.Won).ToArray();
        var won = player.World.Pick(left);
        state.HasPicked = true;
        state.Won.Add(won);
        // Comes after HasPicked is set, so that the mark goes to 0.
        Mark(player);
        return new { reward = player.Add(prizes[won]).First() };
    }

    [AtEntry, AtNewLevel]
    static void Mark(Player player) =>
        player.Mark(Marks.CupGame, player.World.Options.HasCupGame && player.User.level >= Level && !Of(player).HasPicked ? 1 : 0);

    static State Of(Player player)
    {
        var state = player.Part<State>();
        // A full round is cleared only once the player may pick again: on the day of the last
        // prize all still show as won.
        if (!state.HasPicked && state.Won.Count >= Prizes(player.World).Length)
            state.Won = [];
        return state;
    }

    static string[] Prizes(World world) => world.Tables.List("luck").First(static row => row.Name == "cups").Text("prizes").Split('|');
}
