/*
 * Fills the popup for a piece outside any suit. CommitData looks up the piece's table row, writes
 * name, description and growth, joins level, base and forging attributes into one text, and leaves
 * the buttons to the shared base class.
 */
namespace Sixfold;

/// <summary>About a piece that belongs to no suit.</summary>
[ForScripts]
[OnTemplate("Controls/EquipBasePopup")]
public sealed class EquipBasePopup : EquipInfoPopup<EquipBasePopup>
{
    [Child("EquipInfo/EquipBodyRender")] UIEquipBodyRender mEquip;
    [Child("EquipInfo/Name")] Label mName;
    [Child("EquipInfo/Description/Label")] Label mDescription;
    [Child("EquipInfo/Attribute/Label")] Label mAttribute;
    [Child("EquipInfo/AttributeGrow/Label")] Label mAttributeGrow;
    [Child("ButtonGrid")] Grid mGrid;

    protected override Grid Buttons => mGrid;

    protected override void CommitData()
    {
        if (mData is not { } piece)
            return;
        // Without a table row the texts stay as they were, but the buttons are still set below.
        if (XmlModel.Get<XmlItemArm>(piece.item_id) is { } row)
        {
            mEquip.Data = piece;
            mName.WriteName(row.name, row.quality);
            mDescription.Text = row.info;
            mAttributeGrow.Text = EquipHelper.GetGrowAttributeString(piece);
            mAttribute.Text = $"[8c4628]等级: {piece.level}{(IsOwn ? $"/{EquipHelper.MostLevel}" : "")}\n"
                + EquipHelper.GetBaseAttributeString(EquipHelper.CalculateCurrentAttribute(piece))
                + "[1e64c8]\n" + EquipHelper.GetForgeAttributeString(piece);
        }

        ShowButtons(piece, null);
    }
}
