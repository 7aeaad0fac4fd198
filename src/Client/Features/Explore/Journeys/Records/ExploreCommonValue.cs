namespace Sixfold;

/// <summary>All journeys: how many, the monsters killed there, and what was found.</summary>
[ForScripts]
public sealed class ExploreCommonValue
{
    public int proc;
    public int win;
    public List<ResourceValue> reward = [];
}
