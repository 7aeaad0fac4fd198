using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>Worn gold: the edges of frames and buttons, and the plates on their corners. Lit from the upper left like the hide.</summary>
static class Gilt
{
    /// <summary>A gold edge just inside the rectangle, with a fine dark line on both sides.</summary>
    public static void Edge(SKCanvas canvas, SKRect area, float radius, float width, SKColor? metal = null)
    {
        var gold = metal ?? Palette.Gold;
        var middle = area;
        middle.Inflate(-width / 2 - 1, -width / 2 - 1);
        using (var dark = Paint.Line(Palette.Outline, width + 2)) canvas.DrawRoundRect(middle, radius - width / 2, radius - width / 2, dark);
        using (var body = Metal(area, gold, width)) canvas.DrawRoundRect(middle, radius - width / 2, radius - width / 2, body);
        if (width < 2.5f) return;
        var ridge = middle;
        ridge.Offset(-width * .12f, -width * .14f);
        using var shine = Paint.Line(gold.Lit(.9f).WithAlpha(130), width * .24f);
        canvas.DrawRoundRect(ridge, radius - width / 2, radius - width / 2, shine);
    }

    /// <summary>The paint of a gold line: bright and rubbed in turn.</summary>
    public static SKPaint Metal(SKRect area, SKColor gold, float width)
    {
        var paint = Paint.Line(gold, width);
        paint.Shader = SKShader.CreateLinearGradient(new(area.Left, area.Top), new(area.Right, area.Bottom),
            [gold.Lit(.75f), gold.Lit(.25f), gold.Deep(.38f), gold.Lit(.12f), gold.Deep(.5f), gold.Deep(.15f)], [0, .18f, .42f, .58f, .82f, 1], SKShaderTileMode.Clamp);
        return paint;
    }

    /// <summary>Curled plates on all four corners, each held by a rivet.</summary>
    public static void Corners(SKCanvas canvas, SKRect area, float size, SKColor? metal = null)
    {
        foreach (var (x, y, flipX, flipY) in new[] { (area.Left, area.Top, 1, 1), (area.Right, area.Top, -1, 1), (area.Left, area.Bottom, 1, -1), (area.Right, area.Bottom, -1, -1) })
        {
            var scale = size / 48;
            var place = new SKMatrix(scale * flipX, 0, x, 0, scale * flipY, y, 0, 0, 1);
            using var plate = Cut.Svg("M3 14 C3 7 7 3 14 3 L40 3 C47 3 49 10 44 12 C40 14 37 10 39 8 C33 9 31 14 33 18 C35 24 28 28 24 24 C27 30 21 36 16 33 C12 31 9 34 8 39 C10 37 14 40 12 44 C10 49 3 47 3 40 z");
            using var cuts = Cut.Join(Cut.Svg("M11 16 C11 13 13 11 16 11 L25 11 C21 15 16 19 11 25 z"), Cut.Row(32, 7.5f, 32, 7.5f, 1, 1.6f), Cut.Row(7.5f, 32, 7.5f, 32, 1, 1.6f));
            plate.Transform(place);
            cuts.Transform(place);
            Hide.Draw(canvas, plate, metal ?? Palette.Gold, cuts, .62f * scale);
        }
    }
}
