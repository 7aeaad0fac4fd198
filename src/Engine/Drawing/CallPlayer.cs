/*
 * Draws a list of calls on a Skia canvas in the order given. The public Play sets the picture's
 * matrix and clip, skips calls outside the changed parts and passes the rest to the private Play,
 * which changes windows, sets the matrix and picks the drawing method by the call's source. The
 * canvas, the open window and isMoved carry over from call to call. Each Enter needs its Leave, or
 * the canvas's saves and restores no longer match.
 */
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
    readonly BoxPaint boxPaint = new();
    readonly BoxPaint tintPaint = new(SKBlendMode.Modulate);
    readonly FadedEdges fadedEdges = new();
    SKCanvas canvas = null!;
    Matrix3x2 toCanvas;
    Opening window = Opening.Whole;
    /// <summary>
    /// True while the canvas has the matrix of a call with its own space, so that the next call
    /// without one knows to put the picture's back. It also asks for smooth edges.
    /// </summary>
    bool isMoved;

    /// <summary>The picture is scaled and shifted as a whole.</summary>
    /// <param name="parts">What needs drawing, in pixels; none for the whole picture.</param>
    public void Play(ReadOnlySpan<DrawCall> calls, SKCanvas target, Letterbox box, SKRegion? parts = null)
    {
        canvas = target;
        toCanvas = box.ToCanvas;
        canvas.Save();
        SetMatrix(toCanvas);
        canvas.ClipRect(PictureSpace.Whole);
        // Opens a window before the first call, so that Leave has one to close at each change and
        // at the end.
        Enter(Opening.Whole);
        foreach (ref readonly var call in calls)
            if (parts is null || parts.Intersects(box.Around(call.Seen)))
                Play(call);
        Leave();
        canvas.Restore();
    }

    void Enter(Opening next)
    {
        window = next;
        // Leave has restored the matrix along with the clip, so the picture's matrix holds again
        // and the clip below is in picture units.
        isMoved = false;
        canvas.Save();
        canvas.ClipRect(next.Box);
        // The window's content gets a layer of its own, so that fading its edges in Leave does not
        // touch what is already drawn beneath.
        if (next.Fades)
            canvas.SaveLayer();
    }

    void Leave()
    {
        if (window.Fades)
        {
            // The last call may have left its own matrix, and the window's edges are in picture
            // units.
            SetMatrix(toCanvas);
            fadedEdges.Draw(canvas, window);
            canvas.Restore();
        }

        canvas.Restore();
    }

    void Play(in DrawCall call)
    {
        if (!ReferenceEquals(window, call.Window))
        {
            Leave();
            Enter(call.Window);
        }

        // The call's place applies first and the picture's scale and shift after it; the other
        // order would scale the shift wrongly.
        if (call.HasSpace)
            SetMatrix(call.Place * toCanvas);
        else if (isMoved)
            SetMatrix(toCanvas);
        isMoved = call.HasSpace;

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
                canvas.DrawRect(call.Target, boxPaint.With(call.Tint, call.Alpha, isMoved));
                break;
        }
    }

    void Image(SKImage image, in DrawCall call)
    {
        // The width in pixels on the canvas; the length of the place's first row gives its scale
        // even when it is turned. A part 256 wide drawn 100 wide is below 127.7 and uses the
        // mipmaps.
        var width = call.Target.Width * toCanvas.M11 * (call.HasSpace ? new Vector2(call.Place.M11, call.Place.M12).Length() : 1);
        var sampling = width < call.Part.Width * halved ? shrunk : smooth;
        // Backgrounds: drawn as they are and tinted afterwards, they take two thirds of the time.
        if (!isMoved && call.Alpha >= 1 && call.Tint is { A: 255 } && call.Tint != Colour.White && image.AlphaType == SKAlphaType.Opaque)
        {
            canvas.DrawImage(image, call.Part, call.Target, sampling);
            // Modulate multiplies whatever lies under the box. That equals a tinted picture only
            // because the image is opaque and covers the whole target.
            canvas.DrawRect(call.Target, tintPaint.With(call.Tint, 1, smoothEdges: false));
            return;
        }

        canvas.DrawImage(image, call.Part, call.Target, sampling, imagePaint.With(call.Tint, call.Alpha, isMoved));
    }

    void Sliced(AtlasPicture picture, in DrawCall call)
    {
        var (density, borders, target) = (picture.Density, picture.Borders, call.Target);
        var middle = new SKRect(target.Left + borders.Left / density, target.Top + borders.Top / density, target.Right - borders.Right / density, target.Bottom - borders.Bottom / density);
        // If so, the middle is cut out of the stretched picture and filled as a plain box in the
        // picture's middle colour.
        var isPlain = !isMoved && picture.Middle.A > 0 && middle is { Width: > 0, Height: > 0 };
        canvas.Save();
        if (isPlain)
            canvas.ClipRect(middle, SKClipOperation.Difference);
        // The target grows by the density while the canvas shrinks by it, so borders keep their
        // proportion: at density 2, a border of 12 covers 6 units.
        canvas.Scale(1 / density);
        var stretched = new SKRect(target.Left * density, target.Top * density, target.Right * density, target.Bottom * density);
        canvas.DrawImageLattice(picture.Sheet.Pixels, picture.Lattice!.Value, stretched, SKFilterMode.Linear, imagePaint.With(call.Tint, call.Alpha, isMoved));
        // Ends the clip that leaves out the middle, or the box below would not show.
        canvas.Restore();
        if (isPlain)
            canvas.DrawRect(middle, boxPaint.With(call.Tint * picture.Middle, call.Alpha, smoothEdges: false));
    }

    void Text(TextLayout text, in DrawCall call)
    {
        // With its own space the matrix already contains the place, so adding the shift again
        // would move the text twice.
        var (x, y) = call.HasSpace ? (0, 0) : (call.Place.M31, call.Place.M32);
        // Outlines of all runs come before any fill, so that none covers the letters of a
        // neighbouring run.
        if (call.Outline.A > 0)
            foreach (var run in text.Runs)
                canvas.DrawText(run.Glyphs, x, y, textPaint.Outline(call.Outline, text.FontSize, call.Alpha * call.Tint.A / 255));
        foreach (var run in text.Runs)
            canvas.DrawText(run.Glyphs, x, y, textPaint.Fill(run, call.Tint, call.Alpha));
    }

    /// <summary>
    /// Numerics keeps the shift in the third row and Skia in the third column, so M21 and M12 trade
    /// places.
    /// </summary>
    void SetMatrix(Matrix3x2 matrix) =>
        canvas.SetMatrix(new SKMatrix(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1));
}
