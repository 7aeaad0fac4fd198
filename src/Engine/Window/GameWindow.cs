/*
 * Opens an SDL window, runs a stage in it and shows the picture. Construction starts SDL's video,
 * then takes the GPU surface or, where that fails, the raster one. Each round of the loop takes in
 * events, runs the ticks that are due and lets the last of them draw; with none due it sleeps. The
 * field drawnFor ties these together: events that may have spoilt the window's content set it to
 * -1, and the next draw then shows a whole picture. Focus and minimising are queued on the stage
 * for its own handlers.
 */
using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace Sixfold.Engine;

/// <summary>
/// The window of the game. Runs the stage in real time and draws it when something has changed; whatever the window's shape,
/// the whole picture is shown, sharp at its resolution.
/// </summary>
public sealed unsafe class GameWindow : IDisposable
{
    const int startWidth = 540;
    const int startHeight = 960;
    const string title = "Sixfold";

    readonly Stage stage;
    readonly SDL_Window* window;
    readonly IWindowSurface surface;
    readonly WindowInput input;
    /// <summary>
    /// The count of stage changes that the window shows; -1 asks for a whole new picture, even if
    /// nothing has changed.
    /// </summary>
    long drawnFor = -1;
    bool isMinimised;
    bool isClosed;

    public GameWindow(Stage stage)
    {
        this.stage = stage;
        // WindowInput reads the click count that SDL makes with these: a press counts on only
        // within 300 ms and 8 pixels of the last.
        SDL_SetHint(SDL_HINT_MOUSE_DOUBLE_CLICK_TIME, "300"u8);
        SDL_SetHint(SDL_HINT_MOUSE_DOUBLE_CLICK_RADIUS, "8"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new NoWindowException(SDL_GetError());
        window = Open(out surface);
        SDL_SetWindowMinimumSize(window, startWidth / 3, startHeight / 3);
        input = new WindowInput(stage, window);
    }

    /// <summary>Opens the window and runs the stage until it is closed.</summary>
    public static void Run(Stage stage)
    {
        using var window = new GameWindow(stage);
        if (Services.Desktop is SystemDesktop desktop)
        {
            desktop.QuitRequested += window.Close;
            desktop.Reminded += text => stage.Post(() => window.Remind(text));
        }

        window.Run();
    }

    public void Run()
    {
        var clock = new TickClock();
        var before = Stopwatch.GetTimestamp();
        while (!isClosed)
        {
            PollEvents();
            input.FollowButton();
            var now = Stopwatch.GetTimestamp();
            var due = clock.Advance(Stopwatch.GetElapsedTime(before, now).TotalSeconds);
            before = now;
            // Only the last due tick gets Draw, so catching up on as many as five ticks costs one
            // picture. Close is looked at between ticks and drops those left.
            for (var i = 1; i <= due && !isClosed; i++)
                stage.Tick(Stage.TickLength, i == due ? Draw : null);
            input.FollowFocus();
            // With a tick due the loop goes round at once. The floor of 100,000 ns keeps a wait
            // near zero from becoming a spin.
            if (due == 0)
                SDL_DelayNS((ulong)(Math.Max(0.0001, clock.Wait) * 1e9));
        }
    }

    /// <summary>Ends <see cref="Run()"/> after the running tick.</summary>
    public void Close() => isClosed = true;

    public void Dispose()
    {
        // The surface goes first, because it may hold things made for the window, such as the GL
        // context.
        surface.Dispose();
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    static SDL_Window* Open(out IWindowSurface surface)
    {
        const SDL_WindowFlags common = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        var (width, height) = StartSize();
        if (GpuSurface.IsThere)
        {
            GpuSurface.Prepare();
            var drawn = SDL_CreateWindow(title, width, height, common | SDL_WindowFlags.SDL_WINDOW_OPENGL);
            if (drawn is not null && GpuSurface.Open(drawn) is { } gpu)
            {
                surface = gpu;
                return drawn;
            }

            // A window made for OpenGL is not reused: the raster path makes its own without that
            // flag.
            if (drawn is not null)
                SDL_DestroyWindow(drawn);
        }

        Log.Warning($"There is no GPU that can be used, so the processor draws. {SDL_GetError()}");
        RasterSurface.Prepare();
        var window = SDL_CreateWindow(title, width, height, common);
        if (window is null)
            throw new NoWindowException(SDL_GetError());
        surface = new RasterSurface(window);
        return window;
    }

    /// <summary>Larger where the system shows everything larger, and never higher than the display with the window's title bar.</summary>
    static (int Width, int Height) StartSize()
    {
        const int titleBar = 40;
        var display = SDL_GetPrimaryDisplay();
        var scale = SDL_GetDisplayContentScale(display) is > 0 and var set ? set : 1;
        SDL_Rect usable;
        // The title bar grows with the scale and is taken off first. With 760 usable and a scale
        // of 1, (760 - 40) / 960 gives 0.75, so the window starts at 405 × 720.
        if (SDL_GetDisplayUsableBounds(display, &usable) && usable.h > titleBar)
            scale = Math.Min(scale, (usable.h - titleBar * scale) / startHeight);
        return ((int)(startWidth * scale), (int)(startHeight * scale));
    }

    void Draw()
    {
        if (isMinimised || drawnFor == stage.Changes)
            return;
        var isNew = drawnFor < 0;
        // Read before drawing: a change made meanwhile leaves the stage's count ahead, so the next
        // call draws again.
        var changes = stage.Changes;
        // Stays when the drawing breaks off, so that the next picture is a whole one.
        drawnFor = -1;
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        if (width > 0 && height > 0)
            surface.Show(stage, width, height, isNew);
        drawnFor = changes;
    }

    void PollEvents()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened))
        {
            switch (happened.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                    Close();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED or SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                    drawnFor = -1;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                    Minimise(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                    Minimise(false);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                    stage.Focus(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    stage.Focus(false);
                    break;
                default:
                    input.Handle(happened);
                    break;
            }
        }
    }

    void Minimise(bool minimised)
    {
        // Maximising is reported for windows that were not minimised, too; without this the stage
        // would hear of the end of a pause that never began.
        if (isMinimised == minimised)
            return;
        isMinimised = minimised;
        drawnFor = -1;
        SDL_SetWindowTitle(window, title);
        stage.Pause(minimised);
        // The release may go unheard while the window is minimised, so the stage's press is ended
        // here; FollowButton finds the next one.
        if (minimised)
            stage.Input.LetGo();
    }

    /// <summary>The window's entry in the task bar says it, and calls for attention until somebody looks.</summary>
    void Remind(string text)
    {
        if (!isMinimised)
            return;
        SDL_SetWindowTitle(window, text);
        SDL_FlashWindow(window, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
    }
}
