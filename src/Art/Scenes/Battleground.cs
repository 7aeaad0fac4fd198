/*
 * Paints the tall scroll behind a fight, one half per call. BattleScroll looks up a Land and
 * layers paper, road, mist, rings, a wide shadow, the things at the edges and a narrow shadow;
 * BattleStars paints a sky instead. Both draw the full length each time and only shift the canvas,
 * so what crosses the middle has to come out alike in both calls. That is why places and variants
 * are computed from loop indexes. The methods from Wood to Palace are the Thing of a Land and are
 * called through it.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>
/// Where fights happen: a scroll 640 wide and 2400 high that the line-ups walk up. Its middle stays quiet, for the cards stand there;
/// what there is to see stands at the edges. half="1" is the lower half, "2" the upper one.
/// </summary>
static class Battleground
{
    /// <summary>
    /// Height of both halves together; the pictures themselves show 1200 of it.
    /// </summary>
    const float Length = 2400;

    /// <summary>A kind of country: its ground, the road, what lies in shadow, and what grows or stands there.</summary>
    public readonly record struct Land(SKColor Paper, SKColor Road, SKColor Shade, Action<Easel, float, float, bool, int> Thing, int Things, bool Paved = false);

    /// <summary>
    /// The number after the method is how many things stand along the scroll, both sides together,
    /// and so sets their spacing: 20 in town gives one every 120, 34 in the forest one about every
    /// 71.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Land> Lands = new Dictionary<string, Land>
    {
        ["forest"] = new(new(0x4c, 0x70, 0x50), new(0xa4, 0x9c, 0x64), new(0x14, 0x28, 0x30), Wood, 34),
        ["snow"] = new(new(0x7c, 0x94, 0xb8), new(0xc0, 0xcc, 0xdc), new(0x24, 0x30, 0x58), Snow, 32),
        ["town"] = new(new(0x6c, 0x40, 0x3c), new(0xa8, 0x78, 0x58), new(0x28, 0x18, 0x34), Street, 20, true),
        ["ruin"] = new(new(0x5c, 0x50, 0x54), new(0x8c, 0x7c, 0x74), new(0x20, 0x18, 0x28), Ruin, 28, true),
        ["pass"] = new(new(0x70, 0x5c, 0x58), new(0xac, 0x8c, 0x70), new(0x24, 0x1e, 0x34), Cliff, 32),
        ["desert"] = new(new(0xb0, 0x78, 0x48), new(0xd8, 0xa8, 0x6c), new(0x54, 0x24, 0x28), Dune, 24),
        ["river"] = new(new(0x40, 0x70, 0x78), new(0xa0, 0xa8, 0x80), new(0x14, 0x2c, 0x40), Bank, 30),
        ["palace"] = new(new(0x50, 0x2c, 0x34), new(0x98, 0x2c, 0x28), new(0x20, 0x10, 0x24), Palace, 18, true),
    };

    /// <summary>land: one of the names above.</summary>
    public static void BattleScroll(Easel picture)
    {
        // A land that is not in the table throws here, before anything is drawn.
        var land = Lands[picture.Row.Text("land")];
        // The copy has the full height but shares the canvas, so the shift below applies to it as
        // well.
        var e = picture with { Height = Length };
        picture.Canvas.Save();
        // Moves 1200 to 2400 up into view for the lower half; any other value leaves the upper
        // half in place.
        if (picture.Row.Number("half") == 1) picture.Canvas.Translate(0, -Length / 2);
        using (var paper = Paint.Gradient(new(0, 0), new(0, Length), land.Paper.Lit(.1f), land.Paper, land.Paper.Deep(.06f), land.Paper)) e.Canvas.DrawRect(0, 0, e.Width, Length, paper);
        Road(e, land);
        for (var i = 0; i < 22; i++) Nature.Mist(e, i * 263 % 640, i * 111 + 40, 150 + i % 4 * 40, land.Road.Lit(.9f).WithAlpha(30));
        // The rings stand at 320, 910, 1500 and 2090. The glow of the second reaches down to 1250,
        // across the seam at 1200, so both halves need it.
        for (var i = 0; i < 4; i++) Ring(e, 320, 320 + i * 590, land);

        // This wide shadow darkens the ground before the things are placed; the narrow one after
        // the loop darkens the things themselves, so they sink into the edge.
        Shade(e, 210, land.Shade, 215);

        // From the far end to the near one, on both sides in turn.
        for (var i = 0; i < land.Things; i++)
        {
            // Growing y lets nearer things overlap farther ones. In town the first stands at 150
            // and the last at 2430, below the end of the scroll, where its upper part still shows.
            var y = 90 + (i + .5f) * Length / land.Things;
            // Even indexes go to the left edge at 0, odd ones to the right edge at 640. Variants
            // chosen by i % 2 therefore follow the side.
            land.Thing(e, i % 2 == 0 ? 0 : 640, y, i % 2 == 1, i);
        }

        Shade(e, 110, land.Shade, 120);
        // The noise changes slowly across and quickly downwards, which stretches it into level
        // fibres.
        using (var fibres = new SKPaint { Shader = SKShader.CreatePerlinNoiseFractalNoise(.011f, .3f, 3, 7), BlendMode = SKBlendMode.SoftLight, Color = SKColors.White.WithAlpha(80) })
            e.Canvas.DrawRect(0, 0, 640, Length, fibres);

        picture.Canvas.Restore();
    }

    /// <summary>Among the stars, for the great shared blows.</summary>
    public static void BattleStars(Easel picture)
    {
        var e = picture with { Height = Length };
        picture.Canvas.Save();
        if (picture.Row.Number("half") == 1) picture.Canvas.Translate(0, -Length / 2);
        using (var sky = Paint.Gradient(new(0, 0), new(0, Length), new(0x14, 0x12, 0x34), new(0x34, 0x24, 0x60), new(0x1a, 0x20, 0x4c), new(0x3c, 0x28, 0x5c), new(0x12, 0x12, 0x30))) e.Canvas.DrawRect(0, 0, 640, Length, sky);
        for (var i = 0; i < 10; i++) e.Glow(i * 197 % 640, i * 251 + 100, 240, new SKColor(0x8c, 0x60, 0xd0).WithAlpha(46));
        // 173 and 639 share no divisor, so no two of the 260 stars get the same x. Alpha runs from
        // 100 to 220 and fits a byte.
        for (var i = 0; i < 260; i++) e.Glow(i * 173 % 639, i * 431 % 2393, 1.6f + i % 4, SKColors.White.WithAlpha((byte)(100 + i % 5 * 30)));
        for (var group = 0; group < 9; group++)
        {
            // Figures take turns at the sides and span 92, so they fill 96 to 188 or 470 to 562
            // and leave the middle free.
            var (x, y) = (group % 2 == 0 ? 96f : 470f, 130 + group * 262f);
            SKPoint[] points = [new(x, y), new(x + 46, y - 38), new(x + 92, y - 12), new(x + 74, y + 44), new(x + 30, y + 70)];
            // Starts at 1 to join each point with the one before it: five points, four lines, left
            // open.
            for (var i = 1; i < points.Length; i++) e.Ink(FormattableString.Invariant($"M{points[i - 1].X} {points[i - 1].Y} L{points[i].X} {points[i].Y}"), Palette.PaleGold.WithAlpha(90), 2);
            foreach (var point in points) e.Glow(point.X, point.Y, 9, Palette.PaleGold);
        }

        for (var i = 0; i < 14; i++) Nature.Mist(e, i % 2 == 0 ? 40 : 600, i * 176 + 60, 260, new SKColor(0xb0, 0xa0, 0xf0).WithAlpha(50));
        picture.Canvas.Restore();
    }

    static void Shade(Easel e, float width, SKColor colour, byte strength)
    {
        // Both gradients run from the edge inwards, so the right one goes backwards and its
        // rectangle has to start at the smaller x: for a width of 210 that is 430.
        foreach (var (from, to) in new[] { (0, width), (640, 640 - width) })
        {
            using var edge = Paint.Gradient(new(from, 0), new(to, 0), colour.WithAlpha(strength), colour.WithAlpha((byte)(strength * .42f)), colour.WithAlpha(0));
            e.Canvas.DrawRect(Math.Min(from, to), 0, width, Length, edge);
        }
    }

    // A ring of lamplight with a flower worn into the ground: here lines meet.
    static void Ring(Easel e, float x, float y, Land land)
    {
        e.Glow(x, y, 340, new(0xff, 0xc8, 0x80, 70));
        var worn = land.Road.Lit(.8f).WithAlpha(58);
        using var light = Paint.Fill(worn);
        using (var flower = Cut.Blossom(x, y, 132, 16)) e.Canvas.DrawPath(flower, light);
        foreach (var (radius, width) in new[] { (156f, 8f), (198f, 4f) })
        {
            using var circle = Paint.Line(worn, width);
            e.Canvas.DrawCircle(x, y, radius, circle);
        }

        using var studs = new SKPathBuilder();
        // Radius 176 sets the studs between the circles at 156 and 198.
        for (var i = 0; i < 24; i++) studs.AddCircle(x + MathF.Cos(i * MathF.Tau / 24) * 176, y + MathF.Sin(i * MathF.Tau / 24) * 176, 5);
        using var row = studs.Detach();
        e.Canvas.DrawPath(row, light);
    }

    static void Road(Easel e, Land land)
    {
        using var road = new SKPathBuilder();
        // Zero removes every sine below, so a paved road is straight from 110 to 530. Otherwise
        // the middle sways by 46 and each edge by 14 more, which keeps the left edge between 50
        // and 170.
        var wind = land.Paved ? 0 : 1;
        float Middle(float y) => 320 + MathF.Sin(y * .0043f) * 46 * wind;
        road.MoveTo(Middle(0) - 210, 0);
        // Down the left edge, then up the right one, so that closing gives a simple band. Steps of
        // 40 divide the length evenly and both loops meet its ends exactly; a step that does not
        // would leave a slanted end.
        for (float y = 0; y <= Length; y += 40) road.LineTo(Middle(y) - 210 - MathF.Sin(y * .021f) * 14 * wind, y);
        for (var y = Length; y >= 0; y -= 40) road.LineTo(Middle(y) + 210 + MathF.Sin(y * .017f) * 14 * wind, y);
        road.Close();
        using var path = road.Detach();
        using (var soft = Paint.Fill(land.Road.WithAlpha(land.Paved ? (byte)255 : (byte)205)))
        {
            if (!land.Paved) soft.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16);
            e.Canvas.DrawPath(path, soft);
        }

        if (land.Paved)
        {
            e.Canvas.Save();
            e.Canvas.ClipPath(path, antialias: true);
            for (var i = 0; i < 120; i++)
            {
                using var slab = Paint.Fill(land.Road.Shade(i % 2 == 0 ? .1f : -.14f).WithAlpha(70));
                // The row is i * 13 % 50 and the column i * 5 % 7, with odd rows moved by half a
                // slab to match the joints. For i = 3 that is column 1 in row 39, at 126, 1950. A
                // pair would first repeat after 350 steps, so no slab is tinted twice.
                e.Canvas.DrawRect(i * 5 % 7 * 84 + i * 13 % 50 % 2 * 42, i * 13 % 50 * 50, 84, 50, slab);
            }

            using var joint = Paint.Line(land.Road.Deep(.5f).WithAlpha(130), 2);
            for (var row = 0; row < 50; row++)
            {
                e.Canvas.DrawLine(0, row * 50, 640, row * 50, joint);
                for (var column = 0; column < 10; column++) e.Canvas.DrawLine(column * 84 + row % 2 * 42, row * 50, column * 84 + row % 2 * 42, row * 50 + 50, joint);
            }

            // The clip must end before the kerbs are drawn: they straddle the road's edges, 101 to
            // 119 on the left, and would lose their outer half.
            e.Canvas.Restore();
            foreach (var x in new[] { 110f, 530 }) e.Hide(FormattableString.Invariant($"M{x - 9} -10 h18 v2420 h-18z"), land.Road.Mix(Palette.Gold, .3f), Cut.Row(x, 10, x, 2390, 100, 3));
            return;
        }

        // Tufts of grass, for unpaved roads only. They are strewn over road and verge alike; the
        // fifth stands at 84, 1062.
        for (var i = 0; i < 90; i++)
        {
            var (x, y) = (i * 151 % 560 + 40, i * 263 % 2380 + 10);
            e.Ink(FormattableString.Invariant($"M{x - 7} {y} Q{x - 4} {y - 9} {x - 5} {y - 14} M{x} {y} Q{x} {y - 10} {x + 1} {y - 18} M{x + 6} {y} Q{x + 6} {y - 8} {x + 9} {y - 12}"), land.Paper.Deep(.36f).WithAlpha(120), 2.2f);
        }
    }

    /// <summary>
    /// Pines are moved 30 outwards, so the edge cuts them, while rocks and bamboo move inwards. The
    /// cycle of five is odd, so each kind appears on both sides in turn.
    /// </summary>
    static void Wood(Easel e, float x, float y, bool right, int i)
    {
        if (i % 5 == 3) Nature.Rock(e, x + (right ? -24 : 24), y, .74f, new(0x66, 0x70, 0x64));
        else if (i % 5 == 4) Nature.Bamboo(e, x + (right ? -26 : 26), y, 220, right ? -7 : 7);
        else Nature.Pine(e, x + (right ? 30 : -30), y, .86f + i % 3 * .14f, right, i % 2 == 0 ? null : new SKColor(0x3c, 0x70, 0x4c));
    }

    static void Snow(Easel e, float x, float y, bool right, int i)
    {
        // The remainder 3 of 4 occurs only for odd i, so the rocks stand on the right.
        if (i % 4 == 3) Nature.Rock(e, x + (right ? -24 : 24), y, .8f, new(0xa4, 0xb0, 0xc4));
        else Nature.Pine(e, x + (right ? 30 : -30), y, .86f + i % 3 * .14f, right, i % 2 == 0 ? new SKColor(0xdc, 0xe8, 0xf0) : new SKColor(0x8c, 0xac, 0xbc));
    }

    static void Street(Easel e, float x, float y, bool right, int i)
    {
        var tiles = (i % 3) switch { 0 => new SKColor(0x34, 0x42, 0x68), 1 => new SKColor(0x3c, 0x5a, 0x58), _ => new SKColor(0x58, 0x38, 0x4c) };
        Town.House(e, x + (right ? 4 : -4), y, 130, 170, 1 + i % 2, tiles);
        // The offset changes sign with the side to hang the lantern 96 inwards, at 96 or 544.
        Nature.Lantern(e, x + (right ? -96 : 96), y - 84, .62f);
    }

    static void Ruin(Easel e, float x, float y, bool right, int i)
    {
        // This easel is mirrored on the right, so one path serves both sides with positive x
        // pointing inwards. Calls that use e are not mirrored and have to turn their offsets
        // themselves; the methods below do the same.
        var r = e.At(x, y, 0, 1, right);
        if (i % 3 == 0) r.Hide("M-20 0 L-20 -130 L16 -138 L30 -112 L50 -120 L58 -74 L84 -66 L90 -28 L110 -20 L110 0z", new(0x74, 0x68, 0x68), Cut.Row(0, -90, 40, -90, 3, 4), Cut.Row(0, -50, 70, -50, 5, 4));
        else if (i % 3 == 1)
        {
            r.Hide("M34 0 L30 -110 L44 -126 L56 -104 L54 0z", new(0x4c, 0x2c, 0x28), Cut.Row(43, -90, 44, -20, 4, 3));
            r.Hide("M4 -8 L104 -50 L108 -40 L10 4z", new(0x5c, 0x34, 0x2c));
            e.Glow(x + (right ? -50 : 50), y - 6, 44, new(0xff, 0x88, 0x38, 150));
        }
        else Nature.Rock(e, x + (right ? -28 : 28), y, .74f, new(0x78, 0x6c, 0x6c));
    }

    static void Cliff(Easel e, float x, float y, bool right, int i)
    {
        Nature.Rock(e, x + (right ? 4 : -4), y, 1.15f + i % 3 * .2f, new SKColor(0x7c, 0x68, 0x64).Lit(i % 4 * .08f));
        if (i % 3 == 0) Nature.Pine(e, x + (right ? -10 : 10), y - 50, .5f, right);
        if (i % 2 != 0) return;
        // iron chains along the road
        var p = e.At(x, y, 0, 1, right);
        p.Hide("M104 0 L104 -62 L116 -62 L116 0z", new(0x48, 0x44, 0x50), Cut.Row(110, -50, 110, -12, 3, 2.4f));
        // The chain ends 110 below its rock. The next one on that side is 150 further down with
        // its post from 88 on, and being drawn later it covers the chain's end.
        p.Ink("M110 -52 C112 10 112 60 110 108", new(0x38, 0x34, 0x40), 5);
    }

    static void Dune(Easel e, float x, float y, bool right, int i)
    {
        var d = e.At(x, y, 0, 1, right);
        // Three kinds in turn: a rock, a dead tree or a drift of sand.
        if (i % 3 == 2) Nature.Rock(e, x + (right ? -20 : 20), y, .8f, new(0xb8, 0x78, 0x4c));
        else if (i % 3 == 1)
        {
            // a withered poplar
            d.Hide("M34 0 C38 -40 30 -80 20 -118 C14 -134 0 -140 -10 -146 L-6 -152 C8 -146 22 -142 30 -128 C32 -150 30 -170 40 -190 L46 -188 C40 -168 42 -148 44 -128 C54 -142 70 -146 84 -160 L88 -154 C76 -140 60 -134 52 -112 C52 -70 54 -36 62 0z", new(0x6c, 0x44, 0x38), Cut.Row(44, -96, 48, -14, 5, 2.6f));
        }
        else
        {
            d.Hide("M-20 100 L-20 -36 C20 -66 62 -56 90 -26 C108 -8 124 0 140 14 C150 26 140 38 120 44 C74 58 30 76 -20 100z", new(0xdc, 0xa4, 0x64));
            d.Ink("M-6 -18 C20 -44 54 -38 74 -12 M-6 10 C20 -14 48 -10 68 12 M-6 38 C16 18 36 18 54 34", new SKColor(0x9c, 0x58, 0x38).WithAlpha(130), 3);
        }
    }

    // Water along both edges, with what grows in it.
    static void Bank(Easel e, float x, float y, bool right, int i)
    {
        var b = e.At(x, y, 0, 1, right);
        // Each patch is 270 high and the next on the same side follows after 160, so they overlap
        // into unbroken water.
        b.Fill("M-20 -130 C50 -120 60 -70 74 -40 C96 -10 92 30 76 60 C60 90 70 120 -20 140z", new SKColor(0x48, 0x88, 0xa4));
        // Near the top no earlier patch lies above: the one at 210 would begin at 80 and leave the
        // corner dry, so the water is drawn up by another 300.
        if (y < 260) b.Fill("M-20 -300 L58 -300 C84 -230 60 -140 74 -40 L-20 0z", new SKColor(0x48, 0x88, 0xa4));
        b.Ink("M4 -30 C22 -24 34 -32 52 -24 M-4 6 C20 12 36 2 58 10 M6 44 C20 48 32 42 46 48 M0 80 C16 84 26 78 40 82", SKColors.White.WithAlpha(110), 3);
        // The leaves sit in the mirrored frame; i shifts and turns them so that neighbouring
        // patches differ.
        foreach (var (dx, dy, size) in new[] { (46f, -14f, 1f), (20f, 26f, .8f), (62f, 40f, .66f) })
            b.At(dx + i % 3 * 7, dy, i * 50, size * .9f).Hide("M0 0 L22 -16 C36 6 20 28 0 28 C-24 28 -34 2 -22 -14 C-14 -26 4 -28 14 -22z", new SKColor(0x4c, 0x90, 0x60).Lit(i % 3 * .1f));
        if (i % 3 == 0) Nature.Blossom(b, 44, -18, 15, new(0xff, 0xa0, 0xb4));
        if (i % 3 == 1) Nature.Rock(e, x + (right ? -78 : 78), y + 40, .42f);
        if (i % 3 == 2) Nature.Bamboo(e, x + (right ? -16 : 16), y + 60, 170, right ? -8 : 8);
    }

    static void Palace(Easel e, float x, float y, bool right, int i)
    {
        var p = e.At(x, y, 0, 1, right);
        p.Hide("M26 0 L26 -210 L66 -210 L66 0z", new(0xa4, 0x28, 0x24), Cut.Cloud(46, -130, 18), Cut.Cloud(46, -70, 18));
        // Base and capital come after the column to hide its two ends, at 0 and -210.
        p.Hide("M16 8 L16 -14 L76 -14 L76 8z M16 -226 L76 -226 L72 -200 L20 -200z", Palette.Gold, Cut.Row(26, -3, 66, -3, 4, 2.6f));
        Nature.Lantern(e, x + (right ? -96 : 96), y - 170, .7f);
    }
}
