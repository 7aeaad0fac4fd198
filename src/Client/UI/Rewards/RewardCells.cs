using System.Collections;

namespace Sixfold;

/// <summary>Rewards as goods cells, four in a line.</summary>
static class RewardCells
{
    const int perLine = 4;

    /// <summary>Even none fill a line.</summary>
    public static int LinesOf(int count) => (count - 1) / perLine + 1;

    /// <summary>The things themselves, from entries that name them by number or, where there is none, by kind.</summary>
    public static ListCollection ByNumber(List<ResourceValue> entries) => new(entries.ConvertAll(static entry => entry.bid == 0 ? entry.ToValue() : entry.ToValueByBID()));

    /// <summary>The same from entries that name them by kind or, where there is none, by number.</summary>
    public static ListCollection ByKind(List<ResourceValue> entries) => new(entries.ConvertAll(ByKind));

    public static object ByKind(ResourceValue entry) =>
        entry.bid == ResourceType.ResourceBid ? entry : string.IsNullOrEmpty(entry.ctype) ? entry.ToValueByBID() : entry.ToValue();

    /// <summary>One cell for each, which tells about its thing when it is tapped. Cells that are there are used again.</summary>
    public static void Fill(Grid grid, IList rewards)
    {
        var cells = grid.Object.GetBelow<UIGoodsItemRenderer>(true);
        while (cells.Count < rewards.Count && AssetManager.Instace.LoadAtControls("GoodsItemRenderer")?.Make(grid.Object).Get<UIGoodsItemRenderer>() is { } cell)
        {
            cell.eventHandler = UIGoodsItemRenderer.ShowTapped;
            cells.Add(cell);
        }

        cells.ShowEach(rewards);
        grid.Place();
    }
}
