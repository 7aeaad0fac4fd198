/*
 * Draws what hangs below the belt, building each skirt from the feet, girth and wind of the pose.
 * The public methods lay down legs or shoes where they need them, then cloth, then folds and hems,
 * and the long skirts turn to Lap when the figure sits. In outlines the third number of a point
 * bends the stretch that leads to it. A hem repeats points of its outline, so a change to one must
 * be made in the other.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Wear;

/// <summary>Everything that hangs from the belt. Origin: the hips.</summary>
static class Skirts
{
    /// <summary>The long skirt of a robe, with an embroidered panel in front.</summary>
    public static void Long(Figure f, SKColor cloth, SKColor panel)
    {
        // A seated figure gets neither shoes nor panel, since Lap covers the crossed legs with a
        // shape of its own.
        if (f.Pose.Seated)
        {
            Lap(f, cloth);
            return;
        }

        var floor = Legs.Floor(f);
        Legs.Shoes(f, f.Second.Deep(.4f));
        // The feet push the hem outwards, but it keeps a least width when they stand close. At
        // girth 1 with wind 10, feet at -40 and 30 give left = -98 and right = 70.
        var (left, right) = (MathF.Min(f.Pose.BackFoot, -20) - 46 * f.Girth - f.Pose.Wind * 1.2f, MathF.Max(f.Pose.FrontFoot, 14) + 40 * f.Girth);
        // Only a negative Lift counts, and it raises the hem; a positive one leaves it where it
        // is.
        var low = floor - 12 + MathF.Min(0, f.Pose.Lift * .4f);
        var raised = f.Pose.FrontFootLift * .8f;

        // The underskirt reaches 18 lower than the skirt and is narrower at both sides, so a dark
        // strip of it shows below the hem.
        using (var under = Shape(f, left + 12, right - 6, low + 6, raised)) f.Piece(under, f.Second.Deep(.28f));
        using var skirt = Shape(f, left, right, low - 12, raised);
        f.Piece(skirt, cloth);
        Brocade.Weave(f, skirt, cloth);
        Pleats(f, skirt, left, right, low, cloth);
        // The motifs are placed as shares of left and right, so they move with the hem. They
        // follow the weave and the pleats, which therefore do not run over them.
        using (var motifs = Cut.Join(Motif.Draw(f.Hero.Pattern, left * .62f, low - 64, 15), Motif.Draw(f.Hero.Pattern, right * .7f, low - 60 - raised, 13), Motif.Draw(f.Hero.Pattern, left * .52f - 2, low - 128, 11)))
            Hide.Pierce(f.Canvas, skirt, motifs, cloth);
        // These are the three lower points of Shape, called with low - 12, in reverse order; that
        // is why the bends are -7 here and 7 there. The offset of half the trim's width keeps the
        // band on the cloth, with its lower edge at the hem.
        using (var hem = Outline.Line((left, low - 12, 0), (left * .3f + right * .3f, low - 8 - raised * .5f, -7), (right, low - 16 - raised, -7)))
            Hide.Trim(f.Canvas, skirt, hem, 15, f.Accent, new(0, -7.5f), 2.5f);
        Panel(f, panel, low - 56 - raised * .5f, right);
    }

    /// <summary>A skirt in many pleats, held by a broad sash, as women wear it.</summary>
    public static void Flowing(Figure f, SKColor cloth, SKColor veil)
    {
        if (f.Pose.Seated)
        {
            Lap(f, cloth);
            return;
        }

        var floor = Legs.Floor(f);
        Legs.Shoes(f, f.Accent.Deep(.2f));
        var (left, right) = (MathF.Min(f.Pose.BackFoot, -20) - 70 - f.Pose.Wind * 1.4f, MathF.Max(f.Pose.FrontFoot, 10) + 50);
        var raised = f.Pose.FrontFootLift * .8f;
        var low = floor - 8;
        using var skirt = Shape(f, left, right, low, raised);
        f.Piece(skirt, cloth);
        Pleats(f, skirt, left, right, low, cloth);
        // A second set starts from the same points at the waist but ends further left, so the
        // folds fan out in pairs. With left -100 and right 70, the first fold ends near -86 in one
        // set and -96 in the other.
        Pleats(f, skirt, left * 1.1f, right * .8f, low, cloth);
        using (var hem = Outline.Line((left, low, 0), (left * .3f + right * .3f, low + 4 - raised * .5f, -7), (right, low - 4 - raised, -7)))
            Hide.Trim(f.Canvas, skirt, hem, 12, f.Accent, new(0, -6), 2.2f);

        // The veil ends well above the skirt's hem, at uneven heights, and its front corners rise
        // with the foot.
        using var over = Outline.Closed((-29 * f.Girth, -46, 0), (29 * f.Girth, -46, 2), (30 + right * .5f, low - 92 - raised * .7f, 12), (right * .18f, low - 46 - raised * .4f, 8), (left * .5f, low - 84, 9), (left * .86f, low - 54, 8), (-42 * f.Girth, 26, -7));
        f.Piece(over, veil, Cut.Join(Motif.Draw(f.Hero.Pattern, left * .42f, low - 110, 14), Motif.Draw(f.Hero.Pattern, right * .3f, low - 100 - raised * .5f, 14), Motif.Draw(f.Hero.Pattern, -10, 46, 11)));
        Brocade.Weave(f, over, veil);
        Pleats(f, over, left * .7f, right * .7f, low - 40, veil);
    }

    /// <summary>The skirt of somebody who sits with crossed legs.</summary>
    static void Lap(Figure f, SKColor cloth)
    {
        var floor = Legs.Floor(f);
        // The width is fixed and ignores girth and wind; only the lower points follow the floor.
        // The hem below repeats the last five points in the same direction, so its bends keep
        // their signs.
        using var lap = Outline.Closed((-32, -46, 0), (34, -46, 2), (104, 14, 12), (172, floor - 16, 8), (150, floor + 4, 6), (20, floor + 8, 4), (-150, floor + 4, 4), (-158, floor - 18, 6), (-78, 6, 6));
        f.Piece(lap, cloth, Cut.Join(Motif.Draw(f.Hero.Pattern, -86, 44, 15), Motif.Draw(f.Hero.Pattern, 98, 46, 15), Motif.Draw(f.Hero.Pattern, 8, 52, 13)));
        using (var folds = Cut.Svg($"M-20 -20 C-50 10 -90 30 -140 {floor - 8} M0 -10 C-20 20 -50 50 -70 {floor} M14 -10 C30 20 60 50 80 {floor} M26 -20 C60 10 110 30 150 {floor - 8}"))
            Hide.Folds(f.Canvas, lap, folds, cloth, 4);
        using var hem = Outline.Line((172, floor - 16, 0), (150, floor + 4, 6), (20, floor + 8, 4), (-150, floor + 4, 4), (-158, floor - 18, 6));
        Hide.Trim(f.Canvas, lap, hem, 12, f.Accent, new(0, -6), 2.2f);
    }

    /// <summary>A short skirt to the knee over trousers.</summary>
    public static void Short(Figure f, SKColor cloth, float length = 84)
    {
        // A foot widens the hem only beyond 40 from the hips. At girth 1 without wind, a back foot
        // at -90 gives -63 and a front foot at 90 gives 70.
        var (left, right) = (-48 * f.Girth - f.Pose.Wind * .5f - MathF.Max(0, -f.Pose.BackFoot - 40) * .3f, 50 * f.Girth + MathF.Max(0, f.Pose.FrontFoot - 40) * .4f);
        // No legs are drawn here, so the caller must have put down the trousers first. The length
        // counts from the hips and does not depend on the floor.
        using var skirt = Outline.Closed((-34 * f.Girth, -44, 0), (34 * f.Girth, -44, 2), (right, length - 8, 6), (right * .1f, length + 4, -4), (left, length, -4), (-36 * f.Girth, -10, 4));
        f.Piece(skirt, cloth, Cut.Join(Motif.Draw(f.Hero.Pattern, left * .5f, length - 38, 11), Motif.Draw(f.Hero.Pattern, right * .55f, length - 40, 11)));
        Pleats(f, skirt, left, right, length, cloth);
        using var hem = Outline.Line((left, length, 0), (right * .1f, length + 4, 4), (right, length - 8, 4));
        Hide.Trim(f.Canvas, skirt, hem, 10, f.Accent, new(0, -5), 1.9f);
    }

    /// <summary>Armour for the thighs: two plated flaps over a skirt to the shin.</summary>
    public static void Plated(Figure f)
    {
        var floor = Legs.Floor(f);
        Legs.Trousers(f, f.Second.Deep(.2f), Palette.Dark.Mix(f.Second, .25f));
        var (left, right) = (MathF.Min(f.Pose.BackFoot, -30) - 34 * f.Girth - f.Pose.Wind, MathF.Max(f.Pose.FrontFoot, 26) + 24 * f.Girth);
        // The hem stays at least 58 above the soles and never hangs lower than 176, so the boots
        // remain in view.
        var low = MathF.Min(floor - 58, 176);
        using (var under = Outline.Closed((-34 * f.Girth, -40, 0), (34 * f.Girth, -40, 0), (right, low - 8, 8), (right * .12f, low - 24, 6), (left, low, 6), (-38 * f.Girth, 10, -4)))
        {
            f.Piece(under, f.Second, Cut.Join(Motif.Draw(f.Hero.Pattern, left * .7f, low - 34, 11), Motif.Draw(f.Hero.Pattern, right * .74f, low - 36, 11)));
            Pleats(f, under, left, right, low, f.Second);
            using var hem = Outline.Line((left, low, 0), (right * .12f, low - 24, -6), (right, low - 8, -6));
            Hide.Trim(f.Canvas, under, hem, 11, f.Accent, new(0, -5.5f), 2);
        }

        // Each flap gets its lower corners from left to right: the left flap names its outer
        // corner first, the right one its inner corner.
        Flap(f, left * .74f, -40 * f.Girth, -3, low - 46, f.Main.Deep(.12f));
        Flap(f, 4, 38 * f.Girth, right * .8f, low - 48, f.Main);
        Panel(f, f.Second.Mix(f.Main, .2f), low - 38, 46);
    }

    static void Flap(Figure f, float low0, float top, float low1, float length, SKColor colour)
    {
        // A negative low0 marks the left flap. Corners -70 and -3 give outer = -70 and side = -1,
        // while 4 and 60 give outer = 60 and side = 1; side then mirrors the bends.
        var (outer, inner) = low0 < 0 ? (low0, low1) : (low1, low0);
        var side = MathF.Sign(outer);
        using var flap = Outline.Closed((side * 3, -40, 0), (top, -40, 0), (outer, length - 12, side * 7), (outer * .55f + inner * .45f, length + 5, side * 4), (inner, length - 10, side * 4));
        f.Piece(flap, colour, Cut.Scales(flap.Bounds, 17));
        using var hem = Outline.Line((outer, length - 12, 0), (outer * .55f + inner * .45f, length + 5, side * 4), (inner, length - 10, side * 4));
        Hide.Trim(f.Canvas, flap, hem, 10, f.Accent, new(0, -5), 1.9f);
        using var edge = Outline.Line((top, -40, 0), (outer, length - 12, side * 7));
        Hide.Trim(f.Canvas, flap, edge, 6, f.Accent, default, 0);
    }

    /// <summary>
    /// A lifted front foot raises the right corner by the full amount, the middle by half and the
    /// left not at all. Wind bows the back edge further out. The caller owns the path and must
    /// dispose of it.
    /// </summary>
    static SKPath Shape(Figure f, float left, float right, float low, float raised) => Outline.Closed(
        (-32 * f.Girth, -46, 0), (32 * f.Girth, -46, 2), (38 * f.Girth, 20, 3), (right, low - 4 - raised, 5),
        (left * .3f + right * .3f, low + 4 - raised * .5f, 7), (left, low, 7), (-40 * f.Girth, 20, -10 - f.Pose.Wind * .1f));

    static void Pleats(Figure f, SKPath skirt, float left, float right, float low, SKColor cloth)
    {
        using var lines = new SKPathBuilder();
        for (var i = 0; i < 6; i++)
        {
            // Takes the middle of each sixth, so no fold lies on an edge. With left -100 and right
            // 80 the folds end at x = -85, -55 and so on to 65.
            var share = (i + .5f) / 6;
            var (top, bottom) = ((share - .5f) * 56 * f.Girth, left + (right - left) * share);
            // Every second fold starts 26 lower, at 6 in place of -20, which breaks up the row at
            // the waist.
            lines.MoveTo(top, -20 + 26 * (i % 2));
            lines.QuadTo(top * 1.2f + (bottom - top) * .2f, low * .5f, bottom, low + 10);
        }

        using var path = lines.Detach();
        Hide.Folds(f.Canvas, skirt, path, cloth, 3.4f);
    }

    static void Panel(Figure f, SKColor colour, float length, float right)
    {
        // The panel swings towards the front foot by 12 percent of right, but never backwards and
        // at most 16; right = 70 gives 8.4.
        var drift = Math.Clamp(right * .12f, 0, 16);
        using var panel = Outline.Closed((-16, -44, 0), (20, -44, 0), (27 + drift, length - 14, 3), (6 + drift, length + 8, 3), (-19 + drift * .6f, length - 12, 3));
        f.Piece(panel, colour, Cut.Join(Motif.Draw(f.Hero.Pattern, 4 + drift * .5f, length * .52f, 14), Motif.Draw(f.Hero.Pattern, 3 + drift * .3f, length * .52f - 42, 8), Cut.Blossom(5 + drift * .8f, length - 28, 10, 6)));
        using var hem = Outline.Line((-16, -44, 0), (-19 + drift * .6f, length - 12, -3), (6 + drift, length + 8, -3), (27 + drift, length - 14, -3), (20, -44, -3));
        Hide.Trim(f.Canvas, panel, hem, 6, f.Accent, default, 0);
    }
}
