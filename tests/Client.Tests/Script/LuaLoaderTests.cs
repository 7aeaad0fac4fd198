/*
 * Checks where LuaLoader takes a script from and under which names it finds it. The constructor
 * writes a real bundle into a temporary folder and names it in the static asset table, so the
 * services and that table must be set before the loader gets its bundles. One test then reads each
 * name twice, before and after two packages are added, and the other compares the list of names
 * that are tried.
 */
using System.Text;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class LuaLoaderTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("scripts").FullName;
    readonly LuaLoader loader = new();

    public LuaLoaderTests()
    {
        Services.Desktop = new HostDesktop(folder, folder);
        Services.Preferences = new FilePreferences(Path.Combine(folder, "preferences"));
        Directory.CreateDirectory(Path.Combine(folder, "assetbundle", "lua"));
        File.WriteAllBytes(Path.Combine(folder, "assetbundle", "lua", "lua64.varn3d"), BundleFile.Write(
        [
            new BundlePart("Login.lua.bytes", AssetKind.Bytes, "bundle"u8.ToArray()),
            new BundlePart("City.lua.bytes", AssetKind.Bytes, "bundle"u8.ToArray()),
        ]));
        AssetManager.Instace.Initialization(new() { ["Login"] = "lua/lua64.varn3d|lua/lua32.varn3d", ["City"] = "lua/lua64.varn3d", ["Lost"] = "lua/gone.varn3d" });
        // The capital L differs from the table's "lua/lua64.varn3d", and the scripts must be found
        // all the same.
        loader.AddBundle("Lua/lua64.varn3d");
        loader.AddBundle("lua/gone.varn3d");
    }

    public void Dispose()
    {
        // The table is static and would otherwise reach into the next test.
        AssetManager.Instace.Initialization([]);
        ((FilePreferences)Services.Preferences).Dispose();
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// LOGIN shows that case counts in a bundle but not in a package. Lost names a bundle that was
    /// never written, which must give null and not throw.
    /// </summary>
    [Theory]
    [InlineData("Login", "bundle", "first")]
    [InlineData("Login.lua", "bundle", "first")]
    [InlineData("ui/Login.lua", "bundle", "first")]
    [InlineData("LOGIN", null, "first")]
    [InlineData("City", "bundle", "bundle")]
    [InlineData("New", null, "second")]
    [InlineData("Lost", null, null)]
    public void PackagesGoBeforeBundlesAndTheFirstPackageWins(string name, string? before, string? after)
    {
        string? Read() => loader.ReadFile(name) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;
        Assert.Equal(before, Read());
        // The backslash, the folder and the trailing space in the key must not keep "Login" from
        // finding it.
        loader.AddVTLuaBytes("Zip64.ab", new() { ["ui\\Login.lua.bytes "] = "first"u8.ToArray() });
        loader.AddVTLuaBytes("more.ab", new() { ["Login.lua.bytes"] = "second"u8.ToArray(), ["New.lua"] = "second"u8.ToArray() });
        Assert.Equal(after, Read());
    }

    /// <summary>
    /// The full path goes before the bare name, each as given, without its ending and with
    /// .lua.bytes. So "ui/Login.lua" reaches the bundle's "Login.lua.bytes" only at the sixth try.
    /// </summary>
    [Fact]
    public void NamesAreTriedFromTheLikeliestOn() => Assert.Equal(
        ["ui/Login.lua", "ui/Login", "ui/Login.lua.bytes", "Login.lua", "Login", "Login.lua.bytes"],
        LuaLoader.GeneratePossibleFileNames("ui/Login.lua"));
}
