using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>Where the window's pixels are drawn.</summary>
interface IWindowSurface : IDisposable
{
    /// <summary>The canvas of the next picture; its size is the window's in pixels.</summary>
    SKCanvas Begin(int width, int height);

    /// <summary>Shows what was drawn.</summary>
    void Present();
}
