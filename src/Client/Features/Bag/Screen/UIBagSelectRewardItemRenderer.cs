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
        this.TellTicks(mCheckBox, BagEventType.SELECT_REWARD);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not BagSelectRewardItemValue entry || ResourceValue.ParseAll(entry.reward) is not [var reward, ..])
            return;
        mGoods.Data = reward.ToValueByBID();
        mCheckBox.SetSilently(entry.isSelected);
    }
}
