namespace Sixfold;

/// <summary>The two cards that pay some gold each day.</summary>
[ForScripts]
public sealed class MonthCardValue
{
    /// <summary>0 for a card that isn't owned.</summary>
    public int buy_status;
    public int left_day;

    /// <summary>2 when there is nothing to be claimed today.</summary>
    public int is_get;

    /// <summary>Of one day.</summary>
    public List<ResourceValue> reward = [];
    public int max_day;

    /// <summary>Gold recharged so far, and before the card can be bought.</summary>
    public int have_pay;
    public int need_gold;

    /// <summary>Its price.</summary>
    public int gold;
    public LuxuryMonthCardValue luxury = new();
}
