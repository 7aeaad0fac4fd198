/*
 * Paints whole-picture backgrounds that later panels stand on. Each public method works on the
 * easel from back to front, light and sky first and the nearest things last, so the order of the
 * calls decides what covers what. Positions are mostly fixed numbers for a picture 640 wide, and
 * shapes often run past its sides so that their ends stay out of sight. Night and Forge lay Fibres
 * over their first gradient; Hall, Garden, Market and Forge finish with Dim, which has to come
 * last. Nothing is kept between calls, and the scatter comes from plain arithmetic, so a scene
 * repeats exactly.
 */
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
        // Multiplying by i and taking the remainder scatters the stars without a random source:
        // star 4 stands at 692 % 637 = 55 and 388, star 5 at 228 and 65. Alpha runs from 90 to 210
        // and so fits the byte.
        for (var i = 0; i < 46; i++) e.Glow(i * 173 % 637, i * 97 % 420, 1.6f + i % 3 * .7f, SKColors.White.WithAlpha((byte)(90 + i % 4 * 40)));
        e.Glow(470, 230, 190, new(0xff, 0xe8, 0xb8, 70));
        // The light's centre lies 12 left of and 14 above the disc's, which makes the moon look
        // round.
        using (var moon = Paint.Glow(new(458, 216), 90, new(0xff, 0xf8, 0xe0), new(0xf4, 0xdc, 0xa8))) e.Canvas.DrawCircle(470, 230, 54, moon);
        foreach (var (x, y, width, alpha) in new[] { (430f, 262f, 150f, 70), (150f, 190f, 190f, 36), (560f, 380f, 190f, 40), (200f, 420f, 230f, 34) }) Nature.Mist(e, x, y, width, new SKColor(0xd8, 0xd4, 0xf0).WithAlpha((byte)alpha));
        // Each nearer range has its base lower, is less high and more opaque: 620, 710, 800 with
        // alpha 130, 180, 230. A fourth would reach 280, too much for a byte.
        for (var range = 0; range < 3; range++) Paper.Mountains(e.Canvas, e.Area, 620 + range * 90, 230 - range * 40, 5 + range * 4, tone.Deep(.45f + range * .16f).WithAlpha((byte)(130 + range * 50)));
        Air.Ground(e, 760, tone.Deep(.7f).WithAlpha(0), tone.Deep(.8f).Mix(Palette.Ink, .5f));
    }

    /// <summary>A hall with lacquered columns and lattice doors, the lamp outside.</summary>
    public static void Hall(Easel e)
    {
        Paper.Lamplight(e.Canvas, e.Area, new(320, 420), e.Tone(otherwise: "#c87c48"));
        // What grows outside, as a shadow on the paper.
        Air.Between(e, .74f, new(0xd0, 0x84, 0x50), () =>
        {
            // These stand at 820 to 830, below the floor's upper edge at 812, so the floor painted
            // later hides their feet.
            Nature.Pine(e, 520, 830, 1.5f, true);
            Nature.Rock(e, 170, 826, 1.4f);
            Nature.Bamboo(e, 130, 820, 520, 3);
            Nature.Bamboo(e, 200, 820, 420, -4);
        });
        for (var column = 0; column < 4; column++)
            for (var row = 0; row < 5; row++)
            {
                // Panes are 116 wide with gaps of 12 and 8. The last column ends at 454 + 116 =
                // 570, the last row at 686 + 116 = 802, just above the floor.
                var (x, y) = (70 + column * 128f, 190 + row * 124f);
                // Frame, inner square, four short bars joining them, and a diamond round the
                // middle at 58. Invariant formatting keeps the decimal point in path data whatever
                // the machine's culture.
                e.Ink(FormattableString.Invariant($"M{x} {y} h116 v116 h-116z M{x + 22} {y + 22} h72 v72 h-72z M{x} {y + 58} h22 M{x + 94} {y + 58} h22 M{x + 58} {y} v22 M{x + 58} {y + 94} v22 M{x + 58} {y + 40} L{x + 76} {y + 58} L{x + 58} {y + 76} L{x + 40} {y + 58}z"), new SKColor(0x4a, 0x1e, 0x1c).WithAlpha(210), 6);
            }

        using (var floor = Paint.Gradient(new(0, 812), new(0, 1138), new(0x7c, 0x3c, 0x2c), new(0x3a, 0x1c, 0x26), new(0x16, 0x12, 0x22))) e.Canvas.DrawRect(0, 812, 640, 326, floor);
        // The joints are 62 apart at the wall and 170 at the lower edge, so the boards seem to run
        // away from the viewer.
        for (var i = -5; i <= 5; i++) e.Ink(FormattableString.Invariant($"M{320 + i * 62} 812 L{320 + i * 170} 1138"), new SKColor(0x20, 0x0e, 0x18).WithAlpha(120), 2.4f);
        e.Glow(320, 840, 280, new(0xff, 0xb8, 0x68, 80));
        e.Hide("M-10 160 h660 v34 h-660z", new(0x5c, 0x22, 0x1c), Cut.Fret(8, 168, 624, 18));
        foreach (var x in new[] { 30f, 610 })
        {
            e.Hide(FormattableString.Invariant($"M{x - 30} -10 h60 v850 h-60z"), new(0x96, 0x26, 0x22));
            // The column ends at 840; this base, from 800 to 846, is drawn after it and covers
            // that end.
            e.Hide(FormattableString.Invariant($"M{x - 40} 800 h80 l8 46 h-96z"), new(0x6c, 0x62, 0x64), Cut.Row(x - 28, 824, x + 28, 824, 4, 4));
            e.Hide(FormattableString.Invariant($"M{x - 34} 194 h68 v40 h-68z"), Palette.Gold, Cut.Petals(x, 214, 13, 7));
        }

        // Reaches down to 164, over the columns' upper ends and the beam's top edge at 160, so it
        // must follow both.
        e.Hide("M-10 -10 h660 v174 h-660z", new(0x3a, 0x18, 0x20), Cut.Blossom(320, 84, 44, 8), Cut.Cloud(168, 88, 52), Cut.Cloud(462, 88, 52), Cut.Blossom(52, 84, 26, 8), Cut.Blossom(588, 84, 26, 8));
        Nature.Lantern(e, 130, 226, 1.1f);
        Nature.Lantern(e, 510, 226, 1.1f);
        Dim(e, 40);
    }

    /// <summary>A garden behind a round gate.</summary>
    public static void Garden(Easel e)
    {
        using (var sky = Paint.Gradient(new(0, 200), new(0, 800), new(0x24, 0x40, 0x58), new(0x4c, 0x7c, 0x80), new(0xc8, 0xa8, 0x78), new(0x5c, 0x74, 0x60))) e.Canvas.DrawRect(e.Area, sky);
        e.Glow(356, 420, 230, new(0xff, 0xf0, 0xc8, 170));
        using (var moon = Paint.Glow(new(346, 408), 110, new(0xff, 0xfa, 0xe6), new(0xff, 0xe4, 0xa8))) e.Canvas.DrawCircle(356, 420, 74, moon);
        Paper.Mountains(e.Canvas, e.Area, 640, 150, 6, new SKColor(0x2c, 0x50, 0x58).WithAlpha(120));
        foreach (var (x, y, width) in new[] { (190f, 470f, 170f), (450f, 560f, 190f) }) Nature.Mist(e, x, y, width, SKColors.White.WithAlpha(70));
        e.Fill("M40 700 C200 676 440 676 600 700 L600 800 L40 800z", new(0x5c, 0x90, 0x98));
        e.Ink("M180 716 L260 716 M330 730 L440 730 M220 748 L300 748", SKColors.White.WithAlpha(120), 3);
        foreach (var (x, height, lean) in new[] { (146f, 400f, -5f), (196f, 470f, 2f), (470f, 440f, 6f) }) Nature.Bamboo(e, x, 772, height, lean);
        Nature.Rock(e, 150, 776, .9f, new(0x6c, 0x7c, 0x80));
        Nature.Rock(e, 470, 782, 1.05f, new(0x6c, 0x7c, 0x80));
        Town.Bridge(e, 318, 738, 230);
        // With the even-odd rule the circle inside the rectangle becomes an opening. By the
        // default winding rule it would be filled, since both outlines run the same way, and the
        // garden painted before would vanish.
        using (var wall = new SKPathBuilder { FillType = SKPathFillType.EvenOdd })
        {
            // The four numbers are left, top, right and bottom, not a width and height: the wall
            // spans 120 to 860.
            wall.AddRect(new(-10, 120, 650, 860));
            wall.AddCircle(320, 500, 262);
            using var shape = wall.Detach();
            e.Hide(shape, new(0xb4, 0x94, 0x78));
        }

        // The rim reaches from 258 to 290 and so covers the wall's cut edge at 262. Its cuts
        // follow radius 274, the middle of the band.
        using (var ring = Things.Weapons.Ring(320, 500, 290, 258)) e.Hide(ring, new(0x5c, 0x5c, 0x68), Cut.Along(Circle(320, 500, 274), 36, 4));
        Town.Roof(e, 320, 150, 760, 110, new(0x34, 0x42, 0x68));
        Air.Ground(e, 838, new(0x8c, 0x7c, 0x70), new(0x44, 0x40, 0x50), new(0x18, 0x18, 0x28));
        // Gaps between the lines grow by 18 each time (866, 889, 930, 989, 1066), which lays the
        // paving flat.
        for (var i = 0; i < 5; i++) e.Ink(FormattableString.Invariant($"M0 {866 + i * i * 9 + i * 14} L640 {866 + i * i * 9 + i * 14}"), new SKColor(0x2c, 0x28, 0x38).WithAlpha(110), 2.4f);
        Nature.Lantern(e, 40, 196, 1.1f);
        Nature.Lantern(e, 600, 196, 1.1f);
        Dim(e, 46);
    }

    /// <summary>The town by night, out of focus.</summary>
    public static void Market(Easel e)
    {
        // What is out of focus ends half clear, and behind a screen that isn't opaque everything is drawn on.
        e.Canvas.Clear(new(0x42, 0x32, 0x3e));
        using (var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(5, 5) })
        {
            // The layer gathers the whole town and is blurred once, at Restore. Restore also
            // undoes the shift below, so Dim must come after it.
            e.Canvas.SaveLayer(soft);
            // The town is drawn 800 wide and moved by half of the extra 160, so the blurred outer
            // edges fall outside the picture.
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
        // the furnace, of bricks
        e.Hide("M96 860 C96 620 160 440 320 440 C480 440 544 620 544 860z", new(0x6c, 0x40, 0x3c));
        for (var row = 0; row < 12; row++)
            for (var brick = 0; brick < 9; brick++)
            {
                // Odd rows shift by 26, half of the 52 from brick to brick, for a proper bond.
                var (x, y) = (98 + brick * 52f + row % 2 * 26, 828 - row * 33f);
                // Keeps a brick if the middle of its upper edge lies in an ellipse round (320,
                // 860), slightly shrunk so that bricks stay off the furnace's outline. In row 11,
                // y is 465 and the height alone gives .91, so just bricks 3 and 4 pass.
                var inside = MathF.Pow((x + 23 - 320) / 218, 2) + MathF.Pow((y - 860) / 414, 2) < .94f;
                if (inside) e.Ink(FormattableString.Invariant($"M{x} {y} h46 v27 h-46z"), new SKColor(0x34, 0x18, 0x1c).WithAlpha(170), 3);
            }

        e.Hide("M176 862 C176 700 226 580 320 580 C414 580 464 700 464 862z", new(0x3c, 0x1c, 0x20));
        // Four flames, each smaller and paler than the one beneath, so their order matters. They
        // end at 862, where the ground drawn from 856 covers their feet.
        e.Fill("M196 862 C196 716 240 602 320 602 C400 602 444 716 444 862z", new(0xb8, 0x38, 0x18));
        e.Fill("M206 862 C200 790 236 770 240 710 C262 734 270 754 274 774 C284 724 300 694 318 640 C340 700 352 730 364 776 C372 750 384 730 400 712 C404 772 440 792 434 862z", new(0xff, 0x90, 0x30));
        e.Fill("M240 862 C240 812 268 800 272 768 C290 784 294 796 298 808 C306 774 314 750 320 716 C330 754 338 780 344 808 C350 792 358 782 368 770 C374 802 400 814 400 862z", new(0xff, 0xd8, 0x68));
        e.Fill("M280 862 C284 832 304 826 320 786 C336 826 356 832 360 862z", new(0xff, 0xf8, 0xd8));
        Air.Ground(e, 856, new(0x4c, 0x28, 0x28), new(0x14, 0x0e, 0x18));
        e.Glow(320, 880, 260, new(0xff, 0x90, 0x40, 110));

        // the anvil with a blade on it
        e.Hide("M196 936 C170 936 150 926 140 910 L500 910 L500 936 L424 940 C404 956 402 976 420 1000 L440 1034 L200 1034 L220 1000 C238 976 236 956 216 940z", new(0x4c, 0x50, 0x60), Cut.Row(232, 1018, 408, 1018, 7, 5));
        e.Hide("M214 888 L470 892 L500 902 L470 910 L214 908z", new(0xff, 0xa0, 0x48));
        e.Glow(380, 898, 110, new(0xff, 0xd0, 0x80, 120));
        // Sparks swing wider as they climb, from 40 to 274 off the middle, and fade from alpha 230
        // to 35. Beyond 47 sparks the alpha would turn negative and no longer fit the byte.
        for (var i = 0; i < 40; i++) e.Glow(320 + MathF.Sin(i * 2.4f) * (40 + i * 6), 640 - i * 14, 2 + i % 4, new SKColor(0xff, 0xb0, 0x50).WithAlpha((byte)(230 - i * 5)));
        Dim(e, 40);
    }

    static void Fibres(Easel e)
    {
        // The low frequency across and the high one down stretch the noise into level streaks, and
        // the fixed seed keeps them the same. Soft light works on what is already there, so a
        // background must come first.
        using var fibres = new SKPaint { Shader = SKShader.CreatePerlinNoiseFractalNoise(.012f, .35f, 3, 7), BlendMode = SKBlendMode.SoftLight, Color = SKColors.White.WithAlpha(60) };
        e.Canvas.DrawRect(e.Area, fibres);
    }

    static SKPath Circle(float x, float y, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddCircle(x, y, radius);
        return path.Detach();
    }

    /// <summary>
    /// The amount is an alpha from 0 to 255: 40 covers about 16 percent, Market's 120 about 47.
    /// </summary>
    static void Dim(Easel e, byte amount)
    {
        using var dark = Paint.Fill(new SKColor(0x0c, 0x0c, 0x1c).WithAlpha(amount));
        e.Canvas.DrawRect(e.Area, dark);
    }
}
