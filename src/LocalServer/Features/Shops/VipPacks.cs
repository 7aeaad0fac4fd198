/*
 * Sells packs for VIP levels from 0 up to the player's own and remembers in State which levels he
 * has bought.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>One pack for each VIP level, once.</summary>
static class VipPacks
{
    const int First = 3301;

    public sealed class State
    {
        public SortedSet<int> Bought = [];
    }

    [Answers(25, 2)]
    static object List(Player player)
    {
        var bought = player.Part<State>().Bought;
        // One gap is enough for can_buy: at level 2 with 0 and 2 bought, level 1 is missing and it
        // is 1.
        return new { buyed = bought, curVip = player.User.vip_lv, can_buy = Enumerable.Range(0, player.User.vip_lv + 1).All(bought.Contains) ? 0 : 1 };
    }

    [Answers(25, 3)]
    static object Buy(Player player, int buyVipLv)
    {
        if (buyVipLv < 0 || buyVipLv > player.User.vip_lv)
            throw new Refusal("VIP等级不足");
        // Rows follow the levels without gaps: level 0 is 3301, level 4 is 3305.
        var row = player.World.Tables.Get<XmlItemShop>(First + buyVipLv);
        if (!player.Part<State>().Bought.Add(buyVipLv))
            throw new Refusal("您已购买过该礼包");
        // A negative price counts as free.
        player.Pay(MajorType.Gold, Math.Max(row.gold_cost, 0));
        player.Add(row.vip_show);
        return new { msg = "购买成功" };
    }
}
