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

    /// <summary>Puts one cell for each into a grid, in place of those it has.</summary>
    public static void Fill(Grid grid, IList rewards)
    {
        Util.ClearChild(grid.Object);
        if (AssetManager.Instace.LoadAtControls("GoodsItemRenderer") is not { } template)
            return;
        foreach (var reward in rewards)
            template.Make(grid.Object).Get<UIGoodsItemRenderer>()!.Data = reward;
        grid.Place();
    }
}
