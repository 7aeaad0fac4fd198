namespace Sixfold;

/// <summary>A reward that can be chosen.</summary>
[ForScripts]
[OnTemplate("Bag/BagSelectRewardItemRenderer")]
public sealed class UIBagSelectRewardItemRenderer : UIItemRenderer
{
    [Child("Item")] UIGoodsItemRenderer mGoods;
    [Child("CheckBox")] Toggle mCheckBox;

    protected override void OnStart()
    {
        mGoods.eventHandler = UIGoodsItemRenderer.ShowTapped;
        mCheckBox.Changed.Add(OnCheck);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not BagSelectRewardItemValue entry || ResourceValue.ParseAll(entry.reward) is not [var reward, ..])
            return;
        mGoods.Data = reward.ToValueByBID();
        mCheckBox.SetSilently(entry.isSelected);
        mCheckBox.Object.Get<Toggled>()?.Apply(entry.isSelected);
    }

    void OnCheck(Toggle toggle)
    {
        if (mData is not BagSelectRewardItemValue entry || entry.isSelected == toggle.IsOn)
            return;
        entry.isSelected = toggle.IsOn;
        eventHandler?.Invoke(BagEventType.SELECT_REWARD, entry);
    }
}
