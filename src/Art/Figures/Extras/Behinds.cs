/*
 * Draws what hangs or is carried on a figure's back. Apart from None, each public method hands a
 * callback to Figure.On for the Behind layer and paints there in local coordinates, with y growing
 * downwards. Within a callback the order of calls is the order of depth, so things stuck into a
 * container come before the container, and trims come after the cloth. Where cloth needs folds or
 * a border, the same outline is given to Piece and then to Hide, so the two have to agree.
 */
using Sixfold.Art.Drawing;
using Sixfold.Art.Figures.Wear;

namespace Sixfold.Art.Figures.Extras;

/// <summary>Capes, flags and loads: what a figure wears on its back.</summary>
static partial class Behinds
{
    /// <summary>
    /// Draws nothing but has the same signature as its neighbours, so it can be used wherever one
    /// of them is expected.
    /// </summary>
    public static void None(Figure f) { }

    public static void Cape(Figure f) => f.On(Layer.Behind, () =>
    {
        var wind = f.Pose.Wind;
        // The hem follows the pose: a Drop of 40 raises it from 380 to 340, while a Lift of 50
        // lowers it by only 15.
        var low = 380 - f.Pose.Drop + f.Pose.Lift * .3f;
        // Wind counts for more towards the far corner and not at all at the shoulders. With a wind
        // of 20 that corner moves from -150 to -184, while the point at x 40 stays.
        using var cape = Outline.Closed((-52 * f.Girth, 2, 0), (50 * f.Girth, 2, 4), (62 * f.Girth, 120, 4), (40, low - 10, 8), (-20 - wind * .5f, low - 22, 9), (-84 - wind, low + 4, 9), (-150 - wind * 1.7f, low - 34, 9), (-104 - wind * .8f, 150, -14));
        // The motifs carry wind and low in their own positions, so they travel with the cloth
        // instead of sliding off it.
        f.Piece(cape, f.Third(), Cut.Join(Motif.Draw(f.Hero.Pattern, -96 - wind, low - 70, 17), Motif.Draw(f.Hero.Pattern, -78 - wind * .6f, low - 140, 13), Motif.Draw(f.Hero.Pattern, -66 - wind * .4f, low - 200, 10), Motif.Draw(f.Hero.Pattern, -40 - wind * .6f, low - 66, 14)));
        Brocade.Weave(f, cape, f.Third());
        using (var folds = new SKPathBuilder())
        {
            for (var i = 0; i < 5; i++)
            {
                // The five folds fan out: they start 20 apart at the neck, from -44 to 36, and end
                // 38 apart at the hem.
                folds.MoveTo(-44 + i * 20, 20);
                folds.QuadTo(-74 + i * 22 - wind * .3f, 170, -118 - wind * 1.2f + i * 38, low);
            }

            using var lines = folds.Detach();
            Hide.Folds(f.Canvas, cape, lines, f.Third(), 5);
        }

        // These are the four lower points of the cape's outline again; if one changes there, it
        // must change here, or the gold border leaves the edge.
        using var hem = Outline.Line((40, low - 10, 0), (-20 - wind * .5f, low - 22, 9), (-84 - wind, low + 4, 9), (-150 - wind * 1.7f, low - 34, 9));
        Hide.Trim(f.Canvas, cape, hem, 13, Palette.Gold, new(0, -6.5f), 2.4f);
    });

    public static void LeafCape(Figure f) => f.On(Layer.Behind, () =>
    {
        // The lowest row is laid first, so each row above overlaps the tops of the one below, like
        // roof tiles.
        for (var row = 6; row >= 0; row--)
        {
            // Whole-number division adds a leaf every second row: 5, 5, 6, 6, 7, 7 and 8 from top
            // to bottom.
            var count = 5 + row / 2;
            for (var i = 0; i < count; i++)
            {
                var share = (i + .5f) / count;
                var half = 60 + row * 17f;
                // The sine lets the middle of a row hang up to 12 lower than its ends, and row * 5
                // trails lower rows to the left. In a row of five the turn runs from 16 at the
                // left to -16 at the right.
                f.At(-half * 1.15f + share * half * 2 - row * 5, 14 + row * 46 + MathF.Sin(share * MathF.PI) * 12, (share - .5f) * -40, 1.25f, () =>
                {
                    // Adding row and i shifts the three colours by one from row to row, so they
                    // run in slanting bands rather than columns.
                    f.Piece("M0 -18 C-24 4 -22 40 0 66 C22 40 24 4 0 -18z", ((row + i) % 3) switch { 0 => f.Main.Lit(.1f), 1 => f.Main.Deep(.15f), _ => f.Second.Mix(f.Main, .5f) });
                    f.Stroke("M0 -10 L0 52 M0 10 L-10 22 M0 10 L10 22 M0 28 L-9 38 M0 28 L9 38", f.Main.Deep(.7f).WithAlpha(170), 1.8f);
                });
            }
        }
    });

