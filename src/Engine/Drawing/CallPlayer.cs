using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>Carries calls out on a canvas. Allocates nothing, and tells the canvas only what changed since the last call.</summary>
sealed class CallPlayer
{
    /// <summary>A little less, so that pictures of just half their size all look the same.</summary>
    const float halved = 0.499f;

    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);
    static readonly SKSamplingOptions shrunk = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    readonly ImagePaint imagePaint = new();
    readonly TextPaint textPaint = new();
    SKCanvas canvas = null!;
    Matrix3x2 toCanvas;
    SKRect window;
    bool isMoved;

    /// <summary>The picture is scaled and shifted as a whole.</summary>
    /// <param name="parts">What needs drawing, in pixels; none for the whole picture.</param>
    public void Play(ReadOnlySpan<DrawCall> calls, SKCanvas target, Letterbox box, SKRegion? parts = null)
    {
        canvas = target;
        toCanvas = box.ToCanvas;
        window = PictureSpace.Whole;
        isMoved = false;
        canvas.Save();
        SetMatrix(toCanvas);
        canvas.ClipRect(window);
        canvas.Save();
        foreach (ref readonly var call in calls)
            if (parts is null || parts.Intersects(box.Around(call.Seen)))
                Play(call);
        canvas.Restore();
        canvas.Restore();
    }

    void Play(in DrawCall call)
    {
        if (window != call.Window)
        {
            canvas.Restore();
            canvas.Save();
            canvas.ClipRect(window = call.Window);
            isMoved = false;
        }

        if (call.Space is { } space)
            SetMatrix(space * toCanvas);
        else if (isMoved)
            SetMatrix(toCanvas);
        isMoved = call.Space is not null;

        switch (call.Source)
        {
            case SKImage image:
                Image(image, call);
                break;
            case AtlasPicture picture:
                Sliced(picture, call);
                break;
            case TextLayout text:
                Text(text, call);
                break;
            default:
                canvas.DrawRect(call.Target, textPaint.Plain(call.Tint, call.Alpha));
                break;
        }
    }

    void Image(SKImage image, in DrawCall call)
    {
        var width = call.Target.Width * toCanvas.M11 * (call.Space is { } space ? new Vector2(space.M11, space.M12).Length() : 1);
        canvas.DrawImage(image, call.Part, call.Target, width < call.Part.Width * halved ? shrunk : smooth, imagePaint.With(call.Tint, call.Alpha, isMoved));
    }

    void Sliced(AtlasPicture picture, in DrawCall call)
    {
        var (sheet, density, target) = (picture.Sheet.Pixels, picture.Density, call.Target);
        var paint = imagePaint.With(call.Tint, call.Alpha, isMoved);
        if (density == 1)
        {
            canvas.DrawImageLattice(sheet, picture.Lattice!.Value, target, SKFilterMode.Linear, paint);
            return;
        }

        canvas.Save();
        canvas.Scale(1 / density);
        canvas.DrawImageLattice(sheet, picture.Lattice!.Value, new(target.Left * density, target.Top * density, target.Right * density, target.Bottom * density), SKFilterMode.Linear, paint);
        canvas.Restore();
    }

    void Text(TextLayout text, in DrawCall call)
    {
        var (x, y) = (call.Origin.X, call.Origin.Y);
        if (call.Outline is { } edge)
            foreach (var run in text.Runs)
                canvas.DrawText(run.Glyphs, x, y, textPaint.Outline(edge, text.FontSize, call.Alpha * call.Tint.A / 255));
        foreach (var run in text.Runs)
            canvas.DrawText(run.Glyphs, x, y, textPaint.Fill(run, call.Tint, call.Alpha));
    }

    void SetMatrix(Matrix3x2 matrix) =>
        canvas.SetMatrix(new SKMatrix(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1));
}
