namespace Sixfold;

/// <summary>What a boss has left behind for the player.</summary>
[ForScripts]
public sealed class BossBattleNormalRewardVO
{
    /// <summary>0 the guardian, 1 the fallen one, who grants wishes instead of goods.</summary>
    public int type;
    public string kill_name = "";
    public List<ResourceValue> reward = [];
    public int order_num;
    public long hurt_hp;
    public int wish_proc;
}
