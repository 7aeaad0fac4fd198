/*
 * Draws round emblems: formation discs, the three layers of a formation's large picture, scroll
 * pieces, skill tokens and medals. Formation and Token stand on the same Plate; Token and Medal
 * light their sign through Shining. Figure draws a formation's men from the list of points that
 * Points finds for the row's figure, and callers choose its size by scaling the easel. Glows and
 * metal come first, so that gems and signs lie on top.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Things;

/// <summary>Round plates with a figure cut through: formations, skills, medals.</summary>
static class Emblems
{
    /// <summary>A formation: where its men stand, as lights on a war disc.</summary>
    public static void Formation(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        if (e.Quality >= 6) e.Glow(200, 200, 195, suit.Gem.WithAlpha(130));
        Plate(e, suit.Cloth.Deep(.15f), suit.Metal);
        // The points reach about 100 from the middle, so at 1.05 they stay well within the face of
        // radius 142.
        Figure(e.At(200, 200, 0, 1.05f), suit.Gem);
    }

    /// <summary>The outer wheel of a formation's large picture; it turns one way …</summary>
    public static void FormationWheel(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        e.Glow(200, 200, 198, suit.Gem.WithAlpha(110));
        // The opening of 134 leaves 8 units of air around the disc of radius 126, so that the two
        // can turn without touching.
        using var wheel = Weapons.Ring(200, 200, 188, 134);
        using var cuts = new SKPathBuilder();
        for (var i = 0; i < 8; i++)
        {
            // Eight steps of 45 degrees: a round hole on each, and a cloud half a step further on.
            var turn = i * MathF.Tau / 8;
            var (sin, cos) = MathF.SinCos(turn);
            cuts.AddCircle(200 + cos * 176, 200 + sin * 176, 5);
            using var cloud = Cut.Cloud(0, 0, 30);
            // The cloud is turned about its own middle first and moved out to radius 161
            // afterwards; the other way round the turn would swing it off the wheel. The quarter
            // turn lays it along the rim. For i = 0 it ends near (349, 262).
            cloud.Transform(SKMatrix.CreateRotation(turn + MathF.PI / 2 + MathF.Tau / 16).PostConcat(SKMatrix.CreateTranslation(200 + MathF.Cos(turn + MathF.Tau / 16) * 161, 200 + MathF.Sin(turn + MathF.Tau / 16) * 161)));
            cuts.AddPath(cloud);
        }

        using var pattern = cuts.Detach();
        e.Hide(wheel, suit.Metal, pattern);
        for (var i = 0; i < 8; i++) Weapons.Gem(e, 200 + MathF.Cos(i * MathF.Tau / 8) * 152, 200 + MathF.Sin(i * MathF.Tau / 8) * 152, 10, suit.Gem);
    }

    /// <summary>… and the disc within it the other.</summary>
    public static void FormationDisc(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        using var round = new SKPathBuilder();
        round.AddCircle(200, 200, 126);
        using var disc = round.Detach();
        e.Hide(disc, suit.Cloth.Deep(.1f));
        Figure(e.At(200, 200, 0, .92f), suit.Gem);
    }

    /// <summary>What shines behind both: eight gates of light, three bars each, whole or broken.</summary>
    public static void FormationLight(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        // Centre and width come from the easel, so the light fits pictures of other sizes than the
        // usual square around (200, 200).
        e.Glow(e.Centre.X, e.Centre.Y, e.Width / 2, suit.Gem.WithAlpha(200));
        for (var gate = 0; gate < 8; gate++)
            for (var bar = 0; bar < 3; bar++)
            {
                // The first At turns about the centre, the second moves outwards along the turned
                // axis, to 258, 242 and 226 for the three bars.
                var line = e.At(e.Centre.X, e.Centre.Y, gate * 45).At(0, -258 + bar * 16);
                // Each bar reads one bit of the gate's number, the outermost the lowest. Gate 5 is
                // 101 in binary, so its outer and inner bars are whole and the middle one is
                // broken; this way the eight gates show eight different signs.
                var whole = (gate >> bar & 1) == 1;
                // A wide dark line beneath a narrow bright one leaves a rim of 2.5 on either side.
                line.Ink(whole ? "M-34 0 L34 0" : "M-34 0 L-8 0 M8 0 L34 0", suit.Metal.Deep(.6f), 10);
                line.Ink(whole ? "M-34 0 L34 0" : "M-34 0 L-8 0 M8 0 L34 0", Palette.Light, 5);
            }
    }

    /// <summary>A torn piece of the scroll that teaches a formation.</summary>
    public static void Scroll(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        e.Hide("M66 84 C130 74 260 92 330 78 L336 302 L306 288 L284 318 L252 296 L224 326 L192 300 L160 328 L128 304 L96 324 L70 306z", Palette.Bone.Mix(suit.Gem, .08f));
        // Drawn in dark cloth instead of the gem colour, to stand out on the pale sheet, and small
        // enough to stay clear of the torn edge.
        Figure(e.At(200, 190, 0, .78f), suit.Cloth.Deep(.2f));
        e.Hide("M44 62 L356 62 L356 106 L44 106z", suit.Cloth, Cut.Row(66, 84, 334, 84, 11, 7));
        foreach (var side in new[] { false, true }) e.At(200, 84, 0, 1, side).Hide("M-152 -18 L-178 -18 C-184 -32 -196 -24 -196 -12 L-196 12 C-196 24 -184 32 -178 18 L-152 18z", suit.Metal);
    }

    /// <summary>A skill's token: a sign the lamp shines through.</summary>
    public static void Token(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        Plate(e, suit.Cloth, suit.Metal);
        Shining(e, 200, 200, 196, suit.Cloth);
    }

    /// <summary>A medal on a ribbon.</summary>
    public static void Medal(Easel e)
    {
        var colour = e.Tone();
        e.Hide("M120 14 L186 14 L226 170 L166 190z", colour, Cut.Row(152, 40, 186, 150, 4, 6));
        e.Hide("M280 14 L214 14 L174 170 L234 190z", colour.Deep(.25f), Cut.Row(248, 40, 214, 150, 4, 6));
        using var edge = new SKPathBuilder();
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            // Twelve circles on a ring of radius 100 make the petals, reaching 130 from the
            // middle.
            edge.AddCircle(200 + cos * 100, 252 + sin * 100, 30);
        }

        // Fills the space inside the ring of petals; Simplify then merges it all into one
        // scalloped outline without inner edges.
        edge.AddCircle(200, 252, 104);
        using var flower = edge.Detach().Simplify();
        e.Hide(flower, Palette.Gold);
        using var disc = new SKPathBuilder();
        disc.AddCircle(200, 252, 82);
        using var face = disc.Detach();
        e.Hide(face, colour);
        Shining(e, 200, 252, 118, colour);
    }

    /// <summary>
    /// A metal rim with a coloured face on top. The holes, at radius 160 and 6 wide to each side,
    /// lie between 154 and 166, clear of both the face, which ends at 142, and the outer edge at
    /// 176.
    /// </summary>
    static void Plate(Easel e, SKColor colour, SKColor metal)
    {
        using var outer = new SKPathBuilder();
        outer.AddCircle(200, 200, 176);
        using var rim = outer.Detach();
        using var holes = new SKPathBuilder();
        for (var i = 0; i < 20; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 20);
            holes.AddCircle(200 + cos * 160, 200 + sin * 160, 6);
        }

        using var pierced = holes.Detach();
        e.Hide(rim, metal, pierced);
        using var inner = new SKPathBuilder();
        inner.AddCircle(200, 200, 142);
        using var face = inner.Detach();
        e.Hide(face, colour);
    }

    static void Shining(Easel e, float x, float y, float size, SKColor colour)
    {
        // A row with a text has it lettered, a little smaller; otherwise it must name a sign.
        using var sign = e.Row.Has("text") ? Lettering.Shape(e.Row.Text("text"), x, y, size * .78f) : Signs.Shape(e.Row.Text("sign"), x, y, size);
        e.Glow(x, y, size * .62f, Palette.Light.WithAlpha(90));
        // The dark line comes before the light, which covers its inner half and leaves a burnt
        // edge of 6.5 around the sign.
        using (var burnt = Paint.Line(colour.Deep(.8f), 13)) e.Canvas.DrawPath(sign, burnt);
        using var light = Paint.Gradient(new(0, y - size / 2), new(0, y + size / 2), SKColors.White, Palette.Light, Palette.Light.Mix(Palette.Lamp, .5f));
        e.Canvas.DrawPath(sign, light);
    }

    /// <summary>
    /// Draws the trail between the men first and the men over it. Points are relative to the
    /// easel's origin, with y growing downwards.
    /// </summary>
    static void Figure(Easel e, SKColor colour)
    {
        var points = Points(e.Row.Text("figure"));
        using (var path = new SKPathBuilder())
        {
            path.MoveTo(points[0].X, points[0].Y);
            foreach (var point in points.Skip(1)) path.LineTo(point.X, point.Y);
            using var line = path.Detach();
            // The trail goes straight to the canvas, so the easel's place must be applied by hand;
            // the gems are given the easel itself and need no such step.
            line.Transform(e.Place);
            using var trace = Paint.Line(colour.Shade(.25f).WithAlpha(150), 8);
            e.Canvas.DrawPath(line, trace);
        }

        // The foremost man on the middle line gets the larger gem: in the wedge (0, −64) has 19
        // and (0, 70) has 15. A figure without a topmost point at x 0, such as the line, has equal
        // gems throughout.
        foreach (var point in points) Weapons.Gem(e, point.X, point.Y, point.X == 0 && point.Y == points.Min(other => other.Y) ? 19 : 15, colour);
    }

    /// <summary>
    /// The order of the points is the course of the trail, so a closed figure repeats its first
    /// point, as the square does. A name not listed falls to the last arm and still gives a figure.
    /// </summary>
    static SKPoint[] Points(string figure) => figure switch
    {
        "line" => [new(-96, 0), new(-58, 0), new(-20, 0), new(20, 0), new(58, 0), new(96, 0)],
        "wedge" => [new(-84, 70), new(-42, 5), new(0, -64), new(42, 5), new(84, 70), new(0, 70)],
        "crane" => [new(-100, -50), new(-62, 6), new(-22, 48), new(22, 48), new(62, 6), new(100, -50)],
        "fish" => [new(0, -84), new(-44, -26), new(44, -26), new(-80, 32), new(0, 32), new(80, 32), new(0, 86)],
        "square" => [new(-66, -66), new(0, -66), new(66, -66), new(66, 0), new(66, 66), new(0, 66), new(-66, 66), new(-66, 0), new(-66, -66)],
        "geese" => [new(-92, 60), new(-56, 28), new(-20, -4), new(16, -36), new(52, -68), new(90, -30)],
        "snake" => [new(-96, 40), new(-62, -34), new(-22, 30), new(20, -36), new(60, 28), new(96, -44)],
        "moon" => [new(60, -84), new(-10, -76), new(-64, -34), new(-78, 26), new(-36, 74), new(40, 84)],
        "star" => [new(-96, -46), new(-52, -56), new(-12, -30), new(26, -8), new(30, 46), new(86, 60), new(96, 6)],
        "wheel" => Ring(8, 84, 0),
        "lotus" => [.. Ring(6, 92, 0), new(0, 0)],
        _ => [new(88, -70), new(36, -88), new(-24, -64), new(-20, -8), new(40, 12), new(34, 66), new(-28, 84), new(-88, 56)],
    };

    /// <summary>
    /// Gives one point more than count, the last falling back on the first to close the trail: 8
    /// yields nine points. With start 0 it begins at the top and runs clockwise, so the second of
    /// six at radius 92 lies near (80, −46).
    /// </summary>
    static SKPoint[] Ring(int count, float radius, float start) =>
        [.. Enumerable.Range(0, count + 1).Select(i => new SKPoint(MathF.Sin(start + i * MathF.Tau / count) * radius, -MathF.Cos(start + i * MathF.Tau / count) * radius))];
}
