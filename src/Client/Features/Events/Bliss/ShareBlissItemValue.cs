namespace Sixfold;

/// <summary>One goal of the town.</summary>
[ForScripts]
public sealed class ShareBlissItemValue
{
    /// <summary>The row of <see cref="XmlShare"/>.</summary>
    public int sid;

    /// <summary>0 not reached, 1 ready, 2 claimed.</summary>
    public int hget;

    /// <summary>How many people are there.</summary>
    public int cur_num;
}
