/*
 * Gives rows of crystals a shared way to fill in icon, name, quality and attributes; subclasses
 * call Show from their own CommitData.
 */
namespace Sixfold;

/// <summary>What all rows about a crystal show.</summary>
[ForScripts]
public abstract class CrystalRow : UIItemRenderer
{
    [Child("Name")] Label mName;
    [Child("Quality/Label")] Label mQuality;
    [Child("Attribute/Label1")] Label mAttribute;
    [Child("Item")] UITreasureStoneIconRenderer mItem;

    protected void Show(TreasureStoneValue crystal)
    {
        mItem.Data = crystal;
        if (XmlModel.Get<XmlItemTreasureGem>(crystal.item_id) is not { } row)
            return;
        // Names are coloured one step above the crystal's quality: quality 3 uses colour 4.
        mName.WriteName(row.name, row.quality + 1);
        mQuality.Text = $"{row.quality}";
        mAttribute.Text = CrystalText.Lines(crystal);
    }
}
