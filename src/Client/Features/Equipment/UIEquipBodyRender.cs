/*
 * Draws a piece's card from its XmlItemArm row, and leaves the card untouched if the data is no
 * EquipValue or has no row.
 */
namespace Sixfold;

/// <summary>A piece of equipment as a card.</summary>
[ForScripts]
[OnTemplate("Controls/EquipBodyRender")]
public sealed class UIEquipBodyRender : ThingCard
{
    protected override void CommitData()
    {
        if (Data is EquipValue piece && XmlModel.Get<XmlItemArm>(piece.item_id) is { } row)
            Show(AssetURI.GetEquipPath(row.body_img), row.quality, row.qualifications);
    }
}
