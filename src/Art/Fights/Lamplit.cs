using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Fights;

/// <summary>
/// What all blows and spells are cut from: coloured paper with the lamp close behind it, and holes that a blow tears into the stage's sheet.
/// Effects run at 12 pictures a second, so each picture is a pose: the blow itself in the first, then what is left of it.
/// </summary>
static class Lamplit
{
    /// <summary>A piece of glowing paper in the easel's own coordinates.</summary>
    public static void Paper(Easel e, SKPath shape, SKColor colour, float strength = 1, float glow = 7)
    {
        if (strength <= .01f) return;
        using var placed = new SKPath(shape);
        placed.Transform(e.Place);
        var zoom = e.Place.MapRadius(1);
        var box = placed.Bounds;
        if (glow > 0)
            using (var halo = Paint.Soft(colour.WithAlpha((byte)(150 * strength)), glow * zoom)) e.Canvas.DrawPath(placed, halo);
        using (var edge = Paint.Line(colour.Deep(.72f).WithAlpha((byte)(235 * strength)), 3.4f * zoom)) e.Canvas.DrawPath(placed, edge);
        using var fill = Paint.Gradient(new(box.MidX, box.Top), new(box.MidX, box.Bottom + 1), colour.Lit(.8f).WithAlpha((byte)(255 * strength)), colour.Lit(.25f).WithAlpha((byte)(255 * strength)), colour.WithAlpha((byte)(245 * strength)));
        e.Canvas.DrawPath(placed, fill);
    }

    public static void Paper(Easel e, string shape, SKColor colour, float strength = 1, float glow = 7)
    {
        using var path = Cut.Svg(shape);
        Paper(e, path, colour, strength, glow);
    }

    /// <summary>A hole in the sheet: the lamp itself, white in the middle, in a burnt rim.</summary>
    public static void Hole(Easel e, SKPath shape, SKColor light, float strength = 1)
    {
        if (strength <= .01f) return;
        using var placed = new SKPath(shape);
        placed.Transform(e.Place);
        var zoom = e.Place.MapRadius(1);
        using (var halo = Paint.Soft(light.WithAlpha((byte)(220 * strength)), 11 * zoom)) e.Canvas.DrawPath(placed, halo);
        using (var rim = Paint.Line(Palette.Outline.WithAlpha((byte)(240 * strength)), 8 * zoom)) e.Canvas.DrawPath(placed, rim);
        using (var ember = Paint.Line(light.Deep(.25f).WithAlpha((byte)(255 * strength)), 3.6f * zoom)) e.Canvas.DrawPath(placed, ember);
        using var lamp = Paint.Glow(new(placed.Bounds.MidX, placed.Bounds.MidY), Math.Max(placed.Bounds.Width, placed.Bounds.Height) * .55f + 1, SKColors.White.WithAlpha((byte)(255 * strength)), SKColors.White.Mix(light, .25f).WithAlpha((byte)(255 * strength)), light.WithAlpha((byte)(250 * strength)));
        e.Canvas.DrawPath(placed, lamp);
    }

    /// <summary>Scraps of hide and paper that a blow throws off; they tumble and fall.</summary>
    /// <param name="moment">0 when they come loose, 1 when they are gone.</param>
    /// <param name="aim">Where most of them fly to, in degrees: 0 is up.</param>
    public static void Scraps(Easel e, int count, float moment, float reach, SKColor colour, float size = 9, float aim = 0, float spread = 180, int salt = 0)
    {
        if (moment is <= 0 or >= 1) return;
        for (var i = 0; i < count; i++)
        {
            var way = (aim + (Chance(i, salt) * 2 - 1) * spread) * MathF.PI / 180;
            var far = reach * (.35f + .65f * Chance(i, salt + 1)) * Slowing(moment);
            var (sin, cos) = MathF.SinCos(way);
            var scrap = e.At(sin * far, -cos * far + moment * moment * reach * .55f, Chance(i, salt + 2) * 360 + moment * 420 * (i % 2 == 0 ? 1 : -1), size / 10 * (.6f + .8f * Chance(i, salt + 3)) * (1 - moment * .55f));
            var shade = (i % 3) switch { 0 => colour, 1 => colour.Lit(.7f), _ => colour.Deep(.5f) };
            scrap.Fill("M-9 -3 L2 -9 L9 1 L0 8z", Palette.Outline.WithAlpha((byte)(230 * (1 - moment * moment))));
            scrap.Fill("M-6.4 -2.4 L1.6 -6.6 L6.6 .8 L-.2 5.6z", shade.WithAlpha((byte)(255 * (1 - moment * moment))));
        }
    }

