namespace Sixfold;

/// <summary>What the god of wealth asks and gives.</summary>
[ForScripts]
public sealed class WishingValue
{
    /// <summary>With the gold that the last offering brought, and what others are told of it.</summary>
    public ActionResult actionResult;
    public int remainingTime;
    public string time_str;

    /// <summary>Offerings made, and how many there may be.</summary>
    public int curNum;
    public int maxNum;

    /// <summary>What the next one costs, and the most that it brings.</summary>
    public int goldConsume;
    public int goldRestore;

    /// <summary>What others got.</summary>
    public string[] notice = [];

    /// <summary>The player's recharges, and what they must reach before he may offer.</summary>
    public int paygold;
    public int need_gold;
}
