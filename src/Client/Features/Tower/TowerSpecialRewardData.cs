namespace Sixfold;

/// <summary>What waits on a floor, once.</summary>
[ForScripts]
public sealed class TowerSpecialRewardData
{
    public const int Waiting = 1;
    public const int Taken = -1;

    public int floor;
    public ItemValue[] itemValues = [];

    /// <summary>0 until the floor is cleared, then 1, and −1 once it was taken.</summary>
    public int status;
}
