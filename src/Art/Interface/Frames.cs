/*
 * Draws the backgrounds of the interface: windows, boxes, rows, strips and plates. The usual path
 * is a body first, from Lacquer or a gradient, then a gilded edge over its rim, and in some a fine
 * line further in. Colours come from the row's tone where a method asks for it, with a fallback of
 * its own. Rectangles are values, so shrinking a local copy leaves the easel's area as it was.
 * Edges are painted after fills because they hide the seam.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>Panels, sheets, rows and boxes. All but a few can be stretched: nothing in their middle changes along an edge.</summary>
static class Frames
{
    /// <summary>The window of a popup or screen: indigo lacquer in a gold frame with corner plates.</summary>
    public static void Window(Easel e)
    {
        Lacquer(e.Canvas, e.Area, 18, e.Tone(otherwise: "#262c4a"));
        Gilt.Edge(e.Canvas, e.Area, 18, 5);
        Line(e.Canvas, e.Area, 11, 9, Palette.Gold.WithAlpha(90), 1.2f);
        // The corner plates come last because they cover the edge and the fine line where these
        // bend.
        Gilt.Corners(e.Canvas, e.Area, 52);
    }

    /// <summary>A plain box on a window.</summary>
    public static void Box(Easel e)
    {
        Lacquer(e.Canvas, e.Area, 12, e.Tone(otherwise: "#232945"));
        Gilt.Edge(e.Canvas, e.Area, 12, 2);
        Line(e.Canvas, e.Area, 6, 7, Palette.Gold.WithAlpha(50), 1);
    }

    /// <summary>A hollow in the lacquer, for lists and contents.</summary>
    public static void Hollow(Easel e)
    {
        var area = e.Area;
        area.Inflate(-1, -1);
        using (var fill = Paint.Fill(Palette.Ink.WithAlpha(205))) e.Canvas.DrawRoundRect(area, 12, 12, fill);
        // The clip turns a blurred stroke into a shadow that falls inward only. It must be lifted
        // again before the edge is drawn, or the outer half of that line would be cut away.
        e.Canvas.Save();
        using (var shape = new SKRoundRect(area, 12)) e.Canvas.ClipRoundRect(shape, antialias: true);
        var rim = area;
        // The shading line lies 2 outside the hollow and is 9 wide, so before blurring only 2.5 of
        // it reaches inside.
        rim.Inflate(2, 2);
        using (var shade = new SKPaint { Color = SKColors.Black.WithAlpha(170), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 9, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3) })
            e.Canvas.DrawRoundRect(rim, 14, 14, shade);
        e.Canvas.Restore();
        using var edge = Paint.Line(Palette.Gold.WithAlpha(95), 1.2f);
        e.Canvas.DrawRoundRect(area, 12, 12, edge);
    }

    /// <summary>Lamplit paper in a thin frame: dark writing stands on it.</summary>
    public static void Sheet(Easel e)
    {
        var area = e.Area;
        area.Inflate(-2, -2);
        var paper = e.Tone(otherwise: "#f0d8a8");
        using (var fill = Paint.Gradient(new(0, 0), new(0, e.Height), paper.Lit(.3f), paper, paper.Mix(Palette.Lamp, .35f)))
            e.Canvas.DrawRoundRect(area, 10, 10, fill);
        e.Canvas.Save();
        using (var shape = new SKRoundRect(area, 10)) e.Canvas.ClipRoundRect(shape, antialias: true);
        // Here the blurred line lies on the rim itself, and the clip leaves its inner 6 of 12 as a
        // scorched border. The gilded edge follows after the Restore, on the full area, and so is
        // not clipped.
        using (var burnt = new SKPaint { Color = Palette.Ember.WithAlpha(105), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 12, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) })
            e.Canvas.DrawRoundRect(area, 10, 10, burnt);
        e.Canvas.Restore();
        Gilt.Edge(e.Canvas, e.Area, 12, 2.2f);
        Line(e.Canvas, e.Area, 8, 6, Palette.Ember.WithAlpha(90), 1);
    }

    /// <summary>A row of a list. chosen="true" lights it.</summary>
    public static void ListRow(Easel e)
    {
        var chosen = e.Row.Has("chosen");
        // A chosen row takes this fixed colour, and the row's own tone is then not used.
        var tone = chosen ? new SKColor(0x7a, 0x48, 0x2c) : e.Tone(otherwise: "#303860");
        Lacquer(e.Canvas, e.Area, 12, tone);
        Gilt.Edge(e.Canvas, e.Area, 12, chosen ? 2.6f : 1.6f, chosen ? Palette.Gold.Lit(.3f) : Palette.Gold.Deep(.25f));
        if (chosen) Line(e.Canvas, e.Area, 6, 8, Palette.PaleGold.WithAlpha(120), 1.4f);
    }

    /// <summary>A strip that fades out at both ends, behind a line of text.</summary>
    public static void Strip(Easel e)
    {
        var tone = e.Tone(otherwise: "#0c0f1e");
        // Both middle colours are the same, so the band is even between them and fades only
        // towards the ends. WithAlpha replaces the alpha, so one given in the tone has no effect.
        using (var band = Paint.Gradient(new(0, 0), new(e.Width, 0), tone.WithAlpha(0), tone.WithAlpha(238), tone.WithAlpha(238), tone.WithAlpha(0))) e.Canvas.DrawRect(e.Area, band);
        using var gold = Paint.Gradient(new(0, 0), new(e.Width, 0), Palette.Gold.WithAlpha(0), Palette.Gold, Palette.Gold, Palette.Gold.WithAlpha(0));
        e.Canvas.DrawRect(0, 0, e.Width, 1.4f, gold);
        e.Canvas.DrawRect(0, e.Height - 1.4f, e.Width, 1.4f, gold);
    }

    /// <summary>The bar at the top of screens.</summary>
    public static void ScreenBar(Easel e)
    {
        using (var fill = Paint.Gradient(new(0, 0), new(0, e.Height), new(0x2a, 0x31, 0x52), new(0x17, 0x1b, 0x30))) e.Canvas.DrawRect(e.Area, fill);
        var y = e.Height - 5;
        // The dark band reaches from 6.5 to 1.5 above the lower edge and the gold from 5 to 2.6,
        // which leaves a dark rim above and below the gold. These distances are counted from the
        // bottom and do not change with the height.
        using (var dark = Paint.Fill(Palette.Outline)) e.Canvas.DrawRect(0, y - 1.5f, e.Width, 5, dark);
        using (var gold = Paint.Gradient(new(0, 0), new(e.Width, 0), Palette.Gold.Lit(.5f), Palette.Gold.Deep(.2f), Palette.Gold.Lit(.2f), Palette.Gold.Deep(.3f))) e.Canvas.DrawRect(0, y, e.Width, 2.4f, gold);
        using var fine = Paint.Fill(Palette.Gold.WithAlpha(70));
        e.Canvas.DrawRect(0, y - 5, e.Width, 1, fine);
    }

    /// <summary>A line to write in.</summary>
    public static void Input(Easel e)
    {
        var area = e.Area;
        area.Inflate(-1.5f, -1.5f);
        using (var fill = Paint.Gradient(new(0, 0), new(0, e.Height), new(0x0d, 0x10, 0x20), new(0x1a, 0x1f, 0x38))) e.Canvas.DrawRoundRect(area, 9, 9, fill);
        Gilt.Edge(e.Canvas, e.Area, 10, 1.6f, Palette.Gold.Deep(.2f));
    }

    /// <summary>A chat bubble whose tail points to the left or right.</summary>
    public static void Bubble(Easel e)
    {
        var right = e.Row.Text("side") == "right";
        using var box = new SKPathBuilder();
        // Both sides keep a margin of 14, whichever side has the tail, so the box stands in the
        // same place in either kind of bubble.
        box.AddRoundRect(new SKRoundRect(new SKRect(14, 2, e.Width - 14, e.Height - 2), 14));
        // The tail starts at 16, which is 2 inside the box, so the two overlap. It stays between
        // 11 and 31 from the top at any height, and the right one is the left one mirrored.
        using var tail = Cut.Svg(right ? $"M{e.Width - 16} 16 C{e.Width - 10} 18 {e.Width - 5} 15 {e.Width - 2} 11 C{e.Width - 2} 22 {e.Width - 7} 30 {e.Width - 16} 31z" : "M16 16 C10 18 5 15 2 11 C2 22 7 30 16 31z");
        // The union gives a single outline; stroking box and tail separately would draw a line
        // across the joint.
        using var body = box.Detach().Op(tail, SKPathOp.Union);
        var tone = e.Tone(otherwise: right ? "#8a4a2c" : "#333b64");
        using (var fill = Paint.Gradient(new(0, 0), new(0, e.Height), tone.Lit(.15f), tone.Deep(.2f))) e.Canvas.DrawPath(body, fill);
        using (var dark = Paint.Line(Palette.Outline, 3)) e.Canvas.DrawPath(body, dark);
        using var gold = Gilt.Metal(e.Area, Palette.Gold.Deep(.1f), 1.5f);
        e.Canvas.DrawPath(body, gold);
    }

    /// <summary>Behind a resource's icon and amount.</summary>
    public static void ResourcePlate(Easel e)
    {
        var area = e.Area;
        area.Inflate(-1, -3);
        // Half of the height left after shrinking makes the ends full half circles: a plate 40
        // high leaves 34 and gets a radius of 17.
        using (var fill = Paint.Gradient(new(0, 0), new(0, e.Height), new(0x0a, 0x0d, 0x1a, 235), new(0x22, 0x28, 0x46, 235))) e.Canvas.DrawRoundRect(area, area.Height / 2, area.Height / 2, fill);
        Gilt.Edge(e.Canvas, area, area.Height / 2, 1.6f, Palette.Gold.Deep(.15f));
    }

    /// <summary>Behind a name under a picture.</summary>
    public static void CaptionPlate(Easel e)
    {
        using (var band = Paint.Gradient(new(0, 0), new(e.Width, 0), Palette.Ink.WithAlpha(0), Palette.Ink.WithAlpha(225), Palette.Ink.WithAlpha(225), Palette.Ink.WithAlpha(0))) e.Canvas.DrawRect(e.Area, band);
        using var gold = Paint.Gradient(new(0, 0), new(e.Width, 0), Palette.Gold.WithAlpha(0), Palette.Gold.WithAlpha(200), Palette.Gold.WithAlpha(0));
        e.Canvas.DrawRect(0, e.Height - 1.5f, e.Width, 1.5f, gold);
    }

    /// <summary>Behind which somebody serves.</summary>
    public static void Counter(Easel e)
    {
        Lacquer(e.Canvas, e.Area, 8, e.Tone(otherwise: "#7a3c24"));
        Gilt.Edge(e.Canvas, e.Area, 8, 3);
    }

    /// <summary>A strip of lacquer for the last words said.</summary>
    public static void NameScroll(Easel e)
    {
        var area = e.Area;
        area.Inflate(-1, -2);
        using (var fill = Paint.Gradient(new(0, 0), new(0, e.Height), new(0x26, 0x2c, 0x4c, 225), new(0x10, 0x13, 0x24, 235))) e.Canvas.DrawRoundRect(area, 12, 12, fill);
        // The edge follows the shrunken area, the same one as the fill, so both keep clear of the
        // picture's rim.
        Gilt.Edge(e.Canvas, area, 12, 1.8f, Palette.Gold.Deep(.1f));
    }

    /// <summary>The chosen server on the login screen.</summary>
    public static void ServerPlate(Easel e)
    {
        Lacquer(e.Canvas, e.Area, e.Height * .45f, new(0x2c, 0x22, 0x3c));
        Gilt.Edge(e.Canvas, e.Area, e.Height * .45f, 3);
        // The rivets are placed by the height, not the width, so they stay near the middles of the
        // rounded ends, whose radius is .45 of the height, however long the plate is.
        foreach (var x in new[] { e.Height * .42f, e.Width - e.Height * .42f }) e.Rivet(x, e.Height / 2, 6);
    }

    /// <summary>A soft dark cushion to lay under anything.</summary>
    public static void SoftShadow(Easel e)
    {
        using var shade = Paint.Soft(SKColors.Black.WithAlpha(165), 9);
        var area = e.Area;
        // The 22 on each side is room for the blur, which would otherwise end in a hard cut at the
        // picture's edge. The picture must therefore be more than 44 wide and high for a rectangle
        // to be left.
        area.Inflate(-22, -22);
        e.Canvas.DrawRoundRect(area, 14, 14, shade);
    }

    /// <summary>One colour all over.</summary>
    public static void Plain(Easel e) => e.Canvas.Clear(e.Tone().WithAlpha((byte)e.Row.Number("alpha", 255)));

    /// <summary>
    /// Fills an area with the common lacquer, lighter above and sinking towards ink below. The body
    /// is 1.5 smaller on each side, so that an edge drawn afterwards on the same area covers its
    /// rim. The gradient runs from the area's own top to its bottom, so it also fits an area that
    /// does not start at 0.
    /// </summary>
    public static void Lacquer(SKCanvas canvas, SKRect area, float radius, SKColor tone)
    {
        var inside = area;
        inside.Inflate(-1.5f, -1.5f);
        using var fill = Paint.Gradient(new(0, area.Top), new(0, area.Bottom), tone.Shade(.09f), tone.Deep(.08f), tone.Deep(.2f).Mix(Palette.Ink, .55f));
        canvas.DrawRoundRect(inside, radius, radius, fill);
    }

    /// <summary>
    /// Draws a fine line inside an area. The rectangle is passed by value, so shrinking it here
    /// does not touch the caller's. The radius is not derived from the inset; the caller picks one
    /// that suits the outer corner.
    /// </summary>
    static void Line(SKCanvas canvas, SKRect area, float inset, float radius, SKColor colour, float width)
    {
        area.Inflate(-inset, -inset);
        using var line = Paint.Line(colour, width);
        canvas.DrawRoundRect(area, radius, radius, line);
    }
}
