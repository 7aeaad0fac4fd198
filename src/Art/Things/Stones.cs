/*
 * Draws runes, crystals, gems, ore, pearl and jade on a square of 400 units. Each public picture
 * method reads its colour from the easel or its row, paints a glow or a body, then lays facets,
 * cuts and lights over it. Ball and Spark are building blocks that other drawings use as well;
 * Point serves Crystal and Shard, while Outline and Reach serve Rune. The tables are only read, so
 * calls do not depend on each other.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using Sixfold.Art.Interface;

namespace Sixfold.Art.Things;

/// <summary>Everything that is cut, ground or broken from stone.</summary>
static class Stones
{
    // One of the two characters of each suit's name.
    static readonly string[] Signs = ["石", "刃", "甲", "心", "春", "火", "水", "雷"];
    /// <summary>
    /// Corners of each socket's outline, by socket from 0 to 5; 0 stands for a circle.
    /// </summary>
    static readonly int[] Corners = [0, 6, 4, 8, 5, 3];

    /// <summary>
    /// A rune stone. The sign cut through it tells the suit (1 to 8), the outline its socket (number 1 to 6), the colour its quality (the next six numbers …).
    /// </summary>
    public static void Rune(Easel e)
    {
        // Numbers count from 1 through the six sockets of a quality before the next quality
        // begins. Number 20 becomes 19, which gives socket 1, a hexagon, and quality 19 / 6 + 1 =
        // 4.
        var number = e.Row.Number("number") - 1;
        var (socket, quality) = (number % 6, number / 6 + 1);
        var colour = Interface.QualityFrames.Calm(quality).Deep(.06f);
        using var stone = Outline(Corners[socket], 168);
        if (quality == 6) e.Glow(200, 200, 195, colour.Shade(.3f).WithAlpha(150));
        // The larger shape in gold shows as a rim around the body, which has the same outline at
        // 142 instead of 168.
        e.Hide(stone, Palette.Gold.Deep(quality < 4 ? .35f : .05f));
        using var body = Outline(Corners[socket], 142);
        e.Hide(body, colour);

        using var cut = Lettering.Shape(Signs[e.Row.Number("suit") - 1], 200, 200, 158, "brush");
        // The dark line goes under the light filling, so only its outer half remains as an edge
        // around the sign.
        using (var burnt = Paint.Line(colour.Deep(.8f), 11)) e.Canvas.DrawPath(cut, burnt);
        using (var light = Paint.Fill(Palette.Light.Lit(.4f))) e.Canvas.DrawPath(cut, light);
        if (quality < 3) return;
        // One stud for each corner; a circle has none to count and gets eight.
        var studs = Math.Max(3, Corners[socket] == 0 ? 8 : Corners[socket]);
        for (var i = 0; i < studs; i++)
        {
            // Starts a quarter turn back, at the top, just as Outline does, so that studs and
            // corners point the same way.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / studs - MathF.PI / 2);
            // On a circle the studs sit at 154 * .99, about 152, on the rim between 142 and 168.
            // The triangle's are lowered because Outline lowers its middle too.
            e.Rivet(200 + cos * 154 * Reach(Corners[socket]), 200 + sin * 154 * Reach(Corners[socket]) + (Corners[socket] == 3 ? 26 : 0), quality >= 5 ? 16 : 12);
        }
    }

    /// <summary>A cut crystal: family 1 red, 2 green, 3 blue; the better it is, the more points it has.</summary>
    public static void Crystal(Easel e)
    {
        var colour = e.Row.Number("family") switch { 1 => new SKColor(0xf0, 0x3c, 0x34), 2 => new SKColor(0x3c, 0xc8, 0x50), _ => new SKColor(0x38, 0x8c, 0xf0) };
        var quality = e.Quality;
        if (quality >= 4) e.Glow(200, 200, 195, colour.Shade(.4f).WithAlpha((byte)(70 + quality * 12)));
        (float X, float Y, float Turn, float Scale)[] points = quality switch
        {
            0 => [(200, 250, 0, .8f)],
            1 => [(200, 250, 8, .95f)],
            2 => [(248, 262, 22, .72f), (176, 244, -8, .95f)],
            3 => [(130, 276, -30, .7f), (268, 270, 28, .74f), (200, 240, 0, 1f)],
            4 => [(116, 282, -36, .72f), (284, 282, 36, .72f), (200, 236, 0, 1.1f)],
            _ => [(92, 292, -52, .62f), (308, 292, 52, .62f), (134, 262, -26, .86f), (266, 262, 26, .86f), (200, 232, 0, 1.16f)],
        };
        // The lists run from the outer, smaller crystals to the tallest, which is drawn last and
        // stands in front. Qualities 0 and 1 have one crystal, 3 and 4 have three, and from 5 on
        // there are five.
        foreach (var (x, y, turn, scale) in points) Point(e.At(x, y, turn, scale), colour);
        if (quality < 5) return;
        // The gold foot comes after the crystals to cover their lower ends. Its two outer rows of
        // cuts mirror each other around 200.
        e.Hide("M70 312 C130 336 270 336 330 312 C334 346 306 378 280 384 L120 384 C94 378 66 346 70 312z", Palette.Gold, quality >= 6 ? Cut.Blossom(200, 354, 20, 8) : Cut.Row(200, 354, 200, 354, 1, 9), Cut.Row(100, 344, 160, 356, 3, 6), Cut.Row(300, 344, 240, 356, 3, 6));
        if (quality == 7) foreach (var (x, y) in new[] { (70f, 90f), (334f, 110f), (262f, 36f) }) Spark(e, x, y, 30);
    }

    /// <summary>A stone cut to catch the light.</summary>
    public static void Diamond(Easel e)
    {
        var colour = e.Tone();
        e.Glow(200, 200, 190, colour.Shade(.3f).WithAlpha(110));
        e.Hide("M52 154 L118 70 L282 70 L348 154 L200 346z", colour);
        // The facets are lighter on the left and darker on the right, as if lit from there; where
        // none is laid, the body colour serves as a facet.
        e.Fill("M118 74 L200 74 L148 152 L58 152z", colour.Shade(.5f).WithAlpha(210));
        e.Fill("M200 74 L252 152 L148 152z", SKColors.White.WithAlpha(150));
        e.Fill("M58 158 L148 158 L194 330z", colour.Shade(.25f).WithAlpha(200));
        e.Fill("M252 158 L342 158 L206 330z", colour.Shade(-.35f).WithAlpha(200));
        Spark(e, 306, 76, 30);
    }

    /// <summary>Splinters of one stone.</summary>
    public static void Shard(Easel e)
    {
        var colour = e.Tone();
        e.Glow(200, 210, 170, colour.Shade(.3f).WithAlpha(90));
        // The two side splinters come first and darker, so that the upright one stands before
        // them.
        Point(e.At(116, 250, -38, .62f), colour.Deep(.1f));
        Point(e.At(292, 262, 46, .56f), colour.Deep(.1f));
        Point(e.At(206, 214, 10, 1f), colour);
        Spark(e, 286, 92, 26);
    }

    /// <summary>A pebble that water has made smooth.</summary>
    public static void Pebble(Easel e)
    {
        var colour = e.Tone();
        e.Glow(200, 220, 180, colour.Shade(.3f).WithAlpha(110));
        e.Hide("M52 262 C44 188 118 138 204 140 C292 142 356 194 350 264 C342 330 268 360 198 358 C122 356 60 328 52 262z", colour.Deep(.12f), Cut.Cloud(200, 262, 104));
        e.Ink("M84 228 C104 188 150 168 200 166", SKColors.White.WithAlpha(170), 13);
        // The water drop keeps its blue whatever the tone of the pebble.
        e.Hide("M206 26 C244 78 258 104 248 132 C236 160 176 160 164 132 C156 104 172 76 206 26z", new(0x58, 0xb8, 0xf4));
        e.Ink("M190 116 C188 100 194 86 202 72", SKColors.White.WithAlpha(200), 9);
        Spark(e, 312, 128, 26);
    }

    /// <summary>A rough stone with veins of light.</summary>
    public static void Ore(Easel e)
    {
        var colour = e.Tone();
        e.Hide("M58 262 C50 200 84 150 130 128 C150 84 214 66 252 96 C306 96 344 146 338 204 C364 250 340 312 286 322 C236 350 150 348 112 326 C76 322 54 296 58 262z", new SKColor(0x5c, 0x54, 0x5e).Mix(colour, .25f));
        using var veins = Cut.Svg("M96 246 L150 196 L132 160 L190 180 L236 112 L240 184 L304 170 L262 226 L318 262 L248 258 L230 318 L196 262 L128 300 L156 244z");
        // The glow comes between rock and veins, so that it lights the surface of the rock and the
        // veins stay sharp on top.
        e.Glow(200, 220, 150, colour.Shade(.3f).WithAlpha(190));
        e.Hide(veins, colour.Shade(.2f));
        e.Fill("M190 186 L232 130 L232 192 L284 184 L246 224z", SKColors.White.WithAlpha(110));
        Spark(e, 300, 108, 30);
        Spark(e, 100, 170, 18);
    }

    /// <summary>A pearl on a cloud.</summary>
    public static void Pearl(Easel e)
    {
        var colour = e.Tone();
        e.Glow(200, 180, 190, colour.Shade(.3f).WithAlpha(150));
        e.Hide("M200 34 C226 6 262 34 250 64 C290 44 320 76 300 108 C340 110 350 150 322 170 C350 196 330 232 296 228 L104 228 C70 232 50 196 78 170 C50 150 60 110 100 108 C80 76 110 44 150 64 C138 34 174 6 200 34z", colour.Deep(.2f).Mix(Palette.Red, .3f), Cut.Row(104, 140, 296, 140, 2, 8));
        Ball(e, 200, 176, 108, colour);
        // Drawn after the ball, so that the pearl rests behind the edge of the cloud.
        using (var cloud = Cut.Cloud(200, 318, 150)) e.Hide(cloud, Palette.Gold);
    }

    /// <summary>A carved jade on a cord.</summary>
    public static void Jade(Easel e)
    {
        var colour = e.Tone();
        e.Glow(200, 210, 180, colour.Shade(.4f).WithAlpha(110));
        // The loop's lower end at 84 disappears under the jade, which begins at 76.
        e.Stroke("M200 14 C168 44 176 70 200 84 C224 70 232 44 200 14", Palette.Red, 11);
        e.Hide("M200 76 C268 96 330 120 330 196 C330 284 262 334 200 360 C138 334 70 284 70 196 C70 120 132 96 200 76z", colour, Cut.Cloud(146, 168, 36), Cut.Cloud(254, 168, 36), Cut.Blossom(200, 238, 50, 8));
        e.Ink("M200 100 C258 118 306 138 306 196 C306 268 250 312 200 334", colour.Lit(.8f).WithAlpha(190), 7);
        e.Rivet(200, 92, 15);
        Weapons.Tassel(e, 200, 352, Palette.Red, .6f);
    }

    public static void Ball(Easel e, float x, float y, float radius, SKColor colour)
    {
        // This method paints on the canvas directly and does not apply e.Place, so x, y and radius
        // are canvas units even if the easel has been moved. The dark disc is slightly larger and
        // leaves an outline that grows with e.Line.
        using (var dark = Paint.Fill(Palette.Outline)) e.Canvas.DrawCircle(x, y, radius + 2.6f * e.Line, dark);
        // The gradient's middle lies up and to the left, so the ball is white there and darkest at
        // the lower right.
        using (var fill = Paint.Glow(new(x - radius * .35f, y - radius * .4f), radius * 1.55f, SKColors.White, colour.Shade(.4f), colour, colour.Shade(-.45f))) e.Canvas.DrawCircle(x, y, radius, fill);
        using (var back = Paint.Glow(new(x + radius * .35f, y + radius * .55f), radius * .7f, colour.Shade(.6f).WithAlpha(170), colour.WithAlpha(0))) e.Canvas.DrawCircle(x, y, radius, back);
        using var shine = Paint.Fill(SKColors.White.WithAlpha(220));
        e.Canvas.Save();
        // Turns around the middle of the highlight itself, so the oval tilts without leaving its
        // place.
        e.Canvas.RotateDegrees(-38, x - radius * .42f, y - radius * .5f);
        e.Canvas.DrawOval(x - radius * .42f, y - radius * .5f, radius * .26f, radius * .14f, shine);
        e.Canvas.Restore();
    }

    /// <summary>
    /// The star reaches 26 from its middle, so size is the distance from middle to tip: 34 makes it
    /// 68 wide. It goes through At and follows a moved easel.
    /// </summary>
    public static void Spark(Easel e, float x, float y, float size) =>
        e.At(x, y, 0, size / 26).Fill("M0 -26 L5 -5 L26 0 L5 5 L0 26 L-5 5 L-26 0 L-5 -5z", SKColors.White.WithAlpha(230));

    // One six-sided crystal, 300 high, its foot at the bottom.
    static void Point(Easel e, SKColor colour)
    {
        // The body comes first; the facets end a little inside it and leave its edge visible. The
        // origin lies within the crystal, 196 below the tip and 110 above the foot, so At turns it
        // around that point.
        e.Hide("M0 -196 L58 -120 L50 78 L0 110 L-50 78 L-58 -120z", colour);
        e.Fill("M0 -190 L-53 -118 L-18 -92z", colour.Shade(.65f).WithAlpha(220));
        e.Fill("M-53 -118 L-18 -92 L-14 92 L-46 74z", colour.Shade(.42f).WithAlpha(200));
        e.Fill("M0 -190 L-18 -92 L24 -96z", SKColors.White.WithAlpha(170));
        e.Fill("M-18 -92 L24 -96 L20 90 L0 104 L-14 92z", colour.Shade(.18f).WithAlpha(190));
        e.Fill("M24 -96 L53 -118 L46 74 L20 90z", colour.Shade(-.3f).WithAlpha(200));
    }

    /// <summary>
    /// Moves the studs slightly out for triangle and square, whose corners lie further from the
    /// middle.
    /// </summary>
    static float Reach(int corners) => corners switch { 3 => 1.02f, 4 => 1.02f, _ => .99f };

    /// <summary>
    /// The caller owns the path and disposes of it. The radius is exact for a circle only; other
    /// outlines are enlarged below.
    /// </summary>
    static SKPath Outline(int corners, float radius)
    {
        using var path = new SKPathBuilder();
        if (corners == 0)
        {
            path.AddCircle(200, 200, radius);
            return path.Detach();
        }

        // A triangle needs more room than a circle to hold the same sign.
        var size = corners switch { 3 => radius * 1.2f, 4 => radius * 1.1f, _ => radius * 1.04f };
        // The triangle is set lower: at radius 168 its tip is 201.6 from the middle and would
        // leave the picture if centred at 200.
        var middle = corners == 3 ? 228 : 200;
        for (var i = 0; i < corners; i++)
        {
            // The first corner is at the top, so a square stands on its point.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners - MathF.PI / 2);
            if (i == 0) path.MoveTo(200 + cos * size, middle + sin * size);
            else path.LineTo(200 + cos * size, middle + sin * size);
        }

        path.Close();
        return path.Detach();
    }
}
