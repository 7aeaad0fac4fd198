/*
 * Draws one step of the reward preview: the bounty it needs as the title, and its possible rewards
 * as cells in the grid.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Ghost/GhostRewardPreviewItemRenderer")]
public sealed class UIGhostRewardPreviewItemRenderer : Cell<GhostRewardPreviewValue>
{
    [Child("Title")] Label mTitle;
    [Child("RewardGrid")] Grid mRewardGrid;

    protected override void Show(GhostRewardPreviewValue step)
    {
        mTitle.Text = $"赏金{step.target}预览";
        RewardCells.Fill(mRewardGrid, step.list.ConvertAll(static reward => reward.ToValueByBID()));
    }
}
