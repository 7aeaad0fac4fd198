namespace Sixfold;

/// <summary>The same cell with the frames of shops, where heroes look like any other goods.</summary>
[ForScripts]
public sealed class UIGoodsItemRendererStore : UIGoodsItemRenderer
{
    protected override string EmptyBorder => "item_frame_1";

    /// <summary>Keeps the one of its template.</summary>
    protected override void TakeBorderAtlas()
    {
    }

    protected override string BorderOf(object thing, int quality) => thing is TreasureStoneValue ? $"gemkuang_{quality - 1}" : $"item_frame_{quality}";
}
