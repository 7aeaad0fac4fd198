/*
 * Draws one arm for a figure from three points: shoulder, elbow and hand. Sleeve shortens the
 * forearm to a wrist, chooses colours by near or far arm, and hands over to the helpers for the
 * kind of sleeve. Those build outlines and give them to the figure's Piece in painting order, so a
 * later piece hides the end of an earlier one. Bands, cuffs and rolled edges all come from Wrap,
 * which places them by shares of the arm's length.
 */
using Sixfold.Art.Drawing;
using Sixfold.Art.Figures.Wear;

namespace Sixfold.Art.Figures;

/// <summary>Arms in their sleeves, as two pieces pinned at shoulder and elbow.</summary>
static class Limb
{
    public static void Sleeve(Figure f, SKPoint shoulder, SKPoint elbow, SKPoint hand, bool front)
    {
        var cloth = front ? f.Main : f.Main.Deep(.22f);
        // The sleeve stops at .86 of the way to the hand, which leaves the rest of the forearm
        // free: 86 of a forearm of 100.
        var wrist = elbow + Scaled(hand - elbow, .86f);
        // The root softens the build: a girth of 1.44 makes the arms only 1.2 times as thick.
        var thick = MathF.Sqrt(f.Girth);
        switch (f.Sleeve)
        {
            case SleeveKind.Wide:
                Wide(f, shoulder, elbow, wrist, cloth, thick);
                break;
            case SleeveKind.Bracer:
                Upper(f, shoulder, elbow, front ? f.Second : f.Second.Deep(.2f), 20 * thick, 15 * thick);
                Bracer(f, elbow, wrist, front ? f.Accent : f.Accent.Deep(.2f), thick);
                f.Pin(elbow.X, elbow.Y);
                break;
            case SleeveKind.Short:
                // The forearm goes first, because the rolled cloth has to cover its upper end.
                Bare(f, elbow, wrist, 13.5f * thick, 9 * thick, .3f);
                Rolled(f, shoulder, elbow, cloth, thick);
                break;
            case SleeveKind.Bare:
                Bare(f, elbow, wrist, 14.5f * thick, 9.5f * thick, .26f);
                Wrap(f, elbow, wrist, .66f, 1, f.Second.Lit(.15f), 11 * thick);
                // The upper arm comes after the forearm and overlaps it at the elbow; the pin then
                // goes over the joint of both.
                Bare(f, shoulder, elbow, 19 * thick, 13.5f * thick, .42f);
                Wrap(f, shoulder, elbow, .5f, .64f, f.Accent, 18 * thick);
                f.Pin(elbow.X, elbow.Y, 4.5f);
                break;
            default:
                Tight(f, shoulder, elbow, wrist, cloth, thick);
                Cuff(f, elbow, wrist, f.Accent, 13 * thick);
                f.Pin(elbow.X, elbow.Y, 4.5f);
                break;
        }
    }

    static void Upper(Figure f, SKPoint from, SKPoint to, SKColor colour, float start, float end)
    {
        using var path = Outline.Limb(from, to, start, end, 4, 4, .35f);
        f.Piece(path, colour);
    }

    static void Bare(Figure f, SKPoint from, SKPoint to, float start, float end, float muscle)
    {
        using var path = Outline.Limb(from, to, start, end, start * .34f, start * .34f, muscle);
        f.Piece(path, f.Skin);
    }

    /// <summary>One sleeve from shoulder to wrist, creased where the arm bends.</summary>
    static void Tight(Figure f, SKPoint shoulder, SKPoint elbow, SKPoint wrist, SKColor cloth, float thick)
    {
        using var upper = Outline.Limb(shoulder, elbow, 18.5f * thick, 15 * thick, 3, 3, .4f);
        using var fore = Outline.Limb(elbow, wrist, 15 * thick, 11 * thick, 4, 4, .35f);
        // Joined into one path, the two halves are drawn as a single sleeve without a seam at the
        // elbow.
        using var sleeve = upper.Op(fore, SKPathOp.Union);
        f.Piece(sleeve, cloth);
        Creases(f, sleeve, shoulder, elbow, wrist, cloth, thick);
    }

