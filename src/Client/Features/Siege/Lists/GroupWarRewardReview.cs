namespace Sixfold;

/// <summary>What the siege's evenings bring, either to everybody who fights or to the guild that wins.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarRewardReview")]
public sealed class GroupWarRewardReview : SiegePopup
{
    public const int Winning = 2;

    /// <summary>1 or <see cref="Winning"/>. Set by the screen around it before it starts.</summary>
    public int type = 1;

    [Child("Title")] Label mTitle;
    [Child("Tips")] Label mTips;
    [Child("ScrollView/ListContent")] UIListContent mLayout;

    protected override void OnStart()
    {
        (mTitle.Text, mTips.Text) = type == Winning ? ("赛事奖励", "攻城战中,各赛事在22点结束时,\n将向获胜的军团成员发送以下奖励:") : ("参与奖励", "攻城战中,各赛事在22点结束时,\n将向参与的玩家发送以下奖励:");
        // Odd rows are for taking part, even ones for winning.
        mLayout.DataProvider = new ListCollection(XmlModel.GetAll<XmlGvGBattle>().Where(reward => reward.id % 2 == type % 2).ToArray());
    }
}
