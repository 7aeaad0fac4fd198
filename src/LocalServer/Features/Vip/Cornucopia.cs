/*
 * Sells silver for gold and hands out boxes for the number of purchases made that day. Use pays by
 * the day's count, raises it and adds the silver; Open checks the same count before it gives a
 * box. Both reach their state through Of, which also passes Closed along to name the boxes that
 * were earned but not opened.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Turns gold into silver, a few times a day.</summary>
[Needs(ModuleName.Cornucopia)]
static class Cornucopia
{
    const int Event = 5001;

    /// <summary>How many times the usual comes out, each as often as the others.</summary>
    static readonly int[] luck = [1, 1, 1, 1, 1, 1, 1, 2, 2, 3];

    /// <summary>What was done on the day.</summary>
    public sealed class State : ClaimedDay
    {
        public int Used;
        public SortedSet<int> Opened = [];

        protected override void BeginDay() => (Used, Opened) = (0, []);
    }

    static State Of(Player player) => ClaimedDay.Of<State>(player, "聚宝盆", state => Closed(player, state));

    [Answers(24, 47)]
    static object Show(Player player)
    {
        var state = Of(player);
        return new { num = state.Used, award = string.Join(',', state.Opened) };
    }

    [Answers(24, 48)]
    static object Use(Player player)
    {
        var (state, world) = (Of(player), player.World);
        // Used still holds the count before this purchase, so the first of a day is bought with 0.
        new ExtraAttempts(player.Vip.buy_coin_time, player.Vip.buy_coin_price).Buy(player, state.Used);
        state.Used++;
        var times = world.Pick(luck);
        // The cast comes before the product, which is then reckoned in long and can't overflow an
        // int.
        player.Add(MajorType.Silver, (long)world.Tables.Get<XmlBuyCoin>(player.User.level).get_coin * times);
        return new { silver = times };
    }

    [Answers(24, 49)]
    static void Open(Player player, int num)
    {
        var state = Of(player);
        var box = player.World.Tables.Get<XmlBuyCoinGift>(num);
        if (state.Used < num)
            throw new Refusal($"今日聚宝{num}次后才能打开");
        // Add returns false for a number already in the set, so check and record are one step.
        if (!state.Opened.Add(num))
            throw new Refusal("奖励已领取");
        player.Add(box.gift);
    }

    [Unclaimed(Event)]
    static IEnumerable<string> Closed(Player player, EventRun run) => Closed(player, Of(player));

    /// <summary>
    /// With Used at 5 and box 3 opened, a box of time 5 is named, while those of time 3 and 6 are
    /// not.
    /// </summary>
    static IEnumerable<string> Closed(Player player, State state) =>
        player.World.Tables.All<XmlBuyCoinGift>().Where(box => box.time <= state.Used && !state.Opened.Contains(box.time)).Select(static box => box.gift);
}
