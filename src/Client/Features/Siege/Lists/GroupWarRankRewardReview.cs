/*
 * Lists the rewards of the chosen tab straight from the XmlGvGPerson table, without asking the
 * server.
 */
namespace Sixfold;

/// <summary>What places in the siege are worth, for people and for guilds.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarRankRewardReview")]
public sealed class GroupWarRankRewardReview : SiegePopup
{
    /// <summary>
    /// Compared with reward_type in the table, so these numbers must match its data.
    /// </summary>
    const int people = 1;
    const int guilds = 2;

    [Child("Tips")] Label mTips;
    [Child("ScrollView/ListContent")] UIListContent mLayout;

    public void OnTab(Toggle tab)
    {
        if (!tab.IsOn)
            return;
        // Any tab not named "Family" counts as the one for people.
        var type = tab.Object.Name == "Family" ? guilds : people;
        mTips.Text = type == guilds ? "[00ffff]本周六晚22点攻城战结束后，\n军团总积分排行前10名的军团全成员可获得：" : "[00ff00]本周六晚22点攻城战结束后，\n个人总积分排行前30名的玩家可获得：";
        mLayout.DataProvider = new ListCollection(XmlModel.GetAll<XmlGvGPerson>().Where(reward => reward.reward_type == type).ToArray());
    }
}
