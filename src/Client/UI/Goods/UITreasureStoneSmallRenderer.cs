namespace Sixfold;

/// <summary>A small crystal in its light.</summary>
[ForScripts]
[OnTemplate("Controls/TreasureStoneSmallRenderer")]
public sealed class UITreasureStoneSmallRenderer : UIItemRenderer
{
    [Child("Stone")] Sprite mStone;
    [Child("Shine")] Sprite mShine;

    protected override void CommitData()
    {
        if (Data is not TreasureStoneValue stone || XmlModel.Get<XmlItemTreasureGem>(stone.item_id) is not { } row)
            return;
        mStone.Picture = $"stone_{row.type}";
        mShine.Picture = $"stone_shine_{row.quality}";
    }
}
