namespace Sixfold;

/// <summary>One of the skills that a whole side can make.</summary>
[ForScripts]
public sealed class LinkageValue
{
    public int id;
    public int lv;

    /// <summary>Above 0 once it is learnt.</summary>
    public int st;

    /// <summary>Its place in the chain, 1 to 3; 0 for none.</summary>
    public int pos;
}
