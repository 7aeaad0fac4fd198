/*
 * Paints a strip of land whose left and right edges fit together, so it can be repeated sideways.
 * PassingLand looks up the place named in the easel's row, which gives both the colours and the
 * method that draws what stands there. Sky, mountains and mist come first, then that method, and
 * the road last over the feet. Things reach the picture through Strip, which repeats them across
 * the seam, while Mountains closes by its own arithmetic.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>Land that runs past a traveller; its end is its beginning again.</summary>
static class PassingLands
{
    /// <param name="Sky">From above, down to where the land begins.</param>
    /// <param name="Far">Mountains, and nearer ones.</param>
    /// <param name="Air">What lies over all that is far away.</param>
    /// <param name="Road">From its edge towards the viewer.</param>
    sealed record Light(SKColor[] Sky, SKColor Far, SKColor Near, SKColor Air, SKColor[] Road, SKColor Mist);

    /// <summary>
    /// A place needs its key, its colours and a drawing method. Most of these methods look up their
    /// own haze colour here by the same key, so renaming a key means changing the method too.
    /// </summary>
    static readonly Dictionary<string, (Light Light, Action<Easel, Strip> Draw)> places = new()
    {
        ["town"] = (new([new(0x4c, 0x3c, 0x70), new(0xc8, 0x78, 0x78), new(0xff, 0xc8, 0x90), new(0xe0, 0x98, 0x68)], new(0x7c, 0x48, 0x6c, 120), new(0x6c, 0x3c, 0x58, 170),
            new(0xe0, 0x98, 0x78), [new(0xb8, 0x84, 0x58), new(0x8c, 0x58, 0x40), new(0x5c, 0x38, 0x34)], new(0xff, 0xe8, 0xd0, 80)), Town),
        ["ferry"] = (new([new(0x34, 0x50, 0x70), new(0x70, 0xa0, 0xa8), new(0xf0, 0xd8, 0xa8), new(0x78, 0xa8, 0xa8)], new(0x48, 0x70, 0x80, 130), new(0x3c, 0x60, 0x68, 170),
            new(0xa8, 0xc0, 0xb0), [new(0xa8, 0x94, 0x60), new(0x78, 0x70, 0x48), new(0x40, 0x48, 0x3c)], new(0xff, 0xf4, 0xe0, 90)), Ferry),
        ["valley"] = (new([new(0x28, 0x44, 0x4c), new(0x50, 0x80, 0x70), new(0xc8, 0xd0, 0x90), new(0x78, 0x98, 0x68)], new(0x38, 0x60, 0x58, 150), new(0x2c, 0x4c, 0x44, 200),
            new(0x88, 0xa8, 0x88), [new(0x8c, 0x88, 0x60), new(0x60, 0x60, 0x48), new(0x38, 0x3c, 0x34)], new(0xe8, 0xff, 0xe8, 80)), Valley),
        ["lanterns"] = (new([new(0x14, 0x18, 0x3c), new(0x34, 0x2c, 0x60), new(0x78, 0x48, 0x70), new(0xa0, 0x60, 0x58)], new(0x2c, 0x28, 0x58, 170), new(0x24, 0x20, 0x48, 210),
            new(0x58, 0x40, 0x68), [new(0x60, 0x50, 0x50), new(0x40, 0x34, 0x44), new(0x24, 0x1c, 0x30)], new(0xff, 0xd8, 0xa0, 40)), Lanterns),
        ["snow"] = (new([new(0x40, 0x58, 0x84), new(0x88, 0xa8, 0xcc), new(0xe0, 0xe8, 0xf0), new(0xb8, 0xcc, 0xe0)], new(0x78, 0x90, 0xb4, 170), new(0x98, 0xac, 0xc8, 220),
            new(0xc8, 0xd8, 0xe8), [new(0xf0, 0xf4, 0xfa), new(0xc8, 0xd4, 0xe4), new(0x8c, 0x9c, 0xb8)], new(0xff, 0xff, 0xff, 110)), Snow),
    };

    public static void PassingLand(Easel e)
    {
        // A place that is not in the table throws here, before anything is painted.
        var (light, draw) = places[e.Row.Text("place")];
        var strip = new Strip(e);
        using (var sky = Paint.Gradient(new(0, 0), new(0, e.Height), light.Sky)) e.Canvas.DrawRect(e.Area, sky);
        Mountains(e, .66f, .34f, 3, light.Far);
        Mountains(e, .74f, .24f, 5, light.Near);
        for (var i = 0; i < 5; i++) strip.Again(i * e.Width / 5 + 40, 160, x => Nature.Mist(e, x, e.Height * (.16f + i % 3 * .1f), 170 + i % 2 * 50, light.Mist));
        draw(e, strip);
        // Covers the ground from .83 of the height. Things whose foot is at .86 lose their lowest
        // part behind it, so no bare foot shows.
        using (var road = Paint.Gradient(new(0, e.Height * .82f), new(0, e.Height), light.Road)) e.Canvas.DrawRect(0, e.Height * .83f, e.Width, e.Height, road);
        var stones = light.Road[^1].Deep(.2f).WithAlpha(130);
        for (var i = 0; i < 26; i++) strip.Again(i * 97 % e.Width, 20, x => e.Ink(FormattableString.Invariant($"M{x} {e.Height * (.87f + i * 31 % 10 * .011f)} h{10 + i % 4 * 5}"), stones, 3));
    }

    /// <summary>Made of whole waves, they meet at the seam.</summary>
    static void Mountains(Easel e, float foot, float tall, int waves, SKColor ink)
    {
        using var range = new SKPathBuilder();
        range.MoveTo(0, e.Height);
        // Samples at 0 and at the full width must give the same height. The last one falls on the
        // right edge only if the width is a multiple of 4.
        for (var x = 0f; x <= e.Width; x += 4)
        {
            var turn = x / e.Width * MathF.Tau;
            // The first wave repeats because waves is whole. The second runs in half waves, and
            // Abs makes these repeat as well, so both edges lie at foot - tall * .5. For .66 and
            // .34 that is .49 of the height.
            range.LineTo(x, e.Height * (foot - tall * (.5f + .3f * MathF.Sin(turn * waves) + .2f * MathF.Abs(MathF.Sin(turn * (waves + 2) * .5f)))));
        }

        range.LineTo(e.Width, e.Height);
        range.Close();
        using var shape = range.Detach();
        using var fill = Paint.Fill(ink);
        e.Canvas.DrawPath(shape, fill);
    }

    static void Town(Easel e, Strip strip)
    {
        var ground = e.Height * .82f;
        Air.Between(e, .3f, places["town"].Light.Air, () =>
        {
            // Scenes has to be written out, because the method Town in this class hides the class
            // of that name. The reach of 120 is well above half the house's width of 110 and
            // leaves room for the roof.
            strip.At(.12f, 120, x => Scenes.Town.House(e with { Line = .6f }, x, ground, 110, 92, 2));
            strip.At(.24f, 90, x => Scenes.Town.House(e with { Line = .6f }, x, ground, 90, 62));
            strip.At(.62f, 90, x => Scenes.Town.Pagoda(e with { Line = .6f }, x, ground, 48, 5));
        });
        // Drawn after the hazy houses and outside Air.Between, so the pines stand nearer. Null
        // leaves them the green of Nature.Pine.
        Pines(e, strip, null, (.02f, .5f, false), (.42f, .6f, true), (.5f, .42f, false), (.8f, .56f, false), (.92f, .44f, true));
    }

    /// <summary>Reeds stand in the river, and a house on its other side.</summary>
    static void Ferry(Easel e, Strip strip)
    {
        // The water goes down to .86 of the height and the road covers it from .83, so no gap
        // opens at the bank.
        using (var water = Paint.Gradient(new(0, e.Height * .66f), new(0, e.Height * .84f), new(0x88, 0xb8, 0xb8), new(0x40, 0x78, 0x88))) e.Canvas.DrawRect(0, e.Height * .66f, e.Width, e.Height * .2f, water);
        for (var i = 0; i < 18; i++) strip.Again(i * 131 % e.Width, 40, x => e.Ink(FormattableString.Invariant($"M{x} {e.Height * (.69f + i * 17 % 10 * .013f)} h{22 + i % 3 * 12}"), new(0xff, 0xff, 0xff, 90), 2));
        // The foot at .68 lies just below the water's upper edge at .66, far above the near bank,
        // which puts the house across the river.
        Air.Between(e, .3f, places["ferry"].Light.Air, () => strip.At(.3f, 90, x => Scenes.Town.House(e with { Line = .6f }, x, e.Height * .68f, 84, 56)));
        // Reeds are 60 to 109 high and lean by turns to either side; the road later hides their
        // feet.
        for (var i = 0; i < 46; i++)
            strip.Again(i * 157 % e.Width, 30, x => Reed(e, x, e.Height * .86f, 60 + i * 37 % 50, i % 2 == 0 ? 1 : -1));
        Pines(e, strip, null, (.72f, .56f, false));
    }

    static void Reed(Easel e, float x, float y, float height, int side)
    {
        var tip = new SKPoint(x + side * height * .16f, y - height);
        // The control point stands straight above the root, so the stalk rises upright and bends
        // only near its tip. At height 100 the tip is 16 aside.
        e.Ink(FormattableString.Invariant($"M{x} {y} Q{x} {y - height * .6f} {tip.X} {tip.Y}"), new(0x6c, 0x7c, 0x44), 3);
        e.Ink(FormattableString.Invariant($"M{tip.X} {tip.Y} q{side * 5} -8 {side * 12} -9 M{tip.X - side * 2} {tip.Y + 8} q{side * 6} -6 {side * 13} -5"), new(0xf0, 0xe4, 0xc8), 5);
    }

    static void Valley(Easel e, Strip strip)
    {
        var ground = e.Height * .86f;
        Air.Between(e, .3f, places["valley"].Light.Air, () =>
        {
            foreach (var (share, size) in new[] { (.1f, 1.5f), (.34f, 1.1f), (.66f, 1.7f), (.88f, 1.2f) })
                strip.At(share, 150, x => Nature.Rock(e with { Line = .6f }, x, ground, size));
        });
        // Order makes the depth here: hazy rocks behind, then bamboo and a pine, and small dark
        // rocks last in front.
        foreach (var (share, height, lean) in new[] { (.2f, 190f, .04f), (.24f, 160f, -.05f), (.5f, 200f, -.03f), (.54f, 170f, .06f), (.94f, 180f, .04f) })
            strip.At(share, 60, x => Nature.Bamboo(e with { Line = .7f }, x, ground, height, lean));
        Pines(e, strip, null, (.76f, .5f, true));
        foreach (var (share, size) in new[] { (.02f, .5f), (.42f, .42f), (.62f, .5f) })
            strip.At(share, 60, x => Nature.Rock(e with { Line = .7f }, x, ground, size, new(0x4c, 0x5c, 0x58)));
    }

    static void Lanterns(Easel e, Strip strip)
    {
        // Strokes of length 1 serve as stars; the remainder keeps them between .04 and .47 of the
        // height.
        for (var i = 0; i < 40; i++) strip.Again(i * 173 % e.Width, 4, x => e.Ink(FormattableString.Invariant($"M{x} {e.Height * (.04f + i * 29 % 40 * .011f)} h1"), new(0xff, 0xf0, 0xc8, 170), 2));
        Air.Between(e, .2f, places["lanterns"].Light.Air, () => strip.At(.36f, 90, x => Scenes.Town.Pagoda(e with { Line = .6f }, x, e.Height * .82f, 46, 4)));
        Pines(e, strip, new(0x24, 0x40, 0x48), (.06f, .44f, false), (.64f, .5f, true));
        foreach (var (share, height) in new[] { (.16f, 120f), (.28f, 90f), (.5f, 130f), (.76f, 100f), (.9f, 124f) })
            strip.At(share, 60, x =>
            {
                e.Ink(FormattableString.Invariant($"M{x} {e.Height * .86f} v{-height} h22"), new(0x3c, 0x28, 0x28), 5);
                // The lamp hangs at the end of the 22 long arm and 4 below it, so its own string
                // reaches up to the arm.
                Nature.Lantern(e with { Line = .7f }, x + 22, e.Height * .86f - height + 4, .62f);
            });
    }

    static void Snow(Easel e, Strip strip)
    {
        var ground = e.Height * .86f;
        Air.Between(e, .3f, places["snow"].Light.Air, () =>
        {
            strip.At(.2f, 120, x => Scenes.Town.House(e with { Line = .6f }, x, ground, 130, 110, 2, new(0xd8, 0xe4, 0xf0)));
            strip.At(.7f, 90, x => Scenes.Town.House(e with { Line = .6f }, x, ground, 80, 56, 1, new(0xd8, 0xe4, 0xf0)));
        });
        Pines(e, strip, new(0xa8, 0xc0, 0xd0), (.04f, .5f, false), (.4f, .6f, true), (.52f, .44f, false), (.86f, .56f, false));
        // Flakes come after the pines and so fall before them. They end at .82 of the height, just
        // above the road.
        for (var i = 0; i < 60; i++) strip.Again(i * 211 % e.Width, 4, x => e.Ink(FormattableString.Invariant($"M{x} {e.Height * (.03f + i * 37 % 80 * .01f)} h1"), new(0xff, 0xff, 0xff, 210), 3 + i % 3));
    }

    static void Pines(Easel e, Strip strip, SKColor? needles, params (float Share, float Size, bool Left)[] pines)
    {
        // Share is a part of the width, so the pines keep their places at any picture width; the
        // foot is fixed at .86 of the height.
        foreach (var (share, size, left) in pines)
            strip.At(share, 120, x => Nature.Pine(e with { Line = .7f }, x, e.Height * .86f, size, left, needles));
    }

    /// <summary>What reaches over one end is drawn at the other, too.</summary>
    sealed record Strip(Easel Easel)
    {
        public void At(float share, float reach, Action<float> draw) => Again(Easel.Width * share, reach, draw);

        /// <summary>
        /// The drawing is called at once, and the callers rely on that: their lambdas read the loop
        /// counter, which would have moved on if they were kept for later.
        /// </summary>
        public void Again(float x, float reach, Action<float> draw)
        {
            // Tries the drawing one width to the left, in place and one width to the right, and
            // keeps what touches the picture. At width 640, x 620 with reach 40 is drawn at 620
            // and at -20; x 300 only once. Reach counts to both sides, and too small a value would
            // lose the copy at the seam.
            foreach (var shift in new[] { -Easel.Width, 0, Easel.Width })
                if (x + shift + reach > 0 && x + shift - reach < Easel.Width) draw(x + shift);
        }
    }
}
