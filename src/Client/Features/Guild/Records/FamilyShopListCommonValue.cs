namespace Sixfold;

/// <summary>Plain goods of a guild's shop.</summary>
[ForScripts]
public sealed class FamilyShopListCommonValue : GuildGoods
{
    /// <summary>How often a member can buy it in a day.</summary>
    public int limit;

    /// <summary>The shop's, from which on it is there.</summary>
    public int need_level;
    public int now_level;

    /// <summary>1 when the player can buy it now.</summary>
    public int can_buy;

    /// <summary>How often he has today.</summary>
    public int buy_num;
}