    /// <summary>Sparks of the lamp on their way up.</summary>
    public static void Embers(Easel e, int count, float moment, float width, float height, SKColor colour, float size = 4)
    {
        for (var i = 0; i < count; i++)
        {
            var age = (moment + Chance(i)) % 1;
            var x = (Chance(i, 1) - .5f) * width + MathF.Sin(age * 6 + i) * width * .05f;
            var glow = MathF.Sin(age * MathF.PI);
            e.Glow(x, -age * height, size * (.5f + glow), colour.Mix(SKColors.White, .3f).WithAlpha((byte)(245 * glow)));
        }
    }

    /// <summary>A curled cloud as the stage cuts it, some 100 wide.</summary>
    public static SKPath Cloud() => Cut.Svg("M-50 14 C-54 0 -42 -9 -31 -5 C-30 -22 -8 -28 2 -15 C12 -26 33 -20 33 -5 C45 -8 55 2 50 14 C45 23 31 23 25 17 C17 26 0 26 -7 17 C-17 26 -43 25 -50 14z M-28 7 C-24 0 -14 1 -13 8 C-17 4 -23 4 -28 7z M7 1 C11 -8 23 -7 23 2 C18 -3 12 -3 7 1z");

    /// <summary>Draws something whose upper or lower edge sinks into the air, so that no effect shows where its picture ends.</summary>
    /// <param name="top">Where it begins to be seen, and from where on wholly; as shares of the height.</param>
    public static void Feathered(Easel e, float top, float foot, Action draw)
    {
        e.Canvas.SaveLayer();
        draw();
        using (var fade = new SKPaint { BlendMode = SKBlendMode.DstIn })
        {
            fade.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, e.Height), [SKColors.Transparent, SKColors.White, SKColors.White, SKColors.Transparent], [0, Math.Max(top, .0001f), 1 - Math.Max(foot, .0001f), 1], SKShaderTileMode.Clamp);
            e.Canvas.DrawRect(e.Area, fade);
        }

        e.Canvas.Restore();
    }

    /// <summary>Reads a course of values, evenly spaced over the time from 0 to 1.</summary>
    public static float Beat(float moment, params ReadOnlySpan<float> values)
    {
        var place = Math.Clamp(moment, 0, 1) * (values.Length - 1);
        var from = Math.Min((int)place, values.Length - 2);
        return values[from] + (values[from + 1] - values[from]) * (place - from);
    }

    /// <summary>Always the same number from 0 to 1 for the same picture.</summary>
    public static float Chance(int number, int salt = 0)
    {
        var mixed = (uint)(number * 374761393 + salt * 668265263 + 974634777);
        mixed = (mixed ^ (mixed >> 13)) * 1274126177;
        return ((mixed ^ (mixed >> 16)) & 0xffff) / 65536f;
    }

    /// <summary>Fast at first, then slow.</summary>
    public static float Slowing(float share) => 1 - (1 - share) * (1 - share) * (1 - share);

    /// <summary>The easel with its origin in the middle and so many units across.</summary>
    public static Easel Middle(Easel e, float units = 200) => e.At(e.Centre.X, e.Centre.Y, 0, e.Width / units);
}
