namespace Sixfold;

/// <summary>One number to be reached.</summary>
[ForScripts]
public sealed class CQserverListValue
{
    /// <summary>The row of <see cref="XmlAllCharge"/>.</summary>
    public int sid;

    /// <summary>0 not yet, 1 ready, 2 claimed.</summary>
    public int hget;
    public int cur_num;
    public int tp;
}
