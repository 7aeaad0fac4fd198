namespace Sixfold;

/// <summary>What single payments of one size bring.</summary>
[ForScripts]
public sealed class AccDayPerpayRewardVO
{
    public int sid;

    /// <summary>How often it can be claimed.</summary>
    public int maxnum;

    /// <summary>Above 0 when it can be claimed now.</summary>
    public int cg;

    /// <summary>Row of <see cref="XmlOneCharge"/>.</summary>
    public string sinfo = "";

    /// <summary>The second number says how often it was claimed.</summary>
    public int[] tshow = [];
    public List<ResourceValue> rw = [];

    internal int Left => maxnum - tshow.ElementAtOrDefault(1);
}
