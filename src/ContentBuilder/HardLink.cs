using System.Runtime.InteropServices;

namespace Sixfold.ContentBuilder;

/// <summary>A second name for a file, which takes no room.</summary>
static partial class HardLink
{
    /// <summary>False when the file system has none; then the file has to be copied.</summary>
    public static bool TryMake(string path, string existing) =>
        OperatingSystem.IsWindows() ? MakeOnWindows(path, existing, 0) : Make(existing, path) == 0;

    [LibraryImport("libc", EntryPoint = "link", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Make(string existing, string path);

    [LibraryImport("kernel32", EntryPoint = "CreateHardLinkW", StringMarshalling = StringMarshalling.Utf16)]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool MakeOnWindows(string path, string existing, nint security);
}
