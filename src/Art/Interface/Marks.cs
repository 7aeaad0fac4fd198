/*
 * Draws small marks and lettering, sized from the easel so that they hold at different scales.
 * Shapes are mostly laid out on a small grid and scaled up, or measured as shares of Width and
 * Height. Writing takes one of two ways: Letters gives a plain fill with one dark edge, CutLetters
 * a shaded fill inside dark and gold lines. Marks also build on one another: Logo calls Stamp on a
 * moved canvas, and Star uses StarShape twice. Those that move the canvas restore it before they
 * return.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>The small marks that lie on cells and buttons: dots, stars, locks, stamps.</summary>
static class Marks
{
    /// <summary>The red dot: something waits here.</summary>
    public static void RedDot(Easel e)
    {
        // The 2 units kept free hold the ring and the shadow, which sits 1.5 lower.
        var radius = Math.Min(e.Width, e.Height) / 2 - 2;
        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(150), 1.5f)) e.Canvas.DrawCircle(e.Centre.X, e.Centre.Y + 1.5f, radius, shade);
        // The bright spot lies half a radius from the middle, up and to the left (.3 and .4 give
        // .5). The far edge of the dot is therefore 1.5 radii away, just where the gradient ends.
        using (var fill = Paint.Glow(new(e.Centre.X - radius * .3f, e.Centre.Y - radius * .4f), radius * 1.5f, new(0xff, 0x8a, 0x6a), new(0xf0, 0x2c, 0x1c), new(0x9a, 0x10, 0x10))) e.Canvas.DrawCircle(e.Centre, radius, fill);
        Buttons.Ring(e.Canvas, e.Centre, radius + .5f, Math.Max(1.6f, radius * .16f), Palette.PaleGold);
    }

    /// <summary>A five-pointed star of gold hide; off="true": its empty place.</summary>
    public static void Star(Easel e)
    {
        // A star reaches a full radius up but only about .81 of it down, so it is set slightly
        // below the middle.
        using var star = StarShape(e.Centre.X, e.Centre.Y + e.Height * .02f, Math.Min(e.Width, e.Height) * .48f);
        // The empty place is a flat fill and a line, and returns before the hide and the shine are
        // drawn.
        if (e.Row.Has("off"))
        {
            using var hollow = Paint.Fill(Palette.Ink.WithAlpha(190));
            using var edge = Paint.Line(Palette.Gold.Deep(.35f), Math.Max(1, e.Width * .04f));
            e.Canvas.DrawPath(star, hollow);
            e.Canvas.DrawPath(star, edge);
            return;
        }

        var colour = e.Tone(otherwise: "#ffc83a");
        Hide.Draw(e.Canvas, star, colour, null, e.Width / 62);
        using var light = StarShape(e.Centre.X - e.Width * .02f, e.Centre.Y, Math.Min(e.Width, e.Height) * .2f);
        using var shine = Paint.Fill(colour.Shade(.75f).WithAlpha(200));
        e.Canvas.DrawPath(light, shine);
    }

    /// <summary>A padlock. One that is to bear a number has no keyhole.</summary>
    public static void Lock(Easel e)
    {
        var open = e.Row.Has("open");
        // The lock is drawn on a grid of 48 from the upper left corner and scaled by the shorter
        // side: a side of 96 doubles it. It is not centred in an oblong easel.
        var small = (e with { Line = Math.Min(e.Width, e.Height) / 60 }).At(0, 0, 0, Math.Min(e.Width, e.Height) / 48);
        // The shackle goes before the body, which hides the ends of its legs: they stop at 24 and
        // the body begins at 18. When open, the right end stops at 13, clear of the body.
        small.Stroke(open ? "M14 22 L14 15 C14 3 34 2 35 13" : "M14 24 L14 16 C14 2 34 2 34 16 L34 24", Palette.Silver, 5);
        ReadOnlySpan<SKPath> keyhole = e.Row.Has("numbered") ? [] : [Cut.Svg("M24 25 C29 25 29 31 26 32 L27.5 39 L20.5 39 L22 32 C19 31 19 25 24 25z")];
        small.Hide("M8 21 C8 19 9 18 11 18 L37 18 C39 18 40 19 40 21 L40 40 C40 43 38 45 35 45 L13 45 C10 45 8 43 8 40z", e.Tone(), keyhole);
    }

    /// <summary>A stamped seal with one or two characters.</summary>
    public static void Stamp(Easel e)
    {
        var colour = e.Tone(otherwise: "#c8281c");
        var shape = e.Row.Text("shape", "square");
        using var body = new SKPathBuilder();
        var area = e.Area;
        area.Inflate(-2.5f, -2.5f);
        // Only "round" gives an oval; any other shape gives the square with rounded corners. The
        // inner line below makes the same choice and must agree.
        if (shape == "round") body.AddOval(area);
        else body.AddRoundRect(new SKRoundRect(area, Math.Min(e.Width, e.Height) * .18f));
        using var seal = body.Detach();
        Hide.Draw(e.Canvas, seal, colour, null, .62f);
        // A rectangle is a value, so shrinking this copy leaves area alone. The thin line ends up
        // 5.1 units inside the easel.
        var inner = area;
        inner.Inflate(-2.6f, -2.6f);
        using (var line = Paint.Line(Palette.PaleGold.WithAlpha(190), 1))
            if (shape == "round") e.Canvas.DrawOval(inner, line);
            else e.Canvas.DrawRoundRect(inner, e.Height * .12f, e.Height * .12f, line);
        Letters(e, e.Row.Text("text"), e.Centre.X, e.Centre.Y, e.Row.Numbers("letter", 1, e.Height * .56f)[0], Palette.Light, colour.Deep(.7f), "brush");
    }

    /// <summary>A band across the upper left corner of a cell.</summary>
    public static void CornerBand(Easel e)
    {
        var colour = e.Tone(otherwise: "#d8402a");
        (e with { Line = .7f }).At(0, 0, 0, e.Width / 60).Hide("M2 34 L34 2 L57 2 L2 57z", colour);
        // The band was scaled through the easel, but the letters go straight on the canvas and
        // need the same scale by hand. Scaling comes before the move, so 22, 22 counts in the
        // band's grid of 60: its sum of 44 lies between the band's edges at 36 and 59. Turning
        // comes last, to tilt the text about that point.
        e.Canvas.Save();
        e.Canvas.Scale(e.Width / 60);
        e.Canvas.Translate(22, 22);
        e.Canvas.RotateDegrees(-45);
        Letters(e, e.Row.Text("text"), 0, 0, e.Row.Text("text").Length > 2 ? 13 : 17, Palette.Light, colour.Deep(.75f), "plain");
        e.Canvas.Restore();
    }

    /// <summary>A small plate with writing: ranks, kinds, levels.</summary>
    public static void Badge(Easel e)
    {
        var colour = e.Tone();
        var area = new SKRect(1.5f, 2, e.Width - 1.5f, e.Height - 3);
        using var shape = new SKPathBuilder();
        // The corner cut depends on the height alone, so wide and narrow badges have the same
        // corners. A height of 55 gives an area 50 high and a notch of 14. The width must hold two
        // notches, or the top edge would run backwards.
        var notch = area.Height * .28f;
        shape.MoveTo(area.Left + notch, area.Top);
        shape.LineTo(area.Right - notch, area.Top);
        // The control point lies .6 of a notch in from both sides, just past the middle of a
        // straight cut, so the corner bends slightly inwards. The other three corners mirror it.
        shape.QuadTo(area.Right - notch * .6f, area.Top + notch * .6f, area.Right, area.Top + notch);
        shape.LineTo(area.Right, area.Bottom - notch);
        shape.QuadTo(area.Right - notch * .6f, area.Bottom - notch * .6f, area.Right - notch, area.Bottom);
        shape.LineTo(area.Left + notch, area.Bottom);
        shape.QuadTo(area.Left + notch * .6f, area.Bottom - notch * .6f, area.Left, area.Bottom - notch);
        shape.LineTo(area.Left, area.Top + notch);
        shape.QuadTo(area.Left + notch * .6f, area.Top + notch * .6f, area.Left + notch, area.Top);
        shape.Close();
        using var plate = shape.Detach();
        Hide.Draw(e.Canvas, plate, colour, null, Math.Clamp(e.Height / 60, .45f, .9f));
        // The gold line is centred on the plate's edge, so half its width falls outside; the
        // margins of area leave room for it.
        using (var gold = Gilt.Metal(area, Palette.Gold.Lit(.2f), Math.Max(1.4f, e.Height * .045f))) e.Canvas.DrawPath(plate, gold);
        Letters(e, e.Row.Text("text"), e.Centre.X, e.Centre.Y - .5f, e.Row.Numbers("letter", 1, e.Height * .6f)[0], Palette.Light, colour.Deep(.75f), e.Row.Text("face", "plain"));
    }

    /// <summary>A place below the third: its number on a round plate of iron.</summary>
    public static void RankPlate(Easel e)
    {
        // Only the copy handed to RoundPlate has the iron tone; the number is still read from the
        // unchanged row.
        StageParts.RoundPlate(e with { Row = e.Row.With("tone", "#3a4260") });
        Letters(e, e.Row.Text("text"), e.Centre.X, e.Centre.Y, e.Height * (e.Row.Text("text").Length > 1 ? .42f : .5f), Palette.PaleGold, Palette.Outline, "carved");
    }

    /// <summary>Letters alone, cut from hide with a gold edge: victory, success, titles.</summary>
    public static void Title(Easel e)
    {
        var colour = e.Tone(otherwise: "#ffc24a");
        // The row may set the letter size; otherwise it is .74 of the height.
        using var text = Lettering.Shape(e.Row.Text("text"), e.Centre.X, e.Centre.Y, e.Row.Numbers("letter", 1, e.Height * .74f)[0], e.Row.Text("face", "brush"), e.Row.Numbers("spacing", 1)[0]);
        CutLetters(e.Canvas, text, colour, e.Height / 90);
    }

    /// <summary>The same from top to bottom.</summary>
    public static void TitleColumn(Easel e)
    {
        var letters = e.Row.Text("text");
        // The height is shared out evenly, and a letter sits in the middle of its share: three
        // letters in 300 stand at 50, 150 and 250. The text is cut char by char, so a character
        // must fit in one char. Empty text draws nothing.
        var step = e.Height / letters.Length;
        for (var i = 0; i < letters.Length; i++)
        {
            using var letter = Lettering.Shape(letters[i..(i + 1)], e.Centre.X, (i + .5f) * step, step * .84f, "brush");
            CutLetters(e.Canvas, letter, e.Tone(otherwise: "#ffc24a"), step / 100);
        }
    }

    /// <summary>The game's name over a gold cloud, with its seal.</summary>
    public static void Logo(Easel e)
    {
        using (var name = Lettering.Shape(e.Row.Text("text"), e.Width / 2, e.Height * .45f, e.Height * .82f, "brush", e.Width * .02f)) CutLetters(e.Canvas, name, new(0xff, 0xc0, 0x50), e.Height / 150);
        using (var below = Lettering.Shape(e.Row.Text("below"), e.Width / 2, e.Height * .93f, e.Height * .115f, "carved", e.Width * .022f)) CutLetters(e.Canvas, below, new(0xff, 0xd0, 0x80), e.Height / 520);
        e.Canvas.Save();
        e.Canvas.Translate(e.Width * .775f, e.Height * .56f);
        // Stamp measures from zero with its own Width and Height, so the canvas is moved and the
        // copy shrunk to the seal's size. Only "text" is replaced: a "tone", "shape" or "letter"
        // in the logo's row still reaches the seal.
        Stamp(e with { Width = e.Width * .085f, Height = e.Height * .31f, Row = e.Row.With("text", "戏") });
        e.Canvas.Restore();
    }

    /// <summary>A thick pointed arrow; down="true" points down.</summary>
    public static void Arrow(Easel e)
    {
        // The arrow is drawn around zero, so half a turn points it down without moving it. It is
        // 35 high on a grid of 40, which leaves a small margin.
        var down = e.Row.Has("down");
        (e with { Line = .7f }).At(e.Centre.X, e.Centre.Y, down ? 180 : 0, Math.Min(e.Width, e.Height) / 40)
            .Hide("M0 -18 C4 -10 10 -5 16 -1 C12 1 9 1 6 0 C6 7 7 12 9 17 C3 14 -3 14 -9 17 C-7 12 -6 7 -6 0 C-9 1 -12 1 -16 -1 C-10 -5 -4 -10 0 -18z", e.Tone());
    }

    /// <summary>A hand whose finger touches the upper left corner, in a sleeve of red silk.</summary>
    public static void PointingHand(Easel e)
    {
        // Scaled by the width alone, with the fingertip near zero, so the easel's upper left
        // corner is the spot pointed at. The sleeve is drawn first and the hand overlaps it.
        var hand = (e with { Line = 1.1f }).At(0, 0, 0, e.Width / 104);
        hand.Hide("M52 74 C62 62 76 54 88 50 L103 76 C92 82 82 90 74 102z", Palette.Red, Cut.Row(72, 88, 94, 66, 3, 3));
        hand.Hide("M4 8 C4 1 13 -1 17 5 L38 32 C44 26 50 26 54 32 C60 28 66 30 68 36 C74 35 79 39 79 45 C84 58 82 66 74 74 C66 82 54 84 44 76 L22 58 C14 52 18 42 27 45 L31 47 C22 35 10 20 4 8z", new(0xf6, 0xd9, 0xb4));
        hand.Ink("M38 32 L46 43 M54 32 L60 42 M68 36 L71 44 M31 47 L38 52", new(0x9a, 0x5a, 0x3a), 2);
    }

    /// <summary>One digit or sign of a number made of pictures.</summary>
    public static void Digit(Easel e)
    {
        var size = e.Row.Numbers("letter", 1)[0];
        // Here "drop" moves the sign down from the middle, since y grows downwards.
        using var digit = Lettering.Shape(e.Row.Text("text"), e.Centre.X, e.Centre.Y + e.Row.Number("drop"), size, "carved");
        CutLetters(e.Canvas, digit, e.Tone(), size / 130);
    }

    /// <summary>A guild's badge: a shield with its beast or plant.</summary>
    public static void GuildBadge(Easel e)
    {
        var colour = QualityFrames.Calm(e.Quality).Deep(.36f);
        var shield = (e with { Line = .7f }).At(0, 0, 0, e.Width / 48);
        // The gold shield lies under a smaller coloured one; what shows is a rim about 4 units
        // wide on the grid of 48. The sign is then placed by the easel's own measures, not by that
        // grid.
        shield.Hide("M24 1.5 C30 6 38 7 45 6 C48 24 42 38 24 46.5 C6 38 0 24 3 6 C10 7 18 6 24 1.5z", Palette.Gold);
        shield.Hide("M24 6 C29 9 35 10.5 41 10 C43 24 38 35 24 42 C10 35 5 24 7 10 C13 10.5 19 9 24 6z", colour);
        Buttons.CutSign(e, Signs.Shape(e.Row.Text("sign"), e.Centre.X, e.Centre.Y - e.Height * .02f, e.Width * .56f), colour);
    }

    /// <summary>
    /// Writes text around the point x, y, with one edge. The edge is drawn first at .15 of the size
    /// and the fill covers its inner half: at size 40 the line is 6 wide and 3 remain. Drawing goes
    /// straight to the canvas, so a caller that wants the text turned or scaled must set the canvas
    /// up first, as CornerBand does.
    /// </summary>
    public static void Letters(Easel e, string text, float x, float y, float size, SKColor colour, SKColor edge, string face)
    {
        using var shape = Lettering.Shape(text, x, y, size, face);
        using (var dark = Paint.Line(edge, size * .15f)) e.Canvas.DrawPath(shape, dark);
        using var fill = Paint.Fill(colour);
        e.Canvas.DrawPath(shape, fill);
    }

    /// <summary>Letters of lit hide in a double edge, dark and gold.</summary>
    public static void CutLetters(SKCanvas canvas, SKPath text, SKColor colour, float scale)
    {
        // The shift serves the shadow alone and is undone before the letters are drawn.
        canvas.Save();
        canvas.Translate(2 * scale, 4 * scale);
        using (var shade = Paint.Line(SKColors.Black.WithAlpha(150), 9 * scale))
        {
            shade.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2.5f * scale);
            canvas.DrawPath(text, shade);
        }

        canvas.Restore();
        // Three lines on the same outline, each narrower than the one below. Outside the letter
        // they reach 5.5, 3.5 and 1.7 times the scale, so a dark, a gold and a dark band of nearly
        // equal width show. Drawn the other way round, the widest would hide the rest.
        using (var outer = Paint.Line(Palette.Outline, 11 * scale)) canvas.DrawPath(text, outer);
        using (var gold = Gilt.Metal(text.Bounds, colour.Deep(.42f), 7 * scale)) canvas.DrawPath(text, gold);
        using (var dark = Paint.Line(colour.Deep(.8f), 3.4f * scale)) canvas.DrawPath(text, dark);
        // The gradient runs over the bounds of the letters, so they get its whole range whatever
        // the easel's height. The path stays the caller's to dispose.
        using var fill = Paint.Gradient(new(0, text.Bounds.Top), new(0, text.Bounds.Bottom), SKColors.White.Mix(colour, .12f), colour.Lit(.5f), colour, colour.Deep(.16f));
        canvas.DrawPath(text, fill);
    }

    /// <summary>
    /// Walks round twice as many corners as points, taking the full radius and the waist in turn.
    /// Five points make steps of 36 degrees; taking off a quarter turn puts the first tip at the
    /// top. The caller owns the returned path.
    /// </summary>
    public static SKPath StarShape(float x, float y, float radius, int points = 5, float waist = .46f)
    {
        using var path = new SKPathBuilder();
        for (var i = 0; i < points * 2; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / points - MathF.PI / 2);
            var reach = i % 2 == 0 ? radius : radius * waist;
            if (i == 0) path.MoveTo(x + cos * reach, y + sin * reach);
            else path.LineTo(x + cos * reach, y + sin * reach);
        }

        path.Close();
        return path.Detach();
    }
}
