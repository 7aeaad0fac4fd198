/*
 * Draws single frames of two loops: the easel's Moment alone decides the pose, and nothing is kept
 * between calls. LotusClock turns it into a brightness for each of twelve petals; Runner turns it
 * into a bounce and hands it, shifted, to Leg for each of four legs. Both scale fixed drawing
 * units by the easel's width.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>What moves while one waits.</summary>
static class Waiting
{
    /// <summary>A lotus whose petals light up one after the other.</summary>
    public static void LotusClock(Easel e)
    {
        var s = e.Width / 96;
        for (var i = 0; i < 12; i++)
        {
            // The 1 added keeps the age from going negative while Moment runs from 0 to 1. At .25,
            // petal 3 has age 0 and full light, petal 4 has age .92 and is nearly dark.
            var age = (e.Moment - i / 12f + 1) % 1;
            var light = MathF.Pow(1 - age, 1.6f);
            var colour = new SKColor(0x5a, 0x3a, 0x30).Mix(new(0xff, 0xc0, 0x50), light);
            var petal = (e with { Line = .5f * s }).At(e.Centre.X, e.Centre.Y, i * 30, s * (1 + light * .08f));
            if (light > .5f) petal.Glow(0, -32, 14, new SKColor(0xff, 0xd0, 0x70).WithAlpha((byte)(light * 150)));
            petal.Hide("M0 -15 C-8 -23 -7 -35 0 -43 C7 -35 8 -23 0 -15z", colour);
        }

        e.Rivet(e.Centre.X, e.Centre.Y, 7 * s);
    }

    /// <summary>A jointed horse at full gallop: it runs ahead of the bar while things are loaded.</summary>
    public static void Runner(Easel picture)
    {
        var bounce = MathF.Sin(picture.Moment * MathF.Tau) * 2.4f;
        var e = (picture with { Line = .55f }).At(46, 38 + bounce, bounce * 1.4f, picture.Width / 104);
        var hide = new SKColor(0xb4, 0x4a, 0x2a);
        // The far legs must come before the body and the near ones after it, or they would overlap
        // wrongly.
        Leg(e, 15, 8, picture.Moment + .58f, hide.Deep(.35f), false);
        Leg(e, -22, 7, picture.Moment + .1f, hide.Deep(.35f), true);
        e.Hide("M-31 -9 C-42 -14 -50 -8 -58 2 C-48 -2 -42 4 -34 0z", new(0x3a, 0x1c, 0x20));
        e.Hide("M-32 -4 C-30 -16 -12 -14 2 -13 C12 -14 16 -22 24 -32 L28 -39 C30 -36 31 -34 31 -31 C38 -28 44 -22 46 -17 C46 -12 42 -11 38 -13 C35 -15 32 -16 30 -16 C28 -8 28 4 18 10 C6 14 -8 10 -20 12 C-30 12 -34 4 -32 -4z", hide, Cut.Petals(-20, 0, 5, 6), Cut.Petals(14, -2, 4, 5));
        e.Hide("M26 -37 C14 -36 8 -26 4 -14 C10 -15 14 -18 18 -24 C20 -28 24 -32 26 -37z", new(0x3a, 0x1c, 0x20));
        e.Hide("M-12 -15 C-6 -18 6 -18 10 -15 L8 1 C2 4 -6 4 -10 1z", new(0x2f, 0x62, 0xa4), Cut.Row(-5, -7, 4, -7, 3, 1.3f));
        Leg(e, 16, 8, picture.Moment + .46f, hide, false);
        Leg(e, -20, 7, picture.Moment, hide, true);
        e.Fill("M34 -27 h3 v3 h-3z", Palette.Outline);
    }

    /// <summary>
    /// The shin is placed in the thigh's frame, so it turns along, and bends further only while the
    /// cosine is positive. Hind leg at moment 0: thigh 6 degrees, shin 68; at .25: -40 and 6.
    /// </summary>
    static void Leg(Easel e, float x, float y, float moment, SKColor colour, bool hind)
    {
        var swing = MathF.Sin(moment * MathF.Tau);
        var bend = MathF.Max(0, MathF.Cos(moment * MathF.Tau));
        var thigh = e.At(x, y, -swing * 46 + (hind ? 6 : -6));
        var shin = thigh.At(0, 14, (hind ? 1 : .8f) * (bend * 62 + 6));
        shin.Hide("M-2.6 -1 L2.6 -1 L2 14 L6 17 L-2.6 17z", colour);
        thigh.Hide("M-6 -5 C-2 -8 4 -8 6 -4 L3.4 15 L-3.4 15z", colour);
        thigh.Rivet(0, 13, 1.8f);
    }
}
