/*
 * Chooses the stone's picture by the `type` of its row and the shine by its `quality`; for an id
 * without a row both sprites keep what they had.
 */
namespace Sixfold;

/// <summary>A small crystal in its light.</summary>
[ForScripts]
[OnTemplate("Controls/TreasureStoneSmallRenderer")]
public sealed class UITreasureStoneSmallRenderer : Cell<TreasureStoneValue>
{
    [Child("Stone")] Sprite mStone;
    [Child("Shine")] Sprite mShine;

    protected override void Show(TreasureStoneValue stone)
    {
        if (XmlModel.Get<XmlItemTreasureGem>(stone.item_id) is not { } row)
            return;
        mStone.Picture = $"stone_{row.type}";
        mShine.Picture = $"stone_shine_{row.quality}";
    }
}
