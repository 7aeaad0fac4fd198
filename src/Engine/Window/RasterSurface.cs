/*
 * Keeps the picture in a Skia surface whose memory an SDL surface shares, so that what one draws
 * the other can copy to the window. Show remakes the pair when the size differs, lets the stage
 * redraw into it and presents the bounds of what changed; with no change the window is left alone.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Sixfold.Engine;

/// <summary>Draws without a GPU: keeps the picture, draws only where it has changed, and copies that to the window.</summary>
sealed unsafe class RasterSurface(SDL_Window* window) : IWindowSurface
{
    readonly ChangedParts changed = new();
    SKSurface? surface;
    SDL_Surface* pixels;

    /// <summary>To be called before the window is made.</summary>
    public static void Prepare() => SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");

    public void Show(Stage stage, int width, int height, bool isNew)
    {
        if (surface is null || pixels->w != width || pixels->h != height)
            Resize(width, height);
        if (isNew)
            changed.Forget();
        // One that broke off may have left its clips behind.
        surface!.Canvas.RestoreToCount(1);
        stage.Redraw(surface.Canvas, Letterbox.In(width, height), changed);
        if (!changed.Region.IsEmpty)
            Present(changed.Region.Bounds);
    }

    void Resize(int width, int height)
    {
        Dispose();
        surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        surface.Canvas.Clear(SKColors.Black);
        using var map = surface.PeekPixels();
        // No pixels are copied: on little-endian machines both formats lay a pixel out as blue,
        // green, red and a fourth byte. The memory stays Skia's.
        pixels = SDL_CreateSurfaceFrom(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888, map.GetPixels(), map.RowBytes);
    }

    void Present(SKRectI part)
    {
        part.Intersect(new SKRectI(0, 0, pixels->w, pixels->h));
        var place = new SDL_Rect { x = part.Left, y = part.Top, w = part.Width, h = part.Height };
        // Asked for each time, since SDL drops the window's surface when the size changes.
        var shown = SDL_GetWindowSurface(window);
        if (shown is null || !SDL_BlitSurface(pixels, &place, shown, &place) || !SDL_UpdateWindowSurfaceRects(window, &place, 1))
            Log.Warning($"The picture can't be shown: {SDL_GetError()}");
    }

    public void Dispose()
    {
        // The SDL surface goes before the memory it points into. Clearing both fields lets Resize
        // call this and go on.
        if (pixels is not null)
            SDL_DestroySurface(pixels);
        pixels = null;
        surface?.Dispose();
        surface = null;
    }
}
