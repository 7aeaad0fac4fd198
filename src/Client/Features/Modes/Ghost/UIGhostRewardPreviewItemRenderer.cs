/*
 * Shows one step of the bounty: its target in the title and its rewards, converted by
 * ToValueByBID, in the grid. Other data leaves the cell untouched.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Ghost/GhostRewardPreviewItemRenderer")]
public sealed class UIGhostRewardPreviewItemRenderer : UIItemRenderer
{
    [Child("Title")] Label mTitle;
    [Child("RewardGrid")] Grid mRewardGrid;

    protected override void CommitData()
    {
        if (Data is not GhostRewardPreviewValue step)
            return;
        mTitle.Text = $"赏金{step.target}预览";
        RewardCells.Fill(mRewardGrid, step.list.ConvertAll(static reward => reward.ToValueByBID()));
    }
}
