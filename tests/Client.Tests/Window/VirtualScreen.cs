/*
 * Starts an Xvfb server of its own, points SDL at it and opens a second connection to it, through
 * which mouse and window requests are sent. It has to be built before SDL starts its video,
 * because the driver, the display name and the scale are read then. Every request passes through
 * Do, which checks its result and waits until the server has handled it.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Sixfold.Tests;

/// <summary>A screen that nobody sees, with a hand that moves the mouse and handles windows as a person would.</summary>
sealed partial class VirtualScreen : IDisposable
{
    /// <summary>
    /// The number that X11 gives to the ClientMessage event type.
    /// </summary>
    const int clientMessage = 33;

    readonly Process server;
    readonly nint display;

    public VirtualScreen()
    {
        // With -displayfd 1 the server picks a free display number and writes it to its output
        // once it is ready. Reading that line therefore also waits for the start; a line of "99"
        // becomes ":99".
        server = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1200x1500x24 -nolisten tcp") { RedirectStandardOutput = true, RedirectStandardError = true })!;
        var name = $":{server.StandardOutput.ReadLine()}";
        SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, "x11", SDL.SDL_HintPriority.SDL_HINT_OVERRIDE);
        // Written to the environment of the C library, where native code looks. Setting it through
        // .NET on Unix would change a managed copy alone.
        SDL_setenv_unsafe("DISPLAY", name, 1);
        // The player's system shows everything half as large again.
        SDL_SetHint(SDL_HINT_VIDEO_X11_SCALING_FACTOR, "1.5"u8);
        display = XOpenDisplay(name);
        Assert.NotEqual(0, display);
    }

    /// <summary>
    /// Counts in pixels of the whole screen, not of a window; screen -1 means the one the pointer
    /// is on.
    /// </summary>
    public void MoveMouse(int x, int y) => Do(XTestFakeMotionEvent(display, -1, x, y, 0));

    /// <summary>1 is the left button, 5 turns the wheel towards the person.</summary>
    public void Press(uint button) => Do(XTestFakeButtonEvent(display, button, true, 0));

    public void Release(uint button) => Do(XTestFakeButtonEvent(display, button, false, 0));

    public void Resize(nint window, uint width, uint height) => Do(XResizeWindow(display, window, width, height));

    /// <summary>What the cross in a title bar does.</summary>
    public void Close(nint window)
    {
        // Closing is a request that the program itself must answer: a WM_PROTOCOLS message whose
        // first datum is WM_DELETE_WINDOW.
        var message = new ClientMessage { Type = clientMessage, Window = window, Kind = XInternAtom(display, "WM_PROTOCOLS", false), Format = 32, Data = XInternAtom(display, "WM_DELETE_WINDOW", false) };
        Do(XSendEvent(display, window, false, 0, ref message));
    }

    public void Dispose()
    {
        // The connection goes first, because Xlib ends the whole process when it finds its server
        // gone.
        _ = XCloseDisplay(display);
        server.Kill();
        server.WaitForExit();
        server.Dispose();
    }

    /// <summary>
    /// These calls return 0 on failure. XSync then sends what Xlib has buffered and waits until the
    /// server has worked through it; false keeps the events that are queued.
    /// </summary>
    void Do(int result)
    {
        Assert.NotEqual(0, result);
        _ = XSync(display, false);
    }

    /// <summary>
    /// Xlib reads a whole XEvent, 24 longs or 192 bytes on a 64-bit system, though the fields below
    /// end at 64. The size keeps it from reading past the struct.
    /// </summary>
    [StructLayout(LayoutKind.Sequential, Size = 192)]
    struct ClientMessage
    {
        public int Type;
        public nuint Serial;
        public int IsSent;
        public nint Display;
        public nint Window;
        public nint Kind;
        public int Format;
        public nint Data;
    }

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XSync(nint display, [MarshalAs(UnmanagedType.Bool)] bool discard);

    [LibraryImport("libX11.so.6")]
    private static partial int XResizeWindow(nint display, nint window, uint width, uint height);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, [MarshalAs(UnmanagedType.Bool)] bool onlyIfExists);

    [LibraryImport("libX11.so.6")]
    private static partial int XSendEvent(nint display, nint window, [MarshalAs(UnmanagedType.Bool)] bool propagate, nint mask, ref ClientMessage message);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeMotionEvent(nint display, int screen, int x, int y, nuint delay);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeButtonEvent(nint display, uint button, [MarshalAs(UnmanagedType.Bool)] bool isDown, nuint delay);
}
