/*
 * Lets a player spend attempts on a dragon of their own, for silver at each tap and a gift when it
 * falls. Requests start with Of, which adds the attempts that have grown since the last look and
 * sets the mark. Tap then takes attempts, adds wounds and leaves it to Slay to bring the next
 * dragon, while Buy adds one attempt.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>A dragon for each player, to be tapped. Strength doesn't matter there, attempts do.</summary>
static class DragonHunt
{
    const int First = 1;
    const int MostAttempts = 40;
    const int SecondsEach = 900;

    /// <summary>Strength whose silver a tap brings.</summary>
    const double Worth = 0.5;

    /// <summary>So many attempts that wait are worth a mark.</summary>
    const int ManyAttempts = 5;

    public sealed class State : DailyState
    {
        public int Dragon = First;
        public int Wounds;
        public int Attempts = MostAttempts;
        public int Since;

        // Today.
        public int Bought;

        /// <summary>
        /// Attempts and Since are left alone, so unused attempts outlast the day, while a
        /// half-beaten dragon does not.
        /// </summary>
        protected override void BeginDay() => (Bought, Dragon, Wounds) = (0, First, 0);
    }

    [AtEntry, AtNewLevel]
    static State Of(Player player)
    {
        var state = player.Part<State>();
        (state.Attempts, state.Since, _, _) = Stamina.Grow(state.Attempts, MostAttempts, state.Since, player.World.Now, SecondsEach);
        player.Mark(Marks.Dragon, state.Attempts >= ManyAttempts ? 1 : 0, "DragonQuest");
        return state;
    }

    [Offers("DragonQuest")]
    static string Offer(Player player) => $"探寻次数 {Of(player).Attempts}/{MostAttempts}";

    static object Describe(Player player, State state)
    {
        // Worked out anew because Buy changes the attempts after Of; only the wait is used here.
        var next = Stamina.Grow(state.Attempts, MostAttempts, state.Since, player.World.Now, SecondsEach).Next;
        return new
        {
            listvo = new
            {
                drainfo = new { hp = Row(player, state).hp - state.Wounds, id = state.Dragon, live = 1 },
                // Clients add an attempt when it is 0.
                netime = next > 0 ? next : SecondsEach,
                nctime = state.Attempts,
                buy_proc = state.Bought,
                matime = MostAttempts,
            },
        };
    }

    static XmlDragon Row(Player player, State state) => player.World.Tables.Get<XmlDragon>(state.Dragon);

    [Answers(17, 9)]
    static object Show(Player player) => Describe(player, Of(player));

    /// <param name="batch">1 goes on until the dragon falls or no attempt is left.</param>
    [Answers(17, 10), Needs("DragonQuest")]
    static object Tap(Player player, int batch)
    {
        var state = Of(player);
        if (state.Attempts < 1)
            throw new Refusal("今日挑战次数不足");
        var row = Row(player, state);
        if (batch == 1 && player.User.vip_lv < row.need_vip)
            throw new Refusal($"一键挑战需要Vip{row.need_vip}或以上");
        var (taps, wounds) = (0, 0);
        // The first tap is covered by the check above. State.Wounds stays as it was during the
        // loop, so both sums count: with 10 hp and 7 old wounds, a batch stops once 3 more are
        // dealt.
        do
        {
            (taps, state.Attempts) = (taps + 1, state.Attempts - 1);
            wounds += Wound(player.World.Random);
        }
        while (batch == 1 && state.Attempts > 0 && state.Wounds + wounds < row.hp);
        state.Wounds += wounds;
        var silver = player.World.Tables.Silver(player.User.level, Worth * taps);
        return new { listvo = new { rewardinfo = new[] { player.Add(MajorType.Silver, silver) }, bosskill = Slay(player, state, row), hurthp = wounds } };
    }

    /// <summary>
    /// Of 20 equal throws one wounds by 4, three by 2 and sixteen by 1, which makes 1.3 on average.
    /// </summary>
    static int Wound(Random random) => random.Next(20) switch
    {
        0 => 4,
        < 4 => 2,
        _ => 1,
    };

    /// <summary>Nothing while it lives.</summary>
    static List<ResourceValue> Slay(Player player, State state, XmlDragon row)
    {
        // Wounds beyond hp are lost, as the next dragon starts at 0. After the last row no next id
        // is found, and the same dragon comes back whole.
        if (state.Wounds < row.hp)
            return [];
        (state.Dragon, state.Wounds) = (player.World.Tables.Find<XmlDragon>(state.Dragon + 1)?.id ?? state.Dragon, 0);
        return player.Add(row.gift);
    }

    [Answers(17, 11), Needs("DragonQuest")]
    static object Buy(Player player)
    {
        var state = Of(player);
        var vip = player.Vip;
        // Gets the count before this purchase, which is raised only afterwards.
        new ExtraAttempts(vip.dragon_time, vip.dragon_cost).Buy(player, state.Bought);
        (state.Bought, state.Attempts) = (state.Bought + 1, state.Attempts + 1);
        return Describe(player, state);
    }
}
