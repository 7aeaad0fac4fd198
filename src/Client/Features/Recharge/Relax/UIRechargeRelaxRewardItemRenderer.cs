/*
 * Draws one day of the gift list with at most its first four rewards; RechargeRelaxController
 * reads the cell's Data to learn which day is in the middle.
 */
namespace Sixfold;

/// <summary>The first gifts of a <see cref="RechargeRelaxAccListValue"/>.</summary>
[ForScripts]
[OnTemplate("RechargeRelax/RechargeRelaxRewardItemRenderer")]
public sealed class UIRechargeRelaxRewardItemRenderer : Cell<RechargeRelaxAccListValue>
{
    const int room = 4;

    [Child("Day")] Label mDay;
    [Child("Grid")] Grid mGrid;

    protected override void Show(RechargeRelaxAccListValue day)
    {
        mDay.Text = $"第{day.day}天";
        RewardCells.Fill(mGrid, RewardCells.ByKind(day.reward.Take(room).ToList()));
    }
}
