namespace Sixfold;

/// <summary>A place on the pedestal: what an evolution costs, or a treasure that the player chooses.</summary>
[ForScripts]
[OnTemplate("TreasureEvoluation/TreasureEvoluationMaterialItemRenderer")]
public sealed class UITreasureEvoluationMaterialItemRenderer : UIItemRenderer
{
    [Child("Item")] UIGoodsItemRenderer mGoods;
    [Child("Add")] SceneObject mAdd;
    [Child("CostNumber")] Label mCostNumber;

    protected override void OnStart()
    {
        mGoods.eventHandler = OnGoods;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is not TreasureEvoluationMaterialValue place)
            return;
        mAdd.Active = place.isTreasure && place.treasure is null;
        mGoods.Data = place.isTreasure ? place.treasure : place.resourceValue?.ToValueByBID();
        mGoods.Object.Find("Number")?.Active = false;
        mCostNumber.Text = place.resourceValue is { } cost ? CostText.Price(cost) : "";
    }

    void OnGoods(string type, object? data)
    {
        if (type != UIGoodsItemRenderer.ITEM_CLICK || Data is not TreasureEvoluationMaterialValue place)
            return;
        if (place.isTreasure)
            eventHandler?.Invoke(TreasureEvoluationEventType.OPEN_TREASURE_LIST, place);
        else
            UIGoodsItemRenderer.ShowItem(data);
    }
}
