namespace Sixfold;

public sealed partial class TreasureEvoluationModel
{
    static bool IsDone(object? status) => ActionResult.Check(status, ActionResult.Type.LABEL);

    void OpenTreasureEvoluationCallback(ASObject? response, ASObject? request)
    {
        if (!IsDone(response?["actionResult"]))
            return;
        PeiTaiLevel = response!.Int("lv");
        NotifyAnObserver(TreasureEvoluationEventType.OPEN_TREASURE_EVOLUATION_SUCCEED);
    }

    void TreasureEvoluationCallback(ASObject? response, ASObject? request)
    {
        if (!IsDone(response?["actionResult"]))
        {
            NotifyAnObserver(TreasureEvoluationEventType.TREASURE_EVOLUATION_TRUE_FAILED);
            return;
        }

        EvolutionRewardValue = ObjectHelper.Get<TreasureEvoluationListValue>(response);
        PeiTaiLevel = EvolutionRewardValue.lv;
        NotifyAnObserver(EvolutionRewardValue.suc == 1 ? TreasureEvoluationEventType.TREASURE_EVOLUATION_SUCCEED : TreasureEvoluationEventType.TREASURE_EVOLUATION_FAILED);
    }

    void OpenStoreCallback(ASObject? response, ASObject? request)
    {
        if (!IsDone(response?["actionResult"]))
            return;
        StoreValue = ObjectHelper.Get<TreasureEvoluationStoreValue>(response);
        NotifyAnObserver(TreasureEvoluationEventType.OPEN_STORE_SUCCEED);
    }

    void BuyStoreItemCallback(ASObject? response, ASObject? request)
    {
        if (!IsDone(response))
            return;
        if (mSelectedItem is { } bought)
        {
            bought.has = 1;
            mStoreItemCollection?.UpdateItem(bought);
        }

        DoOpenStore();
        LabelAlert.Show("兑换成功");
        NotifyAnObserver(TreasureEvoluationEventType.BUY_STORE_ITEM_SUCCEED);
    }

    void RefreshStoreCallback(ASObject? response, ASObject? request)
    {
        if (!IsDone(response?["actionResult"]))
            return;
        LabelAlert.Show("刷新成功");
        DoOpenStore();
    }

    void ChangeTechnologyBoxCallback(ASObject? response, ASObject? request)
    {
        if (!IsDone(response))
            return;
        if (XmlModel.Get<XmlTreasureBlankChest>(1) is { } box)
            RewardPopup.Show(ResourceValue.ParseAll(box.gain.Replace(':', ',')), null, "[FFFF00]恭喜您获得科技宝箱奖励:", 95, 0, "确 定");
        NotifyAnObserver(TreasureEvoluationEventType.CHANGE_TECHNOLOGY_BOX_SUCCEED);
    }
}
