using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>What everything that is sold has in common.</summary>
static class Sales
{
    /// <summary>Seconds in which a player may not have seen yet what is new, or that a discount has ended.</summary>
    public const int Unseen = 2;

    /// <summary>For offers that change with the hours: who touches one at that very moment means the one before.</summary>
    /// <param name="changed">When another one took its place.</param>
    public static void CheckSeen(this World world, int changed)
    {
        if (world.Now - changed is >= 0 and < Unseen)
            throw new Refusal("商品已刷新");
    }

    /// <summary>Rows of lists may name a level: nobody is sold what he can't use yet.</summary>
    public static bool IsOfUseTo(this XElement goods, Player player) => player.User.level >= ((int?)goods.Attribute("level") ?? 0);

    /// <param name="bought">Today so far.</param>
    public static void Buy(this ExtraAttempts extra, Player player, int bought)
    {
        if (bought >= extra.Most)
            throw new Refusal("今日购买次数已用完");
        player.Pay(MajorType.Gold, extra.Price(bought));
    }

    /// <summary>One of an item while the player has any, else gold.</summary>
    public static void PayEither(this Player player, int item, long gold)
    {
        if (player.Count(ResourceType.DirectBid, item) > 0)
            player.Pay(ResourceType.DirectBid, item, 1);
        else
            player.Pay(MajorType.Gold, gold);
    }

    /// <summary>As purchase windows ask for them.</summary>
    public static object Terms(this ExtraAttempts extra, Player player, int bought) =>
        new { gold = extra.Price(bought), has_buy = bought, vip_lv = player.User.vip_lv, max_buy = extra.Most };
}
