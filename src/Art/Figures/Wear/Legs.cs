/*
 * Draws legs with boots, or shoes alone for figures in long skirts. Everything is measured from
 * the hips with y downwards, and Floor turns the pose's drop into the height of the ground, which
 * the skirts use too. The back leg or shoe is darker and drawn first, so that the front one
 * overlaps it.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Wear;

/// <summary>Legs and what they stand in. Origin: the hips.</summary>
static class Legs
{
    const float Thigh = 109, Shin = 107;

    /// <summary>Height of the soles below the hips.</summary>
    public static float Floor(Figure f) => Figure.Leg - f.Pose.Drop;

    public static void Trousers(Figure f, SKColor cloth, SKColor boots, float wide = 1)
    {
        Leg(f, false, cloth.Deep(.25f), boots.Deep(.2f), wide);
        Leg(f, true, cloth, boots, wide);
    }

    /// <summary>Only the shoes that look out below a long hem.</summary>
    public static void Shoes(Figure f, SKColor colour)
    {
        var floor = Floor(f);
        // The sole ends 30 below the shoe's origin, so a foot that is not lifted stands exactly on
        // the floor.
        f.At(f.Pose.BackFoot, floor - 30 - f.Pose.BackFootLift, 0, 1, () => Shoe(f, colour.Deep(.2f)));
        f.At(f.Pose.FrontFoot, floor - 30 - f.Pose.FrontFootLift, 0, 1, () => Shoe(f, colour));
    }

    static void Leg(Figure f, bool front, SKColor cloth, SKColor boot, float wide)
    {
        var pose = f.Pose;
        var hip = new SKPoint((front ? 14 : -12) * f.Girth, 0);
        // The ankle stays 28 above the ground, plus the foot's lift, which leaves room for the
        // boot.
        var ankle = new SKPoint(front ? pose.FrontFoot : pose.BackFoot, Floor(f) - 28 - (front ? pose.FrontFootLift : pose.BackFootLift));
        var knee = Figure.Joint(hip, ankle, Thigh, Shin, -1);
        // The square root softens the effect of girth: 1.44 makes the legs only 1.2 times as
        // thick.
        var thick = MathF.Sqrt(f.Girth) * wide;
        using var thigh = Outline.Limb(hip, knee, 24 * thick, 19 * thick, 6, 8, .35f);
        using var shin = Outline.Limb(knee, ankle, 19 * thick, 13.5f * thick, 8, 1, .3f);
        // Both limbs are 19 wide at the knee, and joining them into one path avoids an outline
        // across it.
        using var leg = thigh.Op(shin, SKPathOp.Union);
        f.Piece(leg, cloth);
        using (var folds = Outline.Line((knee.X - 19 * thick, knee.Y + 7, 0), (knee.X - 2, knee.Y + 13, 3))) Hide.Folds(f.Canvas, leg, folds, cloth, 2.4f);
        using (var folds = Outline.Line((knee.X - 20 * thick, knee.Y - 6, 0), (knee.X - 6, knee.Y - 12, -2))) Hide.Folds(f.Canvas, leg, folds, cloth, 2.4f);
        // A shin that points straight down measures 90 degrees, hence the subtraction. One that
        // goes 20 right and 100 down gives about -11, and the boot takes four fifths of it, about
        // -9, to stay flatter than the leg.
        var turn = MathF.Atan2(ankle.Y - knee.Y, ankle.X - knee.X) * 180 / MathF.PI - 90;
        f.At(ankle.X, ankle.Y, turn * .8f, thick > 1.1f ? 1.1f : 1, () => Boot(f, boot));
        f.Pin(knee.X, knee.Y, 4.5f);
    }

    static void Boot(Figure f, SKColor colour)
    {
        f.Piece("M-19 -58 C-8 -52 8 -52 19 -58 L16 -14 C24 -7 38 -6 46 0 C50 -8 56 -5 55 5 C54 17 49 26 42 28 L-17 28 C-21 16 -15 0 -19 -58z", colour, Cut.Cloud(14, 8, 10));
        f.Piece("M-21 -62 C-8 -56 8 -56 21 -62 L19 -46 C8 -42 -8 -42 -19 -46z", f.Accent, Cut.Row(-11, -52, 12, -52, 4, 2));
        // The sole is laid over the lower edge of the boot, so it must follow the body.
        f.Piece("M-19 20 L54 20 C52 26 48 30 42 30 L-17 30z", Palette.Bone);
        f.Stroke("M-12 -8 C-4 -2 6 -2 14 -10", colour.Deep(.8f), 2);
    }

    static void Shoe(Figure f, SKColor colour)
    {
        f.Piece("M-22 -6 C-8 -12 8 -12 18 -4 C28 0 38 0 44 -8 C50 -12 56 -6 53 6 C51 18 46 27 38 28 L-20 28 C-24 16 -24 4 -22 -6z", colour, Cut.Cloud(20, 12, 9));
        f.Piece("M-22 21 L50 21 C47 27 43 30 38 30 L-20 30z", Palette.Bone);
    }
}
