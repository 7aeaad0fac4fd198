using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>A figure drawn once, to be placed in several pictures, with the area that it really covers.</summary>
sealed class Recording : IDisposable
{
    const int Cell = 6, Around = 360;

    readonly SKPicture mPicture;

    public Recording(Hero hero)
    {
        using var recorder = new SKPictureRecorder();
        var figure = new Figure(recorder.BeginRecording(SKRect.Create(-Around, -Around, Figure.Size + 2 * Around, Figure.Size + 2 * Around)), hero);
        figure.Draw();
        mPicture = recorder.EndRecording();
        Head = figure.HeadCentre;
        HeadHeight = figure.HeadHeight;
        Area = Measure();
    }

    public SKPoint Head { get; }

    public float HeadHeight { get; }

    /// <summary>The area covered, in the figure's own measures: it stands around x = 360 on y = 704.</summary>
    public SKRect Area { get; }

    public void Draw(SKCanvas canvas) => canvas.DrawPicture(mPicture);

    /// <summary>Draws the figure as large as a picture allows, its feet on the lower edge and its body near the middle.</summary>
    public void DrawInside(SKCanvas canvas, SKRect frame, float largest = 1.15f)
    {
        var floor = MathF.Max(Area.Bottom, Figure.Ground + 4);
        var zoom = MathF.Min(largest, MathF.Min(frame.Height / (floor - Area.Top), frame.Width / Area.Width));
        var middle = Figure.Size / 2f;
        var half = frame.Width / 2 / zoom;
        middle = MathF.Min(middle, Area.Left + half);
        middle = MathF.Max(middle, Area.Right - half);
        canvas.Save();
        canvas.Translate(frame.MidX, frame.Bottom);
        canvas.Scale(zoom);
        canvas.Translate(-middle, -floor);
        Hide.Grained(canvas, () => Draw(canvas));
        canvas.Restore();
    }

    public void Dispose() => mPicture.Dispose();

    SKRect Measure()
    {
        const int side = (Figure.Size + 2 * Around) / Cell;
        using var bitmap = new SKBitmap(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            canvas.Scale(1f / Cell);
            canvas.Translate(Around, Around);
            Draw(canvas);
        }

        var (left, top, right, bottom) = (side, side, 0, 0);
        var pixels = bitmap.GetPixelSpan();
        for (var y = 0; y < side; y++)
            for (var x = 0; x < side; x++)
            {
                // Shadows and glows may run over the edge.
                if (pixels[(y * side + x) * 4 + 3] < 150) continue;
                (left, right) = (Math.Min(left, x), Math.Max(right, x + 1));
                (top, bottom) = (Math.Min(top, y), Math.Max(bottom, y + 1));
            }

        return new(left * Cell - Around, top * Cell - Around, right * Cell - Around, bottom * Cell - Around);
    }
}
