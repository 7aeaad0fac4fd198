namespace Sixfold;

/// <summary>A place that the player holds.</summary>
[ForScripts]
public sealed class CopperUserInfoVO
{
    public int region_id;
    public int page_id;
    public int page_pos;
    public int is_sup;

    /// <summary>Seconds that are left.</summary>
    public int end_time;
    public int own_time;
    public int cuser_id;

    /// <summary>How often the time was extended.</summary>
    public int overtime;

    /// <summary>Price of the next extension.</summary>
    public int gold;

    /// <summary>Not sent: the row of <see cref="XmlPeento"/>.</summary>
    public int type;
}
