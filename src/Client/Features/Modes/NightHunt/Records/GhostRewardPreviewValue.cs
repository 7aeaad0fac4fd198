namespace Sixfold;

/// <summary>Of these rewards so much bounty brings one.</summary>
[ForScripts]
public sealed class GhostRewardPreviewValue
{
    public List<ResourceValue> list = [];
    public int target;
}
