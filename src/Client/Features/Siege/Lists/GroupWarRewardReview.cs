namespace Sixfold;

/// <summary>What the siege's evenings bring, either to everybody who fights or to the guild that wins.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarRewardReview")]
public sealed class GroupWarRewardReview : Component
{
    public const int Winning = 2;

    /// <summary>1 or <see cref="Winning"/>. Set by the screen around it before it starts.</summary>
    public int type = 1;

    [Child("Title")] Label mTitle;
    [Child("Tips")] Label mTips;
    [Child("ScrollView/ListContent")] UIListContent mLayout;

    protected override void OnStart()
    {
        (mTitle.Text, mTips.Text) = type == Winning ? ("赛事奖励", "每晚22点，发给获胜军团的全体成员") : ("参与奖励", "每晚22点，发给所有参战的玩家");
        // Odd rows are for taking part, even ones for winning.
        mLayout.DataProvider = new ListCollection(XmlModel.GetAll<XmlGvGBattle>().Where(reward => reward.id % 2 == type % 2).ToArray());
    }

    public void OnClose() => Object.Destroy();
}
