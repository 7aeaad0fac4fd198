namespace Sixfold;

/// <summary>One of the steps.</summary>
[ForScripts]
public sealed class AccPayRewardVO
{
    /// <summary>0 not reached, 1 ready, 2 claimed.</summary>
    public int has;
    public int ngold;
    public List<ResourceValue> reward = [];
}
