namespace Sixfold;

/// <summary>One of these offers.</summary>
[ForScripts]
public sealed class ItemChangeListValue
{
    public int id;
    public int pnum;

    /// <summary>How often it can still be taken.</summary>
    public int hnum;

    /// <summary>What is given up.</summary>
    public List<ResourceValue> list = [];
    public ResourceValue give;
}
