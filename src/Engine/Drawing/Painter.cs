using System.Runtime.InteropServices;
using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>Notes what widgets ask for, without what is out of sight. Allocates nothing.</summary>
sealed class Painter
{
    const float hair = 1e-4f;

    DrawCall[] calls = new DrawCall[256];
    int count;

    /// <summary>Calls beyond the present ones that still hold on to what they draw.</summary>
    int filled;

    long preparedFor = -1;

    // Of the widget that is being drawn.
    int widgets;
    Matrix3x2 place;
    Opening window = Opening.Whole;
    float alpha;

    /// <summary>Lowest first; good until the next picture.</summary>
    public ReadOnlySpan<DrawCall> Calls => calls.AsSpan(0, count);

    public void Draw(DrawList list)
    {
        if (preparedFor != list.BuiltFor)
            Prepare(list);
        Restart();
        widgets = 0;
        foreach (var layer in list.Layers)
            Draw(layer, list);
        if (filled > count)
            Array.Clear(calls, count, filled - count);
        filled = count;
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
        foreach (ref readonly var drawn in CollectionsMarshal.AsSpan(layer.Widgets))
        {
            var widget = drawn.Widget;
            widgets++;
            alpha = list.AlphaOf(drawn.Fader) * widget.Alpha;
            if (alpha <= 0 || window.IsEmpty)
                continue;
            place = PictureSpace.Of(widget.Object);
            widget.Draw(this);
        }
    }

    /// <summary>Draws a part of an image, in pixels, into an area of the widget's space.</summary>
    public void Image(SKImage image, SKRect part, Area area, Colour tint, bool isFlipped = false) =>
        Add(image, area, tint, isFlipped, isFlipped, part);

    /// <summary>Draws a picture that stretches only between its borders.</summary>
    public void Sliced(AtlasPicture picture, Area area, Colour tint, bool isFlipped) =>
        Add(picture, area, tint, isFlipped || !KeepsUnits, isFlipped);

    public void Text(TextLayout text, Colour tint, Colour? outline)
    {
        if (text.Runs.Length > 0)
            Add(text, text.Box, tint, text.HasGradient || !KeepsUnits, outline: outline ?? Colour.Clear);
    }

    /// <summary>A plain box in the widget's space. A thin one has smooth edges, or it could be lost between two pixels.</summary>
    public void Box(Area area, Colour colour, bool isThin = false) => Add(null, area, colour, needsSpace: isThin);

    bool KeepsUnits => MathF.Abs(place.M11 - 1) < hair && MathF.Abs(place.M22 - 1) < hair;

    void Add(object? source, Area area, Colour tint, bool needsSpace, bool isFlipped = false, SKRect part = default, Colour outline = default)
    {
        var target = PictureSpace.UpsideDown(area);
        var isUpright = MathF.Abs(place.M12) < hair && MathF.Abs(place.M21) < hair && place.M11 > 0 && place.M22 > 0;
        var seen = isUpright
            ? new SKRect(target.Left * place.M11 + place.M31, target.Top * place.M22 + place.M32, target.Right * place.M11 + place.M31, target.Bottom * place.M22 + place.M32)
            : PictureSpace.BoxOf(target, place);
        if (!seen.IntersectsWith(window.Box) || MathF.Abs(place.GetDeterminant()) < hair * hair)
            return;
        var hasSpace = needsSpace || !isUpright;
        if (!hasSpace && alpha >= 1 && tint.A == 255 && CoversAll(seen) && source is null or SKImage { AlphaType: SKAlphaType.Opaque })
            Restart();
        if (count == calls.Length)
            Array.Resize(ref calls, count * 2);
        // Written where it stays, and references only where they are new, as the runtime keeps track of each that is written.
        ref var call = ref calls[count++];
        if (!ReferenceEquals(call.Source, source))
            call.Source = source;
        call.Widget = widgets;
        call.Tint = tint;
        call.Outline = outline;
        call.Part = part;
        call.Alpha = alpha;
        call.Target = hasSpace ? target : seen;
        call.Place = isFlipped ? Matrix3x2.CreateScale(-1, 1, area.Centre) * place : place;
        call.HasSpace = hasSpace;
        if (!ReferenceEquals(call.Window, window))
            call.Window = window;
    }

    void Restart() => (filled, count) = (Math.Max(filled, count), 0);

    /// <summary>Whether nothing of what lies below would be seen any more.</summary>
    bool CoversAll(in SKRect seen) => HoldsPicture(seen) && HoldsPicture(window.Box);

    static bool HoldsPicture(in SKRect box)
    {
        const float edge = 0.01f;
        return box.Left <= edge && box.Top <= edge && box.Right >= Screen.Width - edge && box.Bottom >= Screen.Height - edge;
    }
}
