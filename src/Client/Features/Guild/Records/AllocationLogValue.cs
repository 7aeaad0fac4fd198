namespace Sixfold;

/// <summary>What a member was given from the store.</summary>
[ForScripts]
public sealed class AllocationLogValue
{
    public string timestr = "";
    public string nickname = "";
    public List<ResourceValue> reward = [];
}
