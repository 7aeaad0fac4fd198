/*
 * Paints a town street at dusk on an 800 wide picture, as layers that can each be drawn alone.
 * CityWhole shows the order they need: CitySky, CityFar, CityStreet, the strollers, then CityNear,
 * since each paints over what lies behind it. CityFar and CityStreet move the canvas up by Lift
 * and restore it afterwards, so their coordinates are 74 larger than where things appear; the sky
 * and the near boughs are not moved. Bird also serves Grounds.CloudSea.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>
/// The town at dusk, 800 wide, in layers that can drift apart: the sky, far towers, the street, what hangs near the eye.
/// </summary>
static class City
{
    // The lower third of the screen belongs to the buttons.
    const float Lift = 74;

    static readonly SKColor Dusk = new(0xe0, 0x98, 0x5c);

    /// <summary>Lamplit sky with the moon, mountains and mist.</summary>
    public static void CitySky(Easel e)
    {
        var moon = new SKPoint(430, 350);
        Paper.Lamplight(e.Canvas, e.Area, moon, Palette.Lamp);
        // The last two stops share one colour and differ only in alpha, so the dark fades out at
        // 330 without a seam.
        using (var dark = Paint.Gradient(new(0, 0), new(0, 330), new SKColor(0x1c, 0x18, 0x38).WithAlpha(215), new SKColor(0x4a, 0x2a, 0x48).WithAlpha(120), new SKColor(0x4a, 0x2a, 0x48).WithAlpha(0))) e.Canvas.DrawRect(0, 0, e.Width, 330, dark);
        e.Glow(moon.X, moon.Y, 250, new(0xff, 0xf0, 0xc0, 170));
        using (var disc = Paint.Glow(new(moon.X - 20, moon.Y - 24), 150, new(0xff, 0xfa, 0xe4), new(0xff, 0xec, 0xb8), new(0xff, 0xd8, 0x90))) e.Canvas.DrawCircle(moon, 92, disc);
        foreach (var (x, y, width, alpha) in new[] { (330f, 372f, 190f, 90), (560f, 318f, 170f, 80), (150f, 250f, 210f, 60), (690f, 210f, 190f, 50), (470f, 424f, 260f, 90) })
            Nature.Mist(e, x, y, width, new SKColor(0xff, 0xe2, 0xb0).WithAlpha((byte)alpha));
        var ink = new SKColor(0x5a, 0x34, 0x44);
        Paper.Mountains(e.Canvas, e.Area, 560, 250, 3, ink.Faded(.34f));
        Paper.Mountains(e.Canvas, e.Area, 610, 190, 8, ink.Faded(.5f));
        Paper.Mountains(e.Canvas, e.Area, 660, 130, 13, ink.Faded(.62f));
        Air.Ground(e, 640, Dusk.WithAlpha(0), Dusk.Deep(.1f).WithAlpha(200), Dusk.Deep(.5f), new(0x2a, 0x1c, 0x34));
        // One remainder sets both height and alpha, so stars grow fainter towards the horizon: i =
        // 0 gives y 6 and alpha 190, i = 3 gives y 189 and alpha 7. Alpha stays within 1 to 190
        // and fits a byte.
        for (var i = 0; i < 34; i++) e.Glow(i * 223 % 797, i * 61 % 190 + 6, 2 + i % 3, SKColors.White.WithAlpha((byte)(190 - i * 61 % 190)));
        for (var i = 0; i < 9; i++) Bird(e, 180 + i % 3 * 26 + i * 9, 300 - i * 7 + i % 2 * 10, 7);
    }

    /// <summary>Towers and roofs beyond the wall.</summary>
    public static void CityFar(Easel picture)
    {
        var e = picture with { Line = .55f };
        // SaveLayer collects the towers on a surface of their own until Restore, so the FadeFoot
        // at the end works on them and not on the sky already painted.
        e.Canvas.SaveLayer();
        e.Canvas.Translate(0, -Lift);
        Air.Between(e, .52f, Dusk, () =>
        {
            Town.Pagoda(e, 150, 700, 92, 7);
            Town.House(e, 300, 700, 110, 96, 2);
            Town.Pagoda(e, 655, 700, 66, 5);
            Town.House(e, 540, 700, 120, 84, 2);
            Town.House(e, 745, 704, 100, 80);
            Town.House(e, 40, 704, 110, 86);
        });
        Air.Between(e, .34f, Dusk, () =>
        {
            Town.House(e, 226, 740, 120, 78);
            Town.House(e, 430, 742, 150, 92, 2);
            Town.House(e, 614, 744, 120, 74);
            Town.CityWall(e, -10, 810, 780, 46);
            foreach (var x in new[] { 90f, 352, 506, 720 }) Nature.Pine(e, x, 744, .34f, x > 400);
        });
        Air.FadeFoot(e, 742, 786);
        e.Canvas.Restore();
    }

    /// <summary>The street between its houses, with the gate and the bridge.</summary>
    public static void CityStreet(Easel picture)
    {
        var e = picture with { Line = .9f };
        e.Canvas.Save();
        e.Canvas.Translate(0, -Lift);
        using (var road = Cut.Svg("M0 838 C150 800 280 792 400 792 C520 792 650 800 800 838 L800 1300 L0 1300z"))
        {
            using var stone = Paint.Gradient(new(0, 790), new(0, 1150), new(0xb8, 0x74, 0x4c), new(0x7a, 0x46, 0x40), new(0x34, 0x22, 0x3a), new(0x1a, 0x16, 0x2c));
            e.Canvas.DrawPath(road, stone);
        }

        // paving, lit by the lamps
        for (var row = 0; row < 9; row++)
        {
            // The squared term widens the gaps towards the viewer: the first rows lie at 806,
            // 818.2 and 836.8, the last at 1082.8.
            var y = 806 + row * row * 3.2f + row * 9;
            // Path text needs a point as its decimal sign. Invariant keeps it so in cultures that
            // write a comma.
            e.Ink(FormattableString.Invariant($"M{-20} {y + 26} C250 {y - 6} 550 {y - 6} 820 {y + 26}"), new SKColor(0x3a, 0x1e, 0x28).WithAlpha(95), 1.4f + row * .2f);
        }

        // Fifteen joints fan out from the middle, 26 apart at the top and 112 apart at the bottom.
        for (var i = -7; i <= 7; i++) e.Ink(FormattableString.Invariant($"M{400 + i * 26} 796 L{400 + i * 112} 1210"), new SKColor(0x3a, 0x1e, 0x28).WithAlpha(70), 1.6f);
        e.Glow(400, 850, 260, new(0xff, 0xc0, 0x70, 120));

        Nature.Garland(e, new(-12, 470), new(340, 586), 5, .8f);
        Nature.Garland(e, new(460, 586), new(812, 470), 5, .8f);
        // The gate and houses go from far to near, with feet at 838, then 866 and 868, then 922
        // and 926, so that nearer fronts cover farther ones.
        Town.Gate(e, 400, 838, 300, "万家灯火");
        Town.House(e, 178, 866, 170, 168, 2);
        Town.House(e, 626, 868, 178, 172, 2, new(0x3c, 0x5a, 0x58));
        Town.House(e, 38, 922, 200, 214, 2, new(0x58, 0x38, 0x4c));
        Town.House(e, 770, 926, 200, 206, 2);
        Banner(e, 250, 778, "茶", new(0x2f, 0x7a, 0x5a));
        Banner(e, 540, 776, "酒", new(0xb8, 0x2e, 0x2a));
        foreach (var (x, y, size) in new[] { (120f, 800f, .7f), (236f, 806f, .62f), (566f, 806f, .62f), (690f, 800f, .7f) }) Nature.Lantern(e, x, y, size);
        Stall(e, 268, 900, new(0xc8, 0x38, 0x2e));
        Stall(e, 536, 904, new(0x2c, 0x6f, 0xa6));
        // The shade comes last to darken houses and stalls as well as the road. It is still in
        // moved coordinates, so 940 appears at 866.
        using var shade = Paint.Gradient(new(0, 940), new(0, 1170), new SKColor(0x12, 0x12, 0x26).WithAlpha(0), new SKColor(0x12, 0x12, 0x26).WithAlpha(225));
        e.Canvas.DrawRect(0, 940, 800, 360, shade);
        e.Canvas.Restore();
    }

    /// <summary>Boughs and lanterns close to the eye.</summary>
    public static void CityNear(Easel e)
    {
        // Both plants are anchored outside the 800 wide picture, at -24 and 822, and reach in from
        // the sides.
        Nature.Willow(e, -24, 236, 1.15f);
        Nature.Plum(e, 822, 330, 1.1f, true);
    }

    /// <summary>All layers in one, for places where nothing drifts.</summary>
    public static void CityWhole(Easel e)
    {
        CitySky(e);
        CityFar(e);
        CityStreet(e);
        // CityStreet has restored the canvas by now, so Lift is taken off by hand. Without that
        // the figures would stand 74 too low on the street.
        foreach (var (x, y, size, coat) in new[] { (352f, 872f, .46f, 0), (378f, 876f, .42f, 1), (448f, 866f, .42f, 2), (320f, 934f, .6f, 3), (484f, 940f, .62f, 0), (430f, 900f, .5f, 1) })
            Stroller(e with { Line = .9f }, x, y - Lift, size, coat, coat % 2 == 1);
        CityNear(e);
    }

    /// <summary>
    /// The wings meet at x, y, and size is the reach of one wing. Size 7 spans 14, with the tips
    /// 2.1 above the middle.
    /// </summary>
    public static void Bird(Easel e, float x, float y, float size) =>
        e.Ink(FormattableString.Invariant($"M{x - size} {y - size * .3f} Q{x - size * .4f} {y - size * .5f} {x} {y} Q{x + size * .4f} {y - size * .5f} {x + size} {y - size * .3f}"), new SKColor(0x3a, 0x20, 0x30).WithAlpha(190), 1.8f);

    internal static void Banner(Easel e, float x, float y, string text, SKColor colour)
    {
        e.Ink(FormattableString.Invariant($"M{x - 20} {y} L{x + 20} {y}"), Palette.Wood.Deep(.2f), 4);
        e.Hide(FormattableString.Invariant($"M{x - 14} {y + 2} h28 v46 l-14 8 l-14 -8z"), colour);
        // The cloth's straight sides run from y + 2 to y + 48, so y + 25 is their middle.
        using var letter = Lettering.Shape(text, x, y + 25, 20, "brush");
        using var light = Paint.Fill(Palette.PaleGold);
        e.Canvas.DrawPath(letter, light);
    }

    /// <summary>
    /// The point x, y is the middle of the stall's foot. The awning is painted last, so it covers
    /// the tops of the posts.
    /// </summary>
    internal static void Stall(Easel e, float x, float y, SKColor cloth)
    {
        var s = e.At(x, y, 0, .8f);
        s.Hide("M-40 -52 h5 v52 h-5z M35 -52 h5 v52 h-5z", Palette.Wood);
        s.Hide("M-46 -26 L46 -26 L42 0 L-42 0z", Palette.Wood.Lit(.1f), Cut.Row(-34, -12, 34, -12, 7, 2));
        // Ball gets its centre already mapped through s.Place, so the stall's position and scale
        // are applied here: steps of 15 become 12. The stall is not turned, so one mapped height
        // serves the whole row.
        for (var i = 0; i < 5; i++) Things.Stones.Ball(s.At(0, 0) with { Line = .4f }, s.Place.MapPoint(-30 + i * 15, -31).X, s.Place.MapPoint(0, -31).Y, 4.6f, i % 2 == 0 ? new(0xf0, 0x8a, 0x30) : new(0x8a, 0xc0, 0x4c));
        s.Hide("M-52 -52 C-40 -70 40 -70 52 -52 L48 -42 L36 -50 L24 -42 L12 -50 L0 -42 L-12 -50 L-24 -42 L-36 -50 L-48 -42z", cloth);
    }

    // People of the street: small flat figures, seen from the side.
    static void Stroller(Easel e, float x, float y, float size, int coat, bool isMirrored)
    {
        // The coat must be 0 to 3, an index into these four colours; 0 also adds the hat at the
        // end.
        SKColor[] coats = [new(0x2c, 0x4f, 0x86), new(0xb8, 0x40, 0x30), new(0x2f, 0x7a, 0x5a), new(0x7a, 0x4f, 0xa0)];
        // The feet are at local 0 and the hat's tip at -90, so a size of .46 makes a figure about
        // 41 high.
        var p = (e with { Line = .5f }).At(x, y, 0, size, isMirrored);
        p.Hide("M-9 -60 C-18 -40 -20 -18 -22 0 L20 0 C20 -18 16 -42 9 -60z", coats[coat], Cut.Row(-14, -6, 14, -6, 5, 2));
        p.Hide("M6 -56 C16 -48 24 -40 30 -34 L26 -26 C16 -30 8 -36 2 -42z", coats[coat].Lit(.1f));
        p.Hide("M-7 -60 C-10 -74 0 -82 8 -77 C12 -73 13 -68 12 -64 C10 -58 2 -56 -7 -60z", Palette.Skin);
        p.Hide("M-11 -66 C-14 -82 2 -90 11 -79 C4 -78 -2 -74 -2 -64z", Palette.Dark);
        if (coat == 0) p.Hide("M-20 -74 L2 -90 L24 -74z", new(0xc8, 0xa0, 0x5c));
    }
}
