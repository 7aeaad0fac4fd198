namespace Sixfold;

/// <summary>A place where copper is dug, and who digs there.</summary>
[ForScripts]
public sealed class CopperPageInfoVO
{
    public int region_id;
    public int page_id;
    public int page_pos;

    /// <summary>Seconds that are left.</summary>
    public int end_time;

    /// <summary>Not sent: when that is, by the server's clock.</summary>
    public int ends;

    public int own_time;
    public string nickname = "";
    public string family_name = "";

    /// <summary>0 for a free one.</summary>
    public int level;
    public int people;
    public int cuser_id;

    /// <summary>How often the time was extended.</summary>
    public int overtime;

    /// <summary>Price of the next extension.</summary>
    public int gold;

    /// <summary>The guild's badge.</summary>
    public string pattern = "";

    /// <summary>Not sent: 1 for the cells that look for a kind.</summary>
    public int search;

    /// <summary>Not sent: the row of <see cref="XmlPeento"/>.</summary>
    public int type;
}
