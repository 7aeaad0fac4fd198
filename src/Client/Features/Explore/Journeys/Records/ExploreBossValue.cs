namespace Sixfold;

/// <summary>The bosses met on the way, how many were beaten, and what they left.</summary>
[ForScripts]
public sealed class ExploreBossValue
{
    public int proc;
    public int win;
    public int lost;
    public List<ResourceValue> reward = [];
}
