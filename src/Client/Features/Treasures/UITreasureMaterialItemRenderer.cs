namespace Sixfold;

/// <summary>A treasure that another one could be fed with, and how much it gives.</summary>
[ForScripts]
[OnTemplate("Controls/TreasureMaterialItemRenderer")]
public sealed class UITreasureMaterialItemRenderer : Cell<TreasureCheckValue>
{
    [Child("Exp")] SceneObject mGoExp;
    [Child("Exp/Label")] Label mExp;

    UIBagTreasureSellRenderer? mItemRender;

    protected override void OnStart()
    {
        mItemRender = AssetManager.Instace.LoadAtModule("BagTreasureSellRenderer", ModuleName.Bag)?.Make(Object).Get<UIBagTreasureSellRenderer>();
        mItemRender?.eventHandler = (_, _) => eventHandler?.Invoke("Change", Record);
        mItemRender?.Object.Find("SilverCoin")?.Active = false;
        base.OnStart();
    }

    protected override void Show(TreasureCheckValue entry)
    {
        if (entry.treasure is not { } treasure)
            return;
        mItemRender?.Data = entry;
        mGoExp.Active = entry.isShowExp;
        // Feed has no other attribute, so the row would say it twice.
        mItemRender?.Object.Find("Attribute/Base")?.Active = !entry.isShowExp || XmlModel.Get<XmlItemTreasure>(treasure.item_id) is not { minor_type: 8 or 9 };
        mExp.Text = $"{TreasureHelper.CalculateExperience(treasure)}";
    }
}
