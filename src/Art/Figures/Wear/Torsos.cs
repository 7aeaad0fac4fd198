/*
 * Draws the upper body in layers that a costume combines: first a base of cloth or scales, then
 * collars, plates and belt on top. Shape gives the one outline that the base, the collars and the
 * chest plate's strap share, so a change to it moves them all. Band draws the strips that follow a
 * line. Methods that clip the canvas restore it before they return, so the order of calls decides
 * only what covers what.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Wear;

/// <summary>What covers the chest. Origin: the hips, leaning with the body; the neck is at (0, -172), the belt at y = -42.</summary>
static class Torsos
{
    /// <summary>
    /// Builds a new path on each call, which the caller must dispose of. It ends at y = -38, where
    /// a belt of the usual height, from -54.5 to -37.5, covers the lower edge.
    /// </summary>
    public static SKPath Shape(Figure f)
    {
        var g = f.Girth;
        var stout = f.Hero.Build == "stout";
        // A stout build wins over Female. At girth 1 the waist is 40, 25 or 30, and belly then
        // pushes the curves out by 14, 0 or 2 on both sides.
        var waist = stout ? 40 * g : f.Hero.Female ? 25 * g : 30 * g;
        var belly = stout ? 14 * g : f.Hero.Female ? 0 : 2 * g;
        // Shoulders slope, the chest stands forward and the back is hollow.
        return Cut.Svg($"M-16 -175 C-6 -171 6 -171 16 -175 C{26 * g} -171 {42 * g} -168 {49 * g} -158 C{55 * g} -148 {54 * g} -128 {50 * g} -112 C{waist + 8 + belly} -84 {waist + 3 + belly} -62 {waist + 2} -38"
            + $" L{-waist} -38 C{-waist + 2 - belly} -62 {-waist - 6 - belly} -84 {-45 * g} -114 C{-50 * g} -130 {-54 * g} -148 {-48 * g} -158 C{-40 * g} -168 {-26 * g} -171 -16 -175z");
    }

    public static void Cloth(Figure f, SKColor cloth, bool motif = true)
    {
        using var torso = Shape(f);
        f.Piece(torso, cloth, motif ? Cut.Join(Motif.Draw(f.Hero.Pattern, 30 * f.Girth, -112, 11), Motif.Draw(f.Hero.Pattern, -33 * f.Girth, -132, 9)) : null);
        // The weave must come after the cloth, which would hide it, and before the folds, which
        // shade both.
        Brocade.Weave(f, torso, cloth);
        using var folds = Cut.Svg($"M{34 * f.Girth} -100 C{26 * f.Girth} -80 {20 * f.Girth} -66 {20 * f.Girth} -50 M{-36 * f.Girth} -96 C{-30 * f.Girth} -76 {-24 * f.Girth} -64 {-22 * f.Girth} -50");
        Hide.Folds(f.Canvas, torso, folds, cloth, 3);
    }

    /// <summary>The collar that crosses over the chest.</summary>
    public static void Collars(Figure f, SKColor collar)
    {
        using var torso = Shape(f);
        f.Canvas.Save();
        // The collar lines start at y = -184, above the neck, and the clip cuts them off along the
        // torso's edge.
        f.Canvas.ClipPath(torso, antialias: true);
        using (var inner = Outline.Line((-12, -184, 0), (12, -122, -3))) Band(f, inner, 6, f.Second.Lit(.7f));
        using (var under = Outline.Line((-17, -184, 0), (8, -116, -4))) Band(f, under, 11, collar.Deep(.15f));
        // This side lies over the other, so both of its bands follow. The pale lining goes before
        // the wide collar, which leaves only a thin strip of it in sight.
        using (var inner = Outline.Line((11, -184, 0), (-24 * f.Girth, -70, 8))) Band(f, inner, 6, f.Second.Lit(.7f));
        using (var over = Outline.Line((17, -184, 0), (-30 * f.Girth, -60, 9), (-34 * f.Girth, -30, 2))) Band(f, over, 13, collar, 2);
        f.Canvas.Restore();
        using var edge = Paint.Line(Palette.Outline, 2.6f);
        // The bands have painted over the inner half of the torso's outline, so it is drawn again
        // once the clip is gone.
        f.Canvas.DrawPath(torso, edge);
    }

    public static void Scales(Figure f)
    {
        using var torso = Shape(f);
        // The scales are laid out over the bounding box of the torso, so they fit any build.
        f.Piece(torso, f.Main, Cut.Scales(torso.Bounds, 15));
    }

    /// <summary>Collar, strap and the round plate that guards the heart.</summary>
    public static void Mirror(Figure f)
    {
        using var torso = Shape(f);
        f.Canvas.Save();
        f.Canvas.ClipPath(torso, antialias: true);
        using (var strap = Outline.Line((0, -150, 0), (0, -40, 0))) Band(f, strap, 9, f.Accent.Deep(.1f), 1.8f);
        f.Canvas.Restore();
        // Drawn after the clip is lifted, because the collar follows the neckline and its
        // thickness may pass the torso's edge.
        using (var collar = Outline.Line((-27 * f.Girth, -172, 0), (0, -150, -10), (27 * f.Girth, -172, -10))) Band(f, collar, 14, f.Accent, 2);
        using var mirror = new SKPathBuilder();
        mirror.AddCircle(0, -106, 20);
        using var plate = mirror.Detach();
        f.Piece(plate, f.Metal.Lit(.2f), Cut.Petals(0, -106, 12.4f, 8));
    }

    /// <summary>Layered plates on the shoulders, one for each arm; drawn over the sleeves' tops.</summary>
    public static void Pauldron(Figure f, int side)
    {
        // Side has to be 1 or -1: it picks the shoulder, the direction of the tilt and, through
        // Scale, the mirror image of the plates. With 0 the drawing would have no width.
        var x = side * 46 * f.Girth;
        f.At(x, -150, side * 8, 1.05f, () =>
        {
            f.Canvas.Scale(side, 1);
            f.Piece("M-16 22 C-6 44 22 52 36 38 C38 20 34 4 26 -6 L-14 -2z", f.Accent.Deep(.25f), Cut.Row(-4, 34, 28, 34, 5, 2));
            f.Piece("M-20 8 C-8 28 20 34 35 20 C36 2 26 -14 6 -18 C-10 -18 -22 -8 -20 8z", f.Accent, Cut.Join(Cut.Blossom(7, 4, 10, 6), Cut.Row(-10, 15, 26, 17, 6, 1.7f)));
            f.Piece("M18 -12 C24 -24 36 -28 44 -22 C38 -20 36 -12 34 -4 C28 -8 22 -10 18 -12z", f.Accent.Lit(.3f));
        });
    }

    /// <summary>The belt, its clasp and what hangs from it.</summary>
    public static void Belt(Figure f, SKColor colour, SKColor clasp, float height = 17)
    {
        // At girth 1 half is 42.7 for a stout figure, 28.3 for a female one and 33.7 otherwise.
        // The 4 makes the belt stand out a little from the waist.
        var half = (f.Hero.Build == "stout" ? 43 : f.Hero.Female ? 27 : 33) * f.Girth * .9f + 4;
        // Below quality 3 a knotted strip takes the belt's place, and clasp is not used.
        if (f.Hero.Quality < 3)
        {
            Tied(f, colour, half, height);
            return;
        }

        using (var belt = Outline.Closed((-half, -46 - height / 2, 0), (half + 2, -46 - height / 2, -2), (half + 2, -46 + height / 2, 1), (-half, -46 + height / 2, 2)))
            f.Piece(belt, colour, Cut.Row(-half + 7, -46, half - 5, -45, (int)(half / 5.5f), 1.9f));
        f.Piece("M-11 -57 L13 -57 L17 -46 L13 -34 L-11 -34 L-15 -46z", clasp, Cut.Petals(1, -46, 7, 5));
    }

    /// <summary>A strip of cloth in place of a belt, knotted at the side.</summary>
    static void Tied(Figure f, SKColor colour, float half, float height)
    {
        // The knot sits 15 inside the front edge. The hanging ends are drawn first, then the belt
        // and last the knot, which hides where they meet.
        var knot = half - 15;
        f.Piece($"M{knot - 4} -44 C{knot - 12} -20 {knot - 2} 0 {knot - 14} 26 L{knot - 1} 30 C{knot + 8} 4 {knot + 2} -20 {knot + 6} -42z", colour.Deep(.1f));
        f.Piece($"M{knot} -44 C{knot + 2} -22 {knot + 14} -10 {knot + 12} 14 L{knot + 25} 10 C{knot + 24} -14 {knot + 14} -30 {knot + 9} -46z", colour);
        using (var belt = Outline.Closed((-half, -46 - height / 2, 0), (half + 2, -46 - height / 2, -2), (half + 2, -46 + height / 2, 1), (-half, -46 + height / 2, 2)))
        {
            f.Piece(belt, colour);
            using var folds = Outline.Line((-half, -44, 0), (knot, -47, 2));
            Hide.Folds(f.Canvas, belt, folds, colour, 2.6f);
        }

        f.Piece($"M{knot - 8} -55 C{knot} -59 {knot + 10} -57 {knot + 13} -50 C{knot + 14} -42 {knot + 6} -36 {knot - 4} -37 C{knot - 12} -40 {knot - 13} -50 {knot - 8} -55z", colour.Lit(.15f));
    }

    public static void Pendant(Figure f, float x, SKColor colour)
    {
        f.Stroke($"M{x} -36 L{x - 1} -8", colour, 3.4f);
        // Both ends of the row are the same point with a count of 1, so it cuts a single hole in
        // the middle of the jade.
        f.Piece($"M{x - 1} -10 C{x + 10} -8 {x + 10} 10 {x - 1} 12 C{x - 12} 10 {x - 12} -8 {x - 1} -10z", Palette.Jade, Cut.Row(x - 1, 1, x - 1, 1, 1, 3));
        f.Piece($"M{x - 5} 12 L{x + 3} 12 L{x + 6} 46 L{x - 9} 46z", colour);
    }

    public static void Band(Figure f, SKPath line, float width, SKColor colour, float holes = 0)
    {
        // Strokes the same line several times, from wide to narrow: the outline shows 2 on each
        // side of the colour, and a faint strip shades the middle.
        using (var edge = Paint.Line(Palette.Outline, width + 4)) f.Canvas.DrawPath(line, edge);
        using (var band = Paint.Line(colour.Lit(.22f), width)) f.Canvas.DrawPath(line, band);
        using (var shade = Paint.Line(colour.Deep(.4f).WithAlpha(80), width * .35f)) f.Canvas.DrawPath(line, shade);
        if (holes <= 0) return;
        using var dots = Paint.Line(Palette.Light, holes * 2);
        // The dashes have almost no length, so with round caps each shows as a dot. For holes = 2
        // the dots are 4 wide and about 8.8 apart.
        dots.PathEffect = SKPathEffect.CreateDash([.01f, holes * 4.4f], 0);
        f.Canvas.DrawPath(line, dots);
    }
}
