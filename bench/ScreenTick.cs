/*
 * Own ticks and draws the panel from FullScreen; Bare makes as many image and text calls with one
 * ready image and one ready text. Both draw to a canvas that discards everything, so filling
 * pixels counts for neither. Each runs once before Timing takes its rounds.
 */
using SkiaSharp;

namespace Sixfold.Bench;

/// <summary>A tick of the fullest screen with its drawing, against the same calls to the canvas made bare.</summary>
sealed class ScreenTick : IBenchLine
{
    const int ticks = 300;

    public string Name => "tick of a full screen";

    public double Measure()
    {
        using var host = FullScreen.Open();
        using var canvas = new SKNoDrawCanvas(Screen.Width, Screen.Height);
        // Image, font, text and paint are made once out here, so that Bare pays only for the calls
        // that draw.
        using var surface = SKSurface.Create(new SKImageInfo(20, 20));
        using var image = surface.Snapshot();
        using var font = new SKFont(SKTypeface.Default, 16);
        using var text = SKTextBlob.Create("12345", font)!;
        using var paint = new SKPaint();

        void Own()
        {
            for (var i = 0; i < ticks; i++)
                host.Stage.Tick(Stage.TickLength, () => host.Stage.Draw(canvas));
        }

        void Bare()
        {
            for (var i = 0; i < ticks; i++)
            {
                for (var k = 0; k < FullScreen.Pictures; k++)
                    canvas.DrawImage(image, new SKRect(0, 0, 20, 20), new SKRect(k, k, k + 20, k + 20), SKSamplingOptions.Default);
                for (var k = 0; k < FullScreen.Texts; k++)
                    canvas.DrawText(text, k, k, paint);
            }
        }

        Own();
        Bare();
        return Timing.Ratio(Own, Bare);
    }
}