    /// <summary>A sleeve pushed up to the elbow, in a thick fold.</summary>
    static void Rolled(Figure f, SKPoint shoulder, SKPoint elbow, SKColor cloth, float thick)
    {
        var way = elbow - shoulder;
        using (var upper = Outline.Limb(shoulder, shoulder + Scaled(way, .86f), 20 * thick, 17 * thick, 4, 4, .5f)) f.Piece(upper, cloth);
        // The fold starts at .8, before the cloth ends at .86, and runs past the elbow to 1.06, so
        // it hides both the cut end and the top of the bare forearm.
        Wrap(f, shoulder, elbow, .8f, 1.06f, cloth.Lit(.22f), 20.5f * thick);
    }

    /// <summary>Folds that run from the inside of the elbow.</summary>
    static void Creases(Figure f, SKPath sleeve, SKPoint shoulder, SKPoint elbow, SKPoint wrist, SKColor cloth, float thick)
    {
        // From the elbow to the midpoint between shoulder and wrist, which points into the bend.
        // Shoulder (0, 0), elbow (0, 60) and wrist (50, 60) give (25, -30), about 39 long.
        var inner = new SKPoint((shoulder.X + wrist.X) / 2 - elbow.X, (shoulder.Y + wrist.Y) / 2 - elbow.Y);
        // A nearly straight arm has no inside to crease, and the division below needs a length
        // well above zero.
        if (inner.Length < 12) return;
        inner = Scaled(inner, 1 / inner.Length);
        var (from, across) = (elbow + Scaled(inner, 17 * thick), new SKPoint(-inner.Y, inner.X));
        using var lines = new SKPathBuilder();
        foreach (var side in (ReadOnlySpan<float>)[-1, -.4f, .4f, 1])
        {
            lines.MoveTo(from.X, from.Y);
            // The term with the side shifts the outer two ends 3 towards the inside of the bend,
            // while those at .4 stay level with the elbow, since .6 * 5 - 3 is 0.
            var to = elbow + Scaled(across, side * 19 * thick) - Scaled(inner, (1 - MathF.Abs(side)) * 5 - 3);
            lines.QuadTo(elbow.X + across.X * side * 5 + inner.X * 8, elbow.Y + across.Y * side * 5 + inner.Y * 8, to.X, to.Y);
        }

        using var path = lines.Detach();
        Hide.Folds(f.Canvas, sleeve, path, cloth, 2.6f);
    }

    static void Bracer(Figure f, SKPoint elbow, SKPoint wrist, SKColor metal, float thick)
    {
        using var path = Outline.Limb(elbow, wrist, 15.5f * thick, 11 * thick, 5, 5, .3f);
        using var middle = Outline.Line((elbow.X, elbow.Y, 0), (wrist.X, wrist.Y, 0));
        f.Piece(path, metal, Cut.Along(middle, 13, 2.6f, 12));
    }

    static void Cuff(Figure f, SKPoint elbow, SKPoint wrist, SKColor colour, float half) => Wrap(f, elbow, wrist, .76f, 1, colour, half);

    /// <summary>A band around a part of the arm.</summary>
    static void Wrap(Figure f, SKPoint from, SKPoint to, float start, float end, SKColor colour, float half)
    {
        var way = to - from;
        // A vector across the arm, as long as half the band: for a way of (0, 50) and a half of 13
        // it is (-13, 0). The floor of 1 keeps an arm of no length from dividing by zero.
        var side = Scaled(new(-way.Y, way.X), half / MathF.Max(1, way.Length));
        var (a, b) = (from + Scaled(way, start), from + Scaled(way, end));
        // The far edge is .93 as wide as the near one, following the arm as it narrows.
        using var path = Outline.Closed((a.X - side.X, a.Y - side.Y, 0), (a.X + side.X, a.Y + side.Y, -2.5f), (b.X + side.X * .93f, b.Y + side.Y * .93f, 0), (b.X - side.X * .93f, b.Y - side.Y * .93f, 2.5f));
        f.Piece(path, colour);
    }