    /// <summary>Four pointed flags on poles, the sign of a general.</summary>
    public static void Flags(Figure f) => f.On(Layer.Behind, () =>
    {
        foreach (var (x, turn) in (ReadOnlySpan<(int, float)>)[(14, 66), (-26, -92), (-4, -28), (-16, -60)])
            f.At(x, 36, turn, 1, () =>
            {
                f.Piece("M-3 0 L-3 -206 L3 -206 L3 0z", Palette.Gold);
                f.Piece("M0 -232 C8 -220 8 -212 0 -204 C-8 -212 -8 -220 0 -232z", Palette.Gold);
                const string cloth = "M-3 -200 C-44 -188 -74 -150 -92 -104 C-70 -112 -52 -100 -36 -92 C-24 -86 -14 -84 -3 -88z";
                f.Piece(cloth, f.Third().Mix(f.Main, .15f), Cut.Join(Cut.Petals(-31, -132, 16, 8), Cut.Row(-22, -166, -62, -122, 4, 2.4f)));
                using var shape = Cut.Svg(cloth);
                // The cloth's outline without its closing side, so that the gold trim leaves out
                // the straight edge along the pole.
                using var edge = Cut.Svg("M-3 -200 C-44 -188 -74 -150 -92 -104 C-70 -112 -52 -100 -36 -92 C-24 -86 -14 -84 -3 -88");
                Hide.Trim(f.Canvas, shape, edge, 7, Palette.Gold, default, 0);
            });
    });

    public static void Pennants(Figure f) => f.On(Layer.Behind, () =>
    {
        f.Piece("M-20 20 C-60 -50 -110 -84 -160 -74 C-126 -52 -122 -22 -134 8 C-96 -2 -56 18 -26 54z", f.Accent, Cut.Row(-128, -52, -44, 18, 7, 3.8f));
        f.Piece("M-20 30 C-80 0 -140 -6 -186 26 C-146 32 -130 56 -132 88 C-100 66 -58 62 -24 72z", f.Main, Cut.Row(-150, 30, -50, 44, 7, 3.8f));
    });

    public static void Quiver(Figure f) => f.On(Layer.Behind, () => f.At(-40, 64, -26, 1, () =>
    {
        // The arrows come before the quiver, whose mouth at -36 covers the shaft ends at -30. By
        // the remainder test only the arrow at -5 gets bone feathers; the three even ones are red.
        foreach (var x in (ReadOnlySpan<int>)[-16, -5, 6, 16])
        {
            f.Piece($"M{x - 2} -30 L{x - 2} -84 L{x + 2} -84 L{x + 2} -30z", Palette.Bone);
            f.Piece($"M{x} -62 C{x - 11} -72 {x - 10} -92 {x} -104 C{x + 10} -92 {x + 11} -72 {x} -62z", x % 2 == 0 ? Palette.Red : Palette.Bone);
        }

        f.Piece("M-26 -36 L26 -36 L20 92 L-20 92z", Palette.Wood, Cut.Join(Cut.Row(-16, -24, 16, -24, 5, 2.4f), Cut.Cloud(0, 20, 15), Cut.Row(-13, 80, 13, 80, 4, 2.4f)));
    }));

