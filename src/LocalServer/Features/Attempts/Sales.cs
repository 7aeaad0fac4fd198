namespace Sixfold.LocalServer.Features;

/// <summary>Sells <see cref="ExtraAttempts"/>.</summary>
static class Sales
{
    /// <param name="bought">Today so far.</param>
    public static void Buy(this ExtraAttempts extra, Player player, int bought)
    {
        if (bought >= extra.Most)
            throw new Refusal("今日购买次数已用完");
        player.Pay(MajorType.Gold, extra.Price(bought));
    }

    /// <summary>As purchase windows ask for them.</summary>
    public static object Terms(this ExtraAttempts extra, Player player, int bought) =>
        new { gold = extra.Price(bought), has_buy = bought, vip_lv = player.User.vip_lv, max_buy = extra.Most };
}
