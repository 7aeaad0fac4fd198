/*
 * Shows the night hunt and its windows. Hunt opens the module and waits for the exchange data,
 * which Over, WholeSet and Reset rely on. Over rewrites the client's model and notifies the
 * observers, since writing fields alone redraws nothing, and Poor and Rewards go on from there.
 * Preview needs just the loaded tables.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The night hunt and its windows.</summary>
static class NightHunts
{
    const string Place = "Modules/Ghost/";

    static GhostModel Model => ModelManager.GetModel<GhostModel>();

    [Sample("Ghost/GhostModule")]
    [Sample("Ghost/GhostChooseItemRenderer")]
    [Sample("Ghost/GhostTargetItemRenderer")]
    static void Hunt(ClientHost host)
    {
        host.OpenModule(ModuleName.Ghost);
        // The later samples index into this list, so it must have arrived before Hunt returns.
        host.RunUntil(() => Model.ghostExchangeDataValue.Count > 0);
        host.Run(1);
    }

    /// <summary>No catch is left, and some bounty waits to be claimed.</summary>
    [Sample("Ghost/GhostModule", "over")]
    static void Over(ClientHost host)
    {
        Hunt(host);
        // The edits below touch the client's copy, not the server's. Setting cur to max leaves no
        // catch. The indexes used need at least three targets and four exchange entries.
        var list = Model.ghostListValue!;
        (list.cur, list.num, list.fs) = (list.max, 98, [5, 5]);
        list.Targets[1].status = list.Targets[2].status = 1;
        Model.ghostExchangeDataValue[0].status = 2;
        Model.ghostExchangeDataValue[1].status = Model.ghostExchangeDataValue[2].status = Model.ghostExchangeDataValue[3].status = 1;
        // Sent after all the edits, so the views redraw once from the finished state.
        Model.NotifyAnObserver(GhostEventType.GET_GHOST_LIST_SUCCEED, list);
        Model.NotifyAnObserver(GhostEventType.HAS_CAN_EXCHANGE, true);
        host.Run(0.5f);
    }

    [Sample("Ghost/GhostModule", "without gold")]
    static void Poor(ClientHost host)
    {
        host.Enter();
        // Gold is lowered on the server before Over opens the module, so the client loads the
        // small purse with the rest.
        host.Do(static player => player.User.gold = 3);
        Over(host);
        // Over has left cur at max, so it is set to 4 to get catches back, and the list is
        // announced again to show it.
        Model.ghostListValue!.cur = 4;
        Model.NotifyAnObserver(GhostEventType.GET_GHOST_LIST_SUCCEED, Model.ghostListValue);
        host.Run(0.5f);
    }

    [Sample("Ghost/GhostExchangeItemRenderer")]
    static void Rewards(ClientHost host)
    {
        Over(host);
        // The panel is made active before the event is sent, so that it is awake to receive the
        // data.
        host.Find(Place + "RewardPanel").Active = true;
        Model.NotifyAnObserver(GhostEventType.OPEN_EXCHANGE_SUCCEED, Model.ghostExchangeDataValue);
        host.Run(0.5f);
    }

    [Sample("Ghost/GhostRewardPreviewPopup")]
    [Sample("Ghost/GhostRewardPreviewItemRenderer")]
    static void Preview(ClientHost host)
    {
        host.LoadTables();
        GhostRewardPreviewPopup.Show(GhostModel.GetGhostRewardPreviews);
    }

    /// <summary>All four of a set are caught at once.</summary>
    [Sample("Ghost/GhostModule", "set")]
    static void WholeSet(ClientHost host)
    {
        Hunt(host);
        host.Tap(Place + "GhostChoose/Ghost/OneKeyCatch");
        // Stops as soon as the effect begins, with no further run, so the catch is seen in motion.
        host.RunUntil(() => Model.isShowingEffect);
    }

    [Sample("Ghost/GhostModule", "reset")]
    static void Reset(ClientHost host)
    {
        Hunt(host);
        host.Find(Place + "GhostResetCatchPanel").Get<UIGhostResetCatchPanel>()!.Show(Model.ghostListValue);
        host.Run(0.5f);
    }
}
