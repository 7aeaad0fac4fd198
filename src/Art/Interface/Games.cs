/*
 * Paints props for a fair and a feast in layers: a later call covers an earlier one, so the order
 * of calls is part of the picture. No method keeps state between calls; what varies comes from the
 * easel, through its size and the counts, texts and tones in its row. Path text with measured
 * numbers goes through Inv, and CupLight hands an outline to Shine, which traces it in light.
 * WishMachine also starts a second drawing through Hands on the same canvas.
 */
using System.Globalization;
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using Sixfold.Art.Scenes;

namespace Sixfold.Art.Interface;

/// <summary>What stands on the fair's tables: cups, a machine with reels, food, packets.</summary>
static class Games
{
    static readonly SKColor Red = new(0xb4, 0x2a, 0x26);

    /// <summary>A lacquer cup upside down; something may lie under it.</summary>
    public static void Cup(Easel e)
    {
        // The shadow goes first so that the cup covers its upper part. The cup's numbers are
        // fixed, not derived from Width and Height.
        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(130), 9)) e.Canvas.DrawOval(200, 346, 150, 24, shade);
        e.Hide("M110 72 C150 52 250 52 290 72 C312 160 334 250 352 330 C300 362 100 362 48 330 C66 250 88 160 110 72z", Red, Cut.Blossom(200, 214, 52, 11));
        e.Hide("M44 306 C120 338 280 338 356 306 L360 340 C290 372 110 372 40 340z", Palette.Gold, Cut.Along(Cut.Svg("M58 328 C130 354 270 354 342 328"), 27, 6));
        e.Hide("M124 50 C160 36 240 36 276 50 L284 76 C240 60 160 60 116 76z", Palette.Gold);
        e.Fill("M112 110 C104 170 92 240 80 296 C98 300 104 296 110 292 C118 230 126 170 138 108z", SKColors.White.WithAlpha(70));
    }

    /// <summary>Its edge of light while it can be touched.</summary>
    public static void CupLight(Easel e)
    {
        // One outline around body and foot together, in the same coordinates as Cup. If the cup's
        // shape changes, this path must follow, or the light will leave its edge.
        using var cup = Cut.Svg("M110 56 C150 36 250 36 290 56 C312 160 334 250 360 340 C290 372 110 372 40 340 C66 250 88 160 110 56z");
        Shine(e, cup);
    }

    /// <summary>The round table that the cups stand on.</summary>
    public static void GameTable(Easel e)
    {
        const float corner = 96;
        const int rivets = 44;
        var (x, y) = (e.Width / 2, e.Height / 2);
        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(170), 10)) e.Canvas.DrawRoundRect(16, 30, e.Width - 32, e.Height - 36, corner, corner, shade);
        // Boards run from the largest to the smallest, each covering the middle of the one before.
        // Insets 10, 22 and 46 leave a gold ring 12 wide and a red one 24 wide; another order
        // would bury the smaller boards.
        foreach (var (inset, colour) in new[] { (10f, Palette.Gold), (22f, new SKColor(0x6c, 0x24, 0x22)), (46f, new SKColor(0x2f, 0x6a, 0x52)) })
        {
            using var shape = Board(inset);
            e.Hide(shape, colour);
        }

        using (var flower = Cut.Blossom(x, y, Math.Min(x, y) * .42f, 16))
        using (var light = Paint.Fill(new SKColor(0xa8, 0xd8, 0xb0).WithAlpha(50))) e.Canvas.DrawPath(flower, light);
        // Inset 34 is halfway between 22 and 46, so the rivets run along the middle of the red
        // ring.
        using var rim = Board(34);
        using var way = new SKPathMeasure(rim);
        for (var i = 0; i < rivets; i++)
        {
            // Dividing by the count, not the count less one, suits a closed line: the point at
            // full length is the start again and would get two rivets.
            var place = way.GetPosition(way.Length * i / rivets);
            e.Rivet(place.X, place.Y, 4);
        }

        SKPath Board(float inset)
        {
            using var board = new SKPathBuilder();
            // The corner radius shrinks by half the inset: 91 at inset 10, 73 at inset 46.
            board.AddRoundRect(new SKRoundRect(new(inset, inset, e.Width - inset, e.Height - inset), corner - inset / 2));
            return board.Detach();
        }
    }

    /// <summary>The god of wealth's machine with windows for six digits; count says how many others.</summary>
    public static void WishMachine(Easel e)
    {
        var (width, height, count) = (e.Width, e.Height, e.Row.Number("count", 6));
        e.Hide(Inv($"M{width * .16f} 34 C{width * .3f} -6 {width * .7f} -6 {width * .84f} 34 L{width - 14} 70 L14 70z"), Red, Cut.Cloud(width * .34f, 40, 34), Cut.Blossom(width / 2, 36, 22, 7), Cut.Cloud(width * .66f, 40, 34));
        Frames.Lacquer(e.Canvas, new(8, 60, width - 8, height - 34), 22, new(0x8a, 0x24, 0x24));
        Gilt.Edge(e.Canvas, new(8, 60, width - 8, height - 34), 22, 7);
        // Twenty-two lamps have 21 gaps, so the first sits at 40 and the last at width - 40, in
        // two alternating colours.
        for (var i = 0; i < 22; i++)
            e.Glow(40 + i * (width - 80) / 21, 78, 9, i % 2 == 0 ? new(0xff, 0xd8, 0x70) : new(0xff, 0x90, 0x50));
        // Windows share the width less 35 at both sides, and give up 5 on either side as a gap.
        // With width 670 and count 6 the step is 100: windows are 90 wide, the first starts at 40
        // and the last ends at 630. A count of zero draws none, as the float division does not
        // throw.
        var step = (width - 70) / count;
        for (var i = 0; i < count; i++)
        {
            var window = SKRect.Create(35 + i * step + 5, 96, step - 10, height - 170);
            // Dark at both ends and pale between, so the flat window looks like the front of a
            // round reel.
            using (var paper = Paint.Gradient(new(0, window.Top), new(0, window.Bottom), new(0x9c, 0x70, 0x48), new(0xff, 0xf0, 0xd0), new(0xff, 0xf0, 0xd0), new(0x9c, 0x70, 0x48))) e.Canvas.DrawRoundRect(window, 10, 10, paper);
            Gilt.Edge(e.Canvas, window, 12, 4);
        }

        e.Hide(Inv($"M0 {height - 44} L{width} {height - 44} L{width - 16} {height - 6} L16 {height - 6}z"), Palette.Gold, Cut.Fret(34, height - 34, width - 68, 20));
        // Shares of the width and shifts in height: the outer ingot of each pair lies 12 lower
        // than the inner one. They come last, to lie over the gold base.
        foreach (var (x, y) in new[] { (.1f, 8f), (.18f, -4f), (.9f, 8f), (.82f, -4f) })
        {
            e.Canvas.Save();
            e.Canvas.Translate(width * x - 26, height - 54 + y);
            // A 400 wide drawing at .13 is 52 wide, which is why the move before it takes off 26
            // to centre it. The ingot gets its own Values, so the machine's count does not reach
            // it.
            e.Canvas.Scale(.13f);
            Hands.Draw(new Easel(e.Canvas, e.Row with { Kind = "Ingot", Values = new Dictionary<string, string> { ["tone"] = "#f4ac30" } }, 400, 400, 5));
            e.Canvas.Restore();
        }
    }

    /// <summary>A digit on a reel.</summary>
    public static void ReelDigit(Easel e)
    {
        var tone = e.Tone(otherwise: "#b42a26");
        using var digit = Lettering.Shape(e.Row.Text("text"), e.Centre.X, e.Centre.Y, e.Height * .86f, "carved");
        // The line is centred on the outline and the fill then covers its inner half, so 2 of its
        // 4 units remain visible.
        using (var edge = Paint.Line(tone.Deep(.6f), 4)) e.Canvas.DrawPath(digit, edge);
        using var fill = Paint.Gradient(new(0, 0), new(0, e.Height), tone.Lit(.4f), tone, tone.Deep(.2f));
        e.Canvas.DrawPath(digit, fill);
    }

    /// <summary>A block of the victors' stand with its number.</summary>
    public static void Podium(Easel e)
    {
        var place = e.Row.Number("place");
        // Any place other than 1 or 2 gets the third metal.
        var metal = place switch { 1 => new SKColor(0xe0, 0xa8, 0x38), 2 => new SKColor(0xa8, 0xb4, 0xc4), _ => new SKColor(0xbc, 0x78, 0x48) };
        var (width, height) = (e.Width, e.Height);
        e.Hide(Inv($"M{width * .1f} {height * .16f} L{width * .9f} {height * .16f} L{width - 3} {height * .34f} L3 {height * .34f}z"), metal.Lit(.25f));
        // The number of holes follows the width, one for 12 units rounded down: 240 gives 20.
        e.Hide(Inv($"M3 {height * .34f} H{width - 3} V{height - 4} H3z"), metal, Cut.Row(16, height - 15, width - 16, height - 15, (int)(width / 12), 2.4f), Cut.Row(16, height * .34f + 11, width - 16, height * .34f + 11, (int)(width / 12), 2.4f));
        Marks.Letters(e, place.ToString(CultureInfo.InvariantCulture), width / 2, height * .67f, height * .38f, Palette.Light, metal.Deep(.8f), "carved");
    }

    /// <summary>A feast's table under a cloth of the row's "tone" with its "sign" on it; lanterns hang from its ends.</summary>
    public static void FeastTable(Easel e)
    {
        var (width, height, tone) = (e.Width, e.Height, e.Tone());
        foreach (var x in (ReadOnlySpan<float>)[34, width - 34])
            Nature.Lantern(e, x, 84, .62f, tone.Lit(.15f));
        e.Hide(Inv($"M74 30 H{width - 74} L{width - 62} {height - 34} Q{width * .75f} {height - 2} {width / 2} {height - 30} Q{width * .25f} {height - 2} 62 {height - 34}z"), tone,
            Signs.Shape(e.Row.Text("sign"), width * .22f, height * .42f, 44), Signs.Shape(e.Row.Text("sign"), width * .78f, height * .42f, 44));
        // The band's lower edge repeats the cloth's hem point for point, and its upper edge is the
        // same curve 10 higher. Change both shapes together.
        e.Hide(Inv($"M66 {height - 44} Q{width * .25f} {height - 12} {width / 2} {height - 40} Q{width * .75f} {height - 12} {width - 66} {height - 44} L{width - 62} {height - 34} Q{width * .75f} {height - 2} {width / 2} {height - 30} Q{width * .25f} {height - 2} 62 {height - 34}z"), Palette.Gold);
        e.Hide(Inv($"M6 12 H{width - 6} L{width - 14} 40 H14z"), Palette.Wood.Lit(.1f), Cut.Row(40, 26, width - 40, 26, 17, 3.4f));
    }

    /// <summary>Light along an edge.</summary>
    public static void Shine(Easel e, SKPath shape)
    {
        // Transform changes a path in place, so it works on a copy; the caller's path stays as it
        // was and remains the caller's to dispose. Place is applied by hand because the path is
        // drawn straight on the canvas.
        using var placed = new SKPath(shape);
        placed.Transform(e.Place);
        using (var glow = Paint.Line(new(0xff, 0xc8, 0x50, 190), 26))
        {
            glow.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9);
            e.Canvas.DrawPath(placed, glow);
        }

        using var line = Paint.Line(new(0xff, 0xf4, 0xd0), 8);
        e.Canvas.DrawPath(placed, line);
    }

    /// <summary>
    /// Path text needs a decimal point. Under a culture with a decimal comma, 0.5 would become
    /// "0,5", which a path reads as two numbers.
    /// </summary>
    static string Inv(FormattableString text) => FormattableString.Invariant(text);
}
