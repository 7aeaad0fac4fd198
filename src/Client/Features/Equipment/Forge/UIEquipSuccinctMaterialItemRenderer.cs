/*
 * Shows one refining stone as a goods cell with its experience and the number owned. OnStart
 * builds the inner goods renderer once, and Show then feeds it for each stone.
 */
namespace Sixfold;

/// <summary>A stone that refines: what it gives, and how many the player has.</summary>
[ForScripts]
[OnTemplate("Equip/EquipSuccinctMaterialItemRender")]
public sealed class UIEquipSuccinctMaterialItemRenderer : Cell<ResourceValue>
{
    [Child("Name")] Label mLblName;
    [Child("Number")] Label mLblNum;

    UIGoodsItemRenderer mItem;

    protected override void OnStart()
    {
        mItem = UIGoodsItemRenderer.Make(Object);
        mItem.GoodName.Object.Active = false;
        mItem.HasNumber = false;
        // The outer eventHandler is read when the event comes, so one that is set after OnStart is
        // still reached.
        mItem.eventHandler = (type, data) => eventHandler?.Invoke(type, data);
        base.OnStart();
    }

    protected override void Show(ResourceValue stone)
    {
        // An unknown item id leaves the cell as it was.
        if (XmlModel.Get<XmlItemDirect>(stone.id) is not { } row)
            return;
        mItem.Data = stone.ToValue();
        mLblName.WriteName($"{RefineStones.Experience(stone.id)}经验", row.quality);
        // A count of zero turns red.
        mLblNum.Text = (stone.num > 0 ? "" : CostText.Red) + StringHelper.Short(stone.num);
    }
}
