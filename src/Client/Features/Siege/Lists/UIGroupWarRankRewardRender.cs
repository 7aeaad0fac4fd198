/*
 * Shows a reward row's title and has SiegeRewards turn its kind:id:count text into cells of the
 * grid.
 */
namespace Sixfold;

/// <summary>What some places in the siege are worth.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarRankRewardRender")]
public sealed class UIGroupWarRankRewardRender : Cell<XmlGvGPerson>
{
    [Child("Title")] Label mTitle;
    [Child("Rewards")] Grid mGrid;

    protected override void Show(XmlGvGPerson reward)
    {
        mTitle.Text = reward.info;
        SiegeRewards.Fill(mGrid, reward.rank_reward);
    }
}
