using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>What stands around a hero on the screens where heroes are arranged and grow.</summary>
static class HeroParts
{
    /// <summary>A moon of lamplit paper for a whole figure to stand before, in a light frame of the hero's worth.</summary>
    public static void FigureFrame(Easel e)
    {
        var (calm, edge) = (QualityFrames.Calm(e.Quality), QualityFrames.Colour(e.Quality));
        var centre = new SKPoint(e.Centre.X, e.Height * .47f);
        var radius = e.Width * .45f;
        e.Glow(centre.X, centre.Y, e.Width * .5f, calm.WithAlpha(150));
        using (var paper = Paint.Glow(new(centre.X, centre.Y - radius * .15f), radius, Palette.Light.Mix(calm, .12f).WithAlpha(235), Palette.Lamp.Mix(calm, .35f).WithAlpha(205), calm.Deep(.45f).WithAlpha(150))) e.Canvas.DrawCircle(centre, radius, paper);
        e.Canvas.Save();
        using (var moon = new SKPathBuilder())
        {
            moon.AddCircle(centre.X, centre.Y, radius);
            using var path = moon.Detach();
            e.Canvas.ClipPath(path, antialias: true);
        }

        Paper.Mountains(e.Canvas, e.Area, centre.Y + radius * .66f, 90, 3 + e.Quality, new SKColor(0x50, 0x24, 0x30).WithAlpha(95));
        using (var clouds = Cut.Join(Cut.Cloud(centre.X - radius * .6f, centre.Y - radius * .42f, 34), Cut.Cloud(centre.X + radius * .62f, centre.Y - radius * .1f, 40)))
        using (var light = Paint.Fill(Palette.Light.WithAlpha(110))) e.Canvas.DrawPath(clouds, light);
        e.Canvas.Restore();
        Buttons.Ring(e.Canvas, centre, radius + 3, 6, edge.Mix(Palette.Gold, .4f));
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 8);
            e.Rivet(centre.X + cos * radius, centre.Y + sin * radius, e.Quality >= 5 ? 6 : 4.4f);
        }

        var area = e.Area;
        area.Inflate(-3, -3);
        using (var line = Paint.Line(edge.Mix(Palette.Gold, .35f).WithAlpha(170), 2)) e.Canvas.DrawRoundRect(area, 12, 12, line);
        Gilt.Corners(e.Canvas, e.Area, e.Quality >= 4 ? 62 : 46, edge.Mix(Palette.Gold, .3f));
    }

    /// <summary>A ribbon for up to eight stars, dyed by worth.</summary>
    public static void StarRibbon(Easel e) => Ribbons.Ribbon(e with { Row = e.Row.With("tone", QualityFrames.Calm(e.Quality).Deep(.42f).ToString()) });

    /// <summary>A sign that can only just be seen, to lie behind something.</summary>
    public static void FaintSign(Easel e)
    {
        using var sign = Signs.Shape(e.Row.Text("sign"), e.Centre.X, e.Centre.Y, Math.Min(e.Width, e.Height) * .96f);
        using var light = Paint.Fill(e.Tone().WithAlpha(64));
        e.Canvas.DrawPath(sign, light);
    }

    /// <summary>How often a hero has been reborn: a flame's plaque that puts on a feather with every second time.</summary>
    public static void RebirthBadge(Easel e)
    {
        var number = e.Row.Number("number");
        var small = (e with { Line = .6f }).At(28, 22, 0, 1);
        var colour = QualityFrames.Calm(Math.Clamp(number / 2 + 2, 2, 8));
        for (var feather = number / 2; feather > 0; feather--)
            foreach (var side in (ReadOnlySpan<bool>)[false, true])
                small.At(side ? -9 : 9, 4, 0, 1, side).At(0, 0, 96 - feather * 17).Hide("M0 -2 C5 -9 6 -15 0 -23 C-6 -15 -5 -9 0 -2z", colour.Lit(feather * .1f));
        small.Hide("M0 -19 C4 -11 13 -11 14 0 C15 10 8 16 0 17 C-8 16 -15 10 -14 0 C-13 -11 -4 -11 0 -19z", number == 0 ? new(0x50, 0x4c, 0x58) : colour.Deep(.3f));
        Marks.Letters(e, number == 0 ? "·" : $"+{number}", 28, 23, number > 9 ? 13 : 15, Palette.Light, colour.Deep(.85f), "plain");
    }

    /// <summary>An arrow of a running row: one of them is lit at a time.</summary>
    public static void RunningArrow(Easel e) =>
        (e with { Line = .6f }).At(e.Centre.X, e.Centre.Y, 0, e.Height / 26).Hide("M-11 -11 L2 0 L-11 11 L-4 11 L9 0 L-4 -11z", e.Row.Has("off") ? new(0x4c, 0x46, 0x54) : Palette.Gold.Lit(.3f));

    /// <summary>A place on the stage's floor, seen from a little above.</summary>
    public static void StagePlace(Easel e)
    {
        var lit = e.Row.Has("lit");
        var area = e.Area;
        area.Inflate(-8, -8);
        e.Canvas.Save();
        e.Canvas.Scale(1, e.Height / e.Width);
        var (x, radius) = (e.Width / 2, e.Width / 2);
        using (var light = lit
            ? Paint.Glow(new(x, x), radius, new(0xff, 0xe8, 0xa8, 240), new(0xff, 0xa8, 0x40, 170), new(0xff, 0x90, 0x30, 0))
            : Paint.Glow(new(x, x), radius, new(0x10, 0x0c, 0x18, 170), new(0x10, 0x0c, 0x18, 140), new(0x10, 0x0c, 0x18, 0))) e.Canvas.DrawCircle(x, x, radius, light);
        e.Canvas.Restore();
        using (var dark = Paint.Line(Palette.Outline, 6)) e.Canvas.DrawOval(area, dark);
        using (var gold = Gilt.Metal(area, lit ? Palette.Gold.Lit(.5f) : Palette.Gold.Deep(.35f), 3.4f)) e.Canvas.DrawOval(area, gold);
        area.Inflate(-11, -5);
        using var inner = Paint.Line((lit ? Palette.Light : Palette.Gold.Deep(.2f)).WithAlpha(120), 1.6f);
        inner.PathEffect = SKPathEffect.CreateDash([5, 7], 0);
        e.Canvas.DrawOval(area, inner);
    }

    /// <summary>Silk threads that lead from one place at the left to one, two or three at the right.</summary>
    public static void SilkThreads(Easel e)
    {
        var (ends, shines, only) = (e.Row.Number("ends"), e.Row.Has("shine"), e.Row.Has("only") ? e.Row.Number("only") : 0);
        for (var i = 0; i < ends; i++)
        {
            if (only > 0 && only != i + 1)
                continue;
            var y = e.Height * (i + .5f) / ends;
            var line = FormattableString.Invariant($"M4 {e.Height / 2} C{e.Width * .55f} {e.Height / 2} {e.Width * .4f} {y} {e.Width - 6} {y}");
            if (shines) e.Ink(line, new(0xff, 0xa8, 0x40, 90), 11);
            e.Ink(line, Palette.Outline, 6);
            e.Ink(line, shines ? new(0xff, 0xd8, 0x80) : new(0x9c, 0x3c, 0x34), 3);
            if (shines) e.Glow(e.Width - 8, y, 12, Palette.Light);
            else e.Rivet(e.Width - 8, y, 4.4f);
        }

        if (only == 0)
            e.Rivet(7, e.Height / 2, 5);
    }

    /// <summary>A round place that is still closed.</summary>
    public static void OrbLid(Easel e)
    {
        QualityFrames.Socket(e);
        using var lid = Cut.Blossom(e.Centre.X, e.Centre.Y, e.Width * .36f, 8);
        Hide.Draw(e.Canvas, lid, new(0x50, 0x48, 0x58), null, .6f);
        e.Canvas.Save();
        e.Canvas.Translate(e.Width * .3f, e.Height * .28f);
        Marks.Lock(e with { Width = e.Width * .4f, Height = e.Height * .4f });
        e.Canvas.Restore();
    }

    /// <summary>A small plate to write a level on.</summary>
    public static void LevelPlate(Easel e)
    {
        var colour = QualityFrames.Calm(e.Quality).Deep(.4f);
        Frames.Lacquer(e.Canvas, e.Area, e.Height * .4f, colour);
        Gilt.Edge(e.Canvas, e.Area, e.Height * .4f, 1.8f);
    }

    /// <summary>What belongs into an empty place, only just to be seen. thing: the method that draws it.</summary>
    public static void FaintThing(Easel e)
    {
        using var faint = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([.1f, .1f, .1f, 0, .24f, .1f, .1f, .1f, 0, .22f, .1f, .1f, .12f, 0, .3f, 0, 0, 0, .62f, 0]) };
        e.Canvas.SaveLayer(faint);
        Hands.Draw(e with { Row = e.Row with { Kind = e.Row.Text("thing") } });
        e.Canvas.Restore();
    }

    /// <summary>Nobody yet: a head's shadow on dark paper.</summary>
    public static void EmptyHead(Easel e)
    {
        using (var ground = Paint.Glow(e.Centre, e.Width * .7f, new(0x30, 0x30, 0x4c), new(0x18, 0x18, 0x2c))) e.Canvas.DrawRect(e.Area, ground);
        using var head = Cut.Svg("M50 18 C64 18 72 30 70 44 C69 54 64 60 60 64 C62 72 84 74 90 100 L10 100 C16 74 38 72 40 64 C36 60 31 54 30 44 C28 30 36 18 50 18z");
        using var shade = Paint.Fill(new(0x0c, 0x0c, 0x1a));
        e.Canvas.DrawPath(head, shade);
        using var rim = Paint.Line(Palette.Gold.Deep(.3f).WithAlpha(120), 1.6f);
        e.Canvas.DrawPath(head, rim);
    }
}
