/*
 * Draws the costume's body picture with its quality and qualifications, and leaves the card
 * untouched for other data or a missing template.
 */
namespace Sixfold;

/// <summary>A costume as a card.</summary>
[ForScripts]
[OnTemplate("Controls/DressBodyRender")]
public sealed class UIDressBodyRender : ThingCard
{
    protected override void CommitData()
    {
        if (Data is EquipDressValue dress && XmlModel.Get<XmlDress>(dress.item_id) is { } row)
            Show(AssetURI.GetEquipPath(row.body_img), row.quality, row.qualifications);
    }
}
