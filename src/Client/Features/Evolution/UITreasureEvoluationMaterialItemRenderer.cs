namespace Sixfold;

/// <summary>A place on the pedestal: what an evolution costs, or a treasure that the player chooses.</summary>
[ForScripts]
[OnTemplate("TreasureEvoluation/TreasureEvoluationMaterialItemRenderer")]
public sealed class UITreasureEvoluationMaterialItemRenderer : UIItemRenderer
{
    [Child("Item")] UIGoodsItemRenderer mGoods;
    [Child("Add")] SceneObject mAdd;
    [Child("CostNumber")] Label mCostNumber;

    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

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
        mCostNumber.Text = place.resourceValue is { } cost ? Say(cost) : "";
    }

    string Say(ResourceValue cost)
    {
        var owned = Owned(cost);
        return $"{(owned >= cost.num ? "[00FF00]" : "[FF0000]")}{(owned == 0 && cost.bid == ResourceType.DirectBid ? 0 : cost.num)}";
    }

    long Owned(ResourceValue cost) => cost.bid switch
    {
        ResourceType.TreasureBid => mGlobalModel.GetTresaureCountByID(cost.id),
        ResourceType.DirectBid => mGlobalModel.GetDirectByID(cost.id)?.num ?? 0,
        ResourceType.HeroBid => mGlobalModel.GetHeroesCountByID(cost.id, 0),
        _ => cost.id switch
        {
            MajorType.Silver => mGlobalModel.User.silver,
            MajorType.Gold => mGlobalModel.User.gold,
            MajorType.HeroSoul => mGlobalModel.User.hero_soul,
            MajorType.SoulJade => mGlobalModel.User.seyen,
            _ => 0,
        },
    };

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
