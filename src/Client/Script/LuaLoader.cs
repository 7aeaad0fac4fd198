/*
 * Serves script files as bytes from two stores: packages of files held in memory, and bundles
 * opened from disk or handed in. ReadFile is the way in, passed by LuaManager to the script state.
 * It asks AssetManager which bundle a script belongs to, tries the package of that name, then the
 * other packages, and only then the bundle itself. Both stores use lower-case names as keys, and
 * either can be filled at any time before a read.
 */
namespace Sixfold;

/// <summary>
/// Finds script files by name: first among those that came with the tables, then in the script bundles.
/// </summary>
public sealed class LuaLoader
{
    const string Source = ".lua";
    const string Packed = ".lua.bytes";

    /// <summary>
    /// Keys are lower-case bundle names, so ReadFile lowers the expected name before it looks here.
    /// Adding a name again replaces its bundle.
    /// </summary>
    readonly Dictionary<string, Bundle> zipMap = [];

    /// <summary>Packages in the order in which they came, each with its files by key.</summary>
    readonly List<KeyValuePair<string, Dictionary<string, byte[]>>> vtLuaBytesCache = [];

    /// <summary>Opens a bundle of scripts, if it is there.</summary>
    public void AddBundle(string bundleName)
    {
        var name = bundleName.ToLowerInvariant();
        var path = Util.DataPathAssetBundle + name;
        if (File.Exists(path) && AssetManager.LoadAssetBundlerAtPath(path) is { } bundle)
            zipMap[name] = bundle;
    }

    public void AddSearchBundle(string name, Bundle bundle) => zipMap[name.ToLowerInvariant()] = bundle;

    public void AddVTLuaBytes(string bundleName, Dictionary<string, byte[]>? luaFiles)
    {
        // A null or empty set leaves a package that came earlier under this name untouched.
        if (luaFiles is null or { Count: 0 })
            return;
        // Keys ignore case, so two names that differ only in case share one entry and the later
        // one wins.
        var files = new Dictionary<string, byte[]>(StringComparer.OrdinalIgnoreCase);
        foreach (var (name, bytes) in luaFiles)
        {
            var key = (name ?? "").Replace('\\', '/').Trim();
            files[key] = bytes;
            if (!key.EndsWith(Packed, StringComparison.Ordinal) || LastPart(key) is not { Length: > 0 } file)
                continue;
            // A packed file can also be found without its folder: "game/Main.lua.bytes" is stored
            // again as "Main.lua.bytes". If two folders hold the same file name, the short key
            // belongs to the one added last.
            files[file] = bytes;
            files[Path.GetFileNameWithoutExtension(Path.GetFileNameWithoutExtension(file)) + Packed] = bytes;
        }

        var package = bundleName.ToLowerInvariant();
        // A package that comes again takes over the old place, so the search order across packages
        // stays as it was.
        var place = vtLuaBytesCache.FindIndex(entry => entry.Key == package);
        if (place < 0)
            vtLuaBytesCache.Add(new(package, files));
        else
            vtLuaBytesCache[place] = new(package, files);
        Logger.Log($"VT Lua字节码已添加: {bundleName}, 文件数量: {luaFiles.Count}");
    }

    /// <summary>Source text or a compiled chunk; none when no package and no bundle has it.</summary>
    public byte[]? ReadFile(string fileName)
    {
        var name = fileName.EndsWith(Source, StringComparison.Ordinal) ? fileName[..^Source.Length] : fileName;
        // Only the part before the first '|' names the bundle. The result is null when
        // AssetManager knows no bundle for the script, and the packages are still searched then.
        var expected = AssetManager.Instace.GetAssetBundleName(name)?.Split('|')[0].ToLowerInvariant();
        if (ReadFromPackages(expected, fileName) is { } packaged)
            return packaged;
        if (expected is null)
        {
            Logger.Log($"ReadFile [ {name} ] is not found!");
            return null;
        }

        if (!zipMap.TryGetValue(expected, out var bundle))
        {
            Logger.LogError($"zipMap [ {name} ] is not found!");
            return null;
        }

        // Bundles are asked for the bare file name: "game/Main" is loaded as "Main.lua.bytes".
        return bundle.Load<byte[]>(Path.GetFileNameWithoutExtension(LastPart(name)) + Packed);
    }

