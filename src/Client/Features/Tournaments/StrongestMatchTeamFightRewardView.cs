/*
 * Lists the rewards of the contest whose tab is on, picked from the XmlTopFightReward table.
 */
namespace Sixfold;

/// <summary>What the top fight brings, a tab for each of its three contests.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchTeamFightRewardView")]
public sealed class StrongestMatchTeamFightRewardView : StrongestMatchView
{
    [Children("Top/Grid")] Toggle[] mToggles;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    public override string CloseEvent => "StrongestMatchTeamFightRewardView";

    public void OnTab(Toggle tab)
    {
        // A tab that goes off is passed over, so the list follows the one now on.
        if (!tab.IsOn)
            return;
        // Tabs count from 0 and types from 1: the first tab lists type 1.
        var type = Array.IndexOf(mToggles, tab) + 1;
        mListContent.DataProvider = new ListCollection(XmlModel.GetAll<XmlTopFightReward>().Where(reward => reward.type == type).ToArray());
    }
}
