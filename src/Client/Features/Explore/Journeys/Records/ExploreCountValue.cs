namespace Sixfold;

[ForScripts]
public sealed class ExploreCountValue
{
    /// <summary>Journeys, bosses or raids.</summary>
    public int proc;
    public int win;
    public int lost;

    /// <summary>All that they brought, or took.</summary>
    public List<ResourceValue> reward = [];
}
