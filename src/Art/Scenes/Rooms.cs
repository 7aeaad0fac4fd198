using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>Calm grounds for the screens of features: what matters there stands on panels before them.</summary>
static class Rooms
{
    /// <summary>Night over the mountains.</summary>
    public static void Night(Easel e)
    {
        var tone = e.Tone(otherwise: "#2a3560");
        using (var sky = Paint.Gradient(new(0, 0), new(0, e.Height), tone.Deep(.5f), tone, tone.Mix(new(0x8c, 0x54, 0x5c), .4f), tone.Deep(.55f))) e.Canvas.DrawRect(e.Area, sky);
        Fibres(e);
        for (var i = 0; i < 46; i++) e.Glow(i * 173 % 637, i * 97 % 420, 1.6f + i % 3 * .7f, SKColors.White.WithAlpha((byte)(90 + i % 4 * 40)));
        e.Glow(470, 230, 190, new(0xff, 0xe8, 0xb8, 70));
        using (var moon = Paint.Glow(new(458, 216), 90, new(0xff, 0xf8, 0xe0), new(0xf4, 0xdc, 0xa8))) e.Canvas.DrawCircle(470, 230, 54, moon);
        foreach (var (x, y, width, alpha) in new[] { (430f, 262f, 150f, 70), (150f, 190f, 190f, 36), (560f, 380f, 190f, 40), (200f, 420f, 230f, 34) }) Nature.Mist(e, x, y, width, new SKColor(0xd8, 0xd4, 0xf0).WithAlpha((byte)alpha));
        for (var range = 0; range < 3; range++) Paper.Mountains(e.Canvas, e.Area, 620 + range * 90, 230 - range * 40, 5 + range * 4, tone.Deep(.45f + range * .16f).WithAlpha((byte)(130 + range * 50)));
        Air.Ground(e, 760, tone.Deep(.7f).WithAlpha(0), tone.Deep(.8f).Mix(Palette.Ink, .5f));
    }

    /// <summary>A hall with lacquered columns and lattice doors, the lamp outside.</summary>
    public static void Hall(Easel e)
    {
        Paper.Lamplight(e.Canvas, e.Area, new(320, 420), e.Tone(otherwise: "#c87c48"));
        for (var column = 0; column < 4; column++)
            for (var row = 0; row < 5; row++)
            {
                var (x, y) = (70 + column * 128f, 190 + row * 124f);
                e.Ink(FormattableString.Invariant($"M{x} {y} h116 v116 h-116z M{x + 22} {y + 22} h72 v72 h-72z M{x} {y + 58} h22 M{x + 94} {y + 58} h22 M{x + 58} {y} v22 M{x + 58} {y + 94} v22 M{x + 58} {y + 40} L{x + 76} {y + 58} L{x + 58} {y + 76} L{x + 40} {y + 58}z"), new SKColor(0x4a, 0x1e, 0x1c).WithAlpha(210), 6);
            }

        using (var floor = Paint.Gradient(new(0, 812), new(0, 1138), new(0x7c, 0x3c, 0x2c), new(0x3a, 0x1c, 0x26), new(0x16, 0x12, 0x22))) e.Canvas.DrawRect(0, 812, 640, 326, floor);
        for (var i = -5; i <= 5; i++) e.Ink(FormattableString.Invariant($"M{320 + i * 62} 812 L{320 + i * 170} 1138"), new SKColor(0x20, 0x0e, 0x18).WithAlpha(120), 2.4f);
        e.Glow(320, 840, 280, new(0xff, 0xb8, 0x68, 80));
        e.Hide("M-10 160 h660 v34 h-660z", new(0x5c, 0x22, 0x1c), Cut.Fret(8, 168, 624, 18));
        foreach (var x in new[] { 30f, 610 })
        {
            e.Hide(FormattableString.Invariant($"M{x - 30} -10 h60 v850 h-60z"), new(0x96, 0x26, 0x22));
            e.Hide(FormattableString.Invariant($"M{x - 40} 800 h80 l8 46 h-96z"), new(0x6c, 0x62, 0x64), Cut.Row(x - 28, 824, x + 28, 824, 4, 4));
            e.Hide(FormattableString.Invariant($"M{x - 34} 194 h68 v40 h-68z"), Palette.Gold, Cut.Petals(x, 214, 13, 7));
        }

        e.Hide("M-10 -10 h660 v174 h-660z", new(0x3a, 0x18, 0x20), Cut.Cloud(140, 92, 80), Cut.Cloud(320, 84, 90), Cut.Cloud(500, 92, 80));
        Nature.Lantern(e, 130, 226, 1.1f);
        Nature.Lantern(e, 510, 226, 1.1f);
        Dim(e, 40);
    }

