namespace Sixfold;

/// <summary>A tier of the wheel.</summary>
[ForScripts]
public sealed class LuckyPlateItemValue
{
    public int type;

    /// <summary>The recharge of a day that opens it, and what it is today.</summary>
    public int pmoney;
    public int score;
    public int give;

    /// <summary>Turns left today.</summary>
    public int pnum;

    /// <summary>Clockwise from the top.</summary>
    public List<ResourceValue> list = [];
}
