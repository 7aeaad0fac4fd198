using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>What widgets are seen through, in units of the picture, y down.</summary>
/// <param name="FadeAbove">Height over which they fade towards the upper edge.</param>
/// <param name="FadeBelow">The same at the lower one.</param>
sealed record Opening(SKRect Box, float FadeAbove = 0, float FadeBelow = 0)
{
    /// <summary>The whole picture.</summary>
    public static readonly Opening Whole = new(PictureSpace.Whole);

    public bool Fades => FadeAbove > 0 || FadeBelow > 0;

    public bool IsEmpty => Box.Width <= 0 || Box.Height <= 0;
}
