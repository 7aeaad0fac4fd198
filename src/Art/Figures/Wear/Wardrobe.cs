/*
 * Dresses a figure by handing drawing callbacks to f.On, one per layer, such as lower body, torso,
 * collar, shoulder or chest. A costume that differs from the figure's present sleeves also sets
 * f.Sleeve; Tunic and Coat leave it as it is. Inside a callback the order of calls is the order of
 * painting, so what lies on top comes last. Kasaya and Cloak call Robe, and Fur calls Tunic,
 * before they add their own chest layer. Coordinates have x = 0 on the body's middle line and y
 * growing downwards, and most widths are multiplied by f.Girth so that the clothes follow the
 * build.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Wear;

/// <summary>Whole costumes.</summary>
static class Wardrobe
{
    public static void Armour(Figure f)
    {
        f.Sleeve = SleeveKind.Bracer;
        f.On(Layer.Lower, () => Skirts.Plated(f));
        f.On(Layer.Torso, () => Torsos.Scales(f));
        // The two pauldrons get their depth separately: side -1 is painted here over mirror and
        // belt, side 1 waits for the shoulder layer below.
        f.On(Layer.Collar, () =>
        {
            Torsos.Mirror(f);
            Torsos.Belt(f, f.Second, f.Accent.Lit(.3f), 19);
            Torsos.Pauldron(f, -1);
        });
        f.On(Layer.Shoulder, () => Torsos.Pauldron(f, 1));
    }

    public static void Robe(Figure f)
    {
        f.Sleeve = SleeveKind.Wide;
        f.On(Layer.Lower, () => Skirts.Long(f, f.Main, f.Second));
        f.On(Layer.Torso, () => Torsos.Cloth(f, f.Main));
        f.On(Layer.Collar, () =>
        {
            Torsos.Collars(f, f.Accent);
            Torsos.Belt(f, f.Second, f.Accent, 14);
            Torsos.Pendant(f, -24 * f.Girth, f.Accent);
        });
    }

    public static void Gown(Figure f)
    {
        f.Sleeve = SleeveKind.Wide;
        f.On(Layer.Lower, () => Skirts.Flowing(f, f.Second, f.Main));
        f.On(Layer.Torso, () => Torsos.Cloth(f, f.Main, false));
        f.On(Layer.Collar, () =>
        {
            Torsos.Collars(f, f.Accent);
            Sash(f);
        });
    }

    public static void Tunic(Figure f)
    {
        // Trousers come first because the skirt has to cover their upper part.
        f.On(Layer.Lower, () =>
        {
            Legs.Trousers(f, f.Second, f.Accent.Deep(.45f));
            Skirts.Short(f, f.Main);
        });
        f.On(Layer.Torso, () => Torsos.Cloth(f, f.Main));
        f.On(Layer.Collar, () =>
        {
            Torsos.Collars(f, f.Second);
            Torsos.Belt(f, f.Accent, f.Accent.Lit(.3f), 13);
        });
    }

    public static void Vest(Figure f)
    {
        f.Sleeve = SleeveKind.Bare;
        f.On(Layer.Lower, () =>
        {
            Legs.Trousers(f, f.Second, f.Second.Deep(.5f), 1.12f);
            Skirts.Short(f, f.Main, 52);
        });
        // Here the body is painted first and the cloth laid on it, so the skin stays visible
        // between the two halves of the vest.
        f.On(Layer.Torso, () =>
        {
            using var torso = Torsos.Shape(f);
            f.Piece(torso, f.Skin);
            // The halves below are drawn far too wide, out to 90 * g, and this clip cuts them to
            // the torso. Save must keep its Restore, or the clip would also cut whatever is
            // painted later.
            f.Canvas.Save();
            f.Canvas.ClipPath(torso, antialias: true);
            var g = f.Girth;
            f.Stroke($"M{-30 * g} -116 C{-14 * g} -102 {-4 * g} -106 0 -114 C{6 * g} -104 {20 * g} -102 {32 * g} -118 M0 -112 L0 -60 M-12 -84 C-6 -80 6 -80 12 -84", f.Skin.Deep(.5f).WithAlpha(170), 2.4f);
            // One half is described and side turns it over: the third number of a point changes
            // sign along with x, otherwise the curves of the two halves would not mirror each
            // other.
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                using var half = Outline.Closed((side * 14, -190, 0), (side * 24 * g, -120, side * -3), (side * 15 * g, -30, side * -5), (side * 90 * g, -30, 0), (side * 90 * g, -190, 0));
                f.Piece(half, f.Main, Motif.Draw(f.Hero.Pattern, side * 37 * g, -104, 9));
                // Repeats the first three points of the half, its inner edge, so that the trim
                // runs along the opening only. Change both together.
                using var opening = Outline.Line((side * 14, -190, 0), (side * 24 * g, -120, side * -3), (side * 15 * g, -30, side * -5));
                Hide.Trim(f.Canvas, half, opening, 7, f.Accent, new(side * 3.5f, 0), 1.5f);
            }

            // The clip must end before the outline is drawn: a stroke lies half outside its path,
            // and that half would be cut away.
            f.Canvas.Restore();
            using (var edge = Paint.Line(Palette.Outline, 2.6f)) f.Canvas.DrawPath(torso, edge);
            Torsos.Belt(f, f.Accent, f.Accent.Lit(.3f), 16);
        });
    }

    public static void Coat(Figure f)
    {
        f.On(Layer.Lower, () =>
        {
            Legs.Trousers(f, f.Second, Palette.Dark.Mix(f.Main, .3f));
            Skirts.Short(f, f.Main, 132);
        });
        f.On(Layer.Torso, () => Torsos.Cloth(f, f.Main));
        f.On(Layer.Collar, () =>
        {
            Torsos.Collars(f, Palette.Bone);
            Torsos.Belt(f, f.Second, f.Accent, 16);
        });
    }

    public static void Skirt(Figure f)
    {
        f.Sleeve = SleeveKind.Short;
        f.On(Layer.Lower, () =>
        {
            // Three lengths from the inside out: trousers, the under-skirt at 142, then the upper
            // one at 74, which leaves the hem of the second showing.
            Legs.Trousers(f, f.Second.Lit(.3f), f.Accent.Deep(.3f), .9f);
            Skirts.Short(f, f.Second, 142);
            Skirts.Short(f, f.Main, 74);
        });
        f.On(Layer.Torso, () => Torsos.Cloth(f, f.Main));
        f.On(Layer.Collar, () =>
        {
            Torsos.Collars(f, f.Accent);
            Sash(f);
        });
    }

    public static void Apron(Figure f)
    {
        f.Sleeve = SleeveKind.Short;
        f.On(Layer.Lower, () =>
        {
            Legs.Trousers(f, f.Second.Deep(.3f), Palette.Dark);
            Skirts.Short(f, f.Second, 84);
        });
        f.On(Layer.Torso, () => Torsos.Cloth(f, f.Second, false));
        f.On(Layer.Collar, () =>
        {
            Torsos.Collars(f, f.Accent);
            var g = f.Girth;
            // The outline is made inside the callback, so it is alive whenever the callback runs
            // and is released right after. It starts as a bib 44 * g wide at the top and spreads
            // to 88 * g at y = 10.
            using var apron = Outline.Closed((-22 * g, -142, 0), (22 * g, -142, -3), (30 * g, -60, -4), (44 * g, 10, 3), (40 * g, 104, 2), (2, 114, 4), (-38 * g, 104, 4), (-42 * g, 10, 2), (-28 * g, -60, 3));
            f.Piece(apron, f.Main, Cut.Join(Motif.Draw(f.Hero.Pattern, 0, -104, 12), Cut.Row(-24 * g, 90, 28 * g, 90, 8, 2.4f), Motif.Draw(f.Hero.Pattern, 0, 42, 16)));
            // The straps begin at the two upper corners of the bib, so they must move with it; at
            // the neck they end at a fixed 15 to either side.
            f.Stroke($"M{-22 * g} -142 L-15 -172 M{22 * g} -142 L15 -172", f.Main.Deep(.2f), 5);
            // Painted after the apron, so that the belt ties it down instead of vanishing under
            // it.
            Torsos.Belt(f, f.Accent, f.Accent.Lit(.3f), 11);
        });
    }

    public static void Kasaya(Figure f)
    {
        // Robe already sets the wide sleeves and fills the lower, torso and collar layers; only
        // the shawl is added, on a layer Robe does not use.
        Robe(f);
        f.On(Layer.Chest, () =>
        {
            var g = f.Girth;
            // Runs slantwise, from the shoulder at positive x to the hip at negative x, and leaves
            // the other shoulder uncovered.
            using var shawl = Outline.Closed((10, -176, 0), (46 * g, -160, 2), (52 * g, -110, 2), (20 * g, -40, 6), (-10, 60, 10), (-44 * g, 96, 6), (-48 * g, 20, -4), (-38 * g, -50, 0), (-10 * g, -110, -8));
            f.Piece(shawl, f.Second, Cut.Join(Cut.Fret(-40 * g, 40, 50, 15), Cut.Row(30, -150, 0, -60, 8, 2.4f), Cut.Row(-8, -84, -38, 20, 9, 2.4f)));
        });
    }

    public static void Cloak(Figure f)
    {
        Robe(f);
        f.On(Layer.Chest, () =>
        {
            var g = f.Girth;
            // Goes from the lowest and widest row to the top one, so that each row of straw
            // overlaps the one beneath it.
            for (var row = 2; row >= 0; row--)
            {
                using var straw = new SKPathBuilder();
                // With a girth of 1, row 0 is 46 to either side with its hem at -176 + 46 = -130;
                // row 2 is 70 to either side with its hem at -132 + 58 = -74.
                var (half, top, length) = ((46 + row * 12) * g, -176 + row * 22f, 46f + row * 6);
                straw.MoveTo(-16, -178);
                straw.LineTo(16, -178);
                straw.QuadTo(half * .9f, top, half, top + length);
                // Eleven tufts from right to left, each 2/11 of the half width wide, so the last
                // one ends exactly at -half. The tips hang 14, 18 or 22 below the hem in turn, and
                // the sine lowers the notches towards the middle. The unevenness comes from i
                // alone, so the picture is the same each time.
                for (var i = 0; i < 11; i++)
                {
                    var x = half - (i + 1) * half * 2 / 11;
                    straw.LineTo(x + half / 11, top + length + 14 + i % 3 * 4);
                    straw.LineTo(x, top + length - 2 + MathF.Sin(i * .29f) * 10);
                }

                straw.QuadTo(-half * .9f, top, -16, -178);
                straw.Close();
                using var path = straw.Detach();
                // Lower rows take more of the second colour, 0, .22 and .44, which keeps the rows
                // apart.
                f.Piece(path, f.Main.Mix(f.Second, row * .22f));
            }
        });
    }

    public static void Fur(Figure f)
    {
        Tunic(f);
        // Tunic has no chest layer, so the fur is added to it without touching the rest.
        f.On(Layer.Chest, () => Collar(f, Palette.Bone.Mix(f.Main, .25f), 1.1f));
    }

    public static void Court(Figure f)
    {
        f.Sleeve = SleeveKind.Wide;
        f.On(Layer.Lower, () => Skirts.Long(f, f.Main, f.Second));
        f.On(Layer.Torso, () => Torsos.Cloth(f, f.Main, false));
        f.On(Layer.Collar, () =>
        {
            // The neckband is open at the top and gets its own using block, because its path is
            // needed for this one call only.
            using (var collar = Outline.Line((-20, -176, 0), (0, -156, -9), (20, -176, -9))) Torsos.Band(f, collar, 9, f.Accent, 1.6f);
            var half = 25 * f.Girth;
            using var badge = Outline.Closed((-half, -140, 0), (half, -140, 0), (half, -78, 0), (-half, -78, 0));
            // The fret keeps 4 away from both edges of the badge: with a girth of 1 it runs from
            // -21 to 21 on a badge from -25 to 25.
            f.Piece(badge, f.Second, Cut.Join(Motif.Draw(f.Hero.Pattern, 0, -112, 17), Cut.Fret(-half + 4, -90, half * 2 - 8, 8)));
            Torsos.Belt(f, f.Accent, Palette.Jade, 15);
        });
    }

    public static void Loose(Figure f)
    {
        f.Sleeve = SleeveKind.Short;
        f.On(Layer.Lower, () =>
        {
            Legs.Trousers(f, f.Second, f.Second.Deep(.5f), 1.2f);
            Skirts.Short(f, f.Main, 96);
        });
        f.On(Layer.Torso, () =>
        {
            using var torso = Torsos.Shape(f);
            // The reverse of Vest: the whole torso is cloth, and the bare chest is laid on it as a
            // piece in the colour of the skin.
            f.Piece(torso, f.Main);
            var g = f.Girth;
            f.Piece($"M-16 -176 L16 -176 C{22 * g} -120 {30 * g} -70 {20 * g} -38 L{-20 * g} -38 C{-30 * g} -70 {-22 * g} -120 -16 -176z", f.Skin);
            f.Stroke($"M{-16 * g} -116 C-8 -108 -2 -110 0 -114 C4 -108 10 -108 {18 * g} -116 M-3 -62 C0 -58 3 -58 6 -62", f.Skin.Deep(.55f), 2.4f);
            Torsos.Belt(f, f.Accent, f.Accent.Lit(.2f), 13);
        });
    }

    /// <summary>A fur collar lying on the shoulders.</summary>
    public static void Collar(Figure f, SKColor fur, float zoom)
    {
        // Zoom acts on the width only; the drop of 27 below stays the same for all builds.
        var g = f.Girth * zoom;
        using var path = new SKPathBuilder();
        path.MoveTo(-12, -180);
        path.QuadTo(0, -168, 12, -180);
        for (var i = 0; i <= 12; i++)
        {
            // Thirteen points from -.5 to pi + .5, half an ellipse that hangs down and rises a
            // little at both ends. Point 6 is at pi / 2, the lowest, at y = -158 + 27 = -131.
            var angle = -.5f + i * (MathF.PI + 1) / 12;
            var (sin, cos) = MathF.SinCos(angle);
            // Odd points reach 1.26 times as far, which makes the tufts. The count of steps must
            // stay even, so that both ends are short and the collar is symmetrical.
            var reach = i % 2 == 0 ? 1f : 1.26f;
            path.LineTo(cos * 48 * g * reach, -158 + sin * 27 * reach);
        }

        path.Close();
        using var collar = path.Detach();
        f.Piece(collar, fur);
    }

    static void Sash(Figure f)
    {
        // The stout build gets a wider band in addition to its girth.
        var half = (f.Hero.Build == "stout" ? 41 : 28) * f.Girth;
        using (var sash = Outline.Closed((-half, -78, 0), (half, -78, -2), (half + 1, -36, 1), (-half, -36, 2))) f.Piece(sash, f.Accent, Motif.Draw(f.Hero.Pattern, 0, -57, 10));
        // Knot and tail hang at the right end of the band. Their offsets from half are fixed, so
        // they move outwards with the build without growing.
        f.Piece($"M{half - 12} -50 C{half + 12} -64 {half + 18} -44 {half - 6} -44z", f.Accent.Lit(.2f));
        f.Piece($"M{half - 10} -46 C{half + 4} -10 {half - 6} 40 {half + 10} 92 L{half - 8} 88 C{half - 18} 40 {half - 10} 0 {half - 18} -44z", f.Accent, Cut.Row(half - 4, 50, half - 1, 80, 4, 2));
    }
}
