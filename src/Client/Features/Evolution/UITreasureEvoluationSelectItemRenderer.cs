namespace Sixfold;

/// <summary>A treasure that can be ticked.</summary>
[ForScripts]
[OnTemplate("TreasureEvoluation/TreasureEvoluationSelectItemRenderer")]
public sealed class UITreasureEvoluationSelectItemRenderer : UIItemRenderer
{
    [Child("Item")] UIGoodsItemRenderer mGoodsItemRenderer;
    [Child("CheckBox")] Toggle mCheckBox;

    protected override void OnStart()
    {
        mGoodsItemRenderer.eventHandler = UIGoodsItemRenderer.ShowTapped;
        mCheckBox.Changed.Add(OnTick);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is not TreasureEvoluationSelectItemValue entry)
            return;
        mGoodsItemRenderer.Data = entry.treasureValue;
        mCheckBox.SetSilently(entry.isSelected);
        mCheckBox.Object.Get<Toggled>()?.Apply(entry.isSelected);
    }

    void OnTick(Toggle box)
    {
        if (Data is not TreasureEvoluationSelectItemValue entry || entry.isSelected == box.IsOn)
            return;
        entry.isSelected = box.IsOn;
        eventHandler?.Invoke(TreasureEvoluationEventType.SELECT_REWARD, entry);
    }
}
