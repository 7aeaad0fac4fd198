/*
 * Loads the build's channel define and the channel map as routines that wait for web requests.
 * Init starts LoadDefineCfg on a helper component, while LoadChannelMap is left to its caller to
 * run. Their results go into ChannelDefine, runtimeChannelMap and channelMapLoadedFromServer,
 * which the rest of EnvUtil reads.
 */
using System.Text;

namespace Sixfold;

public static partial class EnvUtil
{
    public const string channelDefineFileName = "channel_define.txt";
    public const string channelMapFileName = "channel_map.txt";
    public const string channelMapVersionFileName = "channel_ver.txt";

    /// <summary>
    /// Preference with the version of the map that was last written to the cache; LoadChannelMap
    /// compares it with the served version.
    /// </summary>
    const string versionKey = "CHANNEL_MAP_VERSION";

    static EnvUtilHelper? envUtilHelper;

    /// <summary>The content server has served or confirmed the map once in this process.</summary>
    public static bool channelMapLoadedFromServer;

    /// <summary>
    /// A map from the cache or the build already answers lookups, but doesn't count as ready until
    /// the content server has been heard.
    /// </summary>
    public static bool IsChannelMapReady => HasRuntimeChannelMap && channelMapLoadedFromServer;

    public static bool IsEditor => false;

    /// <summary>
    /// The platform answers are fixed: this client reports Android whatever system it runs on.
    /// </summary>
    public static bool IsAndroidNative => true;

    public static bool IsIOSNative => false;

    /// <summary>Test packages without a channel sell through the account service, which takes no money.</summary>
    public static bool IsChargeTest => IsTestPackage && !IsQuickPackage;

    static string BuiltIn(string name) => $"{AssetURI.streamingAssetsPath}Channel/{name}";

    /// <summary>Begins to read the channel define, if it isn't known yet.</summary>
    public static void Init()
    {
        if (envUtilHelper == null)
            envUtilHelper = new SceneObject("EnvUtilHelper").Add<EnvUtilHelper>();
        if (string.IsNullOrEmpty(ChannelDefine))
            envUtilHelper!.StartRoutine(LoadDefineCfg());
    }

    public static IEnumerator<Wait?> LoadDefineCfg()
    {
        var request = Services.Web.Get(BuiltIn(channelDefineFileName));
        yield return request;
        Log.Info("当期渠道: " + request.Text);
        ChannelDefine = request.Text;
    }

    /// <summary>
    /// Creates the folder too, which can fail, so both callers call it inside their try.
    /// </summary>
    public static string GetChannelMapCachePath()
    {
        var folder = Path.Combine(Services.Desktop.DataFolder, "Channel");
        Directory.CreateDirectory(folder);
        return Path.Combine(folder, channelMapFileName);
    }

    /// <summary>The kept copy first, then a newer one or a confirmation from the content server, else the one that came with the build.</summary>
    public static IEnumerator<Wait?> LoadChannelMap()
    {
        ReadCachedMap();
        var folder = AssetURI.CdnHost + "/Channel/";
        // The random number makes the address differ from call to call, so that a cache on the way
        // is unlikely to answer with an old version.
        var versionAddress = $"{folder}{channelMapVersionFileName}?rnd={Services.Random.Next(100000)}";
        var asked = Services.Web.Get(versionAddress, 6);
        yield return asked;
        // Empty stands for a failed request as well as for an empty file; both lead to the check
        // by HEAD below.
        var version = asked.Error is null ? asked.Text.Trim() : "";
        if (asked.Error is not null)
            Log.Warning("获取渠道映射版本失败: " + versionAddress);

        var address = folder + channelMapFileName + (version.Length > 0 ? "?ver=" + Uri.EscapeDataString(version) : "");
        // With "12" kept, a served "13" is downloaded, while "12" or no version only asks whether
        // the map exists, without fetching it.
        if (version.Length > 0 && version != Services.Preferences.GetText(versionKey))
        {
            var map = Services.Web.Get(address, 8);
            yield return map;
            if (map.Error is null && TakeServedMap(map.Text, version))
                yield break;
            Log.Warning("从服务器下载渠道映射失败: " + address);
        }
        else
        {
            var confirmed = Services.Web.Head(address, 6);
            yield return confirmed;
            Confirm(confirmed.Error is null, version, address);
        }

        // A map that is already there, even an older one from the cache, goes before the one of
        // the build.
        if (HasRuntimeChannelMap)
            yield break;
        var builtIn = Services.Web.Get(BuiltIn(channelMapFileName));
        yield return builtIn;
        if (builtIn.Error is null)
            ApplyChannelMapFromText(builtIn.Text);
        else
            Log.Warning("未能加载渠道映射(安卓本地)：" + BuiltIn(channelMapFileName));
    }

    static void ReadCachedMap()
    {
        try
        {
            var path = GetChannelMapCachePath();
            if (!File.Exists(path) || File.ReadAllText(path) is not { Length: > 0 } text)
                return;
            ApplyChannelMapFromText(text);
            Log.Info("已加载渠道映射缓存: " + path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning("读取渠道映射缓存失败: " + exception.Message);
        }
    }

    /// <summary>Something else than a map, such as the error page of a proxy, changes nothing.</summary>
    static bool TakeServedMap(string text, string version)
    {
        // Parsed once just to be counted, since ApplyChannelMapFromText would put even an empty
        // map in place of a good one.
        if (ReadChannelMap(text).Count == 0)
            return false;
        ApplyChannelMapFromText(text);
        // Set before the writing, so that a failure on the disk costs only the cache and not the
        // map of this run.
        channelMapLoadedFromServer = true;
        try
        {
            // The map is written before its version. If the writing fails, the old version stays
            // in the preferences, and a later load sees a difference and downloads again.
            AtomicFile.Write(GetChannelMapCachePath(), Encoding.UTF8.GetBytes(text));
            Services.Preferences.Set(versionKey, version);
            Services.Preferences.Save();
            Logger.Log("渠道映射已更新到版本: " + version);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning("写入渠道映射缓存失败: " + exception.Message);
        }

        return true;
    }

    static void Confirm(bool exists, string version, string address)
    {
        // A check that fails later doesn't take back an earlier confirmation.
        channelMapLoadedFromServer |= exists;
        if (version.Length > 0 && exists)
            Log.Info("已确认服务器存在渠道映射(版本未变): " + version);
        else if (exists)
            Log.Info("已确认服务器存在渠道映射(无版本文件): " + address);
        else
            Log.Warning((version.Length > 0 ? "服务器渠道映射HEAD失败: " : "服务器渠道映射HEAD失败(无版本文件): ") + address);
    }
}
