/*
 * Paints one still picture from back to front: paper and night sky, moon, mountains and mist, then
 * hill, roads and buildings. GuildGrounds is the only entry; Hill, Road and Field are its steps
 * and share nothing but the easel and fixed picture coordinates. There is no depth test, so the
 * order of calls alone decides what covers what: further up the hill comes first, nearer ground
 * later.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>Where a guild is at home: five houses on a hill above the town.</summary>
static class Guild
{
    static readonly SKColor Grass = new(0x5c, 0x66, 0x4c);

    public static void GuildGrounds(Easel e)
    {
        var moon = new SKPoint(500, 300);
        Paper.Lamplight(e.Canvas, e.Area, moon, Palette.Lamp);
        // The night thins to alpha 0 at 460, exactly where the rectangle ends, so it leaves no
        // edge on the lamplit paper.
        using (var dark = Paint.Gradient(new(0, 0), new(0, 460), new SKColor(0x1a, 0x16, 0x36).WithAlpha(235), new SKColor(0x46, 0x28, 0x48).WithAlpha(150), new SKColor(0x4a, 0x2a, 0x48).WithAlpha(0))) e.Canvas.DrawRect(0, 0, e.Width, 460, dark);
        e.Glow(moon.X, moon.Y, 190, new(0xff, 0xf0, 0xc0, 150));
        // The light's centre lies 12 left and 14 above the moon's, while the circle itself stays
        // on the moon, which makes the disc look round.
        using (var disc = Paint.Glow(new(moon.X - 12, moon.Y - 14), 90, new(0xff, 0xfa, 0xe4), new(0xff, 0xec, 0xb8), new(0xff, 0xd8, 0x90))) e.Canvas.DrawCircle(moon, 54, disc);
        var ink = new SKColor(0x5a, 0x34, 0x44);
        Paper.Mountains(e.Canvas, e.Area, 470, 200, 5, ink.Faded(.4f));
        Paper.Mountains(e.Canvas, e.Area, 520, 130, 11, ink.Faded(.6f));
        foreach (var (x, y, width) in new[] { (150f, 452f, 240f), (470, 470, 280) }) Nature.Mist(e, x, y, width, new SKColor(0xff, 0xe2, 0xb0).WithAlpha(90));

        Hill(e, 490, "M-20 560 C120 486 250 470 330 474 C430 478 560 500 660 566 V1160 H-20z", new(0x9a, 0x72, 0x56), new(0x40, 0x34, 0x48));
        Road(e);
        Nature.Pine(e, 30, 580, .62f);
        Nature.Pine(e, 612, 590, .66f, true);
        Nature.Pine(e, 214, 536, .4f);
        Nature.Pine(e, 438, 536, .42f, true);

        // The hall above all of them, on its terrace.
        e.Hide("M170 588 H470 L486 612 H154z", new(0x8c, 0x80, 0x80), Cut.Row(184, 600, 456, 600, 20, 2));
        Town.House(e, 320, 590, 226, 190, 2, new(0x6a, 0x34, 0x34));
        foreach (var x in new[] { 196f, 444 }) Nature.Lantern(e, x, 520, .62f);

        Town.Pagoda(e, 112, 752, 92, 4, new(0x3c, 0x5a, 0x58));
        Field(e, 516, 750);
        Town.House(e, 128, 948, 180, 132, 1, new(0x3c, 0x5a, 0x68));
        City.Banner(e, 226, 888, "商", Palette.Green);
        City.Stall(e, 58, 962, Palette.Red);
        Town.House(e, 504, 948, 214, 150, 2);
        foreach (var (x, y) in new[] { (262f, 770f), (378, 770), (262, 930), (390, 930) }) Nature.Lantern(e, x, y, .56f);
        // Comes last, so it also darkens the feet of the lower houses; it starts from alpha 0 at
        // 930 and therefore shows no upper edge.
        using var shade = Paint.Gradient(new(0, 930), new(0, 1138), new SKColor(0x12, 0x12, 0x26).WithAlpha(0), new SKColor(0x12, 0x12, 0x26).WithAlpha(235));
        e.Canvas.DrawRect(0, 930, e.Width, 220, shade);
    }

    static void Hill(Easel e, float top, string shape, SKColor light, SKColor dark)
    {
        using var hill = Cut.Svg(shape);
        // The top only sets where the light colour begins; the outline comes from the shape alone,
        // so both must be moved together.
        using var earth = Paint.Gradient(new(0, top), new(0, 1138), light, Grass.Mix(dark, .5f), dark);
        e.Canvas.DrawPath(hill, earth);
    }

    /// <summary>From below up to the hall, with a way to each house.</summary>
    static void Road(Easel e)
    {
        // The first way is the main road, and the others start on it at about 800 and 1000. Their
        // far ends are written out by hand to meet the buildings: (128, 756) belongs to the pagoda
        // at (112, 752), (510, 760) to the field at (516, 750). Whoever moves a building must move
        // its way.
        string[] ways = ["M320 1160 C300 1010 352 900 322 800 C306 740 318 660 320 612", "M321 800 C270 792 200 790 128 756", "M322 812 C400 800 460 790 510 760", "M326 1000 C270 976 210 972 140 958", "M326 1000 C390 980 440 972 500 958"];
        // One colour goes over all ways before the next, narrower one. With the loops swapped, the
        // dark rim of a branch would cut across the main road.
        foreach (var (colour, width) in new[] { (new SKColor(0x3a, 0x22, 0x2c, 130), 46f), (new(0xa8, 0x7c, 0x5a), 36), (new(0xbe, 0x92, 0x68), 20) })
            foreach (var way in ways)
                e.Ink(way, colour, width);
    }

    /// <summary>Where they practise: a platform between flags, with a drum.</summary>
    static void Field(Easel e, float x, float y)
    {
        var f = e.At(x, y);
        foreach (var (flag, cloth) in new[] { (-84f, Palette.Red), (70f, Palette.Blue) })
        {
            // Poles and cloth come before the platform, whose front from -34 to 0 then hides the
            // poles' feet.
            f.Stroke(FormattableString.Invariant($"M{flag} 0 V-150"), Palette.Wood, 6);
            f.Hide(FormattableString.Invariant($"M{flag} -148 C{flag + 22} -156 {flag + 30} -138 {flag + 52} -146 V-104 C{flag + 30} -96 {flag + 22} -112 {flag} -104z"), cloth, Cut.Row(flag + 12, -126, flag + 40, -126, 4, 2.4f));
        }

        f.Hide("M-98 -34 H98 L116 0 H-116z", new(0x9a, 0x70, 0x50), Cut.Row(-88, -18, 88, -18, 14, 2.2f));
        f.Hide("M-116 0 H116 V16 H-116z", new(0x6a, 0x48, 0x3c));
        f.Hide("M-50 -34 L-34 -78 M-50 -34 h8 l16 -46 h-8z M42 -34 h8 l-16 -46 h-8z", Palette.Wood);
        // The drum covers the upper ends of its stand. Its radius of 40 around -84 ends at -44, 10
        // above the platform.
        f.Hide("M-40 -84 a40 40 0 1 0 80 0 a40 40 0 1 0 -80 0z", Palette.Red);
        f.Hide("M-31 -84 a31 31 0 1 0 62 0 a31 31 0 1 0 -62 0z", Palette.Bone, Cut.Blossom(0, -84, 13, 6));
    }
}
