/*
 * Measures how long a fresh process takes from launch to exit, once for the game and once for a
 * bare SDL window. Measure has Start launch this same assembly with an extra argument, which
 * Program hands to Show in the child. There ShowGame runs the game until Witness ends it, while
 * ShowBare fills one window and quits.
 */
using System.Diagnostics;
using SDL;
using SkiaSharp;
using Sixfold.Workbench;
using static SDL.SDL3;

namespace Sixfold.Bench;

/// <summary>From the start of the process to the game's first picture, against a bare window that is filled once.</summary>
sealed class FirstPicture : IBenchLine
{
    public const string Argument = "--first-picture";

    public string Name => "start to the first picture";

    /// <summary>
    /// These lambdas return a TimeSpan, so Timing compares the elapsed times from Start and not the
    /// processor time of this process, which would miss the child's work.
    /// </summary>
    public double Measure() => Timing.Ratio(static () => Start("game"), static () => Start("bare"));

    /// <summary>What the measured process does: it ends as soon as it has shown something.</summary>
    public static void Show(string what)
    {
        if (what == "game")
            ShowGame();
        else
            ShowBare();
    }

    static TimeSpan Start(string what)
    {
        var began = Stopwatch.GetTimestamp();
        var start = new ProcessStartInfo("dotnet", [typeof(FirstPicture).Assembly.Location, Argument, what]) { RedirectStandardOutput = true, RedirectStandardError = true };
        // The joined text is empty only if neither variable holds a display; SDL's dummy driver
        // then lets the child run without one.
        if (OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY") + Environment.GetEnvironmentVariable("WAYLAND_DISPLAY")))
            start.Environment["SDL_VIDEODRIVER"] = "dummy";
        using var process = Process.Start(start)!;
        // Errors are drained in the background while the output is read to its end. A child that
        // filled an unread pipe would block and never exit.
        process.ErrorDataReceived += static (_, _) => { };
        process.BeginErrorReadLine();
        process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        // A child that crashed early would otherwise count as a very fast start.
        if (process.ExitCode != 0)
            throw new InvalidOperationException($"The {what} window failed.");
        return Stopwatch.GetElapsedTime(began);
    }

    static void ShowGame()
    {
        var desktop = new SystemDesktop(Directory.CreateTempSubdirectory("sixfold").FullName, Path.Combine(Project.Folder, "build/program"));
        BuildSettings.Current = BuildSettings.Load(Path.Combine(desktop.ProgramFolder, "build.json"));
        GameStart.Run(desktop, static _ => new SceneObject("Witness") { IsPersistent = true }.Add<Witness>());
        Directory.Delete(desktop.DataFolder, recursive: true);
    }

    /// <summary>Ends the game with the picture that shows its first screen.</summary>
    sealed class Witness : Widget
    {
        internal override void Draw(Painter painter)
        {
            // Pictures drawn before a module is current do not end the run.
            if (ModuleManager.Current.Live() is not null)
                Services.Desktop.Quit();
        }
    }

    static unsafe void ShowBare()
    {
        SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        var window = SDL_CreateWindow("bare", 540, 960, 0);
        using var surface = SKSurface.Create(new SKImageInfo(540, 960));
        surface.Canvas.Clear(SKColors.White);
        using var pixels = surface.PeekPixels();
        var target = SDL_GetWindowSurface(window);
        Buffer.MemoryCopy((void*)pixels.GetPixels(), (void*)target->pixels, target->pitch * target->h, Math.Min(pixels.BytesSize, target->pitch * target->h));
        SDL_UpdateWindowSurface(window);
        SDL_Quit();
    }
}
