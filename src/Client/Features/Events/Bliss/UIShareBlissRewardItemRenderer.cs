/*
 * Draws one goal from its XmlShare row, with its rewards, its claim state from hget and how many
 * people have come. A goal without a row leaves the cell unchanged.
 */
namespace Sixfold;

/// <summary>One goal of the town.</summary>
[ForScripts]
[OnTemplate("ShareBliss/ShareBlissRewardItemRenderer")]
public sealed class UIShareBlissRewardItemRenderer : RewardRow<ShareBlissItemValue>
{
    [Child("Condition")] Label mCondition;

    protected override string GetEvent => ShareBlissEventType.GET_SHARE_REWARD;

    protected override void Show(ShareBlissItemValue goal)
    {
        if (XmlModel.Get<XmlShare>(goal.sid) is not { } row)
            return;
        // 30 people of 50 read as 30/50, coloured by whether the number is reached.
        Show(row.reach_desc, RewardCells.ByKind(ResourceValue.ParseAll(row.reach_rewards)), goal.hget, $"{CostText.Colour(goal.cur_num >= row.reach_guys)}{goal.cur_num}/{row.reach_guys}");
        mCondition.Text = $"[00ff00]{row.reach_guys}[-]个即可领取";
    }
}
