namespace Sixfold;

/// <summary>What forging costs: owned and needed, or free.</summary>
[ForScripts]
[OnTemplate("ForgeEquip/ForgeEquipMaterialItemRenderer")]
public sealed class UIForgeEquipMaterialItemRenderer : UIItemRenderer
{
    [Child("Number")] Label mNumber;
    [Child("Free")] SceneObject mFree;

    UIGoodsItemRenderer mItem;

    protected override void OnStart()
    {
        mItem = UIGoodsItemRenderer.Make(Object);
        mItem.Object.Find("Number")?.Active = false;
        mItem.eventHandler = (type, data) => eventHandler?.Invoke(type, data);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is not ForgeEquipMaterialValue material)
            return;
        var need = material.resourceValue;
        mItem.Data = need.ToValueByBID();
        mFree.Active = material.isFree;
        mNumber.Object.Active = !material.isFree;
        if (Owned(need) is { } owned)
            mNumber.Text = $"{(owned < need.num ? "[FF0000]" : "[00FF00]")}{owned}/{need.num}";
    }

    static long? Owned(ResourceValue need)
    {
        var player = ModelManager.GetModel<GlobalModel>();
        var user = GlobalModel.GetUser();
        return (need.bid, need.id) switch
        {
            (ResourceType.EquipBid, var id) => player.GetEquipCountByID(id, ((IForgeEquipModel)ModelManager.GetModel(nameof(ForgeEquipModel))!).SelectedEquip.etid),
            (ResourceType.TreasureBid, var id) => player.GetTresaureCountByID(id),
            (ResourceType.DirectBid, var id) => player.GetDirectByID(id)?.num ?? 0,
            (ResourceType.HeroBid, var id) => player.GetHeroesCountByID(id, 0),
            (ResourceType.ResourceBid, MajorType.Silver) => user.silver,
            (ResourceType.ResourceBid, MajorType.Gold) => user.gold,
            (ResourceType.ResourceBid, MajorType.HeroSoul) => user.hero_soul,
            (ResourceType.ResourceBid, MajorType.SoulJade) => user.seyen,
            _ => null,
        };
    }
}
