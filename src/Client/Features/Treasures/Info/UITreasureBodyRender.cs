/*
 * Draws a treasure's picture, quality and qualifications from its table row; other data, or an
 * item without a row, changes nothing.
 */
namespace Sixfold;

/// <summary>A treasure as a card.</summary>
[ForScripts]
[OnTemplate("Controls/TreasureBodyRender")]
public sealed class UITreasureBodyRender : ThingCard
{
    protected override void CommitData()
    {
        if (Data is TreasureValue treasure && XmlModel.Get<XmlItemTreasure>(treasure.item_id) is { } row)
            Show(AssetURI.GetTreasureBodyPath(row.body_img), row.quality, row.qualifications);
    }
}
