/*
 * Adds one finishing detail to a face, from a scar or spectacles to stage paint. The marks share
 * one signature, taking a Figure and returning nothing, so one can stand in for another. Those
 * that draw pass a callback to Faces.In and use the same head coordinates as the faces, with the
 * main eye near (70, 59). Later calls paint over earlier ones, so the order inside a callback is
 * part of the picture.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Heads;

/// <summary>What life or a painter left on a face.</summary>
static class Marks
{
    public static void None(Figure f) { }

    public static void Scar(Figure f) => Faces.In(f, () =>
    {
        f.Stroke("M62 36 C66 50 66 66 60 82", f.Skin.Deep(.6f), 3);
        // Two M commands give two separate ticks, near y 45 and y 73, each crossing the long line
        // from x 57-58 to x 69.
        f.Stroke("M57 46 L69 44 M58 72 L69 74", f.Skin.Deep(.6f), 2.2f);
    });

    public static void Freckles(Figure f) => Faces.In(f, () =>
    {
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(62, 74), (69, 71), (76, 74), (66, 79), (74, 80), (81, 77)]) f.Dot(x, y, 1.7f, f.Skin.Deep(.62f));
    });

    public static void Bandage(Figure f) => Faces.In(f, () => f.At(62, 76, 0, 1, () =>
    {
        // The outer At moves the origin to the cheek, and the strip is centred on that origin, so
        // turning it by -45 and 45 makes an even cross.
        foreach (var turn in (ReadOnlySpan<int>)[-45, 45]) f.At(0, 0, turn, 1, () => f.Piece("M-10 -3.4 L10 -3.4 L10 3.4 L-10 3.4z", Palette.Bone.Lit(.3f)));
    }));

    public static void Spectacles(Figure f) => Faces.In(f, () => Glasses(f, SKColors.White.WithAlpha(70)));

    /// <summary>
    /// Alpha 240 of 255 nearly hides the eye, where the 70 used for clear spectacles lets it show.
    /// </summary>
    public static void DarkSpectacles(Figure f) => Faces.In(f, () => Glasses(f, Palette.Ink.WithAlpha(240)));

    public static void Flower(Figure f) => Faces.In(f, () =>
    {
        using var petals = Cut.Blossom(78, 28, 8, 5);
        using var red = Paint.Fill(new(0xd0, 0x1c, 0x30));
        f.Canvas.DrawPath(petals, red);
    });

    public static void InkStain(Figure f) => Faces.In(f, () =>
    {
        f.Fill("M60 72 C66 66 74 70 76 74 C74 80 64 82 58 78z", Palette.Ink.WithAlpha(200));
        f.Dot(80, 70, 2, Palette.Ink);
        f.Dot(56, 84, 1.8f, Palette.Ink);
    });

    /// <summary>
    /// Cheek smudge and forehead smudge are two closed shapes in one path, so they share a single
    /// translucent fill.
    /// </summary>
    public static void Soot(Figure f) => Faces.In(f, () => f.Fill("M56 74 C64 68 76 72 82 70 C80 76 72 80 64 80 C60 80 56 78 56 74z M66 28 C72 24 80 28 82 32 C76 34 70 32 66 28z", new SKColor(0x30, 0x24, 0x28).WithAlpha(110)));

    public static void Tattoo(Figure f) => Faces.In(f, () =>
        f.Stroke("M52 74 C56 66 64 68 64 74 C64 78 58 78 58 74 M64 80 C68 72 76 74 76 80 C76 84 70 84 70 80 M54 86 C58 82 62 84 64 88", f.Third().Deep(.15f), 2.6f));

    /// <summary>The painted face of a stage general: red around eye and brow, a flame on the forehead.</summary>
    public static void RedPaint(Figure f) => Painted(f, new(0xc4, 0x20, 0x20));

    public static void BlackPaint(Figure f) => Painted(f, new(0x28, 0x20, 0x30));

    public static void GreenPaint(Figure f) => Painted(f, new(0x24, 0x70, 0x50));

    public static void HalfMask(Figure f) => Faces.In(f, () =>
    {
        f.Piece("M46 40 C58 30 78 28 90 38 C92 46 88 52 90 58 C92 64 96 68 98 74 C90 72 84 70 80 72 C70 76 56 72 46 62z", Palette.Gold, Cut.Join(Cut.Row(54, 66, 76, 68, 4, 1.8f), Cut.Cloud(66, 40, 8)));
        // The mask has just covered this area, so the eye is drawn again on top of it.
        Faces.Eye(f, 70, 55, .8f, Palette.Outline);
    });

    public static void FaceVeil(Figure f) => Faces.In(f, () =>
    {
        // The top edge stays at y 66 or lower, which leaves the eyes bare. The motif comes from
        // the hero's own pattern.
        f.Piece("M40 68 C58 72 78 70 94 66 C100 74 100 84 96 92 C94 108 88 124 74 134 C56 128 44 108 40 88z", f.Main.Deep(.25f).WithAlpha(240), Cut.Join(Motif.Draw(f.Hero.Pattern, 70, 104, 9), Cut.Row(46, 74, 90, 73, 8, 1.7f)));
        f.Stroke("M50 84 C60 92 62 106 60 118 M70 84 C76 96 78 110 74 126", f.Main.Deep(.75f).WithAlpha(150), 2);
    });

    public static void SpiderEyes(Figure f) => Faces.In(f, () =>
    {
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, float)>)[(80, 28, 3.6f), (72, 26, 3f), (82, 20, 2.6f), (74, 19, 2.2f)])
        {
            // The dark disc is one unit wider and goes down first, leaving a rim: radius 3.6 sits
            // on 4.6.
            f.Dot(x, y, r + 1, Palette.Outline);
            f.Dot(x, y, r, new(0xe0, 0x28, 0x38));
        }
    });

    /// <summary>
    /// Only the two large patches take the paint colour; flame, brow, cheek line and eye are the
    /// same for each caller. Brow and eye come after the patches so the paint does not cover them.
    /// </summary>
    static void Painted(Figure f, SKColor paint) => Faces.In(f, () =>
    {
        f.Fill("M50 50 C56 34 76 26 89 38 C92 46 90 52 88 52 C80 46 66 46 54 54z", paint.WithAlpha(215));
        f.Fill("M52 62 C62 70 76 70 86 62 C92 68 94 72 90 74 C78 74 70 80 60 92 C56 82 52 72 52 62z", paint.WithAlpha(215));
        f.Fill("M76 30 C70 22 76 14 80 10 C82 16 88 20 84 30z", Palette.Light);
        f.Stroke("M56 48 C66 38 80 38 90 46", Palette.Outline, 5);
        f.Stroke("M62 84 C66 78 72 76 78 76", Palette.Light, 2.2f);
        Faces.Eye(f, 69, 59, 1, Palette.Outline);
    });

    /// <summary>
    /// Draws straight onto the figure without calling Faces.In, so the caller must already be
    /// inside it.
    /// </summary>
    static void Glasses(Figure f, SKColor glass)
    {
        f.Dot(72, 60, 15, glass);
        // Both rings follow the same circle. Gold 2 wide over dark 4.4 wide leaves 1.2 of outline
        // on either side.
        using (var rim = Paint.Line(Palette.Outline, 4.4f)) f.Canvas.DrawCircle(72, 60, 15, rim);
        using (var gold = Paint.Line(Palette.Gold, 2)) f.Canvas.DrawCircle(72, 60, 15, gold);
        // The arms start at x 57 and x 87, which is the lens centre 72 less and plus its radius
        // 15. Move them with the lens.
        f.Stroke("M57 58 L40 62 M87 58 L93 57", Palette.Outline, 3);
        f.Stroke("M64 54 L70 48", SKColors.White.WithAlpha(200), 2.4f);
    }
}
