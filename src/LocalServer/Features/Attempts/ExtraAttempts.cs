using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>What a day allows beyond the usual, for gold: so many by the VIP level, each dearer than the one before.</summary>
sealed class ExtraAttempts(int most, string prices)
{
    /// <param name="prices">As tables write them: "1,10|2,20".</param>
    public static ExtraAttempts Read(string most, string prices) => new(int.Parse(most, CultureInfo.InvariantCulture), prices);

    public int Most => most;

    /// <summary>In gold; 0 when all are used up.</summary>
    public int Price(int bought) => bought < most && prices.Split('|').ElementAtOrDefault(bought)?.Split(',') is [_, var price, ..] ? int.Parse(price, CultureInfo.InvariantCulture) : 0;

    public void Buy(Player player, int bought)
    {
        if (bought >= most)
            throw new Refusal("今日购买次数已用完");
        player.Pay(MajorType.Gold, Price(bought));
    }

    /// <summary>As purchase windows ask for them.</summary>
    public object Terms(Player player, int bought) => new { gold = Price(bought), has_buy = bought, vip_lv = player.User.vip_lv, max_buy = most };
}
