/*
 * Draws ribbons, scarves, beads and things floating around a figure, each in a callback on the
 * layer where it belongs. Loose cloth goes through Silk, which turns a path given as text into a
 * band with a forked end, so those methods only choose the line, colour and width. Points taken
 * from the pose are first made relative to the neck or the hips, to suit the layer being drawn on.
 * Ribbons and Scarf use two layers, so that part of the cloth lies behind the body and part before
 * it.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Extras;

/// <summary>Ribbons, scarves and what drifts around a figure.</summary>
static partial class Behinds
{
    /// <summary>The long silk that floats around the arms of fairies and dancers.</summary>
    public static void Ribbons(Figure f)
    {
        var silk = f.Third().Lit(.22f);
        var wind = f.Pose.Wind;
        f.On(Layer.Behind, () =>
        {
            // Subtracting the neck gives the elbow as an offset for the Behind layer; the Top
            // layer below needs the hips instead. With the wrong one the silk would not start at
            // the arm.
            var back = f.BackElbow - f.Neck;
            Silk(f, $"M{back.X + 10} {back.Y} C-150 {40 - wind * .3f} -200 -130 -80 -166 S130 -150 120 -40", silk.Deep(.1f), 17);
            // Wind is subtracted from x, so a stronger wind carries the loose end further left
            // while the start stays at the elbow.
            Silk(f, $"M{back.X} {back.Y} C-150 130 {-70 - wind} 210 {-140 - wind} 246 S{-140 - wind} 340 {-210 - wind * .6f} 336", silk, 17);
        });
        f.On(Layer.Top, () =>
        {
            var front = f.FrontElbow - f.Hips;
            Silk(f, $"M{front.X} {front.Y + 8} C{front.X + 60} {front.Y + 70} {front.X - 10} {front.Y + 130} {front.X + 46} {front.Y + 176} S{front.X + 60} {front.Y + 262} {front.X + 112} {front.Y + 256}", silk, 16);
        });
    }

    public static void Sash(Figure f) => f.On(Layer.Behind, () =>
    {
        var wind = f.Pose.Wind;
        // Only the later points take the wind, so the knot at -10 stays put: a wind of 30 moves
        // the end from -216 to -246.
        Silk(f, $"M-10 130 C-70 120 {-70 - wind} 196 {-130 - wind} 176 S{-180 - wind} 220 {-216 - wind} 196", f.Third().Lit(.1f), 17);
        Silk(f, $"M-10 138 C-70 160 {-40 - wind} 236 {-100 - wind} 240 S{-130 - wind} 300 {-176 - wind} 286", f.Third(), 17);
    });

    public static void Scarf(Figure f)
    {
        var wind = f.Pose.Wind;
        f.On(Layer.Behind, () =>
        {
            // The darker tail comes first and so lies beneath the lighter one where they cross.
            Silk(f, $"M-10 6 C-60 -20 {-70 - wind} 40 {-124 - wind} 10 S{-170 - wind} 30 {-212 - wind} -4", f.Third().Deep(.12f), 20);
            Silk(f, $"M-10 14 C-60 6 {-56 - wind} 80 {-108 - wind} 58 S{-150 - wind} 92 {-190 - wind} 66", f.Third(), 20);
        });
        f.On(Layer.Chest, () =>
        {
            var g = f.Girth;
            // Girth scales only the x values, so a stout figure gets a wider scarf at the same
            // height: at 1.2 the left edge moves from -32 to -38.4.
            f.Piece($"M{-32 * g} -166 C{-20 * g} -190 {22 * g} -190 {34 * g} -168 C{32 * g} -148 {14 * g} -138 0 -138 C{-16 * g} -138 {-32 * g} -148 {-32 * g} -166z", f.Third().Lit(.08f));
            f.Stroke($"M{-28 * g} -166 C{-10 * g} -150 {14 * g} -150 {32 * g} -164", f.Third().Deep(.6f), 3);
        });
    }

    public static void Beads(Figure f) => f.On(Layer.Chest, () =>
    {
        using var line = Cut.Svg($"M{-24 * f.Girth} -166 C{-30 * f.Girth} -110 -10 -72 4 -72 C{22 * f.Girth} -74 {32 * f.Girth} -120 {24 * f.Girth} -166");
        using var measure = new SKPathMeasure(line);
        // Sixteen beads for fifteen gaps, so one sits on each end of the line. Beads 7 and 8 lie
        // on either side of its middle, and those two are larger and gold.
        for (var i = 0; i <= 15; i++)
        {
            // Measuring along the curve keeps the beads evenly spaced however the girth stretches
            // it.
            var at = measure.GetPosition(measure.Length * i / 15);
            f.Ball(at.X, at.Y, i is 7 or 8 ? 9 : 7, i is 7 or 8 ? Palette.Gold : Palette.Wood);
        }
    });

    public static void Clouds(Figure f) => f.On(Layer.Top, () =>
    {
        // The ground as seen from the hips: it rises when the body drops and sinks when it is
        // lifted. A Drop of 20 with a Lift of 5 puts it 15 above the full leg length.
        var floor = Figure.Leg - f.Pose.Drop + f.Pose.Lift;
        foreach (var (x, y, size) in (ReadOnlySpan<(int, int, float)>)[(-116, -20, 1.1f), (112, -14, 1f), (-10, 2, 1.3f)])
            f.At(x, floor + y, 0, size, () =>
            {
                f.Piece("M-70 4 C-74 -14 -52 -24 -40 -14 C-44 -40 -4 -48 4 -24 C18 -40 50 -30 44 -8 C60 -16 76 -4 70 6 C40 12 -40 12 -70 4z", Palette.Bone.Lit(.5f));
                f.Stroke("M-52 -4 C-44 -12 -34 -8 -36 0 M-22 -14 C-20 -30 0 -30 -2 -14 C-4 -6 -14 -8 -12 -14 M18 -14 C26 -24 38 -16 32 -8", Palette.Iron.WithAlpha(200), 2.6f);
            });
    });

    public static void Waves(Figure f) => f.On(Layer.Top, () =>
    {
        var floor = Figure.Leg - f.Pose.Drop + f.Pose.Lift;
        var water = new SKColor(0x3c, 0x94, 0xb4);
        // The wave in the middle is listed last, so it overlaps the two at the sides.
        foreach (var (x, y, size) in (ReadOnlySpan<(int, int, float)>)[(-120, -4, 1.1f), (106, -2, 1.15f), (-14, 2, 1.25f)])
            f.At(x, floor + y, 0, size, () =>
            {
                f.Piece("M-78 4 C-60 -6 -56 -34 -30 -40 C-12 -42 0 -30 -4 -20 C-12 -28 -24 -24 -24 -14 C-10 -8 0 -20 12 -30 C32 -44 54 -30 50 -16 C42 -22 32 -20 32 -10 C44 -4 60 -2 78 4z", water, Cut.Row(-60, -1, 60, -1, 9, 2.2f));
                f.Stroke("M-48 -10 C-44 -26 -30 -34 -18 -32 M18 -20 C26 -30 38 -30 42 -26", Palette.Light, 3);
            });
    });

    public static void Leaves(Figure f) => f.On(Layer.Top, () =>
    {
        // These places are fixed on the layer and take nothing from the wind or the hands.
        foreach (var (x, y, turn, size) in (ReadOnlySpan<(int, int, int, float)>)[(-150, -230, 30, 1f), (-190, -90, -50, .8f), (150, -210, 80, .9f), (190, 40, 20, 1f), (-160, 90, 110, .9f), (130, 150, -30, .8f)])
            f.At(x, y, turn, size, () =>
            {
                f.Piece("M0 -22 C-12 -8 -12 10 0 24 C12 10 12 -8 0 -22z", f.Third().Lit(.15f));
                f.Stroke("M0 -16 L0 28", f.Third().Deep(.6f), 1.8f);
            });
    });

    public static void Sparks(Figure f) => f.On(Layer.Top, () =>
    {
        var at = f.FrontHand - f.Hips;
        // Here x serves twice, as the distance from the front hand and as the turn, so each spark
        // is tilted differently.
        foreach (var (x, y, size) in (ReadOnlySpan<(int, int, float)>)[(66, -96, 1.1f), (96, -60, .8f), (40, -140, .8f), (104, -118, .6f), (76, -30, .6f), (-40, -130, .6f)])
            f.At(at.X + x, at.Y + y, x, size, () => f.Piece("M0 -17 L4 -4 L17 0 L4 4 L0 17 L-4 4 L-17 0 L-4 -4z", new(0xff, 0xb8, 0x40)));
    });

    public static void Ink(Figure f) => f.On(Layer.Behind, () =>
    {
        var ink = Palette.Ink.Lit(.08f);
        f.Fill("M236 196 C190 320 -20 360 -140 270 C-210 220 -230 130 -190 60 C-200 140 -160 210 -90 248 C10 300 150 290 236 196z", ink.WithAlpha(225));
        f.Fill("M-190 60 C-196 20 -170 -20 -140 -34 C-166 -4 -176 20 -172 66z", ink.WithAlpha(200));
        // Each drop is a circle made of two half arcs, starting at its leftmost point. For x -206
        // and r 8 the path runs from -214 to -198 and back.
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, int)>)[(-206, 10, 8), (-130, -60, 6), (-220, 200, 9), (-170, 260, 6), (120, 320, 7), (-100, -86, 4), (40, 336, 5)])
            f.Fill($"M{x - r} {y} a{r} {r} 0 1 0 {2 * r} 0 a{r} {r} 0 1 0 {-2 * r} 0", ink.WithAlpha(225));
    });

    /// <summary>A long silk whose far end is cut like a swallow's tail.</summary>
    static void Silk(Figure f, string line, SKColor colour, float width)
    {
        using var path = Cut.Svg(line);
        using var outline = new SKPathBuilder();
        using (var pen = Paint.Line(colour, width))
        {
            // A butt cap ends the band exactly where the line ends; a cap reaching further could
            // fill the notch of the tail.
            pen.StrokeCap = SKStrokeCap.Butt;
            // Turns the stroke into a filled outline, because the tail can only be joined to a
            // shape with an area.
            pen.GetFillPath(path, outline);
        }

        using var band = outline.Detach();

        using var measure = new SKPathMeasure(path);
        // A line without length has no end point or direction; then neither tail nor band is
        // drawn, and only the ridge call below remains.
        if (measure.GetPositionAndTangent(measure.Length, out var end, out var way))
        {
            // Steps from the end of the line, forwards by along and sideways by across. With the
            // end at (100, 50) and the way (1, 0), At(5, 3) is (105, 53).
            SKPoint At(float along, float across) => new(end.X + way.X * along - way.Y * across, end.Y + way.Y * along + way.X * across);
            using var tail = new SKPathBuilder();
            // Starts 2 back inside the band, so the two shapes overlap and the union leaves no
            // seam. For a width of 20 the tips reach 22 ahead and 14.4 sideways, and the notch
            // lies 7 ahead.
            tail.MoveTo(At(-2, -width / 2));
            tail.LineTo(At(width * 1.1f, -width * .72f));
            tail.LineTo(At(width * .35f, 0));
            tail.LineTo(At(width * 1.1f, width * .72f));
            tail.LineTo(At(-2, width / 2));
            tail.Close();
            using var cut = tail.Detach();
            using var whole = band.Op(cut, SKPathOp.Union);
            f.Piece(whole, colour, Cut.Along(path, 16, 2.2f, 8));
        }

        using var ridge = Paint.Line(colour.Lit(.6f).WithAlpha(90), width * .2f);
        // Raises the shine above the middle of the band. The opposite shift afterwards is needed,
        // since the canvas goes on being used by the caller.
        f.Canvas.Translate(0, -width * .24f);
        f.Canvas.DrawPath(path, ridge);
        f.Canvas.Translate(0, width * .24f);
    }
}
