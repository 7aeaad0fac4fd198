/*
 * Takes the server's replies, brings the shard count and the player's crystals up to date, and
 * only then tells observers, so that they read the new state. The handlers are registered in the
 * constructor, by message number.
 */
namespace Sixfold;

public sealed partial class TreasureStoneModel
{
    void OnInserted(ASObject reply, ASObject request)
    {
        LabelAlert.Show(ObjectHelper.Get<ActionResult>(reply["actionResult"]).msg);
        var changed = ObjectHelper.Get<List<TreasureStoneValue>>(reply["listvo"]);
        mGlobalModel.UpdateTreasureStone(changed);
        // The reply may list several changed crystals; all are stored, but only one at the
        // requested socket is announced.
        foreach (var crystal in changed.Where(crystal => crystal.position == request.Int("pos")))
            NotifyAnObserver(TreasureStoneEventType.DO_INSERT_STONE_SUCCEEED, crystal);
    }

    void OnWheel(ASObject reply)
    {
        CuilianZhi = reply.Int("exp");
        NotifyAnObserver(TreasureStoneEventType.GET_GAMBLE_INIT_SUCCEED);
    }

    void OnWon(TreasureGambleValue won)
    {
        // Must come before the next line, as the gain is the new total less the old: 120 held and
        // 150 in the reply give 30.
        won.culianzhi = won.actionResult.exp - CuilianZhi;
        CuilianZhi = won.actionResult.exp;
        NotifyAnObserver(TreasureStoneEventType.GAMBLE_STONE_SUCCEED, won);
    }

    void OnBatchWon(GemGlabelBatchResultValue won)
    {
        WaitAlert.Hide();
        CuilianZhi = won.actionResult.exp;
        NotifyAnObserver(TreasureStoneEventType.GAMBLE_GEM_BATCH_SUCCEED, won);
    }

    void OnExchanged(ASObject reply)
    {
        CuilianZhi = ObjectHelper.Get<ActionResult>(reply["actionResult"]).exp;
        OpenPacks(ObjectHelper.Get<List<ResourceValue>>(reply["listvo"]));
        NotifyAnObserver(TreasureStoneEventType.STONE_EXCHANGE_SUCCEED, CuilianZhi);
    }

    /// <summary>Those of the things that lie in the bag.</summary>
    public void OpenPacks(List<ResourceValue> things)
    {
        // A thing that the bag does not hold is passed over.
        foreach (var pack in things)
            if (mGlobalModel.GetDirectByID(pack.id) is { } owned)
                mBagModel.DoUseDirect(owned.etid, pack.num, 0);
    }
}
