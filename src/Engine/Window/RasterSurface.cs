using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Sixfold.Engine;

/// <summary>Draws without a GPU and copies the pixels to the window.</summary>
sealed unsafe class RasterSurface(SDL_Window* window) : IWindowSurface
{
    SKSurface? surface;
    SDL_Surface* pixels;

    public SKCanvas Begin(int width, int height)
    {
        if (surface is null || pixels->w != width || pixels->h != height)
        {
            Dispose();
            surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
            using var map = surface.PeekPixels();
            pixels = SDL_CreateSurfaceFrom(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888, map.GetPixels(), map.RowBytes);
        }

        return surface.Canvas;
    }

    public void Present()
    {
        var shown = SDL_GetWindowSurface(window);
        if (shown is null || !SDL_BlitSurface(pixels, null, shown, null) || !SDL_UpdateWindowSurface(window))
            Log.Warning($"The picture can't be shown: {SDL_GetError()}");
    }

    public void Dispose()
    {
        if (pixels is not null)
            SDL_DestroySurface(pixels);
        pixels = null;
        surface?.Dispose();
        surface = null;
    }
}
