/*
 * Draws an orb of energy, whole and turning or broken into three. Orb takes its colour from the
 * quality and its movement from e.Moment, and builds up from glow and rings through ball and mist
 * to the sign and its sparks. Each movement makes whole cycles while Moment goes from 0 to 1, so
 * the last picture runs into the first.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using Sixfold.Art.Interface;

namespace Sixfold.Art.Things;

/// <summary>Orbs of genuine energy: mist turns around a sign within.</summary>
static class Orbs
{
    /// <summary>An orb in three pieces.</summary>
    public static void BrokenOrb(Easel e)
    {
        var colour = e.Tone();
        e.Glow(200, 200, 190, colour.Shade(.3f).WithAlpha(130));
        foreach (var (x, y, piece, shine) in new[]
        {
            (-16f, -8f, "M186 62 C110 70 62 128 60 198 L112 214 L132 172 L170 186 L160 140 L196 118z", "M84 174 C92 128 122 98 158 88"),
            (18f, -16f, "M214 60 C290 66 342 128 344 196 L290 206 L262 176 L232 196 L200 150 L222 110z", "M248 90 C284 104 306 130 314 160"),
            (0f, 16f, "M62 226 C72 300 134 342 204 342 C276 342 334 290 340 224 L284 236 L256 204 L222 226 L190 190 L150 222 L126 204 L108 242z", "M92 266 C112 300 150 318 190 320"),
        })
        {
            // The pieces are outlined where they lie in the whole orb and then pushed apart by x
            // and y; the shine uses the same easel and moves along.
            var part = e.At(x, y);
            part.Hide(piece, colour);
            part.Ink(shine, SKColors.White.WithAlpha(190), 13);
        }

        Stones.Spark(e, 206, 178, 34);
        Stones.Spark(e, 316, 330, 20);
    }

    public static void Orb(Easel e)
    {
        var colour = QualityFrames.Colour(e.Quality);
        // Runs between 0 and 1: 1 at Moment .25 and 0 at .75. The glow's alpha thus stays within
        // 130 to 190 and fits a byte.
        var pulse = .5f + .5f * MathF.Sin(e.Moment * MathF.Tau);
        e.Glow(200, 200, 176 + 20 * pulse, colour.Shade(.25f).WithAlpha((byte)(130 + 60 * pulse)));
        foreach (var ring in new[] { 0, 1, 2 })
        {
            var turn = e.Moment * 360 + ring * 120;
            e.At(200, 200, turn).Ink("M0 -168 C60 -172 120 -130 140 -84", colour.Shade(.5f).WithAlpha(190), 11);
            e.At(200, 200, -turn, .94f).Ink("M0 -168 C40 -172 70 -160 96 -140", SKColors.White.WithAlpha(120), 6);
        }

        Stones.Ball(e, 200, 200, 132, colour.Deep(.12f));
        e.Canvas.Save();
        using (var round = new SKPathBuilder())
        {
            round.AddCircle(200, 200, 128);
            using var clip = round.Detach();
            // Keeps the mist inside the ball, 4 short of its edge. The Restore below must come
            // before the sparks, which circle at 160 and would be cut away.
            e.Canvas.ClipPath(clip, antialias: true);
        }

        foreach (var wisp in new[] { 0, 1 })
            e.At(200, 200, e.Moment * 360 + wisp * 180).Ink("M-20 0 C-20 -60 60 -80 96 -30 C120 10 90 70 40 96", SKColors.White.WithAlpha(85), 16);
        e.Canvas.Restore();

        using var sign = Signs.Shape(e.Row.Text("sign"), 200, 200, 164);
        using (var burnt = Paint.Line(colour.Deep(.8f).WithAlpha(200), 12)) e.Canvas.DrawPath(sign, burnt);
        using (var light = Paint.Fill(SKColors.White.Mix(Palette.Light, .5f - pulse * .4f))) e.Canvas.DrawPath(sign, light);
        for (var spark = 0; spark < e.Quality; spark++)
        {
            // Each spark is .381 of a turn, about 137 degrees, from the one before, so any number
            // spreads without bunching: three stand at 0, 137 and 274.
            var (sin, cos) = MathF.SinCos((e.Moment + spark * .381f) * MathF.Tau);
            Stones.Spark(e, 200 + cos * 160, 200 + sin * 160, 16 + 8 * MathF.Abs(MathF.Sin(MathF.PI * (e.Moment * 2 + spark * .3f))));
        }
    }
}
