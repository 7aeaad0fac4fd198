/*
 * Shows one material of forging as a goods cell with an owned and needed count, which gives way to
 * a mark when forging is free. Owned supplies the count, and may have none to give.
 */
namespace Sixfold;

/// <summary>What forging costs: owned and needed, or free.</summary>
[ForScripts]
[OnTemplate("ForgeEquip/ForgeEquipMaterialItemRenderer")]
public sealed class UIForgeEquipMaterialItemRenderer : Cell<ForgeEquipMaterialValue>
{
    [Child("Number")] Label mNumber;
    [Child("Free")] SceneObject mFree;

    UIGoodsItemRenderer mItem;

    protected override void OnStart()
    {
        mItem = UIGoodsItemRenderer.Make(Object);
        mItem.HasNumber = false;
        mItem.eventHandler = (type, data) => eventHandler?.Invoke(type, data);
        base.OnStart();
    }

    protected override void Show(ForgeEquipMaterialValue material)
    {
        var need = material.resourceValue;
        var owned = Owned(need);
        // Where no count is known, the goods cell gets the needed number instead.
        mItem.Data = need.ToValueByBID(owned ?? need.num);
        mFree.Active = material.isFree;
        mNumber.Object.Active = !material.isFree;
        // Without a count the label keeps its former text.
        if (owned is { } count)
            mNumber.Text = CostText.Of(count, need.num);
    }

    /// <summary>The piece that is forged doesn't pay for itself.</summary>
    static long? Owned(ResourceValue need)
    {
        var player = ModelManager.GetModel<GlobalModel>();
        // Equipment is counted with the selected piece's etid passed along, so ForgeEquipModel
        // must have a SelectedEquip before such a cost is shown.
        return need.bid == ResourceType.EquipBid
            ? player.GetEquipCountByID(need.id, ModelManager.GetModel<ForgeEquipModel>().SelectedEquip.etid)
            : player.Owned(need);
    }
}
