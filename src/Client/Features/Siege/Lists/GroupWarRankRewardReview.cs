namespace Sixfold;

/// <summary>What places in the siege are worth, for people and for guilds.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarRankRewardReview")]
public sealed class GroupWarRankRewardReview : Component
{
    const int people = 1;
    const int guilds = 2;

    [Child("Tips")] Label mTips;
    [Child("ScrollView/ListContent")] UIListContent mLayout;

    public void OnClose() => Object.Destroy();

    public void OnTab(Toggle tab)
    {
        if (!tab.IsOn)
            return;
        var type = tab.Object.Name == "Family" ? guilds : people;
        mTips.Text = type == guilds ? "周六22点，发给军团总积分前10名的全体成员" : "周六22点，发给个人总积分前30名的玩家";
        mLayout.DataProvider = new ListCollection(XmlModel.GetAll<XmlGvGPerson>().Where(reward => reward.reward_type == type).ToArray());
    }
}
