using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>Draws what widgets ask for onto a canvas. Allocates nothing, and tells the canvas only what changed since the last call.</summary>
sealed class Painter
{
    const float hair = 1e-4f;

    /// <summary>A little less, so that pictures of just half their size all look the same.</summary>
    const float halved = 0.499f;

    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);
    static readonly SKSamplingOptions shrunk = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    readonly ImagePaint imagePaint = new();
    readonly TextPaint textPaint = new();
    SKCanvas canvas = null!;
    Matrix3x2 toCanvas;
    bool isCanvasMoved;

    // Of the widget that is being drawn.
    Matrix3x2 place;
    SKRect window;
    float alpha;

    /// <summary>Draws a stage's picture; it is scaled and shifted as a whole.</summary>
    public void Draw(DrawList list, SKCanvas target, float scale, Vector2 offset)
    {
        canvas = target;
        toCanvas = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(offset);
        canvas.Save();
        SetMatrix(toCanvas);
        canvas.ClipRect(PictureSpace.Whole);
        foreach (var layer in list.Layers)
            Draw(layer, list);
        canvas.Restore();
    }

    void Draw(Layer layer, DrawList list)
    {
        window = layer.Window;
        if (layer.Widgets.Count == 0 || window.Width <= 0 || window.Height <= 0)
            return;
        if (layer.IsClipped)
        {
            canvas.Save();
            canvas.ClipRect(window);
        }

        foreach (var (widget, fader, _) in layer.Widgets)
        {
            alpha = list.AlphaOf(fader) * widget.Alpha;
            if (alpha <= 0)
                continue;
            place = PictureSpace.Of(widget.Object);
            widget.Draw(this);
        }

        if (layer.IsClipped)
            canvas.Restore();
        else if (isCanvasMoved)
            SetMatrix(toCanvas);
        isCanvasMoved = false;
    }

    /// <summary>Draws a part of an image, in pixels, into an area of the widget's space.</summary>
    public void Image(SKImage image, SKRect part, Area area, Colour tint, bool flipped = false)
    {
        if (!Aim(area, out var target, flipped))
            return;
        var width = target.Width * toCanvas.M11 * (isCanvasMoved ? new Vector2(place.M11, place.M12).Length() : 1);
        canvas.DrawImage(image, part, target, width < part.Width * halved ? shrunk : smooth, imagePaint.With(tint, alpha, isCanvasMoved));
    }

    /// <summary>Draws an image that stretches only between the lattice's lines.</summary>
    /// <param name="density">Pixels of the image for each unit of what does not stretch.</param>
    public void Sliced(SKImage image, SKLattice lattice, float density, Area area, Colour tint, bool flipped)
    {
        if (!Aim(area, out var target, flipped, keepsUnits: true))
            return;
        var paint = imagePaint.With(tint, alpha, isCanvasMoved);
        if (density == 1)
        {
            canvas.DrawImageLattice(image, lattice, target, SKFilterMode.Linear, paint);
            return;
        }

        canvas.Save();
        canvas.Scale(1 / density);
        canvas.DrawImageLattice(image, lattice, new(target.Left * density, target.Top * density, target.Right * density, target.Bottom * density), SKFilterMode.Linear, paint);
        canvas.Restore();
    }

    public void Text(TextLayout text, Colour tint, Colour? outline)
    {
        if (text.Runs.Length == 0 || !Aim(text.Box, out _, keepsUnits: true, needsOwn: text.HasGradient))
            return;
        var (x, y) = isCanvasMoved ? (0, 0) : (place.M31, place.M32);
        if (outline is { } edge)
            foreach (var run in text.Runs)
                canvas.DrawText(run.Glyphs, x, y, textPaint.Outline(edge, text.FontSize, alpha * tint.A / 255));
        foreach (var run in text.Runs)
            canvas.DrawText(run.Glyphs, x, y, textPaint.Fill(run, tint, alpha));
    }

    /// <summary>A plain box in the widget's space.</summary>
    public void Box(Area area, Colour colour)
    {
        if (Aim(area, out var target))
            canvas.DrawRect(target, textPaint.Plain(colour, alpha));
    }

    /// <summary>
    /// Where an area of the widget's space lies on the canvas; false when it is out of sight.
    /// Only what is turned, mirrored or must keep its own units gets a matrix of its own.
    /// </summary>
    bool Aim(Area area, out SKRect target, bool flipped = false, bool keepsUnits = false, bool needsOwn = false)
    {
        var (low, high) = (area.Low, area.High);
        target = new SKRect(low.X, -high.Y, high.X, -low.Y);
        var isUpright = MathF.Abs(place.M12) < hair && MathF.Abs(place.M21) < hair && place.M11 > 0 && place.M22 > 0;
        if (isUpright)
        {
            var seen = new SKRect(
                target.Left * place.M11 + place.M31,
                target.Top * place.M22 + place.M32,
                target.Right * place.M11 + place.M31,
                target.Bottom * place.M22 + place.M32);
            if (!seen.IntersectsWith(window))
                return false;
            if (!flipped && !needsOwn && (!keepsUnits || (MathF.Abs(place.M11 - 1) < hair && MathF.Abs(place.M22 - 1) < hair)))
            {
                target = seen;
                if (isCanvasMoved)
                    SetMatrix(toCanvas);
                isCanvasMoved = false;
                return true;
            }
        }

        if (MathF.Abs(place.GetDeterminant()) < hair * hair)
            return false;
        SetMatrix((flipped ? Matrix3x2.CreateScale(-1, 1, area.Centre) * place : place) * toCanvas);
        return isCanvasMoved = true;
    }

    void SetMatrix(Matrix3x2 matrix) =>
        canvas.SetMatrix(new SKMatrix(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1));
}
