using System.Runtime.InteropServices;
using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>Keeps the C library from holding on to what pictures no longer need.</summary>
public static partial class NativeMemory
{
    const int mmapThreshold = -3;
    const int mostArenas = -8;

    static bool isKeptSmall;

    /// <summary>
    /// To be called first of all. Left alone, glibc gives each thread a heap of its own and soon takes even large blocks from there,
    /// where they stay when they are free.
    /// </summary>
    public static void KeepSmall()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = SetOption(mostArenas, 2);
            _ = SetOption(mmapThreshold, 256 * 1024);
            isKeptSmall = true;
        }
        catch (EntryPointNotFoundException)
        {
            // Other C libraries have no such options, and less need of them.
        }
    }

    /// <summary>Gives back what was kept for later. That can take longer than a tick, so it happens on another thread.</summary>
    public static void Trim() => Task.Run(static () =>
    {
        // Shrunk copies of pictures, most of them of screens that are closed.
        SKGraphics.PurgeResourceCache();
        if (isKeptSmall)
            Trim(0);
    });

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint kept);

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
