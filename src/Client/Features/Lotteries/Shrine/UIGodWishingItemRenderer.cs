/*
 * Draws a row of any of the four lists, with title, rewards and button taken from the table that
 * fits its kind. Goals show their rewards and progress. An exchange shows its costs in that place
 * instead, and what it gives behind the arrow. Taps on the button go out as OnGetReward, and
 * GodWishingController decides what to send.
 */
namespace Sixfold;

/// <summary>A goal, or an exchange with what it costs before the arrow.</summary>
[ForScripts]
[OnTemplate("GodWishing/GodWishingItemRenderer")]
public sealed class UIGodWishingItemRenderer : RewardRow<GodWishingRow>
{
    [Child("Arrow")] SceneObject mArrow;
    [Child("Give")] UIGoodsItemRenderer mGive;

    protected override string GetEvent => "OnGetReward";

    protected override void OnStart()
    {
        mGive.eventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void Show(GodWishingRow shown)
    {
        var row = shown.State;
        mArrow.Active = mGive.Object.Active = shown.List == GodWishType.Exchange;
        // Only ShowExchange dims the button, so without this a cell that showed an exchange before
        // would stay dim for a goal.
        mGet.IsDim = false;
        var rewards = ResourceValue.ParseAll(shown.Reward);
        if (shown.List == GodWishType.Exchange)
            ShowExchange(row, rewards);
        else if (shown.List == GodWishType.DayScore && XmlModel.Get<XmlGodWishDay>(row.id) is { } score)
            Show($"许愿灵达到{score.need_num}", RewardCells.ByKind(rewards), row.ged, $"进度{row.total}/{score.need_num}");
        else if (shown.List == GodWishType.DayConsume && XmlModel.Get<XmlGodWishSpend>(row.id) is { } spending)
            Show(spending.name, RewardCells.ByKind(rewards), row.ged, $"进度{row.total}/{spending.cost}");
        else if (XmlModel.Get<XmlGodWishRecharge>(row.id) is { } payment)
        {
            Show(payment.name, RewardCells.ByKind(rewards), row.ged, $"剩余{row.total}次");
            // The button offers a recharge while nothing has been paid; the event stays the same,
            // and the controller opens the recharge popup for state 0.
            if (row.ged == 0)
                mGet.Offer("充值");
        }
    }

    void ShowExchange(GodWisherListTwoValue row, List<ResourceValue> rewards)
    {
        var costs = XmlModel.Get<XmlGodWishReplace>(row.id)?.Costs.ToList() ?? [];
        // The costs take the place of the rewards. A plain 0 is passed as the state because ged is
        // a count here; the button is set below.
        Show($"剩余:{row.ged}次", RewardCells.ByKind(costs), 0);
        // There is room for one thing behind the arrow, so only the first reward is shown, and
        // none if the table has no entry.
        mGive.Data = rewards.Select(RewardCells.ByKind).FirstOrDefault();
        if (row.ged > 0)
            mGet.Offer("兑换");
        else
            mGet.Refuse(ButtonState.SoldOut);
        // One cost that cannot be paid is enough to dim the button. Claiming uses things up, which
        // is why the controller redraws the other rows too.
        mGet.IsDim = costs.Exists(static cost => !CostText.CanPay(cost));
    }
}
