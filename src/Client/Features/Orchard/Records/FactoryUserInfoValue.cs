namespace Sixfold;

/// <summary>The tree that the player holds.</summary>
[ForScripts]
public sealed class FactoryUserInfoValue
{
    public int region_id;
    public int page_id;
    public int page_pos;
    public int start_time;

    /// <summary>The row of <see cref="XmlFactory"/>.</summary>
    public int ftype;
    public int kb;

    /// <summary>Not sent: when the rest was true.</summary>
    public long nowtime;
}
