using System.Runtime.InteropServices;
using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>Notes what widgets ask for, without what is out of sight. Allocates nothing.</summary>
sealed class Painter
{
    const float hair = 1e-4f;

    readonly List<DrawCall> calls = [];

    long preparedFor = -1;

    // Of the widget that is being drawn.
    int widgets;
    Matrix3x2 place;
    SKRect window;
    float alpha;

    /// <summary>Lowest first; good until the next picture.</summary>
    public ReadOnlySpan<DrawCall> Calls => CollectionsMarshal.AsSpan(calls);

    public void Draw(DrawList list)
    {
        if (preparedFor != list.BuiltFor)
            Prepare(list);
        calls.Clear();
        widgets = 0;
        foreach (var layer in list.Layers)
            Draw(layer, list);
    }

    /// <summary>What is new on the screen is decoded side by side instead of one after the other.</summary>
    void Prepare(DrawList list)
    {
        preparedFor = list.BuiltFor;
        foreach (var layer in list.Layers)
            foreach (var (widget, _, _) in layer.Widgets)
                widget.Source?.Prepare();
    }

    void Draw(Layer layer, DrawList list)
    {
        window = layer.Window;
        var isSeen = window.Width > 0 && window.Height > 0;
        foreach (var (widget, fader, _) in layer.Widgets)
        {
            widgets++;
            alpha = list.AlphaOf(fader) * widget.Alpha;
            if (alpha <= 0 || !isSeen)
                continue;
            place = PictureSpace.Of(widget.Object);
            widget.Draw(this);
        }
    }

    /// <summary>Draws a part of an image, in pixels, into an area of the widget's space.</summary>
    public void Image(SKImage image, SKRect part, Area area, Colour tint, bool isFlipped = false) =>
        Add(new DrawCall { Source = image, Part = part, Tint = tint }, area, isFlipped, isFlipped);

    /// <summary>Draws a picture that stretches only between its borders.</summary>
    public void Sliced(AtlasPicture picture, Area area, Colour tint, bool isFlipped) =>
        Add(new DrawCall { Source = picture, Tint = tint }, area, isFlipped || !KeepsUnits, isFlipped);

    public void Text(TextLayout text, Colour tint, Colour? outline)
    {
        if (text.Runs.Length > 0)
            Add(new DrawCall { Source = text, Tint = tint, Outline = outline }, text.Box, text.HasGradient || !KeepsUnits);
    }

    /// <summary>A plain box in the widget's space.</summary>
    public void Box(Area area, Colour colour) => Add(new DrawCall { Tint = colour }, area, false);

    bool KeepsUnits => MathF.Abs(place.M11 - 1) < hair && MathF.Abs(place.M22 - 1) < hair;

    void Add(in DrawCall call, Area area, bool needsSpace, bool isFlipped = false)
    {
        var (low, high) = (area.Low, area.High);
        var target = new SKRect(low.X, -high.Y, high.X, -low.Y);
        var isUpright = MathF.Abs(place.M12) < hair && MathF.Abs(place.M21) < hair && place.M11 > 0 && place.M22 > 0;
        var seen = isUpright
            ? new SKRect(target.Left * place.M11 + place.M31, target.Top * place.M22 + place.M32, target.Right * place.M11 + place.M31, target.Bottom * place.M22 + place.M32)
            : PictureSpace.BoxOf(area, place);
        if (!seen.IntersectsWith(window) || MathF.Abs(place.GetDeterminant()) < hair * hair)
            return;
        var hasSpace = needsSpace || !isUpright;
        if (!hasSpace && Covers(seen, call))
            calls.Clear();
        calls.Add(call with
        {
            Widget = widgets,
            Alpha = alpha,
            Target = hasSpace ? target : seen,
            Space = !hasSpace ? null : isFlipped ? Matrix3x2.CreateScale(-1, 1, area.Centre) * place : place,
            Origin = hasSpace ? default : place.Translation,
            Seen = seen,
            Window = window,
        });
    }

    /// <summary>Whether nothing of what lies below can be seen any more.</summary>
    bool Covers(SKRect seen, in DrawCall call)
    {
        const float edge = 0.01f;
        seen.Intersect(window);
        seen.Inflate(edge, edge);
        return seen.Contains(PictureSpace.Whole) && alpha >= 1 && call.Tint.A == 255 && call.Source is SKImage { AlphaType: SKAlphaType.Opaque };
    }
}
