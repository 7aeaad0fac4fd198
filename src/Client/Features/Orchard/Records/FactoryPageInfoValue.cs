namespace Sixfold;

/// <summary>A tree and who holds it.</summary>
[ForScripts]
public sealed class FactoryPageInfoValue
{
    public int region_id;
    public int page_id;
    public int page_pos;

    /// <summary>Since when; 0 for a free one.</summary>
    public long start_time;

    /// <summary>The row of <see cref="XmlFactory"/>.</summary>
    public int ftype;
    public int kb;

    /// <summary>Ends in "_" and the number of the holder's server; empty for a free one.</summary>
    public string accountid = "";
    public string nickname = "";
    public string family_name = "";

    /// <summary>0 for a free one.</summary>
    public int level;
    public int occpt;
    public long power;

    /// <summary>0 as usual, 1 for half of the output, anything else for twice as much.</summary>
    public int buffid;
    public int bs;

    /// <summary>When that ends.</summary>
    public int be;

    /// <summary>Silver and peaches so far.</summary>
    public int psilver;
    public int pexp;
    public string serverid = "";

    /// <summary>Not sent, like <see cref="isOwner"/>: when the rest was true.</summary>
    public long nowtime;
    public string load = "";
    public bool isOwner;
}
