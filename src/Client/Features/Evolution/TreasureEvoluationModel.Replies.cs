/*
 * Handles the replies that the constructor registers. State is stored before observers are
 * notified, because they read it from the model's properties and not from the event. A purchase or
 * a refresh asks for the offer again, so the new one arrives through OnStore.
 */
namespace Sixfold;

public sealed partial class TreasureEvoluationModel
{
    void OnPedestal(ASObject reply)
    {
        PeiTaiLevel = reply.Int("lv");
        NotifyAnObserver(TreasureEvoluationEventType.OPEN_TREASURE_EVOLUATION_SUCCEED);
    }

    void OnEvolved(TreasureEvoluationListValue result)
    {
        EvolutionRewardValue = result;
        PeiTaiLevel = result.lv;
        NotifyAnObserver(result.suc == 1 ? TreasureEvoluationEventType.TREASURE_EVOLUATION_SUCCEED : TreasureEvoluationEventType.TREASURE_EVOLUATION_FAILED);
    }

    void OnStore(TreasureEvoluationStoreValue store)
    {
        StoreValue = store;
        NotifyAnObserver(TreasureEvoluationEventType.OPEN_STORE_SUCCEED);
    }

    void OnBought(ASObject reply)
    {
        if (mSelectedItem is { } bought)
        {
            // Shows the purchase at once on the entry that UpdateSelected has kept; the request
            // below then brings the whole offer.
            bought.has = 1;
            mStoreItemCollection?.UpdateItem(bought);
        }

        DoOpenStore();
        LabelAlert.Show("兑换成功");
        AudioManager.GetInstance().PlaySound("reward");
        NotifyAnObserver(TreasureEvoluationEventType.BUY_STORE_ITEM_SUCCEED);
    }

    void OnStoreRefreshed(ASObject reply)
    {
        LabelAlert.Show("刷新成功");
        DoOpenStore();
    }

    void OnBox(ASObject reply)
    {
        // The table separates the fields with ":", while ParseAll is given commas: "1:5:20"
        // becomes "1,5,20".
        if (XmlModel.Get<XmlTreasureBlankChest>(1) is { } box)
            RewardPopup.Show(ResourceValue.ParseAll(box.gain.Replace(':', ',')), tittle: "[FFFF00]恭喜您获得科技宝箱奖励:");
        NotifyAnObserver(TreasureEvoluationEventType.CHANGE_TECHNOLOGY_BOX_SUCCEED);
    }
}
