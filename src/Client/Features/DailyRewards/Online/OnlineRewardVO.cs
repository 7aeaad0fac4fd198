namespace Sixfold;

/// <summary>The reward for staying that comes next.</summary>
[ForScripts]
public sealed class OnlineRewardVO
{
    /// <summary>0 counting, 1 ready, 2 all taken.</summary>
    public int action;
    public int id;

    /// <summary>Seconds until it is ready.</summary>
    public int reward_cd;
    public List<ResourceValue> online_award = [];
}
