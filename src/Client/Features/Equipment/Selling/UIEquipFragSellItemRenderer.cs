/*
 * Draws one stack of fragments in the sell list and, when clicked, opens the popup of the piece it
 * makes. Name, quality and description come from the fragment's own row; its compose id leads to
 * the equipment row that gives the type picture, and to the level 1 piece in the popup.
 */
namespace Sixfold;

/// <summary>A stack of fragments that can be sold.</summary>
[ForScripts]
[OnTemplate("Equip/EquipFragmentSellItemRenderer")]
public sealed class UIEquipFragSellItemRenderer : EquipTickRow<CopyEquipFragmentValue>
{
    [Child("Attribute/Label")] Label mAttribute;
    [Child("Number/Label")] Label mNumber;
    [Child("Type/Icon")] Sprite mType;

    /// <summary>Tells about the piece that they make.</summary>
    public void OnClickItem()
    {
        if (Record is { } stack && XmlModel.Get<XmlItemFragment>(stack.item_id) is { } row)
            EquipPopup.Show(new EquipValue { item_id = row.compose, level = 1 }, EquipPopup.None, null, EquipPopup.Type.Owner);
    }

    protected override void Show(CopyEquipFragmentValue stack)
    {
        // Without a row nothing is written, and the cell keeps what it showed before.
        if (XmlModel.Get<XmlItemFragment>(stack.item_id) is not { } row)
            return;
        Paint(new EquipFragmentValue { item_id = stack.item_id });
        mName.WriteName(row.name, row.quality);
        ShowTick(stack);
        mAttribute.Text = row.info;
        mNumber.Text = $"{stack.num}";
        mType.Picture = TypePicture(XmlModel.Get<XmlItemArm>(row.compose));
    }
}
