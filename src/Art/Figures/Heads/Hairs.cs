/*
 * Draws a hero's hair as flat shapes on a Figure, with one method per hairstyle. The styles share
 * Cap, which covers the skull, and the longer ones first send a mass of hair to the HeadBack layer
 * through Behind. Tint comes from Colour, which HeadDresses also calls so that its buns and knots
 * match the hair beneath. No state is kept here: everything is read from the Figure, and within a
 * layer the order of calls decides which shape overlaps which.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Heads;

/// <summary>Human hair.</summary>
static class Hairs
{
    /// <summary>
    /// Closed outline that Cap fills; it starts and ends at the front hairline (84, 22), and the
    /// back of the head lies towards negative x.
    /// </summary>
    const string Crown = "M84 22 C80 4 66 -6 46 -6 C12 -6 -8 20 -5 52 C-3 74 8 90 22 95 C30 97 34 90 33 82 C31 74 31 66 36 58 C41 54 46 57 47 62 C48 69 49 76 51 80 C55 72 55 60 55 52 C54 40 62 30 72 28 C78 27 82 25 84 22z";

    /// <summary>
    /// The named hair kinds are tested first, so an old hero with "flame" hair stays red rather
    /// than turning grey. Otherwise Chance(2) picks one of five dark tints: .45 * 5 = 2.25, cut to
    /// index 2. It must stay at least 0 and below 1, or the index leaves the span and throws. The
    /// tint is worked out afresh on each call, so matching pieces rely on Chance(2) repeating its
    /// answer for the same hero.
    /// </summary>
    public static SKColor Colour(Figure f) => f.Hero.Hair switch
    {
        "flame" => new(0xd8, 0x48, 0x1c),
        "flowing" => new(0x2c, 0x78, 0x9c),
        _ when f.Hero.Old => new(0xd6, 0xd0, 0xc8),
        _ => ((ReadOnlySpan<SKColor>)[new(0x30, 0x1e, 0x2c), new(0x2a, 0x22, 0x38), new(0x44, 0x28, 0x22), new(0x1c, 0x30, 0x38), new(0x58, 0x24, 0x20)])[(int)(f.Hero.Chance(2) * 5)],
    };

    public static void None(Figure f)
    {
        // A "shaven" head gets no cap, which leaves the scalp bare for HeadDresses.Shaven to tint
        // and mark.
        if (f.Hero.Head != "shaven") Faces.In(f, () => Cap(f));
    }

    public static void Short(Figure f) => Faces.In(f, () =>
    {
        Cap(f);
        f.Piece("M20 92 C10 96 2 92 -4 84 C2 84 4 80 4 76 C-4 78 -10 72 -12 64 C-4 66 0 60 2 54 L34 70z", Colour(f));
    });

    /// <summary>
    /// The rear bun goes down before the cap, which hides its inner edge; the top bun comes after,
    /// so that it sits on the cap.
    /// </summary>
    public static void Bun(Figure f) => Faces.In(f, () =>
    {
        var hair = Colour(f);
        f.Piece("M6 18 C-24 12 -34 40 -18 54 C-6 64 12 56 16 42z", hair, null);
        f.Stroke("M-18 28 C-8 26 2 32 6 42 M-22 40 C-12 40 -4 44 0 50", hair.Lit(.5f), 1.8f);
        Cap(f);
        f.Piece("M34 0 C24 -30 50 -44 64 -30 C76 -18 66 0 52 2z", hair);
        f.Stroke("M40 -24 C50 -28 60 -20 58 -6 M36 -12 C44 -16 52 -10 50 0", hair.Lit(.5f), 1.8f);
    });

    /// <summary>Two high loops, as fairies wear them.</summary>
    public static void Loops(Figure f)
    {
        var hair = Colour(f);
        void Loop(float x, float y, float turn, float size) => f.At(x, y, turn, size, () =>
        {
            // The inner contour runs the opposite way round to the outer one, so it stays an open
            // hole under either the winding or the even-odd fill rule.
            f.Piece("M-8 6 C-30 -20 -26 -64 0 -72 C26 -64 30 -20 8 6z M-1 -14 C10 -26 10 -48 0 -54 C-10 -48 -10 -26 -1 -14z", hair);
            f.Stroke("M-14 -16 C-20 -36 -14 -56 0 -62 M14 -16 C20 -36 14 -56 0 -62", hair.Lit(.6f).WithAlpha(150), 1.9f);
        });
        // The far loop goes to HeadBack, then Long lays the hair and cap, and only then come the
        // near loop, ribbon and flower, since an earlier place would put them under the cap.
        Faces.In(f, () => Loop(60, -2, 22, .9f), Layer.HeadBack);
        Long(f);
        Faces.In(f, () =>
        {
            Loop(30, 2, -20, 1.05f);
            f.Piece("M12 2 C22 12 44 10 54 -2 L58 8 C44 20 22 22 8 12z", f.Accent.Lit(.2f), Cut.Row(20, 12, 48, 8, 4, 2));
            HeadDresses.Flower(f, 30, 8, 11, f.Third().Lit(.4f));
        });
    }

    public static void Tail(Figure f)
    {
        // Points near the root are fixed, while those further out move more with the wind. With a
        // wind of 10 the tip shifts from x -96 to -108, and the root stays at x 4.
        var wind = f.Pose.Wind;
        Behind(f, $"M4 10 C-24 0 -52 10 {-66 - wind * .5f} 44 C{-84 - wind} 90 {-70 - wind} 130 {-96 - wind * 1.2f} 168 C{-60 - wind * .7f} 160 {-44 - wind * .4f} 120 -38 92 C-32 66 -14 52 10 46z",
            $"M-6 20 C-40 24 {-58 - wind * .5f} 60 {-62 - wind * .6f} 110 M0 32 C-30 38 {-46 - wind * .3f} 74 {-54 - wind * .5f} 130");
        Faces.In(f, () => Cap(f));
    }

    public static void Long(Figure f)
    {
        // Damped to 60% because this hair hangs rather than streams: a wind of 10 counts as 6 and
        // moves the tip from x -62 to -69.8.
        var wind = f.Pose.Wind * .6f;
        Behind(f, $"M10 20 C-16 40 -20 90 {-24 - wind * .4f} 140 C{-28 - wind} 190 {-44 - wind} 216 {-62 - wind * 1.3f} 240 C{-30 - wind} 244 4 222 20 180 C34 150 40 120 44 92z",
            $"M6 70 C-2 120 -6 170 {-30 - wind} 214 M22 80 C16 130 12 170 {-10 - wind} 214");
        Faces.In(f, () => Cap(f));
    }

    /// <summary>
    /// The streaming shape is fixed; unlike Tail and Long, this style does not read Pose.Wind.
    /// </summary>
    public static void Wind(Figure f)
    {
        Behind(f, "M6 14 C-40 10 -76 34 -120 20 C-104 40 -92 46 -78 50 C-100 66 -130 66 -150 60 C-128 88 -96 92 -70 86 C-84 104 -106 112 -122 112 C-90 132 -40 124 -8 96 L34 70z",
            "M-4 40 C-40 44 -70 50 -100 44 M-4 60 C-40 74 -70 78 -108 76 M0 80 C-30 96 -60 106 -84 108");
        Faces.In(f, () => Cap(f));
    }

    public static void Flowing(Figure f)
    {
        Behind(f, "M6 10 C-50 -20 -90 20 -130 -4 C-120 30 -100 40 -84 42 C-120 70 -150 60 -176 44 C-160 90 -120 100 -92 92 C-120 130 -150 130 -170 126 C-130 170 -60 150 -16 110 L34 74z",
            "M0 30 C-40 16 -70 36 -106 24 M-4 52 C-50 60 -90 78 -140 70 M0 80 C-40 100 -80 130 -130 134");
        Faces.In(f, () => Cap(f));
    }

    public static void Wild(Figure f)
    {
        Behind(f, "M30 -8 C0 -20 -14 -8 -40 -16 C-30 2 -34 10 -56 14 C-40 30 -40 40 -60 54 C-38 60 -36 70 -50 92 C-26 90 -20 96 -22 118 C0 106 20 108 40 96z", "M-6 10 L-30 2 M-10 34 L-40 30 M-8 60 L-38 66 M0 80 L-22 100");
        Faces.In(f, () => Cap(f));
    }

    public static void Flame(Figure f)
    {
        Behind(f, "M40 -8 C24 -40 0 -34 -8 -64 C-22 -40 -10 -22 -24 -8 C-44 -20 -60 -8 -72 -30 C-78 0 -60 16 -48 24 C-74 30 -86 48 -106 44 C-92 68 -66 68 -50 66 C-66 86 -64 106 -82 118 C-50 124 -22 116 -2 94 L38 70z",
            "M10 0 C-4 -16 -6 -30 -8 -46 M-10 20 C-30 10 -50 4 -62 -10 M-10 48 C-40 46 -60 54 -86 54 M-6 76 C-30 84 -46 98 -64 108");
        Faces.In(f, () => Cap(f));
    }

    public static void Braids(Figure f)
    {
        Faces.In(f, () => Cap(f));
        Faces.In(f, () =>
        {
            var hair = Colour(f);
            // Each link is 24 high but starts only 18 below the last, so neighbours overlap by 6:
            // the first spans y 86 to 110, the second 104 to 128. The fifth ends at y 182, under
            // the tie that is drawn next at fixed coordinates, so a new count or step means moving
            // the tie and tuft too.
            for (var i = 0; i < 5; i++) f.Piece($"M{24 - i * 2} {86 + i * 18} C{8 - i * 2} {90 + i * 18} {8 - i * 2} {108 + i * 18} {24 - i * 2} {110 + i * 18} C{40 - i * 2} {108 + i * 18} {40 - i * 2} {90 + i * 18} {24 - i * 2} {86 + i * 18}z", i % 2 == 0 ? hair : hair.Lit(.12f));
            f.Piece("M6 176 L24 174 L22 184 L8 186z", f.Accent);
            f.Piece("M8 186 L22 184 C26 196 22 206 12 212 C4 206 4 196 8 186z", hair);
        });
    }

    public static void Twin(Figure f)
    {
        Behind(f, "M4 20 C-20 10 -44 20 -46 50 C-48 80 -60 96 -76 104 C-44 116 -20 90 -16 60 C-12 48 0 44 12 46z", "M-6 30 C-26 34 -32 60 -40 86");
        Faces.In(f, () => Cap(f));
        Faces.In(f, () => f.Piece("M-8 22 C-18 26 -20 40 -10 46 L4 40 L2 24z", f.Accent));
    }

    /// <summary>
    /// Leaves the choice of layer to its caller, so it must be called from inside Faces.In.
    /// </summary>
    static void Cap(Figure f)
    {
        var hair = Colour(f);
        f.Piece(Crown, hair);
        f.Stroke("M74 20 C56 14 36 30 30 54 M64 6 C40 6 20 26 18 52 M46 1 C20 6 4 28 8 60 M20 84 C10 74 6 64 8 56", hair.Lit(.62f).WithAlpha(150), 1.9f);
        // At most one fringe is drawn. A grown hero who is not old gets this one when Chance(3) is
        // above .45; a child gets the fuller one below without any draw.
        if (f.Hero is { Old: false, Child: false } && f.Hero.Chance(3) > .45f)
            f.Piece("M83 20 C92 30 92 42 87 52 C86 42 82 36 74 34 C70 34 66 37 63 42 C62 32 70 24 83 20z", hair);
        if (f.Hero.Child) f.Piece("M84 18 C96 30 94 44 88 48 C86 42 84 40 80 40 C80 46 76 48 72 46 C72 40 70 38 66 38 C64 42 62 46 58 46 C56 32 68 22 84 18z", hair);
    }

    /// <summary>
    /// Callers run this before Cap, and both coordinate strings use the same head space as Crown.
    /// </summary>
    static void Behind(Figure f, string shape, string strands) => Faces.In(f, () =>
    {
        f.Piece(shape, Colour(f));
        f.Stroke(strands, Colour(f).Lit(.62f).WithAlpha(140), 2.1f);
    }, Layer.HeadBack);
}
