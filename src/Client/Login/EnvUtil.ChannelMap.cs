/*
 * Keeps the map from a channel define to its ChannelPackInfo and looks channels up in it.
 * ApplyChannelMapFromText swaps in a newly parsed dictionary, and the lookups go through
 * TryGetChannelInfo, which is silent about a miss while its callers log one. ChannelName needs
 * both the map and ChannelDefine to be loaded before it can give a name.
 */
namespace Sixfold;

public static partial class EnvUtil
{
    [NotForScripts]
    public static Dictionary<string, ChannelPackInfo> runtimeChannelMap = [];

    public static bool HasRuntimeChannelMap => runtimeChannelMap.Count > 0;

    /// <summary>The channel's name on the content servers.</summary>
    public static string ChannelName
    {
        get
        {
            if (TryGetChannelInfo(ChannelDefine, out var info))
                return info!.defineName;
            Logger.LogError("ChannelNameMap中渠道配置不存在：" + ChannelDefine);
            return "";
        }
    }

    /// <summary>Lines "define|name|Chinese name|file"; the last two may be missing. Replaces the map even when no line is valid.</summary>
    public static void ApplyChannelMapFromText(string? text)
    {
        // Null or empty text leaves the present map as it is.
        if (string.IsNullOrEmpty(text))
            return;
        runtimeChannelMap = ReadChannelMap(text);
        Logger.Log($"渠道配置表加载完成，数量：<color=#00ff00>{runtimeChannelMap.Count}</color>");
    }

    public static bool TryGetChannelInfo(string? key, out ChannelPackInfo? info)
    {
        // Assigned first because the lookup is skipped for an empty key; a null key would make the
        // dictionary throw.
        info = null;
        return !string.IsNullOrEmpty(key) && runtimeChannelMap.TryGetValue(key, out info);
    }

    public static ChannelPackInfo? GetChannelInfo(string? key)
    {
        if (!TryGetChannelInfo(key, out var info))
            Logger.LogError("未找到渠道定义：" + key);
        return info;
    }

    public static string GetDefineNameFor(string? key) => GetChannelInfo(key)?.defineName ?? "";

    static Dictionary<string, ChannelPackInfo> ReadChannelMap(string text)
    {
        var map = new Dictionary<string, ChannelPackInfo>();
        foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries))
        {
            if (line.Length == 0 || line[0] == '#')
                continue;
            // "A|b" gives the define A the name b and leaves the other two fields empty; "A" and
            // "|b" are logged and skipped. When a define comes twice, its last line wins.
            var fields = line.Split('|', StringSplitOptions.TrimEntries);
            if (fields.Length < 2)
                Logger.Log("渠道映射行格式不正确: " + line);
            else if (fields[0].Length == 0 || fields[1].Length == 0)
                Logger.Log("渠道映射缺少必要字段: " + line);
            else
                map[fields[0]] = new ChannelPackInfo { defineName = fields[1], chineseName = fields.ElementAtOrDefault(2) ?? "", fileName = fields.ElementAtOrDefault(3) ?? "" };
        }

        return map;
    }
}