    public static void Basket(Figure f) => f.On(Layer.Behind, () => f.At(-66, 92, -6, 1, () =>
    {
        // The greens stand behind the basket, which hides their lower ends. Here -28, 8 and 24
        // divide by 4 and take the lighter palette green; -10 does not.
        foreach (var (x, turn) in (ReadOnlySpan<(int, float)>)[(-28, -30), (-10, -12), (8, 10), (24, 28)])
            f.At(x, -50, turn, 1, () => f.Piece("M0 10 C-16 -8 -14 -36 0 -56 C14 -36 16 -8 0 10z", x % 4 == 0 ? Palette.Green.Lit(.2f) : new(0x8c, 0xa8, 0x48)));
        Heads.HeadDresses.Flower(f, 16, -74, 13, f.Third().Lit(.3f));
        const string basket = "M-46 -52 L46 -52 L34 62 L-34 62z";
        f.Piece(basket, new(0xc8, 0x94, 0x4c));
        using var shape = Cut.Svg(basket);
        using var weave = Cut.Svg("M-44 -30 L44 -30 M-42 -8 L42 -8 M-40 14 L40 14 M-38 36 L38 36 M-28 -52 L-20 62 M-8 -52 L-6 62 M12 -52 L9 62 M32 -52 L24 62");
        Hide.Folds(f.Canvas, shape, weave, Palette.Wood, 3.6f);
        // The rim goes on after the weave to cover the upper ends of its strands.
        f.Piece("M-50 -58 L50 -58 L48 -46 L-48 -46z", Palette.Wood);
    }));

    public static void Firewood(Figure f) => f.On(Layer.Behind, () => f.At(-58, 70, 14, 1, () =>
    {
        for (var i = 0; i < 9; i++)
        {
            // Three columns by three rows, each row 26 lower and 8 further right: log 5 lies at x
            // 16, y -34.
            var (x, y) = (-36 + i % 3 * 22 + i / 3 * 8, -60 + i / 3 * 26);
            f.Piece($"M{x - 60} {y} L{x + 46} {y - 8} L{x + 46} {y + 12} L{x - 60} {y + 20}z", Palette.Wood.Lit(i % 3 * .1f));
            // The round cut end sits at half height of the log's left side, which spans y to y +
            // 20.
            f.Ball(x - 60, y + 10, 11, Palette.Bone.Deep(.12f));
        }

        // Dark cord first, then the same path at half the width, which leaves a rim of 2 on either
        // side.
        f.Stroke("M-46 -76 C-36 -30 -36 0 -42 36 M10 -82 C20 -36 20 -6 14 30", Palette.Outline, 8);
        f.Stroke("M-46 -76 C-36 -30 -36 0 -42 36 M10 -82 C20 -36 20 -6 14 30", Palette.Bone, 4);
    }));

    public static void Sack(Figure f) => f.On(Layer.Behind, () =>
    {
        f.Piece("M-8 0 C-30 -30 -60 -30 -66 -8 C-110 0 -140 50 -122 96 C-108 130 -46 130 -26 100 C-6 70 -6 30 -8 0z", new(0xc8, 0xa4, 0x68), Cut.Row(-96, 60, -60, 52, 4, 3));
        f.Piece("M-110 40 L-84 32 L-78 60 L-104 68z", Palette.Wood.Lit(.3f));
        f.Stroke("M-66 -8 C-50 4 -30 8 -10 2", Palette.Outline, 5);
    });

    public static void Shell(Figure f) => f.On(Layer.Behind, () =>
    {
        const string shell = "M20 -20 C-60 -50 -146 20 -150 120 C-150 200 -100 250 -20 240 C20 200 40 60 20 -20z";
        f.Piece(shell, new(0x7c, 0x5c, 0x30));
        foreach (var (x, y, size) in (ReadOnlySpan<(int, int, float)>)[(-56, 26, 1f), (-96, 84, 1.1f), (-46, 100, 1.15f), (-104, 160, 1.05f), (-52, 180, 1.1f)])
            f.At(x, y, -12, size, () => f.Piece("M-30 0 L-15 -28 L15 -28 L30 0 L15 28 L-15 28z", new(0xa8, 0x88, 0x40), Cut.Blossom(0, 0, 13, 6)));
        using var shape = Cut.Svg(shell);
        // Leaves out the shell's last curve, the one towards the figure's front, so the trim
        // follows only the outer side.
        using var rim = Cut.Svg("M20 -20 C-60 -50 -146 20 -150 120 C-150 200 -100 250 -20 240");
        Hide.Trim(f.Canvas, shape, rim, 13, f.Third(), new(6, 0), 0);
    });
}
