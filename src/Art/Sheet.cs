/*
 * Lays encoded pictures out in a grid, row by row, each scaled to fit its square cell with its
 * name beneath, and returns the sheet as a file.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art;

/// <summary>A contact sheet: pictures side by side, each with its name.</summary>
static class Sheet
{
    public static byte[] Draw(IReadOnlyList<(string Name, byte[] File)> pictures, int cell, SKColor ground)
    {
        // The width stays within 1800 unless a single cell is wider: a cell of 200 allows 9
        // columns, and ten pictures then take 2 rows. The cell must not be zero.
        var columns = Math.Max(1, Math.Min(pictures.Count, 1800 / cell));
        var rows = (pictures.Count + columns - 1) / columns;
        var caption = Math.Clamp(cell / 12, 9, 16);
        return Png.Draw(columns * cell, rows * (cell + caption + 4), canvas =>
        {
            canvas.Clear(ground);
            using var font = new SKFont(SKTypeface.Default, caption);
            using var ink = Paint.Fill(SKColors.White);
            for (var i = 0; i < pictures.Count; i++)
            {
                var left = i % columns * cell;
                var top = i / columns * (cell + caption + 4);
                using var image = SKImage.FromEncodedData(pictures[i].File);
                // A picture that cannot be decoded leaves its cell empty, without a name; the
                // others keep their places.
                if (image is null) continue;
                var zoom = Math.Min((float)cell / image.Width, (float)cell / image.Height);
                var (width, height) = (image.Width * zoom, image.Height * zoom);
                canvas.DrawImage(image, SKRect.Create(left + (cell - width) / 2, top + (cell - height) / 2, width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
                canvas.DrawText(pictures[i].Name, left + cell / 2f, top + cell + caption, SKTextAlign.Center, font, ink);
            }
        });
    }
}
