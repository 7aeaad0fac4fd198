namespace Sixfold;

/// <summary>What a sweep or a floor's special reward has brought.</summary>
[ForScripts]
public sealed class TowerMopupRewardData
{
    public List<ResourceValue> reward = [];
    public long silver;
    public int hero_soul;

    /// <summary>Whose special reward it was; 0 for a sweep.</summary>
    public int floor;
}
