/*
 * Draws wings, tails and spider legs, all on the Behind layer. Wings are described once, spreading
 * to the right, and painted twice under a scaled canvas: the smaller far one first, then the
 * larger one flipped to the left. Tails repeat a single shape at several turns around one root,
 * and what is listed later lies on top. Thin limbs are not cut shapes but strokes of falling width
 * along the same path.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Extras;

/// <summary>Wings and tails.</summary>
static partial class Behinds
{
    public static void FireWings(Figure f) => f.On(Layer.Behind, () =>
    {
        // A side of -1 flips only x, since the second scale factor stays positive. Save and
        // Restore must enclose each wing, or the second would inherit the scale of the first.
        foreach (var (side, zoom) in (ReadOnlySpan<(int, float)>)[(1, .86f), (-1, 1f)])
        {
            f.Canvas.Save();
            f.Canvas.Scale(side * zoom, zoom);
            // Counting down puts the widest-turned, smallest feather at the bottom: i 7 has turn
            // 102 and size .8, i 0 has turn 4 and size 1.22 and ends up on top.
            for (var i = 7; i >= 0; i--)
                f.At(18, 34, 4 + i * 14, 1.22f - i * .06f, () =>
                    f.Piece("M0 0 C20 -70 10 -130 34 -182 C40 -206 60 -222 74 -226 C70 -206 80 -196 92 -190 C84 -150 74 -70 16 8z", (i % 3) switch { 0 => f.Second, 1 => f.Main.Lit(.2f), _ => f.Accent },
                        Cut.Join(Motif.Draw("flames", 52, -168, 13), Cut.Row(30, -50, 46, -130, 4, 2.8f))));
            f.Canvas.Restore();
        }
    });

    public static void MothWings(Figure f) => f.On(Layer.Behind, () =>
    {
        foreach (var (side, zoom) in (ReadOnlySpan<(int, float)>)[(1, .8f), (-1, 1.04f)])
        {
            f.Canvas.Save();
            f.Canvas.Scale(side * zoom, zoom);
            // The lower wing goes first so that the upper one covers its root.
            f.Piece("M10 60 C60 70 130 110 140 180 C146 230 130 250 120 270 C104 250 96 254 84 262 C70 210 20 150 10 60z", f.Second.Lit(.1f), Cut.Join(Motif.Draw("eyes", 96, 180, 19), Cut.Row(118, 250, 134, 190, 4, 3)));
            const string upper = "M8 40 C30 -40 110 -130 214 -146 C206 -116 214 -96 220 -76 C206 -62 204 -44 206 -24 C180 40 80 100 12 78z";
            f.Piece(upper, f.Main, Cut.Join(Motif.Draw("eyes", 142, -48, 26), Cut.Row(60, 30, 116, 6, 4, 4), Cut.Row(90, -50, 176, -112, 5, 3.4f), Cut.Row(190, -20, 204, -70, 3, 3.4f)));
            using var wing = Cut.Svg(upper);
            // The upper wing's outline without the closing side, so no trim runs across the root
            // at the body.
            using var edge = Cut.Svg("M8 40 C30 -40 110 -130 214 -146 C206 -116 214 -96 220 -76 C206 -62 204 -44 206 -24 C180 40 80 100 12 78");
            Hide.Trim(f.Canvas, wing, edge, 9, f.Third(), default, 0);
            f.Canvas.Restore();
        }
    });

    public static void BatWings(Figure f) => f.On(Layer.Behind, () =>
    {
        foreach (var (side, zoom) in (ReadOnlySpan<(int, float)>)[(1, .78f), (-1, 1f)])
        {
            f.Canvas.Save();
            f.Canvas.Scale(side * zoom, zoom);
            // The same text makes both the skin and the shape that the bones are drawn within, so
            // the two cannot drift apart.
            const string skin = "M10 30 C40 -20 90 -80 150 -104 C190 -80 220 -20 226 60 C204 40 184 44 172 62 C158 50 136 56 126 82 C106 70 84 82 78 112 C60 100 30 100 14 120z";
            f.Piece(skin, f.Main.Deep(.25f), Cut.Join(Cut.Cloud(140, -10, 20), Cut.Cloud(92, 40, 15)));
            using var shape = Cut.Svg(skin);
            // The first bone runs from the body to the tip at (150, -104); the other three go from
            // there to corners of the skin at (172, 62), (126, 82) and (78, 112). Move a corner in
            // both places.
            using var bones = Cut.Svg("M10 40 C60 -10 110 -70 150 -104 M150 -104 C170 -50 174 0 172 62 M150 -104 C140 -40 132 20 126 82 M150 -104 C110 -20 90 50 78 112");
            Hide.Folds(f.Canvas, shape, bones, f.Main, 6);
            f.Piece("M144 -100 C148 -116 156 -124 164 -128 C164 -116 162 -106 158 -98z", Palette.Bone);
            f.Canvas.Restore();
        }
    });

    /// <summary>The many tails of an old fox, tips white.</summary>
    public static void Tails(Figure f) => f.On(Layer.Behind, () =>
    {
        // Listed from the outermost turns inwards, not by angle: the tail at -14 comes last and
        // lies over its neighbours.
        foreach (var (turn, size) in (ReadOnlySpan<(float, float)>)[(58, .74f), (-128, .86f), (-100, .98f), (30, .8f), (-72, 1.08f), (-44, 1.06f), (-14, .98f)])
            f.At(-14, 196, turn, size, () =>
            {
                f.Piece("M-10 10 C-60 -60 -70 -150 -20 -214 C0 -244 30 -262 64 -268 C56 -244 60 -226 54 -204 C44 -140 50 -60 14 12z", new(0xdc, 0x6c, 0x2c), Cut.Join(Motif.Draw("flames", -6, -120, 15), Cut.Row(0, -30, -10, -80, 3, 3)));
                // The white tip repeats the tail's own outline from (-20, -214) round to (54,
                // -204), then returns in a jagged line; a change to the end of the tail has to be
                // made here as well.
                f.Piece("M-20 -214 C0 -244 30 -262 64 -268 C56 -244 60 -226 54 -204 C44 -216 34 -210 28 -196 C18 -212 6 -210 0 -194 C-4 -206 -12 -212 -20 -214z", new(0xfa, 0xec, 0xd4));
            });
    });

    public static void CatTail(Figure f) => f.On(Layer.Behind, () =>
    {
        const string tail = "M-16 176 C-100 190 -140 120 -120 60 C-110 20 -150 0 -164 30";
        // One path, three strokes, widest first: 25 under 20 leaves a dark rim of 2.5 on either
        // side, and the last is a thin light stripe along the middle.
        f.Stroke(tail, Palette.Outline, 25);
        f.Stroke(tail, new(0x4c, 0x3e, 0x5c), 20);
        f.Stroke(tail, new(0x70, 0x60, 0x84), 4);
        f.Pin(-121, 90, 8);
    });

    public static void CockTail(Figure f) => f.On(Layer.Behind, () =>
    {
        // The feathers fan from -20 to -90 around one root, each covering part of the one before.
        // Three take shades of the figure's second colour, and the third listed has a fixed one.
        foreach (var (turn, size, colour) in (ReadOnlySpan<(float, float, SKColor)>)[(-20, 1f, f.Second), (-44, 1.12f, f.Second.Deep(.25f)), (-66, 1.05f, new SKColor(0x2c, 0x6c, 0x80)), (-90, .92f, f.Second.Lit(.1f))])
            f.At(-20, 180, turn, size, () => f.Piece("M-8 8 C-50 -80 -20 -190 60 -206 C90 -206 104 -180 96 -156 C84 -176 60 -170 44 -146 C20 -104 30 -40 12 8z", colour, Cut.Row(4, -20, 20, -150, 7, 3.4f)));
    });

    public static void SpiderLegs(Figure f) => f.On(Layer.Behind, () =>
    {
        // Three legs reach to the left and two to the right; each is finished, holes included,
        // before the next is laid over it.
        foreach (var path in (ReadOnlySpan<string>)["M-10 60 C-90 -60 -130 -60 -176 40", "M-10 80 C-130 0 -170 40 -190 150", "M-10 100 C-120 90 -150 150 -150 250", "M10 60 C90 -80 130 -80 166 -10", "M10 100 C110 90 150 140 160 240"])
        {
            f.Stroke(path, Palette.Outline, 14);
            f.Stroke(path, f.Main.Deep(.35f), 9);
            using var line = Cut.Svg(path);
            // A stroke takes no cut pattern as Piece does, so the row of holes is made as a path
            // of its own and filled with silver on top of the leg.
            using var holes = Cut.Along(line, 22, 2.6f, 14);
            using var light = Paint.Fill(Palette.Silver);
            f.Canvas.DrawPath(holes, light);
        }
    });
}
