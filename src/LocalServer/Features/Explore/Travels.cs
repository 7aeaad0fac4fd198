/*
 * Deals a hand of six places, sends the team to one of them and pays out what it brings home. Show
 * deals the first hand when there is none, and LookElsewhere replaces it. Travel passes the
 * client's tick either to SetOut, which counts the journey and fills Away, or to Take, which gives
 * the find, swaps the used card and starts the rest. While the team is away its card must stay in
 * Cards, so a new hand is refused until the find is taken.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Cards with places to travel to. The team goes to one, brings something home, and rests.</summary>
[Needs("Explore")]
static class Travels
{
    const int Offered = 6;
    const int Most = 10;
    const int FreeRefreshes = 3;
    const int LongestRest = 600;

    public sealed class State : DailyState
    {
        public List<int> Cards = [];

        /// <summary>The place where the team is; 0 while it is at home.</summary>
        public int Away;
        public int RestsUntil;

        // Today.
        public int Travelled;
        public int Refreshes;

        /// <summary>
        /// Cards, Away and RestsUntil outlive the day, so a team still out at midnight can be
        /// collected later, and its journey counts for the day it set out.
        /// </summary>
        protected override void BeginDay() => (Travelled, Refreshes) = (0, 0);
    }

    [AtEntry, AtNewLevel]
    static void Mark(Player player) => player.Mark(Marks.Exploration, Most - player.Part<State>().Travelled, "Explore");

    [Offers("Explore")]
    static string Offer(Player player) => Hub.Left(Most - player.Part<State>().Travelled);

    [Answers(35, 11)]
    static object Show(Player player)
    {
        var (world, state) = (player.World, player.Part<State>());
        if (state.Cards.Count == 0)
            Deal(world, state);
        // Single demands that each place's gift reads as exactly one item. After five refreshes
        // free is 0 and taxc is 2.
        return new
        {
            listvo = new
            {
                listvo = state.Cards.Select(card => new { id = card, gift = Goods.Read(world.Tables.Get<XmlSearching>(card).gift).Single(), rate = "", cang = card == state.Away ? 0 : 1 }),
                free = Math.Max(FreeRefreshes - state.Refreshes, 0),
                taxc = Math.Max(state.Refreshes - FreeRefreshes, 0),
                getnum = Most - state.Travelled,
                istick = state.Away,
                ctime = world.Until(state.RestsUntil, LongestRest),
            },
        };
    }

    static void Deal(World world, State state)
    {
        state.Cards.Clear();
        while (state.Cards.Count < Offered)
            state.Cards.Add(Another(world, state));
    }

    /// <summary>
    /// Draws by weight among places not in hand, so a hand holds no place twice.
    /// </summary>
    static int Another(World world, State state) => world.Pick([.. world.Tables.All<XmlSearching>().Where(row => !state.Cards.Contains(row.id))], static row => int.Parse(row.weight, CultureInfo.InvariantCulture)).id;

    [Answers(35, 12)]
    static void LookElsewhere(Player player)
    {
        var (state, vip) = (player.Part<State>(), player.Vip);
        if (state.Away != 0)
            throw new Refusal("队伍还在外面，请先收下找到的东西");
        // The fourth refresh of the day is the first paid one: Refreshes is 3 then, which makes it
        // purchase 0.
        if (state.Refreshes >= FreeRefreshes)
            new ExtraAttempts(vip.tansuo_time, vip.tansuo_cost).Buy(player, state.Refreshes - FreeRefreshes);
        state.Refreshes++;
        Deal(player.World, state);
    }

    [Answers(35, 13)]
    static void Travel(Player player, int id, int tick)
    {
        var state = player.Part<State>();
        if (!state.Cards.Contains(id))
            throw new Refusal("这个地方已经去不了了");
        // Setting out accepts any card in hand; taking needs the very place where the team is.
        if (tick == ExploreTick.SetOut)
            SetOut(player, state, id);
        else if (id == state.Away && tick is ExploreTick.Take or ExploreTick.TakeTwice)
            Take(player, state, tick == ExploreTick.TakeTwice);
        else
            throw new Refusal("队伍不在那里");
    }

    static void SetOut(Player player, State state, int place)
    {
        if (state.Away != 0)
            throw new Refusal("队伍还在外面，请先收下找到的东西");
        if (state.Travelled >= Most)
            throw new Refusal("今日游历次数已用完");
        if (player.World.Until(state.RestsUntil, LongestRest) > 0)
            throw new Refusal("游历队伍正在休息");
        (state.Away, state.Travelled) = (place, state.Travelled + 1);
        Mark(player);
    }

    static void Take(Player player, State state, bool isTwice)
    {
        var (world, place) = (player.World, player.World.Tables.Get<XmlSearching>(state.Away));
        if (isTwice)
            player.Pay(MajorType.Gold, long.Parse(place.cost, CultureInfo.InvariantCulture));
        for (var i = 0; i < (isTwice ? 2 : 1); i++)
            player.Add(place.gift);
        // The new card is drawn before the old one leaves the hand, so the place just visited
        // cannot come straight back.
        state.Cards[state.Cards.IndexOf(state.Away)] = Another(world, state);
        (state.Away, state.RestsUntil) = (0, world.Now + place.cd_time);
    }
}
