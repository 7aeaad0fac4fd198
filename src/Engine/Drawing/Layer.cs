using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>What one panel collects: its widgets and touch areas in order, and the window they are seen through.</summary>
sealed class Layer
{
    public readonly record struct Drawn(Widget Widget, int Fader, int Place);

    public readonly record struct Touched(TouchArea Area, int Depth, int Place);

    readonly List<Drawn> widgets = [];
    readonly List<Touched> areas = [];

    /// <summary>None for what lies outside all panels.</summary>
    public Panel? Panel { get; private set; }

    public Layer? Around { get; private set; }

    /// <summary>Place of its panel in the tree.</summary>
    public int Place { get; private set; }

    /// <summary>All windows around it are taken into account. The same one for as long as it stays equal.</summary>
    public Opening Window { get; private set; } = Opening.Whole;

    public bool IsClipped { get; private set; }

    public List<Drawn> Widgets => widgets;

    public List<Touched> Areas => areas;

    public void Begin(Panel? panel, Layer? around, int place)
    {
        (Panel, Around, Place) = (panel, around, place);
        widgets.Clear();
        areas.Clear();
    }

    /// <summary>What it collected may be gone for good, with all its pictures.</summary>
    public void Forget() => Begin(null, null, 0);

    public void Sort()
    {
        widgets.Sort(static (left, right) => Compare(left.Widget.Depth, left.Place, right.Widget.Depth, right.Place));
        areas.Sort(static (left, right) => Compare(left.Depth, left.Place, right.Depth, right.Place));
    }

    public static int Compare(Layer left, Layer right)
    {
        var byDepth = (left.Panel?.Depth ?? 0).CompareTo(right.Panel?.Depth ?? 0);
        return byDepth != 0 ? byDepth : Compare(left.Panel?.Order ?? 0, left.Place, right.Panel?.Order ?? 0, right.Place);
    }

    /// <summary>The layer around it must have measured its window before.</summary>
    public void MeasureWindow()
    {
        var around = Around?.Window ?? Opening.Whole;
        IsClipped = Around?.IsClipped ?? false;
        if (Panel?.Window is not { } window)
        {
            Window = around;
            return;
        }

        IsClipped = true;
        var place = PictureSpace.Of(Panel.Object);
        var box = SKRect.Intersect(around.Box, PictureSpace.BoxOf(window, place));
        var (above, below) = Panel.FadedHeights;
        (above, below) = (above * place.M22, below * place.M22);
        if (Window.Box != box || Window.FadeAbove != above || Window.FadeBelow != below)
            Window = new Opening(box, above, below);
    }

    static int Compare(int leftOrder, int leftPlace, int rightOrder, int rightPlace) =>
        leftOrder != rightOrder ? leftOrder.CompareTo(rightOrder) : leftPlace.CompareTo(rightPlace);
}
