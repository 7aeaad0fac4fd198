/*
 * Shows the night's five suspects with the prices for catching them all or drawing others. The
 * owner hands in a GhostListValue through UpdateGhostChoose, which makes the cells once, fills
 * them by position and keeps the list. ShowPrices works from that kept list, so prices can be
 * written again when the player's data changes, without a new list.
 */
namespace Sixfold;

/// <summary>The suspects of the night, what is left of it, and the bounty.</summary>
[ForScripts]
public sealed class GhostChooseController : Component
{
    const int count = 5;

    /// <summary>All three whole sets of a night, with each single catch.</summary>
    const float fullBounty = 141;

    /// <summary>The item that pays for other suspects.</summary>
    const int captureCard = 12084;

    [Child("TodayTimes")] Label todayTimes;
    [Child("RefreshCost")] Label refreshCost;
    [Child("Grid")] Grid grid;
    [Child("Ghost/ProgressBar")] Bar bar;
    [Child("Ghost/Label")] Label barText;
    [Child("Ghost/OneKeyCatch")] Button oneKeyCatch;
    [Child("Ghost/ResetCatchTime")] Button resetCatchTime;
    [Child("Ghost/OneKeyCost")] Label oneKeyCost;
    [Child("BottomInfo/OwnTicket")] Label ownTicket;
    [Child("BottomInfo/FreeLabel")] Label freeLabel;
    [Child("BottomInfo/Reward/RedDot")] SceneObject redDot;
    [Child("Refresh")] Button refresh;

    public Template? cell;
    public TypeEventHandler? onClickGhost;

    /// <summary>
    /// Empty until the first list comes, which is also how MakeCells knows that it has work to do.
    /// </summary>
    UIGhostChooseItemRenderer[] cells = [];
    GhostListValue? mList;

    /// <summary>Where the bounty is counted.</summary>
    public SceneObject Bounty => bar.Object;

    /// <summary>
    /// Positions count from 1, so 1 is the first cell; 0 or a position past the last cell gives
    /// null.
    /// </summary>
    public UIGhostChooseItemRenderer? At(int pos) => cells.ElementAtOrDefault(pos - 1);

    protected override void OnStart()
    {
        // What the player can pay decides colours and dimming, so both updates write the prices
        // again. Before the first list they have no effect.
        var player = ModelManager.GetModel<GlobalModel>();
        this.Observe(player, GlobalEventType.UPDATE_USER_AFTER, _ => ShowPrices());
        this.Observe(player, GlobalEventType.UPDATE_DIRECT, _ => ShowPrices());
    }

    public void UpdateGhostChoose(GhostListValue list)
    {
        mList = list;
        // Cells must exist before At can find them; a suspect whose position has no cell is
        // skipped.
        MakeCells();
        foreach (var suspect in list.choose)
            At(suspect.pos)?.Data = suspect;
        // Catching all and resetting take turns: the first is offered while catches are left, the
        // second when there are exactly none.
        oneKeyCatch.Object.Active = oneKeyCost.Object.Active = list.CatchesLeft > 0;
        resetCatchTime.Object.Active = list.CatchesLeft == 0;
        todayTimes.Text = $"今日捉嫌犯次数：[00FF00]{list.CatchesLeft}/{list.max}[-]";
        ShowPrices();
        SetProgress(list.num);
    }

    public void SetProgress(int num)
    {
        // fullBounty is a float, which keeps the division from being cut to a whole number: 47 of
        // 141 fills a third of the bar.
        bar.Value = num / fullBounty;
        barText.Text = $"{num}/{fullBounty}";
    }

    public void SetRedDot(bool isOn) => redDot.Active = isOn;

    void ShowPrices()
    {
        if (mList is not { } list)
            return;
        // The price stands in the row after proc_target, so 1 reads row 2. Without such a row it
        // is 0.
        var set = ResourceValue.Gold(XmlModel.Get<XmlGhostSp>(list.proc_target + 1)?.oneclick_cost ?? 0);
        oneKeyCatch.IsDim = !CostText.CanPay(set);
        Write(oneKeyCost, $"{{daoju_05}}{(oneKeyCatch.IsDim ? CostText.Red : "")}{set.num}");
        ShowPriceOfOthers(list);
    }

    /// <summary>Free uses come first, then cards, then gold.</summary>
    void ShowPriceOfOthers(GhostListValue list)
    {
        var isFree = list.FreeLeft > 0;
        freeLabel.Object.Active = isFree;
        refreshCost.Object.Active = ownTicket.Object.Active = !isFree;
        freeLabel.Text = $"剩余免费次数：{list.FreeLeft}次";
        var cards = ModelManager.GetModel<GlobalModel>().GetDirectCountByID(captureCard);
        var canPay = cards > 0 || CostText.CanPay(ResourceValue.Gold(list.gold));
        // Without catches left the button is dimmed even if a free use remains. Otherwise a free
        // use, one card or enough gold is sufficient.
        refresh.IsDim = list.CatchesLeft == 0 || (!isFree && !canPay);
        // Doubled braces come out as single ones and leave the icon's name in the text. The line
        // asks for one card, or none when the gold price is 0.
        Write(refreshCost, $"消耗:  {{daoju_buzhuo}}{(canPay ? "[ffff00]" : CostText.Red)}  {(list.gold == 0 ? 0 : 1)}个或  {{daoju_05}}  {list.gold}[-]");
        Write(ownTicket, $"拥有捕捉牌:  {{daoju_buzhuo}}  {cards}个");
    }

    static void Write(Label label, string text)
    {
        label.Text = text;
        // Refreshed after the text has changed, so that icons follow the new text; a label without
        // the component is just written.
        label.Object.Get<UIAddSpriteAtLabel>()?.Refresh();
    }

    void MakeCells()
    {
        if (cells.Length > 0)
            return;
        cells = [.. Enumerable.Range(0, count).Select(_ => cell!.Make(grid.Object).Get<UIGhostChooseItemRenderer>()!)];
        // The handler is copied as it is now, so the owner must set onClickGhost before the first
        // list; a later change doesn't reach these cells.
        foreach (var suspect in cells)
            suspect.eventHandler = onClickGhost;
        grid.Place();
    }
}
