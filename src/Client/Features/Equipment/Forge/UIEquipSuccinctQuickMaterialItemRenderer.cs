namespace Sixfold;

/// <summary>A stone in the popup of many steps.</summary>
[ForScripts]
[OnTemplate("Equip/EquipSuccinctQuickPopup", "Bottom/GridMaterial/Stone1")]
public sealed class UIEquipSuccinctQuickMaterialItemRenderer : UIItemRenderer
{
    [Child("Icon")] Sprite mSprIcon;
    [Child("Label")] Label mLblNum;

    protected override void CommitData()
    {
        if (Data is not EquipSuccinctQuickMaterialItemValue stone)
            return;
        mSprIcon.Picture = XmlModel.Get<XmlItemDirect>(stone.item_id)?.head_icon ?? "";
        mLblNum.Text = $"{stone.need}/{stone.num}";
    }
}
