/*
 * Fills a small stone cell with an icon and two numbers, the needed one first: need 3 and num 10
 * read "3/10".
 */
namespace Sixfold;

/// <summary>A stone in the popup of many steps.</summary>
[ForScripts]
[OnTemplate("Equip/EquipSuccinctQuickPopup", "Bottom/GridMaterial/Stone1")]
public sealed class UIEquipSuccinctQuickMaterialItemRenderer : Cell<EquipSuccinctQuickMaterialItemValue>
{
    [Child("Icon")] Sprite mSprIcon;
    [Child("Label")] Label mLblNum;

    protected override void Show(EquipSuccinctQuickMaterialItemValue stone)
    {
        // An unknown item clears the picture.
        mSprIcon.Picture = XmlModel.Get<XmlItemDirect>(stone.item_id)?.head_icon ?? "";
        mLblNum.Text = $"{stone.need}/{stone.num}";
    }
}
