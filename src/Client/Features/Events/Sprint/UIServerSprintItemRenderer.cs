/*
 * Draws one goal from its XmlAllCharge row and the current count; without a row it returns before
 * setting anything.
 */
namespace Sixfold;

/// <summary>One number to be reached.</summary>
[ForScripts]
[OnTemplate("ServerSprint/ServerSprintItemRenderer")]
public sealed class UIServerSprintItemRenderer : RewardRow<CQserverListValue>
{
    [Child("Desc")] Label mDesc;

    protected override string GetEvent => "OnClickGet";

    protected override void Show(CQserverListValue goal)
    {
        if (XmlModel.Get<XmlAllCharge>(goal.sid) is not { } row)
            return;
        Show($"全服充值{row.done_limit}人  ({goal.cur_num}/{row.done_limit})", RewardCells.ByKind(ResourceValue.ParseAll(row.reward)), goal.hget);
        var colour = CostText.Colour(goal.hget > 0);
        // Tried from the top: "1_0" needs no recharge, "2_2" misses the first case and takes the
        // second, and "2_500" falls to the third, which prints 500.
        mDesc.Text = row.get_limit.Split('_') switch
        {
            ["1", ..] => "满足人数即可免费领取",
            [_, "2", ..] => $"满足人数，{colour}并任意充值可领取",
            [_, var gold, ..] => $"满足人数，{colour}并充值[-][ffd502]{gold}[-]{colour}元宝可领取",
            _ => "",
        };
    }
}
