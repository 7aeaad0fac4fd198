using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Sixfold.Engine;

/// <summary>Finds the LuaJIT library under the names it has on each system.</summary>
static class LuaLibrary
{
    public const string Name = "luajit-5.1";

    const int Now = 2;
    const int Global = 0x100;

    static readonly string[] names = OperatingSystem.IsWindows() ? ["lua51.dll", "luajit.dll"]
        : OperatingSystem.IsMacOS() ? ["libluajit-5.1.2.dylib", "libluajit-5.1.dylib", "libluajit.dylib"]
        : ["libluajit-5.1.so.2", "libluajit-5.1.so"];

    // The compiler binds some of the library's functions before the first line of the method that calls them runs.
    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "Nothing later is early enough.")]
    internal static void Prepare() => NativeLibrary.SetDllImportResolver(typeof(LuaLibrary).Assembly, Find);

    static nint Find(string name, Assembly assembly, DllImportSearchPath? path)
    {
        if (name != Name)
            return 0;
        foreach (var file in names)
        {
            // The system's script extensions take the functions of LuaJIT from the process, so they must be visible to all.
            if (OperatingSystem.IsLinux())
                LuaRoom.Load(() => Open(file, Now | Global));
            if (NativeLibrary.TryLoad(file, out var library))
                return library;
        }

        throw new DllNotFoundException($"Scripts need LuaJIT ({string.Join(" or ", names)}), which is not installed");
    }

    [DllImport("libc", EntryPoint = "dlopen")]
    static extern nint Open([MarshalAs(UnmanagedType.LPStr)] string file, int flags);
}
