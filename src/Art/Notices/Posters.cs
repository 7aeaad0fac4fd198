/*
 * Composes notices from a picture and lettering. NoticeTitle sets them side by side on a sheet,
 * Poster stacks them over a landscape, and both measure everything from the easel's size. Thing
 * draws the picture in its own square of units scaled into place, and Write shapes and paints each
 * line of text.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using Sixfold.Art.Interface;

namespace Sixfold.Art.Notices;

/// <summary>What hangs on the board in town.</summary>
static class Posters
{
    /// <summary>
    /// Side of the square a thing is drawn in, whatever its final size. Line widths count in these
    /// units too: at a height of 100 the title's thing is 80 wide, so its line of 2.4 shrinks to
    /// .48.
    /// </summary>
    const float thingUnits = 400;

    /// <summary>The head of an announcement: a thing on paper, and what it is about.</summary>
    public static void NoticeTitle(Easel e)
    {
        Frames.Sheet(e with { Row = e.Row.With("tone", "#f0d8a8") });
        var size = e.Height * .8f;
        Thing(e, new SKRect(e.Height * .12f, e.Height * .1f, e.Height * .12f + size, e.Height * .1f + size), 2.4f);
        var text = e.Row.Text("title");
        var room = e.Width - e.Height * 1.15f;
        // Long titles shrink to fit the room right of the thing. With 400 by 100 the room is 285:
        // four letters stay at 42, eight come down to about 30. An empty title divides by zero,
        // which in floats gives infinity, so the height decides.
        Write(e, text, e.Height * .98f + room / 2, e.Height * .5f, Math.Min(e.Height * .42f, room * .84f / text.Length), new(0x5a, 0x1c, 0x18));
    }

    /// <summary>A whole sheet: a thing in the lamplight over the mountains, a day, a title and a line below.</summary>
    public static void Poster(Easel e)
    {
        var (w, h) = (e.Width, e.Height);
        e.Canvas.Save();
        using (var edge = new SKRoundRect(new SKRect(2, 2, w - 2, h - 2), 18))
            e.Canvas.ClipRoundRect(edge, antialias: true);
        Paper.Lamplight(e.Canvas, e.Area, new(w / 2, h * .38f), e.Tone(otherwise: "#e8a860"));
        // Each nearer range stands lower and is flatter, and takes the next seed so that the
        // outlines differ.
        for (var range = 0; range < 3; range++)
            Paper.Mountains(e.Canvas, e.Area, h * (.72f + range * .09f), h * (.16f - range * .03f), e.Row.Number("seed", 3) + range, Palette.Ink.Faded(.35f + range * .25f));
        // Ends the rounded clip before the glow, the thing and the gilt edge, which are not cut by
        // it.
        e.Canvas.Restore();

        e.Glow(w / 2, h * .4f, w * .46f, new(0xff, 0xe4, 0xa8, 190));
        var size = w * .62f;
        Thing(e, new SKRect((w - size) / 2, h * .4f - size / 2, (w + size) / 2, h * .4f + size / 2), 1.1f);
        Write(e, e.Row.Text("day"), w / 2, h * .085f, h * .034f, new(0x4a, 0x1a, 0x1c));
        Write(e, e.Row.Text("title"), w / 2, h * .76f, Math.Min(h * .1f, w * .8f / e.Row.Text("title").Length), Palette.PaleGold, Palette.Outline);
        Write(e, e.Row.Text("below"), w / 2, h * .88f, h * .034f, Palette.PaleGold, Palette.Outline);
        Gilt.Edge(e.Canvas, e.Area, 20, 5);
        Gilt.Corners(e.Canvas, e.Area, w * .09f);
    }

    /// <summary>Drawn by the method that "thing" names, with the rest of the description.</summary>
    static void Thing(Easel e, SKRect into, float line)
    {
        e.Canvas.Save();
        e.Canvas.Translate(into.Left, into.Top);
        // Only the width sets the scale, so the target has to be square.
        e.Canvas.Scale(into.Width / thingUnits);
        Hands.Draw(new Easel(e.Canvas, e.Row with { Kind = e.Row.Text("thing") }, thingUnits, thingUnits, line));
        e.Canvas.Restore();
    }

    static void Write(Easel e, string text, float x, float y, float size, SKColor colour, SKColor? edge = null)
    {
        using var letters = Lettering.Shape(text, x, y, size, "brush", size * .06f);
        // The outline goes first: the fill then covers its inner half, and .08 of the size remains
        // visible around the letters.
        if (edge is { } dark)
            using (var outline = Paint.Line(dark, size * .16f))
                e.Canvas.DrawPath(letters, outline);
        using var fill = Paint.Fill(colour);
        e.Canvas.DrawPath(letters, fill);
    }
}
