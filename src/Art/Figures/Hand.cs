/*
 * Paints one hand at the end of a forearm: Draw finds its direction and shape, sets up the canvas,
 * and calls Open, Fist or Resting, which draw in local coordinates with the wrist to the left and
 * the fingers to the right.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>Hands, closed around what they hold or open.</summary>
static class Hand
{
    static readonly string[] OpenPoses = ["show", "place", "point", "puppeteer", "spin", "float"];

    public static void Draw(Figure f, SKPoint elbow, SKPoint hand, bool front)
    {
        var arm = MathF.Atan2(hand.Y - elbow.Y, hand.X - elbow.X) * 180 / MathF.PI;
        // An open front hand wins over holding, so it follows the forearm even with something in
        // it.
        var open = front && OpenPoses.Contains(f.Hero.Pose);
        var turn = !open && f.Holds(front) ? Around(front ? f.Pose.Grip : f.Pose.BackGrip, arm) : arm;
        // A forearm pointing left is turned by about half a circle, which would put the thumb
        // underneath; the flip brings it back on top.
        var mirrored = hand.X < elbow.X;
        f.Canvas.Save();
        f.Canvas.Translate(hand.X, hand.Y);
        f.Canvas.RotateDegrees(turn);
        f.Canvas.Scale(1.04f, mirrored ? -1.04f : 1.04f);
        if (open) Open(f);
        else if (f.Holds(front) || f.Hero.Pose is "fists" or "blow" || f.Pose.Embrace) Fist(f);
        else Resting(f);
        f.Canvas.Restore();
    }

    /// <summary>Turns the fist so that its fingers close around the thing it holds, as far as a wrist can.</summary>
    static float Around(float grip, float arm)
    {
        // A held shaft has no front or back here, so the remainder by 180 finds the shorter bend:
        // grip 170 and arm 10 give -20, not 160. The clamp stops the wrist at 58 degrees.
        var bend = MathF.IEEERemainder(grip - arm, 180);
        return arm + Math.Clamp(bend, -58, 58);
    }

    static void Fist(Figure f)
    {
        var line = f.Skin.Deep(.7f);
        f.Piece("M-17 -9 C-8 -13 2 -15 10 -12 C17 -9 18 3 15 10 C11 16 -4 14 -17 9z", f.Skin);
        f.Stroke("M15 -5 C10 -7 6 -7 2 -5 M17 1 C11 -1 7 -1 3 1 M15 7 C10 5 7 5 3 7", line, 1.7f);
        f.Piece("M-9 -9 C-4 -17 6 -18 11 -12 C8 -7 -2 -4 -9 -9z", f.Skin);
    }

    /// <summary>Fingers that hang loosely, a little bent.</summary>
    static void Resting(Figure f)
    {
        f.Piece("M-17 -9 C-8 -12 2 -13 9 -11 C18 -9 26 -3 30 5 C31 9 27 11 24 8 C25 12 21 14 18 10 C18 14 13 15 10 11 C9 14 4 13 2 11 C-4 11 -10 10 -17 9z", f.Skin);
        f.Stroke("M24 8 C21 3 17 0 12 -1 M18 10 C15 6 12 4 8 3 M10 11 C8 8 6 7 3 7", f.Skin.Deep(.7f), 1.6f);
        f.Piece("M-8 -8 C-3 -15 6 -15 12 -8 C16 -3 16 2 13 3 C9 2 6 -3 0 -4z", f.Skin);
    }

    static void Open(Figure f)
    {
        var line = f.Skin.Deep(.7f);
        f.Piece("M-16 -8 C-6 -12 6 -12 14 -11 C25 -11 35 -8 41 -4 C39 0 31 0 23 0 C30 2 36 5 37 8 C33 11 24 9 17 7 C22 10 24 13 22 15 C14 16 4 13 -3 11 L-16 9z", f.Skin);
        f.Stroke("M23 0 C18 -1 14 -1 10 0 M17 7 C13 6 10 6 7 6", line, 1.6f);
        f.Piece("M-6 -8 C-2 -16 6 -23 15 -25 C17 -20 12 -13 5 -7z", f.Skin);
    }
}
