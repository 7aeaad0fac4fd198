namespace Sixfold;

/// <summary>A battle power to be reached, and what for.</summary>
[ForScripts]
public sealed class AccFightNumRewardVO
{
    public int sid;
    public List<ResourceValue> rw = [];

    /// <summary>0 not reached, 1 ready, 2 claimed.</summary>
    public int has;
}
