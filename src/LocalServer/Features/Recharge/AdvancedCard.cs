/*
 * Sells one card for gold and hands out its gifts along two ladders: the player's level, and the
 * days since the purchase. Buy sets State.Begin, without which Claim refuses and Waiting yields
 * nothing. Claim then notes the id of a gift in Levels or Days, which Show lists and Waiting
 * leaves out.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>A card for gold that gives something at many levels and on thirty days, whenever they are claimed.</summary>
[Needs(ModuleName.SpecialMonthCard)]
static class AdvancedCard
{
    const int Event = 5101;
    const int Price = 8888;
    const int LeastVip = 4;
    /// <summary>
    /// Any other type is read as a claim by day.
    /// </summary>
    const int ByLevel = 1;

    public sealed class State
    {
        /// <summary>The day of the purchase; none without a card.</summary>
        public DateOnly? Begin;
        public SortedSet<int> Levels = [];
        public SortedSet<int> Days = [];

        /// <summary>
        /// The day of the purchase is day 1: a card bought on the 10th is at 12 - 10 + 1 = 3 on the
        /// 12th.
        /// </summary>
        public int Day(World world) => Begin is { } begin ? world.Today.DayNumber - begin.DayNumber + 1 : 0;
    }

    [Answers(24, 50)]
    static object Show(Player player)
    {
        var state = player.Part<State>();
        return new { day = state.Day(player.World), lv_award = string.Join(',', state.Levels), day_award = string.Join(',', state.Days), vip = LeastVip, gold = Price };
    }

    [Answers(24, 51)]
    static void Claim(Player player, int type, int id)
    {
        var (state, tables) = (player.Part<State>(), player.World.Tables);
        if (state.Begin is null)
            throw new Refusal("您还没有至尊月卡");
        var (taken, reached, gift) = type == ByLevel
            ? (state.Levels, player.User.level, tables.Get<XmlMonthBallLv>(id).gift)
            : (state.Days, state.Day(player.World), tables.Get<XmlMonthBallDay>(id).gift);
        // The id is itself the threshold, a level or a day, so it is compared directly with what
        // the player has reached.
        Features.Claim.Check(Features.Claim.Of(taken.Contains(id), reached >= id));
        taken.Add(id);
        player.Add(gift);
    }

    [Answers(24, 64)]
    static void Buy(Player player)
    {
        var state = player.Part<State>();
        if (state.Begin is not null)
            throw new Refusal("您已经有至尊月卡了");
        if (player.User.vip_lv < LeastVip)
            throw new Refusal($"VIP{LeastVip}及以上才能购买");
        player.Pay(MajorType.Gold, Price);
        // Set after the payment, so a payment that throws leaves the player without a card.
        state.Begin = player.World.Today;
    }

    [Unclaimed(Event)]
    static IEnumerable<string> Waiting(Player player, EventRun run)
    {
        var (state, tables) = (player.Part<State>(), player.World.Tables);
        // Claim stores ids while this looks for lv and day, so the id of a row has to equal its
        // level or day.
        return state.Begin is null ? [] : tables.All<XmlMonthBallLv>().Where(row => row.lv <= player.User.level && !state.Levels.Contains(row.lv)).Select(static row => row.gift)
            .Concat(tables.All<XmlMonthBallDay>().Where(row => row.day <= state.Day(player.World) && !state.Days.Contains(row.day)).Select(static row => row.gift));
    }
}
