namespace Sixfold.Art.Drawing;

/// <summary>Pieces of dyed, translucent hide: lit from the upper left, darker at the rim, cut through where the lamp shines.</summary>
static class Hide
{
    /// <summary>Draws one piece. Cuts are the pierced patterns; what of them lies outside the shape is not drawn.</summary>
    /// <param name="scale">Size of outline and shadow: 1 for pictures of some 700 pixels, less for small pictures.</param>
    /// <param name="thickness">Below 1, pieces behind this one show through as the lamp casts their shadows into it.</param>
    public static void Draw(SKCanvas canvas, SKPath shape, SKColor colour, SKPath? cuts = null, float scale = 1, float thickness = 1)
    {
        DrawShadow(canvas, shape, scale);
        Body(canvas, shape, colour, scale, thickness);
        if (cuts is { IsEmpty: false }) Pierce(canvas, shape, cuts, colour, scale);
        using var outline = Paint.Line(Palette.Outline, 2.6f * scale);
        canvas.DrawPath(shape, outline);
    }

    /// <summary>Cuts a pattern into a piece already drawn: the lamp shines through, with a thin burnt edge.</summary>
    public static void Pierce(SKCanvas canvas, SKPath shape, SKPath cuts, SKColor colour, float scale = 1)
    {
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        using (var edge = Paint.Line(colour.Deep(.62f), 1.7f * scale)) canvas.DrawPath(cuts, edge);
        using (var light = Paint.Fill(Palette.Light.Mix(colour, .1f))) canvas.DrawPath(cuts, light);
        canvas.Restore();
    }

    /// <summary>Sews a border of another dye along an edge of a piece already drawn, with small holes in it.</summary>
    /// <param name="inward">From the edge to the middle of the border.</param>
    public static void Trim(SKCanvas canvas, SKPath shape, SKPath edge, float width, SKColor colour, SKPoint inward, float holes = 2.2f)
    {
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        using (var seam = Paint.Line(Palette.Outline.WithAlpha(220), (width + 1.8f) * 2)) canvas.DrawPath(edge, seam);
        using (var band = Paint.Line(colour.Lit(.2f), width * 2)) canvas.DrawPath(edge, band);
        using (var shade = Paint.Line(colour.Deep(.5f).WithAlpha(90), width * .8f)) canvas.DrawPath(edge, shade);
        if (holes > 0)
        {
            canvas.Translate(inward.X, inward.Y);
            using var dots = Paint.Line(Palette.Light, holes * 2);
            using var burnt = Paint.Line(colour.Deep(.7f), holes * 2 + 1.6f);
            dots.PathEffect = burnt.PathEffect = SKPathEffect.CreateDash([.01f, holes * 4.6f], 0);
            canvas.DrawPath(edge, burnt);
            canvas.DrawPath(edge, dots);
        }

        canvas.Restore();
        using var outline = Paint.Line(Palette.Outline, 2.6f);
        canvas.DrawPath(shape, outline);
    }

    /// <summary>Presses folds into a piece already drawn: a dark valley with a lit ridge beside it.</summary>
    public static void Folds(SKCanvas canvas, SKPath shape, SKPath lines, SKColor colour, float width = 4)
    {
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        using (var valley = Paint.Line(colour.Deep(.75f).WithAlpha(110), width)) canvas.DrawPath(lines, valley);
        using (var crease = Paint.Line(colour.Deep(.85f).WithAlpha(150), width * .4f)) canvas.DrawPath(lines, crease);
        canvas.Translate(width * .9f, 0);
        using (var ridge = Paint.Line(colour.Lit(.8f).WithAlpha(90), width * .5f)) canvas.DrawPath(lines, ridge);
        canvas.Restore();
    }

    /// <summary>Draws something made of hide with the cloudy grain that a lamp shows in it.</summary>
    public static void Grained(SKCanvas canvas, Action draw)
    {
        canvas.SaveLayer();
        draw();
        using (var grain = new SKPaint { BlendMode = SKBlendMode.SrcATop })
        {
            // Noise becomes the cover of one warm light colour, strongest where the hide is thin.
            float[] thin = [0, 0, 0, 0, 1, 0, 0, 0, 0, .86f, 0, 0, 0, 0, .62f, .42f, 0, 0, 0, -.17f];
            grain.Shader = SKShader.CreatePerlinNoiseFractalNoise(.012f, .02f, 3, 11);
            grain.ColorFilter = SKColorFilter.CreateColorMatrix(thin);
            canvas.DrawPaint(grain);
        }

        canvas.Restore();
    }

    static void DrawShadow(SKCanvas canvas, SKPath shape, float scale)
    {
        using var shadow = Paint.Soft(Palette.Shadow.WithAlpha(95), 4 * scale);
        canvas.Save();
        canvas.Translate(3.5f * scale, 5 * scale);
        canvas.DrawPath(shape, shadow);
        canvas.Restore();
    }

    static void Body(SKCanvas canvas, SKPath shape, SKColor colour, float scale, float thickness)
    {
        var box = shape.Bounds;
        if (thickness < 1)
        {
            // The lamp behind it, where no other piece is in the way.
            using var light = Paint.Fill(colour.Lit(.4f));
            light.BlendMode = SKBlendMode.DstOver;
            canvas.DrawPath(shape, light);
        }

        using (var fill = Paint.Gradient(new(box.Left, box.Top), new(box.Right, box.Bottom), colour.Lit(.5f).Faded(thickness), colour.Lit(.12f).Faded(thickness), colour.Deep(.34f).Faded(thickness)))
            canvas.DrawPath(shape, fill);

        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        using (var rim = Paint.Line(colour.Deep(.7f).WithAlpha(46), 13 * scale)) canvas.DrawPath(shape, rim);
        using (var rim = Paint.Line(colour.Deep(.7f).WithAlpha(60), 7 * scale)) canvas.DrawPath(shape, rim);
        canvas.Translate(1.5f * scale, 1.8f * scale);
        using (var shine = Paint.Line(colour.Lit(.9f).WithAlpha(120), 2.6f * scale)) canvas.DrawPath(shape, shine);
        canvas.Restore();
    }
}
