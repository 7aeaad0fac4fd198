namespace Sixfold;

[ForScripts]
public sealed class SpecialMonthCardOpenInfoValue
{
    /// <summary>Which day of the card it is; 0 without one.</summary>
    public int day;

    /// <summary>Levels and days that have been claimed: "20,30".</summary>
    public string lv_award = "";
    public string day_award = "";

    /// <summary>VIP level that the purchase asks for, and the price in gold. Some servers leave them out.</summary>
    public int vip;
    public int gold = 8888;
}
