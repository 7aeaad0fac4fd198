/*
 * Draws one reward of a choice and reports ticks of its box as SELECT_REWARD, while a tap on the
 * goods goes to the shared ShowTapped handler.
 */
namespace Sixfold;

/// <summary>A reward that can be chosen.</summary>
[ForScripts]
[OnTemplate("Bag/BagSelectRewardItemRenderer")]
public sealed class UIBagSelectRewardItemRenderer : Cell<BagSelectRewardItemValue>
{
    [Child("Item")] UIGoodsItemRenderer mGoods;
    [Child("CheckBox")] Toggle mCheckBox;

    protected override void OnStart()
    {
        mGoods.eventHandler = UIGoodsItemRenderer.ShowTapped;
        this.TellTicks(mCheckBox, BagEventType.SELECT_REWARD);
        base.OnStart();
    }

    protected override void Show(BagSelectRewardItemValue entry)
    {
        // Of several entries in the reward text only the first is drawn; without an entry the cell
        // stays as it is.
        if (ResourceValue.ParseAll(entry.reward) is not [var reward, ..])
            return;
        mGoods.Data = reward.ToValueByBID();
        mCheckBox.SetSilently(entry.isSelected);
    }
}
