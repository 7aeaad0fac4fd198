namespace Sixfold;

/// <summary>What a recycling list needs of the panel and scroll view around it.</summary>
sealed class ListWindow
{
    /// <summary>Part of the asked distance.</summary>
    const float closest = 0.97f;

    readonly SceneObject list;

    public ListWindow(SceneObject list, Action moved)
    {
        this.list = list;
        Panel = list.GetAbove<Panel>();
        Scroll = Panel?.Object.Get<ScrollView>();
        if (Panel is not null)
            Panel.Moved = _ => moved();
    }

    public Panel? Panel { get; }

    public ScrollView? Scroll { get; }

    public bool IsAcross => Scroll is { IsAcross: true };

    /// <summary>Size of the window.</summary>
    public Vector2 Size => Panel?.Clip?.Size ?? Vector2.Zero;

    /// <summary>In the units of the cells.</summary>
    public float Length => IsAcross ? Size.X / list.Scale.X : Size.Y / list.Scale.Y;

    /// <summary>
    /// From one cell to the next: so much more than asked for that the window ends on a whole one, if it shows several.
    /// Where a hair less makes room for one more, they stand closer.
    /// </summary>
    public int WholeStep(int cell)
    {
        if (Length < 2 * cell)
            return cell;
        var cells = (int)(Length / (closest * cell));
        return (int)Length / cells;
    }

    /// <summary>Middle of the window in the list's space.</summary>
    public Vector2 Centre => Panel is null ? Vector2.Zero : Panel.Object.PointIn(list, Panel.Window?.Centre ?? Panel.ClipOffset);
}
