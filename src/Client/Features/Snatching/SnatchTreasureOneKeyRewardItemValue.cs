namespace Sixfold;

/// <summary>One of several fights that were fought at once.</summary>
[ForScripts]
public sealed class SnatchTreasureOneKeyRewardItemValue
{
    public int silver;
    public int getexp;
    public List<ResourceValue> reward_info = [];

    /// <summary>The piece that was won; 0 for none.</summary>
    public int fragmentid;

    /// <summary>Counted from 1.</summary>
    public int index;
}
