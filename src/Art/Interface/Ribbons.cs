/*
 * Draws the long, flat parts of a screen: a ribbon and a plate for titles, a dividing line, and
 * the trough and fill of a bar. Each method stands alone and reckons its ornaments from the
 * height, while the width only stretches the middle, so the ends keep their shape at any length.
 * Ribbon and NamePlate draw their two ends in a loop, mirrored for the right side, and lay the
 * middle over them afterwards. BarTrough and BarFill are made to lie on each other and share the
 * same half-round ends.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>Silk behind titles, lines between things, bars that fill.</summary>
static class Ribbons
{
    /// <summary>A ribbon with folded ends, held by two gold pins.</summary>
    public static void Ribbon(Easel e)
    {
        var colour = e.Tone(otherwise: "#b0322a");
        var (w, h) = (e.Width, e.Height);
        // With a height of 50 the fold is 10 and the end 31. The tails then run from 10 to 47
        // downwards and the body from 2 to 38, so the tails hang out below it. The width has to be
        // well above two ends, or no body is left between them.
        var fold = h * .2f;
        var end = h * .62f;
        foreach (var side in new[] { false, true })
        {
            // Mirrors a point for the right end, so the one list of corners below serves both
            // tails.
            SKPoint At(float x, float y) => new(side ? w - x : x, y);
            using var tail = new SKPathBuilder();
            tail.MoveTo(At(1, fold));
            // Runs 18 units under the body, which begins at end - 6, so that no gap opens between
            // them.
            tail.LineTo(At(end + 12, fold));
            tail.LineTo(At(end + 12, h - 3));
            tail.LineTo(At(1, h - 3));
            // The notch in the tail's outer side, about halfway down.
            tail.LineTo(At(h * .22f, (h + fold) / 2 - 1));
            tail.Close();
            using var shape = tail.Detach();
            Hide.Draw(e.Canvas, shape, colour.Deep(.3f), null, .6f);
        }

        using var body = Cut.Svg(FormattableString.Invariant($"M{end - 6} 2 L{w - end + 6} 2 L{w - end + 6} {h - fold - 2} L{end - 6} {h - fold - 2}z"));
        Hide.Draw(e.Canvas, body, colour, null, .7f);
        using (var gold = Paint.Fill(Palette.Gold.Lit(.2f)))
        {
            e.Canvas.DrawRect(end - 5, 6.5f, w - end * 2 + 10, 1.6f, gold);
            e.Canvas.DrawRect(end - 5, h - fold - 8, w - end * 2 + 10, 1.6f, gold);
        }

        e.Rivet(end + 5, (h - fold) / 2, h * .085f);
        e.Rivet(w - end - 5, (h - fold) / 2, h * .085f);
    }

    /// <summary>The plate of a screen's name: gold clouds to both sides.</summary>
    public static void NamePlate(Easel e)
    {
        var (w, h) = (e.Width, e.Height);
        foreach (var side in new[] { false, true })
        {
            using var cloud = Cut.Svg("M0 16 C8 12 14 16 20 12 C24 4 36 4 38 13 C46 8 54 10 60 4 L60 36 C52 32 46 34 40 29 C36 37 24 36 22 27 C16 24 8 24 0 16z");
            // Scales the cloud from its 40 units to the height. On the right the negative scale
            // flips it and the shift by w brings it back: with height 40 and width 300 the tip at
            // 60 lands at 240.
            cloud.Transform(new SKMatrix((side ? -1 : 1) * h / 40, 0, side ? w : 0, 0, h / 40, 0, 0, 0, 1));
            using var cuts = Cut.Row(side ? w - h * .7f : h * .7f, h * .5f, side ? w - h * 1.05f : h * 1.05f, h * .5f, 3, h * .045f);
            Hide.Draw(e.Canvas, cloud, Palette.Gold, cuts, .6f);
        }

        // The plate starts at 1.2 heights while the clouds reach 1.5, so it has to come after them
        // to cover their inner ends.
        var area = new SKRect(h * 1.2f, 1, w - h * 1.2f, h - 2);
        Frames.Lacquer(e.Canvas, area, h * .3f, e.Tone(otherwise: "#3a2036"));
        Gilt.Edge(e.Canvas, area, h * .3f, 3);
    }

    /// <summary>A thin gold line with a diamond in its middle.</summary>
    public static void Divider(Easel e)
    {
        // The dark line is 3.4 high and the gold one 1.6, set so that .7 of dark shows above and
        // 1.1 below, like a shadow. Both fade to nothing at the ends.
        using (var dark = Paint.Gradient(new(0, 0), new(e.Width, 0), Palette.Outline.WithAlpha(0), Palette.Outline, Palette.Outline.WithAlpha(0))) e.Canvas.DrawRect(0, e.Centre.Y - 1.5f, e.Width, 3.4f, dark);
        using (var gold = Paint.Gradient(new(0, 0), new(e.Width, 0), Palette.Gold.WithAlpha(0), Palette.Gold.Lit(.3f), Palette.Gold.WithAlpha(0))) e.Canvas.DrawRect(0, e.Centre.Y - .8f, e.Width, 1.6f, gold);
        var r = e.Height * .44f;
        // Drawn last, to cover the lines where they cross it; it is one and a half times as wide
        // as high.
        using var gem = Cut.Svg(FormattableString.Invariant($"M{e.Centre.X - r * 1.5f} {e.Centre.Y} L{e.Centre.X} {e.Centre.Y - r} L{e.Centre.X + r * 1.5f} {e.Centre.Y} L{e.Centre.X} {e.Centre.Y + r}z"));
        Hide.Draw(e.Canvas, gem, e.Tone(otherwise: "#d06a2c"), null, .42f);
    }

    /// <summary>The trough of a bar.</summary>
    public static void BarTrough(Easel e)
    {
        var radius = e.Height / 2;
        using (var fill = Paint.Gradient(new(0, 0), new(0, e.Height), new(0x08, 0x0a, 0x14), new(0x24, 0x28, 0x42))) e.Canvas.DrawRoundRect(new SKRect(1, 1, e.Width - 1, e.Height - 1), radius, radius, fill);
        // The edge is a tenth of the height, held between 1.2 and 2.4: a height of 8 gives 1.2, 20
        // gives 2 and 40 gives 2.4.
        Gilt.Edge(e.Canvas, e.Area, radius, Math.Clamp(e.Height * .1f, 1.2f, 2.4f), Palette.Gold.Deep(.1f));
    }

    /// <summary>What fills it.</summary>
    public static void BarFill(Easel e)
    {
        // Fills its whole area and reads no share from the row, so how full a bar looks is up to
        // whoever sets the width or cuts the picture.
        var colour = e.Tone();
        var radius = e.Height / 2;
        using (var fill = Paint.Gradient(new(0, 0), new(0, e.Height), colour.Lit(.4f), colour.Lit(.1f), colour, colour.Deep(.4f))) e.Canvas.DrawRoundRect(e.Area, radius, radius, fill);
        using var shine = Paint.Fill(SKColors.White.WithAlpha(58));
        // Starts .7 of the radius in from either end, so that the streak does not run out over the
        // round ends.
        e.Canvas.DrawRoundRect(new SKRect(radius * .7f, e.Height * .16f, e.Width - radius * .7f, e.Height * .28f), 3, 3, shine);
    }
}