    /// <summary>Looks in one package alone.</summary>
    public byte[]? ReadFromVTCache(string bundleName, string fileName)
    {
        if (vtLuaBytesCache.Count == 0)
        {
            Logger.LogError("VT缓存未初始化");
            return null;
        }

        if (FindPackage(bundleName) is not { } files)
        {
            Logger.LogError($"VT缓存中未找到bundle: {bundleName}");
            return null;
        }

        var names = GeneratePossibleFileNames(fileName);
        // Each candidate is tried as it stands, then without its folder, then with the packed
        // ending, before the next candidate gets its turn.
        foreach (var name in names)
        {
            if (files.TryGetValue(name, out var bytes))
                return Hit(bytes, "", name, fileName);
            if (LastPart(name) is { Length: > 0 } file && files.TryGetValue(file, out bytes))
                return Hit(bytes, "(basename)", file, fileName);
            var packed = name + (name.EndsWith(Source, StringComparison.Ordinal) ? ".bytes" : Packed);
            if (files.TryGetValue(packed, out bytes))
                return Hit(bytes, "(lua.bytes)", packed, fileName);
        }

        Logger.LogWarning($"VT缓存中未找到Lua文件: {fileName}，尝试的文件名: {string.Join(", ", names)}");
        Logger.LogWarning($"Bundle {bundleName} 中可用的文件: {string.Join(", ", files.Keys)}");
        return null;
    }

    /// <summary>Under which keys a package may hold what a script asks for, the likeliest first.</summary>
    public static List<string> GeneratePossibleFileNames(string fileName)
    {
        // "game/Main.lua" gives game/Main.lua, game/Main, game/Main.lua.bytes, Main.lua, Main,
        // Main.lua.bytes. The full path comes before the bare name, so a file in the right folder
        // wins over a namesake.
        var names = new List<string> { fileName };
        Add(names, fileName);
        var file = LastPart(fileName);
        if (file != fileName)
        {
            names.Add(file);
            Add(names, file);
        }

        return [.. names.Distinct()];
    }

    /// <summary>
    /// A packed file stored with a folder appears twice, by its path and by its short key.
    /// </summary>
    public string GetAllCachedFileNames() =>
        vtLuaBytesCache.Count == 0 ? "无缓存" : string.Join(", ", vtLuaBytesCache.SelectMany(static package => package.Value.Keys));

    /// <summary>
    /// Appends the other spellings of a name: with ".lua" it adds the bare and packed forms,
    /// without it the source and packed forms.
    /// </summary>
    static void Add(List<string> names, string name)
    {
        if (!name.EndsWith(Source, StringComparison.Ordinal))
        {
            names.AddRange([name + Source, name + Packed]);
            return;
        }

        var bare = name[..^Source.Length];
        names.AddRange([bare, name + ".bytes", bare + Packed]);
    }

    /// <summary>
    /// Without a slash LastIndexOf gives -1, so the whole name is returned. A name ending in a
    /// slash gives an empty string, which callers check for.
    /// </summary>
    static string LastPart(string name) => name[(name.LastIndexOf('/') + 1)..];

    static byte[] Hit(byte[] bytes, string way, string name, string fileName)
    {
        Logger.Log($"从VT缓存读取Lua文件{way}: {name} (原始请求: {fileName})");
        return bytes;
    }

    /// <summary>
    /// The entries are structs, so a failed Find returns a default pair whose Value is null, and
    /// that is how a missing package is reported.
    /// </summary>
    Dictionary<string, byte[]>? FindPackage(string name) => vtLuaBytesCache.Find(entry => entry.Key == name).Value;

    /// <summary>The package that the bundle record names goes first, then all others in their order.</summary>
    byte[]? ReadFromPackages(string? expected, string fileName)
    {
        if (vtLuaBytesCache.Count == 0)
            return null;
        if (expected is not null)
        {
            // Checking for the package first keeps ReadFromVTCache from logging an error when it
            // was simply never added.
            if (FindPackage(expected) is not null && ReadFromVTCache(expected, fileName) is { } found)
                return found;
            Logger.LogWarning($"[VT] 在期望Bundle {expected} 中未找到 {fileName} ，将跨Bundle继续查找");
        }

        var names = GeneratePossibleFileNames(fileName);
        // Packages form the outer loop, so an earlier package wins even if it matches only a later
        // spelling.
        foreach (var (_, files) in vtLuaBytesCache)
            foreach (var name in names)
                if (files.TryGetValue(name, out var bytes))
                    return bytes;
        return null;
    }
}
