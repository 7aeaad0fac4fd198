namespace Sixfold;

/// <summary>A VIP level that people in town have reached, with its boxes.</summary>
[ForScripts]
public sealed class VipShareServerListValue
{
    public int sid;

    /// <summary>Number and state of each box. Where it is given once, the state is 0 not reached, 1 ready, 2 claimed; otherwise how many are left.</summary>
    public List<List<int>> list = [];

    /// <summary>People who have the level.</summary>
    public int cur_num;
    public int activity_id;

    internal bool IsOnce => activity_id == VipServerGiftModel.ONCE;

    internal VipTier? Row => IsOnce ? XmlModel.Get<XmlVipNum1>(sid) : XmlModel.Get<XmlVipNum2>(sid);
}
