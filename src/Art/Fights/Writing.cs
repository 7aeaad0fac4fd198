using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using Sixfold.Art.Interface;

namespace Sixfold.Art.Fights;

/// <summary>What is written over figures while they fight.</summary>
static class Writing
{
    /// <summary>A word, written with a wet brush on a stroke of ink, so that it can be read before any stage.</summary>
    public static void BattleWord(Easel e)
    {
        var tone = e.Tone(otherwise: "#ff8a30");
        var (wide, high) = (e.Width, e.Height);
        using (var stroke = Cut.Svg(FormattableString.Invariant($"M{wide * .02f} {high * .62f} C{wide * .2f} {high * .3f} {wide * .5f} {high * .42f} {wide * .97f} {high * .2f} L{wide * .9f} {high * .36f} L{wide * .99f} {high * .42f} L{wide * .9f} {high * .56f} L{wide * .95f} {high * .68f} C{wide * .6f} {high * .74f} {wide * .3f} {high * .8f} {wide * .08f} {high * .9f} L{wide * .12f} {high * .78f}z")))
        {
            using var soft = Paint.Soft(tone.Deep(.4f).WithAlpha(150), 3);
            e.Canvas.DrawPath(stroke, soft);
            using var ink = Paint.Fill(new SKColor(0x18, 0x0e, 0x18).WithAlpha(205));
            e.Canvas.DrawPath(stroke, ink);
        }

        using var letters = Lettering.Shape(e.Row.Text("text"), 0, 0, e.Row.Numbers("letter", 1, high * .72f)[0], "brush");
        letters.Transform(SKMatrix.CreateRotationDegrees(-4).PostConcat(SKMatrix.CreateTranslation(wide / 2, high / 2)));
        Marks.CutLetters(e.Canvas, letters, tone, high / 105);
    }

    /// <summary>One character of a linked skill's name, as it is stamped on the sheet.</summary>
    public static void StampedCharacter(Easel e)
    {
        var half = e.Width / 2;
        using (var round = new SKPathBuilder())
        {
            round.AddCircle(half, half, half * .66f);
            for (var i = 0; i < 11; i++) round.AddCircle(half + MathF.Cos(i * 2.4f) * half * .6f, half + MathF.Sin(i * 2.4f) * half * .6f, half * (.1f + .14f * Lamplit.Chance(i)));
            using var blot = round.Detach().Simplify();
            using var ink = Paint.Fill(new SKColor(0x14, 0x0c, 0x16).WithAlpha(200));
            e.Canvas.DrawPath(blot, ink);
        }

        using var letter = Lettering.Shape(e.Row.Text("text"), half, half, e.Width * .84f, "brush");
        Marks.CutLetters(e.Canvas, letter, e.Tone(otherwise: "#ffc24a"), e.Width / 130);
    }

    /// <summary>How much rage has gathered: a flame that fills its lamp from below.</summary>
    public static void RageFlame(Easel e)
    {
        var small = (e with { Line = .5f }).At(0, 0, 0, e.Width / 20);
        const string lamp = "M10 1 C14 8 18.5 12 18.5 30 C18.5 46 15 57 10 59 C5 57 1.5 46 1.5 30 C1.5 12 6 8 10 1z";
        if (e.Row.Has("off"))
        {
            // Glass with a thin rim: six dark holes in a row would be seen before the figures are.
            small.Fill(lamp, new(0x2c, 0x14, 0x1c, 120));
            small.Ink(lamp, Palette.Outline.WithAlpha(190), 2.2f);
            small.Ink(lamp, Palette.Gold.Deep(.15f).WithAlpha(230), .9f);
            return;
        }

        using var shape = Cut.Svg(lamp);
        shape.Transform(small.Place);
        using (var fire = Paint.Gradient(new(0, e.Height), new(0, 0), new(0xff, 0xf0, 0xb0), new(0xff, 0xb0, 0x30), new(0xf0, 0x50, 0x1c), new(0xc8, 0x20, 0x18))) e.Canvas.DrawPath(shape, fire);
        small.Fill("M10 14 C13 20 14.6 28 14.6 36 C14.6 46 12.6 53 10 54 C7.4 53 5.4 46 5.4 36 C5.4 28 7 20 10 14z", new(0xff, 0xe0, 0x80, 150));
    }

    /// <summary>The shadow that a figure throws on the ground.</summary>
    public static void FootShadow(Easel e)
    {
        e.Canvas.Save();
        e.Canvas.Scale(1, e.Height / e.Width);
        using (var dark = Paint.Glow(new(e.Width / 2, e.Width / 2), e.Width / 2, Palette.Shadow.WithAlpha(190), Palette.Shadow.WithAlpha(130), Palette.Shadow.WithAlpha(0))) e.Canvas.DrawCircle(e.Width / 2, e.Width / 2, e.Width / 2, dark);
        e.Canvas.Restore();
    }
}
