namespace Sixfold;

/// <summary>A place on the pedestal: what an evolution costs, or a treasure that the player chooses.</summary>
[ForScripts]
[OnTemplate("TreasureEvoluation/TreasureEvoluationMaterialItemRenderer")]
public sealed class UITreasureEvoluationMaterialItemRenderer : Cell<TreasureEvoluationMaterialValue>
{
    [Child("Item")] UIGoodsItemRenderer mGoods;
    [Child("Add")] SceneObject mAdd;
    [Child("CostNumber")] Label mCostNumber;

    protected override void OnStart()
    {
        mGoods.eventHandler = OnGoods;
        // The price stands in its place.
        mGoods.HasNumber = false;
        base.OnStart();
    }

    protected override void Show(TreasureEvoluationMaterialValue place)
    {
        mAdd.Active = place.isTreasure && place.treasure is null;
        mGoods.Data = place.isTreasure ? place.treasure : place.resourceValue is { } price ? price.ToValueByBID(ModelManager.GetModel<GlobalModel>().Owned(price) ?? price.num) : null;
        mCostNumber.Text = place.resourceValue is { } cost ? Say(cost) : "";
    }

    /// <summary>Of an item that the player has none of, 0 stands there instead of the price.</summary>
    static string Say(ResourceValue cost) =>
        cost.bid == ResourceType.DirectBid && ModelManager.GetModel<GlobalModel>().GetDirectByID(cost.id) is null ? CostText.Red + "0" : CostText.Price(cost);

    void OnGoods(string type, object? data)
    {
        if (type != UIGoodsItemRenderer.ITEM_CLICK || Record is not { } place)
            return;
        if (place.isTreasure)
            eventHandler?.Invoke(TreasureEvoluationEventType.OPEN_TREASURE_LIST, place);
        else
            UIGoodsItemRenderer.ShowItem(data);
    }
}
