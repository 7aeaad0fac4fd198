namespace Sixfold;

/// <summary>What some places in the siege are worth.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarRankRewardRender")]
public sealed class UIGroupWarRankRewardRender : UIItemRenderer
{
    [Child("Title")] Label mTitle;
    [Child("Rewards")] Grid mGrid;

    protected override void CommitData()
    {
        if (mData is not XmlGvGPerson reward)
            return;
        mTitle.Text = reward.info;
        SiegeRewards.Fill(mGrid, reward.rank_reward);
    }
}