    static void Wide(Figure f, SKPoint shoulder, SKPoint elbow, SKPoint wrist, SKColor cloth, float thick)
    {
        // The small addition settles the tie: a wrist straight below or above the shoulder counts
        // as 1, where a side of 0 would flatten the curves.
        var side = MathF.Sign(wrist.X - shoulder.X + .01f);
        var along = Scaled(wrist - elbow, 1 / MathF.Max(1, (wrist - elbow).Length));
        // The wrist is more than 24 above the elbow, so the wide sleeve slides back: the inner
        // sleeve shows, and the outer one ends halfway up the forearm. The direction in "along"
        // stays true, since the wrist moves on the same line.
        if (elbow.Y - wrist.Y > 24)
        {
            Upper(f, elbow, wrist, f.Second.Lit(.2f), 14, 10.5f);
            wrist = elbow + Scaled(wrist - elbow, .5f);
        }

        // Child is asked first, so a girl gets .7 and not 1.12.
        var size = f.Hero.Child ? .7f : f.Hero.Female ? 1.12f : 1;
        SKPoint top, tip, inner;
        // True when the forearm points down more steeply than about 46 degrees; a wrist 30 across
        // and 40 below the elbow gives .8. A raised arm has a negative value and takes the other
        // branch.
        if (along.Y > .72f)
        {
            // The arm hangs: the sleeve opens downwards like a trumpet, away from the body.
            var away = shoulder.X < f.Neck.X ? -1 : 1;
            top = new(wrist.X - away * 13, wrist.Y + 6);
            tip = new(wrist.X + away * 40 * size, wrist.Y + 46 * size);
            inner = new(elbow.X + away * 30 * size, elbow.Y + 24);
            side = -away;
        }
        else
        {
            top = new(wrist.X + side * 3, wrist.Y - 15);
            tip = new(wrist.X - side * 10, wrist.Y + 90 * size);
            // The lower corner of the bag stays at least 52 * size below the elbow, and sinks
            // further with a low wrist: elbow at 50, wrist at 100 and size 1 give 84 + 52 = 136.
            inner = new(elbow.X - side * 12, MathF.Max(elbow.Y, wrist.Y - 16) + 52 * size);
        }

        // The lining must come before the sleeve, which covers all of it but the part seen in the
        // opening.
        using (var lining = Outline.Closed((top.X, top.Y, 0), (tip.X, tip.Y, -side * 11), (tip.X - side * 14, tip.Y - 14, 0), (top.X - side * 6, top.Y + 14, 0)))
            f.Piece(lining, f.Second.Deep(.35f));

        using var upper = Outline.Limb(shoulder, elbow, 18.5f * thick, 20 * thick, 2, 2);
        using var fore = Outline.Limb(elbow, wrist, 20 * thick, 13, 2, 2);
        using var bag = Outline.Closed((elbow.X, elbow.Y, 0), (top.X, top.Y, 0), (tip.X, tip.Y, side * 6), (inner.X, inner.Y, side * 9), (shoulder.X + (elbow.X - shoulder.X) * .5f, shoulder.Y + (elbow.Y - shoulder.Y) * .5f, side * 6));
        using var arm = upper.Op(fore, SKPathOp.Union);
        using var sleeve = arm.Op(bag, SKPathOp.Union);
        f.Piece(sleeve, cloth);
        Brocade.Weave(f, sleeve, cloth);
        using (var folds = Outline.Line((elbow.X, elbow.Y + 2, 0), (inner.X + (tip.X - inner.X) * .35f, inner.Y + (tip.Y - inner.Y) * .35f + 4, -side * 6)))
            Hide.Folds(f.Canvas, sleeve, folds, cloth);
        using (var folds = Outline.Line((elbow.X + (wrist.X - elbow.X) * .6f, elbow.Y + (wrist.Y - elbow.Y) * .6f + 10, 0), (inner.X + (tip.X - inner.X) * .72f, inner.Y + (tip.Y - inner.Y) * .72f, -side * 5)))
            Hide.Folds(f.Canvas, sleeve, folds, cloth, 3);
        using var edge = Outline.Line((top.X, top.Y, 0), (tip.X, tip.Y, side * 6));
        // The shift of 5.5 goes back from the opening into the sleeve: upwards when the arm hangs,
        // otherwise against the side to which the arm reaches.
        Hide.Trim(f.Canvas, sleeve, edge, 11, f.Accent, along.Y > .72f ? new(0, -5.5f) : new(-side * 5.5f, 0), 1.9f);
    }

    static SKPoint Scaled(SKPoint point, float by) => new(point.X * by, point.Y * by);
}
