namespace Sixfold;

/// <summary>A popup's window that grows with the lines of what a fight may bring, and stays in the middle.</summary>
sealed class DropWindow(SceneObject popup, Sprite window, ItemListSprite drops)
{
    const int line = 150;

    readonly float home = popup.Y;
    readonly float height = window.Height;
    readonly float middle = window.Object.Y;

    /// <param name="things">All that may come.</param>
    /// <param name="most">Lines that are seen at once; the others are scrolled.</param>
    /// <returns>How much lower its foot is than with a single line.</returns>
    public float Show(List<ResourceValue> things, int most)
    {
        var more = line * (Math.Min(RewardCells.LinesOf(things.Count), most) - 1);
        window.Height = height + more;
        window.Object.Y = middle - more / 2f;
        popup.Y = home + more / 2f;
        drops.Object.Active = things.Count > 0;
        (drops.displayRow, drops.title) = (most, "胜利概率掉落");
        drops.Data = [.. things.Select(ItemValue.Of)];
        return more;
    }
}
