namespace Sixfold;

/// <summary>
/// The one place through which anything from the bundles is loaded. The bundle record tells which bundle holds an asset;
/// opened bundles are kept for the next time.
/// </summary>
[ForScripts]
public sealed partial class AssetManager
{
    /// <summary>Bytes of pictures that may come before the collector has to look for unused ones.</summary>
    const long muchToHold = 20 << 20;

    static AssetManager? _instace;

    readonly Dictionary<string, Bundle?> dicAB = [];
    Dictionary<string, string> dicABName = [];
    BundleManifest? manifest;
    long held;

    public static AssetManager Instace => _instace ??= new AssetManager();

    /// <summary>Not yet while the first start fetches everything.</summary>
    internal bool HasRecord => dicABName.Count > 0;

    static string BundleFolder => AssetURI.localAssetPath + "assetbundle/";

    /// <summary>Takes a new bundle record. Bundles that were opened by the old one may have been replaced since and are let go.</summary>
    public void Initialization(Dictionary<string, string> dictAB)
    {
        Release();
        dicABName = dictAB;
        LoadManifest();
    }

    public void LoadManifest()
    {
        var bundle = LoadAssetBundlerAtPath(BundleFolder + "assetbundle");
        manifest = bundle?.Load<BundleManifest>("AssetBundleManifest");
        bundle?.Close(force: false);
    }

    /// <summary>By the file name alone, else by the whole path.</summary>
    public string? GetAssetBundleName(string path) =>
        dicABName.GetValueOrDefault(path[(path.LastIndexOf('/') + 1)..]) ?? dicABName.GetValueOrDefault(path);

    /// <summary>Opens what the bundle needs before the bundle itself. One that could not be opened stays absent until <see cref="Release"/>.</summary>
    [NotForScripts]
    public Bundle? GetAssetBundle(string abname)
    {
        if (dicAB.TryGetValue(abname, out var known))
            return known;
        foreach (var needed in manifest?.DependenciesOf(abname) ?? [])
        {
            Logger.Log("加载 AssetBundle 依赖文件==>" + needed);
            LoadInternal(needed);
        }

        return LoadInternal(abname);
    }

    /// <summary>Opens a bundle without keeping it.</summary>
    public static Bundle? LoadAssetBundlerAtPath(string path) => Bundle.Open(path);

    /// <summary>Closes the bundle that holds an asset.</summary>
    public void Unload(string filename, bool force)
    {
        if (GetAssetBundleName(filename) is not { } name || !dicAB.TryGetValue(name, out var bundle) || bundle is null)
            return;
        bundle.Close(force);
        dicAB.Remove(name);
    }

    public void Release()
    {
        foreach (var bundle in dicAB.Values)
            bundle?.Close(force: true);
        dicAB.Clear();
    }

    /// <summary>Frees at the end of the tick what nobody uses any more.</summary>
    public void UnloadUnsed() => Stage.Current?.ReleaseUnusedAssets();

    internal void ReleaseUnused()
    {
        foreach (var bundle in dicAB.Values)
            bundle?.ReleaseUnused();
        // Pictures lie outside of the collector's heap: left to itself it would come for them much too late.
        held = Math.Min(held, Image.Held);
        var isMuch = Image.Held - held > muchToHold;
        if (isMuch)
        {
            held = Image.Held;
            NativeMemory.Trim();
        }

        GC.Collect(GC.MaxGeneration, isMuch ? GCCollectionMode.Forced : GCCollectionMode.Optimized, blocking: false);
    }

    /// <summary>The asset of this kind, or none.</summary>
    [NotForScripts]
    public T? Load<T>(string path) where T : class
    {
        if (GetAssetBundleName(path) is not { } abname)
            return null;
        Logger.Log("加载 AssetBundle ==>" + abname);
        if (GetAssetBundle(abname) is not { } bundle)
        {
            Logger.LogError($"Load '{path}' Failed! Please load the AssetBundle '{abname} ' first.");
            return null;
        }

        var asset = bundle.Load<T>(Path.GetFileNameWithoutExtension(path));
        if (asset is null)
            Logger.LogError($"Load Asset '{path}' Failed!");
        return asset;
    }

    Bundle? LoadInternal(string abname)
    {
        if (dicAB.TryGetValue(abname, out var known))
            return known;
        var bundle = BundleNameToBundlePath(abname) is { } path ? LoadAssetBundlerAtPath(path) : null;
        if (bundle is null)
            DownloadController.CheckFilesNextTime();
        return dicAB[abname] = bundle;
    }

    /// <summary>Names come from downloaded lists, so one that leads out of the folder opens nothing.</summary>
    static string? BundleNameToBundlePath(string abname)
    {
        var folder = Path.GetFullPath(BundleFolder);
        var path = Path.GetFullPath(Path.Combine(folder, abname));
        return path.StartsWith(folder, StringComparison.Ordinal) ? path : null;
    }
}
