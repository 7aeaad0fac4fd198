/*
 * Draws heads of birds, water creatures and spirits as layered vector shapes, where the order of
 * calls decides what covers what. Many go through Beast, whose callback receives the coat colour
 * and derives lighter and darker tones from it. Snake, Skull, Paper and Lantern set f.Skin and
 * draw through In, and that colour stays on the figure afterwards. Snake and Dragon also send
 * shapes to Layer.HeadBack before the face itself. Several outlines repeat the points of a
 * neighbouring shape, so an edit to one often needs the same edit in the other.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Heads;

/// <summary>Heads of birds, water beasts and spirits.</summary>
static partial class Faces
{
    public static void Crane(Figure f) => Beast(f, new(0xf2, 0xee, 0xe8), .7f, white =>
    {
        f.Piece("M22 140 C14 100 44 84 32 44 C26 14 50 -2 70 4 C88 8 94 26 86 42 C76 62 90 96 72 140z", white);
        // The dark throat lies over the white neck and stays inside it, so a white margin remains
        // at the nape.
        f.Piece("M40 60 C52 48 66 46 80 52 C74 70 84 100 72 138 L56 138 C64 100 58 76 40 60z", Palette.Ink.Lit(.12f));
        f.Piece("M84 22 C108 22 136 30 160 40 C134 44 106 44 84 42z", new(0xb8, 0xa8, 0x6c));
        // Splits the bill into upper and lower halves; it stops at x 150, short of the tip at x
        // 160.
        f.Stroke("M86 33 C110 34 130 36 150 39", Palette.Outline, 2);
        f.Piece("M38 16 C46 -12 82 -14 90 18 C74 10 56 10 38 16z", new(0xe0, 0x28, 0x20), Cut.Row(54, 3, 76, 4, 3, 2));
        EyeOf(f, 72, 28, .66f, new(0x60, 0x28, 0x10), 0);
        f.Stroke("M30 26 C14 20 2 24 -10 18 M30 34 C16 32 4 38 -8 36", white, 5);
    });

    public static void Carp(Figure f) => Beast(f, new(0xf0, 0x78, 0x28), 1.4f, scale =>
    {
        f.Piece("M6 22 C0 -14 24 -40 60 -52 C56 -36 66 -30 78 -30 C72 -16 80 -6 90 4z", f.Second.Lit(.2f), Cut.Row(24, -4, 58, -38, 5, 2.8f));
        const string head = "M-34 70 C-22 18 40 -14 88 16 C112 30 128 48 130 58 C136 64 134 74 124 76 C112 98 74 120 30 116 C10 128 -10 120 -26 132 C-22 116 -28 104 -44 100 C-34 92 -34 82 -34 70z";
        // The scale area runs from x -50 to x 34 (left plus width 84), so only the back of the
        // head is given scales, though the outline reaches past x 130.
        f.Piece(head, scale, Cut.Scales(SKRect.Create(-50, 10, 84, 124), 21));
        // A lighter face plate laid over the front of the head. Its curve from (40, 8) down to
        // (54, 114) reads as the edge of the gill cover.
        f.Piece("M40 8 C66 2 92 16 108 32 C122 42 130 52 130 58 C136 64 134 74 124 76 C112 96 84 110 54 114 C70 90 66 36 40 8z", scale.Lit(.12f));
        // Reuses the plate's lower corner (54, 114), so the pale jaw sits flush with it.
        f.Piece("M126 72 C112 96 84 110 54 114 C60 104 62 94 64 86 C84 88 106 80 126 72z", Cream);
        f.Fill("M66 12 C84 12 98 24 106 34 C92 36 76 30 66 12z", new(0xd8, 0x28, 0x18));
        EyeOf(f, 92, 48, 1.02f, Amber, 0);
        f.Stroke("M130 64 C122 70 114 72 106 70", Nose, 3);
        f.Stroke("M118 78 C130 92 124 106 134 116 M106 84 C112 100 104 110 110 122", scale.Deep(.3f), 4.4f);
        // Comes late so the fin lies over the head and its scales.
        f.Piece("M22 76 C2 72 -18 88 -24 108 C0 112 20 102 32 90z", f.Second.Lit(.2f), Cut.Row(-12, 100, 18, 84, 4, 2.4f));
    });

    public static void Toad(Figure f) => Beast(f, new(0x7c, 0x94, 0x40), 1.8f, skin =>
    {
        // The far eye bump is drawn before the head, which hides its base and leaves just the top
        // showing.
        f.Piece("M62 36 C58 6 96 2 98 32z", skin.Deep(.2f));
        f.Piece("M-18 72 C-16 44 2 36 12 30 C10 -4 56 -6 58 26 C82 26 122 46 134 66 C138 82 124 98 98 108 C60 122 8 120 -10 104 C-20 94 -20 84 -18 72z", skin);
        // The lower edge, from (98, 108) to (-10, 104), is the same curve as in the head outline
        // above. If one changes alone, skin shows below the belly or the belly sticks out.
        f.Piece("M132 74 C134 88 118 102 98 108 C60 122 8 120 -10 104 C10 100 40 96 64 92 C92 88 112 80 132 74z", Cream.Mix(skin, .3f));
        f.Stroke("M134 70 C108 86 60 92 18 84 C10 82 6 76 4 70", Nose, 3.6f);
        EyeOf(f, 36, 18, 1.1f, new(0xf0, 0xc0, 0x20), 0);
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, int)>)[(72, 44, 5), (88, 54, 4), (10, 54, 5), (58, 56, 4), (28, 62, 5), (0, 68, 4), (104, 62, 3)]) f.Ball(x, y, r, skin.Lit(.3f));
        f.Fill("M122 56 C126 56 128 60 124 62 C120 62 120 58 122 56z", Nose);
    });

    public static void Tortoise(Figure f) => Beast(f, new(0x94, 0xa0, 0x5c), 1.2f, skin =>
    {
        // Head and neck are one outline; the neck ends flat at y 142.
        f.Piece("M26 34 C38 4 88 0 110 26 C124 38 130 52 122 64 C108 80 86 86 66 86 C58 100 60 122 70 142 L14 142 C20 106 16 66 26 34z", skin);
        f.Stroke("M22 96 C36 102 48 102 60 98 M20 112 C36 118 50 118 62 114 M18 128 C34 134 52 134 66 130", skin.Deep(.6f), 2.6f);
        f.Piece("M104 40 C120 40 130 52 122 64 C112 74 100 78 92 78 C94 64 96 50 104 40z", Palette.OldGold.Lit(.3f));
        f.Stroke("M122 62 C108 66 96 66 82 60", Nose, 2.8f);
        EyeOf(f, 86, 38, .76f, new(0x40, 0x28, 0x10), 4);
        // Follows the eye so that the pale brow overlaps its upper edge.
        f.Piece("M62 28 C74 16 94 20 102 32 C90 28 76 28 62 28z", Cream);
        // Each point becomes a diamond 14 wide and 12 high around it: (44, 30) gives corners (37,
        // 30), (44, 24), (51, 30) and (44, 36).
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(44, 30), (54, 18), (68, 10), (40, 46), (52, 38)]) f.Piece($"M{x - 7} {y} L{x} {y - 6} L{x + 7} {y} L{x} {y + 6}z", skin.Deep(.2f));
    });

    /// <summary>
    /// Works in passes: the shapes behind the head, then skin colour, neck and face, and last the
    /// small snake over the brow. The order matters, since the face must cover the first pass and
    /// be covered by the last.
    /// </summary>
    public static void Snake(Figure f)
    {
        In(f, () =>
        {
            f.Piece("M46 -30 C-20 -50 -66 10 -52 74 C-46 108 -30 124 -8 140 L90 140 C60 100 70 0 46 -30z", f.Main, Cut.Join(Cut.Row(-38, 20, -18, 120, 6, 3.4f), Motif.Draw("eyes", -10, 42, 20)));
            f.Piece("M-14 60 C-50 90 -26 130 -60 170 C-84 196 -60 214 -44 200 C-10 166 -20 130 10 104z", Hairs.Colour(f));
        }, Layer.HeadBack);
        // Must be set before the face is drawn, because the callback reads f.Skin when it fills
        // the outline.
        f.Skin = new(0xc8, 0xe0, 0xa8);
        Neck(f);
        In(f, () =>
        {
            f.Piece(Woman, f.Skin);
            Eye(f, 70, 59, 1.1f, new(0x30, 0x10, 0x38), true, new(0xe8, 0xc8, 0x20));
            Brow(f);
            Mouth(f);
            f.Fill("M44 86 L48 80 L52 86 L48 92z M52 94 L56 88 L60 94 L56 100z M40 74 L44 68 L48 74 L44 80z", f.Main.WithAlpha(200));
        });
        Hairs.None(f);
        In(f, () =>
        {
            // The same path is stroked twice and then used to place the spots, so outline, body
            // and markings stay aligned. Widths 15 and 10 leave a dark edge of 2.5 on each side.
            const string body = "M-6 34 C20 12 56 8 84 16 C98 22 88 38 74 30 C44 14 16 -10 42 -30 C62 -42 84 -30 98 -44";
            f.Stroke(body, Palette.Outline, 15);
            f.Stroke(body, f.Main.Lit(.2f), 10);
            using var line = Cut.Svg(body);
            // Cut.Along builds the spots as a path from the body line, so they follow its bends.
            // The path objects and the paint are released when the callback ends, after DrawPath
            // has used them.
            using var holes = Cut.Along(line, 13, 2.2f, 8);
            using var light = Paint.Fill(Palette.Light);
            f.Canvas.DrawPath(holes, light);
            // The head is placed over the open end of the body at (98, -44), hiding the cut
            // stroke.
            f.Piece("M92 -54 C104 -64 122 -58 126 -46 C118 -36 102 -34 92 -40z", f.Main.Lit(.3f));
            f.Stroke("M126 -46 L140 -48 M134 -48 L142 -42", Palette.Red, 2.4f);
            f.Pin(110, -50, 3);
        });
    }

    public static void Stone(Figure f) => Beast(f, new(0x90, 0x92, 0x98), 1.8f, rock =>
    {
        // Straight segments alone, with no curves, give the rock its chipped outline.
        f.Piece("M-12 42 L10 2 L48 -14 L84 -4 L104 26 L100 46 L118 58 L108 74 L112 96 L84 116 L40 118 L8 102 L-14 78z", rock);
        f.Piece("M48 30 L92 22 L106 34 L100 46 L56 44z", rock.Lit(.3f));
        f.Fill("M66 50 L98 46 L94 60 L72 62z", Palette.Ink);
        // The glow needs the dark socket under it to stand out. Its first colour is opaque and its
        // last has alpha 0, so it fades to nothing at radius 22, slightly past the socket.
        using (var glow = Paint.Glow(new(84, 54), 22, new SKColor(0xff, 0xe0, 0x60), new SKColor(0xff, 0xc0, 0x30, 0))) f.Canvas.DrawCircle(84, 54, 22, glow);
        f.Stroke("M112 82 L88 86 L74 82", Palette.Outline, 4);
        // Three of the cracks start on corners of the rock outline, (10, 2), (40, 118) and (84,
        // -4), so they seem to break in from the edge. Move those corners together with the
        // cracks.
        f.Stroke("M10 2 L24 34 L8 60 M24 34 L44 40 M40 118 L46 96 L30 82 M84 -4 L74 10", rock.Deep(.7f), 2.8f);
        // Growth in the figure's second colour covers the top edge of the rock, so it follows the
        // stone and its cracks.
        f.Piece("M-14 38 C-6 10 14 -8 48 -20 C70 -22 92 -12 102 8 C92 6 88 14 80 10 C72 18 64 8 54 14 C44 22 34 12 26 22 C16 32 6 30 -2 44z", f.Second);
        f.Piece("M30 -14 C22 -34 34 -50 40 -54 C52 -40 50 -26 44 -16z M46 -16 C50 -34 64 -40 74 -38 C74 -24 64 -14 54 -12z", f.Second.Lit(.3f));
    });

    public static void Owl(Figure f) => Beast(f, new(0x9c, 0x6c, 0x40), 1.6f, feather =>
    {
        // Scales cover x -12 to x 38, the back of the head; the pale eye discs later take up the
        // front.
        f.Piece("M-8 50 C-10 8 30 -14 62 -6 C96 0 112 30 108 60 C106 96 76 118 44 116 C10 114 -6 86 -8 50z", feather, Cut.Scales(SKRect.Create(-12, -10, 50, 130), 17));
        f.Piece("M-4 20 C-18 -6 -20 -28 -12 -44 C2 -28 20 -16 40 -8z", feather.Deep(.2f));
        f.Piece("M74 -4 C90 -16 104 -28 110 -44 C118 -24 114 2 102 18z", feather.Deep(.2f));
        f.Ball(42, 50, 30, Cream);
        f.Ball(92, 48, 23, Cream);
        // Both eyes are scaled from r, the near one 18 and the far one 14, so the proportions hold
        // when a radius is changed.
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, int)>)[(46, 50, 18), (94, 48, 14)])
        {
            f.Ball(x, y, r, Amber);
            // Two half arcs make a round pupil of radius .55r centred on the eye. For r 18 that is
            // 9.9, starting at x 36.1 and running 19.8 across, back to centre x 46.
            f.Fill($"M{x - r * .55f} {y} a{r * .55f} {r * .55f} 0 1 0 {r * 1.1f} 0 a{r * .55f} {r * .55f} 0 1 0 {-r * 1.1f} 0", Palette.Ink);
            f.Fill($"M{x + 1} {y - r * .35f} a{r * .18f} {r * .18f} 0 1 0 {r * .36f} 0 a{r * .18f} {r * .18f} 0 1 0 {-r * .36f} 0", SKColors.White);
        }

        // The discs overlap between x 69 and x 72, and the beak is laid over that join.
        f.Piece("M70 56 C80 54 90 62 84 84 C74 80 66 68 70 56z", Palette.Gold);
        // The ring has centre (42, 50) and radius 30, the same as the near eye disc, so it rims it
        // like a monocle. The short second stroke is a stub at its right edge.
        f.Stroke("M12 50 a30 30 0 1 0 60 0 a30 30 0 1 0 -60 0 M72 46 L74 46", Palette.Gold, 3.4f);
    });

    public static void Crow(Figure f) => Beast(f, new(0x3c, 0x38, 0x58), 1.1f, feather =>
    {
        // The zigzag along the lower left makes ragged neck feathers, and the scale area is
        // limited to that part, x -14 to x 40 and y 50 to y 130.
        f.Piece("M4 50 C0 12 36 -10 66 0 C88 6 98 24 98 42 C98 74 84 96 60 104 C50 116 34 114 24 126 C24 112 14 110 2 116 C8 104 2 98 -12 100 C-2 86 4 70 4 50z", feather, Cut.Scales(SKRect.Create(-14, 50, 54, 80), 15));
        f.Piece("M48 -4 C32 -22 10 -30 -14 -26 C-4 -18 -4 -12 -10 -6 C-22 -4 -34 4 -42 16 C-30 14 -24 18 -22 24 C-32 32 -36 42 -38 54 C-24 46 -8 46 8 52 C10 30 24 8 48 -4z", feather.Lit(.12f), Cut.Row(-18, 8, 18, 6, 3, 2.4f));
        f.Piece("M88 28 C118 22 148 42 156 72 C140 62 120 64 94 66z", Palette.Iron.Lit(.1f));
        // The lower bill comes second and overlaps the upper one where they meet, so the dividing
        // edge belongs to this shape.
        f.Piece("M94 62 C112 62 130 64 142 70 C126 80 106 80 92 74z", Palette.Iron.Deep(.2f));
        EyeOf(f, 74, 38, .86f, new(0xf0, 0x40, 0x28), 12);
        f.Stroke("M56 26 C68 18 80 20 90 30", new(0xc0, 0x28, 0x30), 4.6f);
    });

    public static void Rooster(Figure f) => Beast(f, new(0xd8, 0x78, 0x28), 1.2f, feather =>
    {
        // The comb goes first so the head hides its base. The wattle below repeats its red, so
        // change both together.
        f.Piece("M16 2 C4 -18 8 -36 16 -44 C22 -34 28 -32 32 -32 C30 -50 40 -64 48 -68 C54 -54 60 -48 64 -46 C68 -58 78 -64 86 -64 C92 -40 90 -14 76 6z", new(0xe0, 0x24, 0x20), Cut.Row(24, -10, 72, -14, 5, 2.8f));
        f.Piece("M10 44 C8 12 38 -4 64 4 C84 10 92 26 92 42 C92 66 86 84 90 104 C100 112 104 124 108 138 L94 132 L84 144 L70 132 L54 146 L42 132 L22 144 L18 130 L-4 138 C6 104 12 76 10 44z", feather, Cut.Scales(SKRect.Create(0, 62, 100, 80), 17));
        f.Piece("M88 26 C106 28 120 40 126 54 C112 56 98 56 88 52z", Palette.Gold);
        f.Stroke("M90 42 C102 44 112 48 122 53", Palette.Outline, 2.2f);
        f.Piece("M86 54 C100 56 106 76 98 92 C86 92 78 74 86 54z", new(0xe0, 0x24, 0x20));
        EyeOf(f, 72, 34, .8f, new(0xf0, 0xb0, 0x18), 6);
        f.Piece("M38 44 C30 52 34 66 44 66 C52 62 50 48 38 44z", Cream);
    });

    /// <summary>
    /// Mane and rear antler go to the back layer first, then Beast draws the head. Beast is called
    /// after In has finished, not inside its callback.
    /// </summary>
    public static void Dragon(Figure f)
    {
        In(f, () =>
        {
            f.Piece("M36 4 C4 -34 -34 -22 -62 -52 C-60 -26 -48 -10 -34 -4 C-66 -4 -88 12 -118 4 C-104 28 -82 36 -60 36 C-86 50 -98 72 -128 78 C-104 96 -78 92 -58 82 C-76 104 -78 126 -100 146 C-68 150 -44 136 -30 116 C-34 140 -28 158 -38 182 C-4 170 18 148 30 120z", f.Third().Lit(.1f),
                Cut.Join(Motif.Draw("flames", -52, 14, 13), Motif.Draw("flames", -64, 62, 14), Motif.Draw("flames", -46, 112, 13)));
            f.Stroke("M10 20 C-16 0 -36 -10 -52 -34 M4 36 C-30 22 -60 18 -96 14 M2 58 C-30 56 -70 70 -104 78 M4 80 C-24 90 -56 112 -80 136 M10 96 C-4 120 -12 144 -22 164", f.Third().Deep(.55f).WithAlpha(170), 2.6f);
            // The far antler uses a darker gold than the near one drawn later over the head, which
            // sets it back in depth.
            HeadDresses.Branch(f, 64, 2, 14, Palette.Gold.Deep(.2f));
        }, Layer.HeadBack);
        Beast(f, new(0x3c, 0x78, 0xa4), 1.7f, scale =>
        {
            f.Piece("M4 36 C10 0 48 -14 76 4 C90 14 98 28 112 34 C132 30 152 38 156 54 C160 66 152 74 142 74 C136 78 128 80 120 80 C128 86 138 88 144 96 C128 110 96 112 78 106 C60 120 30 118 16 104 C2 86 -2 60 4 36z", scale, Cut.Scales(SKRect.Create(-4, 0, 56, 120), 17));
            // The upper edge of this list, (144, 96) to (78, 106), repeats the underside of the
            // head outline exactly, so the golden jaw fits without a gap. Keep the two in step.
            f.Piece("M144 96 C128 110 96 112 78 106 C66 96 70 84 82 80 C104 84 126 88 144 96z", Palette.Gold.Lit(.1f));
            f.Piece("M120 80 L116 94 L108 80z M139 76 L138 92 L130 78z M98 80 L96 91 L88 80z", SKColors.White);
            f.Piece("M132 38 C138 22 156 24 160 38 C164 52 150 58 140 52z", scale.Lit(.35f));
            f.Fill("M147 42 C151 39 156 43 152 47 C148 49 145 46 147 42z", Palette.Outline);
            f.Piece("M52 12 C60 -8 74 -12 80 -26 C86 -10 96 -6 104 -12 C102 4 108 18 110 30 C98 26 88 30 82 36 C74 24 64 16 52 12z", Palette.Gold, Cut.Row(68, 10, 98, 18, 4, 2.4f));
            EyeOf(f, 88, 44, 1.08f, new(0xf8, 0xd8, 0x20), 8);
            HeadDresses.Branch(f, 34, 8, -34, Palette.Gold);
            f.Piece("M30 44 C12 30 -12 36 -30 22 C-28 52 -4 74 28 70z", scale.Lit(.2f), Cut.Row(-14, 40, 16, 54, 4, 2.2f));
            f.Piece("M40 74 C52 66 66 70 72 82 C64 84 62 92 66 102 C52 102 40 90 40 74z", Palette.Gold, Cut.Row(50, 80, 58, 92, 2, 2.2f));
            foreach (var whisker in (ReadOnlySpan<string>)["M150 60 C184 58 168 104 204 100", "M140 72 C168 84 146 118 172 138"])
            {
                // Dark 7.4 under gold 4 leaves an edge of 1.7 on each side. Both strokes are
                // finished for one whisker before the next begins, so each keeps its own outline.
                f.Stroke(whisker, Palette.Outline, 7.4f);
                f.Stroke(whisker, Palette.Gold, 4);
            }

            // The beard is last, so its top edge covers the lower line of the jaw.
            f.Piece("M76 106 C88 112 106 112 118 106 C116 126 124 146 114 178 C104 164 100 152 96 144 C92 156 86 164 76 170 C80 148 70 130 76 106z", Cream);
        });
    }

    public static void Skull(Figure f)
    {
        f.Skin = new(0xee, 0xe2, 0xc4);
        In(f, () =>
        {
            // The neck bones come first and the skull and jaw then cover their upper end.
            f.Piece("M32 90 L56 90 L54 102 L58 104 L54 114 L60 118 L56 138 L26 138 L34 118 L28 112 L36 104z", f.Skin.Deep(.2f));
            f.Piece("M64 4 C84 8 94 28 92 46 C98 52 96 60 94 66 C98 72 100 78 96 82 L92 84 L92 96 L60 94 C54 96 46 94 40 86 C12 80 0 60 4 36 C10 8 40 -2 64 4z", f.Skin);
            f.Piece("M42 84 C50 94 58 98 64 98 L90 98 C92 108 88 116 78 118 C60 120 44 104 38 90z", f.Skin.Deep(.08f));
            f.Fill("M62 42 C74 36 88 40 90 52 C88 64 70 68 62 60 C58 54 58 46 62 42z", Palette.Ink);
            // Drawn over the dark socket and kept to radius 14 around (77, 52), so some black
            // remains around the light.
            using (var glow = Paint.Glow(new(77, 52), 14, new SKColor(0xb0, 0xff, 0x90), new SKColor(0x40, 0xe0, 0x80, 0))) f.Canvas.DrawCircle(77, 52, 14, glow);
            f.Fill("M92 68 L98 80 L90 78z", Palette.Ink);
            // Four upright strokes and one level stroke at y 97 mark out two rows of teeth in a
            // single path.
            f.Stroke("M66 88 L66 104 M73 88 L73 106 M80 88 L80 106 M87 88 L87 104 M60 97 L92 97", Palette.Outline, 2);
            f.Stroke("M30 10 L38 24 L30 34 L40 44", f.Skin.Deep(.7f), 2.4f);
        });
    }

    public static void Paper(Figure f)
    {
        // Set ahead of Neck and the face so that the paper tone is already in place when they are
        // drawn.
        f.Skin = new(0xf6, 0xf0, 0xe6);
        Neck(f, .8f);
        In(f, () =>
        {
            f.Piece(Man, f.Skin);
            // A full circle from two half arcs: starting at x 58 with radius 11, its centre is
            // (69, 80).
            f.Fill("M58 80 a11 11 0 1 0 22 0 a11 11 0 1 0 -22 0", new(0xe0, 0x38, 0x38));
            f.Stroke("M56 58 C64 50 78 50 86 58", Palette.Ink, 4);
            f.Fill("M68 60 a4 4 0 1 0 8 0 a4 4 0 1 0 -8 0", Palette.Ink);
            f.Stroke("M54 42 C64 36 76 36 86 42", Palette.Ink, 3);
            f.Fill("M93 88 C87 85 83 88 80 91 C84 95 89 95 92 93z", new(0xd0, 0x20, 0x28));
            // Faint crease lines, with alpha 120, drawn in a darker tone of the paper itself.
            f.Stroke("M30 40 L34 94 M10 60 L42 70", f.Skin.Deep(.35f).WithAlpha(120), 1.6f);
        });
        Hairs.None(f);
    }

    public static void Lantern(Figure f)
    {
        f.Skin = new(0xf4, 0xc0, 0x70);
        In(f, () =>
        {
            // Despite its name this is a lighter tone of the figure's main colour, so the lantern
            // takes whatever hue the figure has.
            var red = f.Main.Lit(.25f);
            // Painted first to lie behind the lantern; alpha falls from 190 through 60 to 0 at the
            // circle's own radius, so no rim shows.
            using (var glow = Paint.Glow(new(50, 50), 130, new SKColor(0xff, 0xd8, 0x80, 190), new SKColor(0xff, 0xb0, 0x50, 60), new SKColor(0xff, 0xa0, 0x40, 0))) f.Canvas.DrawCircle(50, 50, 130, glow);
            f.Piece("M34 104 L66 104 L62 136 L38 136z", Palette.Gold.Deep(.2f));
            f.Piece("M20 -18 C-38 4 -38 88 20 108 L82 108 C140 88 140 4 82 -18z", red);
            f.Stroke("M32 -16 C0 10 0 80 32 106 M70 -16 C102 10 102 80 70 106 M51 -18 L51 22", red.Deep(.45f).WithAlpha(190), 3.4f);
            // The two gold caps overlap the body, which spans y -18 to y 108, and hide its flat
            // ends. The lower one also covers the top of the neck.
            f.Piece("M16 -30 L86 -30 L90 -14 L12 -14z", Palette.Gold, Cut.Row(24, -22, 78, -22, 7, 2.6f));
            f.Piece("M12 102 L90 102 L86 116 L16 116z", Palette.Gold, Cut.Row(24, 109, 78, 109, 7, 2.4f));
            f.Fill("M38 40 C44 28 60 30 62 42 C62 54 42 56 38 40z M82 38 C88 28 102 30 102 42 C102 52 86 52 82 38z", Palette.Light);
            // The pupils need the bright eye shapes beneath them. Their radii, 6 and 5.4, make the
            // right one slightly smaller.
            f.Fill("M48 42 a6 6 0 1 0 12 0 a6 6 0 1 0 -12 0 M89 41 a5.4 5.4 0 1 0 10.8 0 a5.4 5.4 0 1 0 -10.8 0", Palette.Outline);
            f.Fill("M52 66 C66 74 84 74 96 64 C92 88 60 90 52 66z", Palette.Light);
            f.Stroke("M51 -30 C51 -48 66 -52 66 -62", Palette.Outline, 5);
            // Placed at (66, -62), the end of the cord stroked just before; move them together.
            f.Pin(66, -62, 5);
        });
    }
}
