namespace Sixfold;

/// <summary>What one tap has done, or all of them.</summary>
[ForScripts]
public sealed class UserDragonRewardVO
{
    public List<ResourceValue> rewardinfo = [];

    /// <summary>Filled when the dragon has fallen.</summary>
    public List<ResourceValue> bosskill = [];
    public int hurthp;

    /// <summary>1 when all attempts were used.</summary>
    public int batch;
}