    /// <summary>A garden behind a round gate.</summary>
    public static void Garden(Easel e)
    {
        Night(e with { Row = e.Row.With("tone", "#2c5054") });
        foreach (var (x, height, lean) in new[] { (250f, 420f, -4f), (300f, 480f, 2f), (392f, 450f, 5f), (430f, 380f, -2f) }) Nature.Bamboo(e, x, 770, height, lean);
        Nature.Rock(e, 240, 780, .9f);
        Nature.Rock(e, 420, 784, .7f);
        using (var wall = new SKPathBuilder { FillType = SKPathFillType.EvenOdd })
        {
            wall.AddRect(new(-10, -10, 650, 860));
            wall.AddCircle(320, 500, 262);
            using var shape = wall.Detach();
            e.Hide(shape, new(0x46, 0x50, 0x5e));
        }

        using (var ring = Things.Weapons.Ring(320, 500, 286, 260)) e.Hide(ring, new(0x8c, 0x80, 0x78));
        Air.Ground(e, 838, new(0x3c, 0x46, 0x50), new(0x1e, 0x24, 0x30), new(0x10, 0x12, 0x1c));
        Nature.Plum(e, 660, 170, 1f, true);
        Dim(e, 30);
    }

    /// <summary>The town by night, out of focus.</summary>
    public static void Market(Easel e)
    {
        using (var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(5, 5) })
        {
            e.Canvas.SaveLayer(soft);
            e.Canvas.Translate(-80, 0);
            City.CityWhole(e with { Width = 800 });
            e.Canvas.Restore();
        }

        Dim(e, 120);
    }

    /// <summary>A smithy: embers in the dark.</summary>
    public static void Forge(Easel e)
    {
        using (var dark = Paint.Gradient(new(0, 0), new(0, e.Height), new(0x1c, 0x14, 0x20), new(0x4a, 0x20, 0x20), new(0x1a, 0x10, 0x1a))) e.Canvas.DrawRect(e.Area, dark);
        Fibres(e);
        e.Glow(320, 620, 420, new(0xff, 0x70, 0x28, 150));
        e.Glow(320, 660, 200, new(0xff, 0xc8, 0x60, 170));
        e.Hide("M110 860 C110 640 170 480 320 480 C470 480 530 640 530 860z", new(0x50, 0x34, 0x38), Cut.Scales(new(120, 500, 520, 700), 46));
        e.Fill("M200 860 C200 730 240 640 320 640 C400 640 440 730 440 860z", new(0xff, 0x98, 0x38));
        e.Fill("M240 860 C250 780 290 760 310 690 C330 760 390 780 400 860z", new(0xff, 0xe0, 0x90));
        Air.Ground(e, 856, new(0x3a, 0x20, 0x24), new(0x14, 0x0e, 0x18));
        for (var i = 0; i < 40; i++) e.Glow(320 + MathF.Sin(i * 2.4f) * (40 + i * 6), 640 - i * 14, 2 + i % 4, new SKColor(0xff, 0xb0, 0x50).WithAlpha((byte)(230 - i * 5)));
        Dim(e, 40);
    }

    /// <summary>One of three layers of a sky that moves sideways without end; depth 1 is farthest.</summary>
    public static void DriftingSky(Easel e)
    {
        var tone = e.Tone(otherwise: "#2a3560");
        var depth = e.Row.Number("depth");
        if (depth == 1)
        {
            using var sky = Paint.Gradient(new(0, 0), new(0, e.Height), tone.Deep(.5f), tone, tone.Lit(.2f).Mix(new(0xc8, 0x78, 0x60), .4f));
            e.Canvas.DrawRect(e.Area, sky);
            for (var i = 0; i < 90; i++) e.Glow(i * 271 % 1240 + 20, i * 149 % 900 + 10, 2 + i % 3, SKColors.White.WithAlpha((byte)(80 + i % 5 * 32)));
            return;
        }

        var count = depth == 2 ? 7 : 5;
        for (var i = 0; i < count; i++)
        {
            var (x, y, width) = (i * 1280f / count + i % 2 * 60, 240 + i * 331 % 800, (depth == 2 ? 260f : 420f) + i % 3 * 60);
            // What leaves on one side comes in on the other.
            foreach (var shift in new[] { -1280, 0, 1280 }) Nature.Mist(e, x + shift, y, width, tone.Lit(.8f).WithAlpha((byte)(depth == 2 ? 46 : 66)));
        }
    }

    static void Fibres(Easel e)
    {
        using var fibres = new SKPaint { Shader = SKShader.CreatePerlinNoiseFractalNoise(.012f, .35f, 3, 7), BlendMode = SKBlendMode.SoftLight, Color = SKColors.White.WithAlpha(60) };
        e.Canvas.DrawRect(e.Area, fibres);
    }

    static void Dim(Easel e, byte amount)
    {
        using var dark = Paint.Fill(new SKColor(0x0c, 0x0c, 0x1c).WithAlpha(amount));
        e.Canvas.DrawRect(e.Area, dark);
    }
}
