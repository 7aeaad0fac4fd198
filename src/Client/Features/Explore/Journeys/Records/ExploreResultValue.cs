namespace Sixfold;

/// <summary>Raids that ended the same way, and what changed hands.</summary>
[ForScripts]
public sealed class ExploreResultValue
{
    public int proc;
    public List<ResourceValue> reward = [];
}
