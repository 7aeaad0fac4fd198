/*
 * Shows the bounty, the price of other rewards and a row of rewards, and lets the player claim or
 * replace them. UpdateGhostExchange draws from the model and keeps it for the buttons. Claiming
 * goes straight to the model, while a confirmed replacement is handed to eventHandler.
 */
namespace Sixfold;

/// <summary>What the bounty brings, step by step. All that is ready is claimed together.</summary>
[ForScripts]
public sealed class GhostExchangeController : Component
{
    [Child("NowGas")] Label nowGas;
    [Child("RefreshCost")] Label mRefreshCost;
    [Child("Grid")] Grid grid;
    [Child("GetReward")] Button getReward;

    public Template? cell;

    /// <summary>Hears that the player wants other rewards.</summary>
    public TypeEventHandler? eventHandler;

    GhostModel? mModel;

    public void UpdateGhostExchange(GhostModel model)
    {
        mModel = model;
        // The model is kept even when the panel is hidden, but nothing is drawn then.
        if (!Object.IsShown || model.ghostListValue is not { } list)
            return;
        nowGas.Text = $"当前赏金:{list.num}";
        mRefreshCost.Text = $"消耗:    {(CostText.CanPay(ResourceValue.Gold(model.refreshCost)) ? "" : CostText.Red)}{model.refreshCost}";
        // Cells are added and never taken away here: 3 cells and 5 rows make two more, 5 cells and
        // 3 rows make none.
        while (grid.Object.Children.Count < model.ghostExchangeDataValue.Count)
            cell!.Make(grid.Object);
        grid.Object.GetBelow<UIGhostExchangeItemRenderer>(true).ShowEach(model.ghostExchangeDataValue);
        grid.Place();
        getReward.IsDim = !model.CheckHasCanExchange();
    }

    public void OnClose() => Object.Active = false;

    public void OnGetReward()
    {
        // One ready row is enough to send the request; a missing model counts as nothing to claim.
        if (mModel?.ghostExchangeDataValue.Find(static row => row.status == 1) is { } ready)
            mModel.DoGhostExchange(ready.exid);
        else
            LabelAlert.Show("没有可领取的奖励！");
    }

    public void OnRefresh()
    {
        if (mModel?.ghostListValue is not { } list)
            return;
        // Refused only when both catches and unclaimed rewards are gone; with either left, the
        // player is asked.
        if (list.CatchesLeft == 0 && !mModel.CheckHasCanExchange())
            LabelAlert.Show("本日奖励已经领取完毕！");
        else
            Alert.Ask("刷新奖励会使奖励内容更换成另外一批，是否继续？", () => eventHandler?.Invoke(GhostEventType.GHOST_REFRESH_EXCHANGE, null), "刷新奖励");
    }

    public void OnRewardPreview() => GhostRewardPreviewPopup.Show(GhostModel.GetGhostRewardPreviews);
}
