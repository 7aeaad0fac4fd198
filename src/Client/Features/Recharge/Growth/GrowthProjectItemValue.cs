namespace Sixfold;

[ForScripts]
public sealed class GrowthProjectItemValue
{
    /// <summary>The item that stands for gold which was put by.</summary>
    internal const int SavedGold = 20001;

    public int level;
    public int gold;

    /// <summary>0 is not reached yet, 1 can be claimed, 2 has been.</summary>
    public int status;

    internal ResourceValue Gain => new() { bid = ResourceType.DirectBid, id = SavedGold, num = gold };
}
