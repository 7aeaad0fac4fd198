/*
 * Shows one treasure beside its tick box; a tap on the goods opens its details, while a tick
 * leaves the cell as SELECT_REWARD.
 */
namespace Sixfold;

/// <summary>A treasure that can be ticked.</summary>
[ForScripts]
[OnTemplate("TreasureEvoluation/TreasureEvoluationSelectItemRenderer")]
public sealed class UITreasureEvoluationSelectItemRenderer : Cell<TreasureEvoluationSelectItemValue>
{
    [Child("Item")] UIGoodsItemRenderer mGoodsItemRenderer;
    [Child("CheckBox")] Toggle mCheckBox;

    protected override void OnStart()
    {
        mGoodsItemRenderer.eventHandler = UIGoodsItemRenderer.ShowTapped;
        this.TellTicks(mCheckBox, TreasureEvoluationEventType.SELECT_REWARD);
        base.OnStart();
    }

    protected override void Show(TreasureEvoluationSelectItemValue entry)
    {
        mGoodsItemRenderer.Data = entry.treasureValue;
        // Set silently so that drawing the entry is not told as a tick by the player.
        mCheckBox.SetSilently(entry.isSelected);
    }
}
