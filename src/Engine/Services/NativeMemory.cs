using System.Runtime.InteropServices;

namespace Sixfold.Engine;

/// <summary>Keeps the C library from holding on to what pictures no longer need.</summary>
public static partial class NativeMemory
{
    const int mmapThreshold = -3;
    const int mostArenas = -8;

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
        }
        catch (EntryPointNotFoundException)
        {
            // Other C libraries have no such options, and less need of them.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
