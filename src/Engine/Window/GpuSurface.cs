using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Sixfold.Engine;

/// <summary>Draws with the GPU.</summary>
sealed unsafe class GpuSurface : IWindowSurface
{
    const uint rgba8 = 0x8058;
    const uint renderer = 0x1f01;

    /// <summary>Drivers that let the processor do the GPU's work, which takes it far longer than drawing straight away.</summary>
    static readonly string[] pretenders = ["llvmpipe", "softpipe", "SwiftShader", "Software Rasterizer", "GDI Generic", "Basic Render Driver"];

    /// <summary>What systems show of any GPU to programs that want to draw with it.</summary>
    static readonly string[] devices = ["/dev/dri", "/dev/nvidiactl", "/dev/dxg"];

    readonly SDL_Window* window;
    readonly SDL_GLContextState* gl;
    readonly GRGlInterface functions;
    readonly GRContext context;
    GRBackendRenderTarget? target;
    SKSurface? surface;

    GpuSurface(SDL_Window* window, SDL_GLContextState* gl, GRGlInterface functions, GRContext context)
    {
        this.window = window;
        this.gl = gl;
        this.functions = functions;
        this.context = context;
    }

    /// <summary>False where only a pretender could answer: asking it would load its compiler, which takes 50 MB and stays.</summary>
    public static bool IsThere => !OperatingSystem.IsLinux() || devices.Any(Path.Exists);

    /// <summary>To be called before the window is made.</summary>
    public static void Prepare()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
    }

    /// <summary>None when the GPU refuses.</summary>
    public static GpuSurface? Open(SDL_Window* window)
    {
        var gl = SDL_GL_CreateContext(window);
        if (gl is null)
            return null;
        // Asking for EGL functions through a GLX context crashes.
        var functions = IsPretended() ? null : GRGlInterface.Create(static name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        if (functions is not null && GRContext.CreateGl(functions) is { } context)
        {
            SDL_GL_SetSwapInterval(1);
            var surface = new GpuSurface(window, gl, functions, context);
            if (surface.TryResize(1, 1))
                return surface;
            surface.Dispose();
            return null;
        }

        functions?.Dispose();
        SDL_GL_DestroyContext(gl);
        return null;
    }

    static bool IsPretended()
    {
        var read = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        var name = read is null ? null : Marshal.PtrToStringUTF8(read(renderer));
        return name is not null && pretenders.Any(name.Contains);
    }

    public void Show(Stage stage, int width, int height, bool isNew)
    {
        if ((surface is null || target!.Width != width || target.Height != height) && !TryResize(width, height))
            throw new InvalidOperationException($"The GPU offers no surface of {width} × {height}");
        var box = Letterbox.In(width, height);
        // One that broke off may have left its clips behind.
        surface!.Canvas.RestoreToCount(1);
        surface.Canvas.Clear(SKColors.Black);
        stage.Draw(surface.Canvas, box.Scale, box.Offset);
        context.Flush();
        SDL_GL_SwapWindow(window);
    }

    bool TryResize(int width, int height)
    {
        surface?.Dispose();
        target?.Dispose();
        target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, rgba8));
        surface = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        return surface is not null;
    }

    public void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        context.Dispose();
        functions.Dispose();
        SDL_GL_DestroyContext(gl);
    }
}
