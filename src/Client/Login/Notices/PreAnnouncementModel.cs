namespace Sixfold;

/// <summary>Asks what there is to say before anybody logs in: to everybody first, then to this version of the game.</summary>
[ForScripts]
public sealed class PreAnnouncementModel : Model
{
    const int patience = 10_000;

    static readonly string[] keys =
    [
        "stop_server", "is_update_flag", "is_update_url", "is_force_update_flag", "cur_version_id", "abstract", "area", "time_str", "content", "reward_str",
        "channel_id", "is_update_sdk", "real_download_url", "is_show_close",
    ];

    /// <summary>1 once there was nothing to say to everybody; later notices begin with this version's.</summary>
    public int type;

    public void OnFront() => Ask("allServerMessage", FrontRequestCallback);

    public void OnPreAnnouncement() => Ask("getLoginMessage", RequestCallback);

    public void FrontRequestCallback(object? reply)
    {
        if (reply is not string text || text == HttpHelper.Failed)
            return;
        Logger.Log("检查前置公告返回:" + text);
        var notice = Read(text);
        foreach (var key in keys)
            notice.TryAdd(key, "");
        var parts = ParseAnnounceString((string)notice["abstract"]!);
        notice["abstract"] = parts[0];
        GameConst.AdSpecialText = parts.Count > 1 ? parts[1] : "";
        NotifyAnObserver(PreAnnouncementEventType.OPEN_FRONTT, notice);
    }

    public void RequestCallback(object? reply)
    {
        if (reply is not string text || text == HttpHelper.Failed)
            return;
        Logger.Log("检查更新返回:" + text);
        var notice = Read(text);
        NotifyAnObserver(PreAnnouncementEventType.OPEN_PRE_ANNOUNCEMENT, notice);
        if (CanUpdateItself(notice))
            AppUpdate(notice);
    }

    /// <summary>Hands the update over to the device.</summary>
    public void AppUpdate(ASObject notice) => PlatformManager.GetInstance().AppUpdate(
        Flag(notice, "is_force_update_flag"), Text(notice, "cur_version_id"), Text(notice, "is_update_url"), Flag(notice, "is_update_sdk"), Text(notice, "real_download_url"));

    /// <summary>What stands before, between and after "[a]" and "[/a]"; else the text alone.</summary>
    public static List<string> ParseAnnounceString(string text)
    {
        var (begin, end) = (text.IndexOf("[a]", StringComparison.Ordinal), text.IndexOf("[/a]", StringComparison.Ordinal));
        return begin < 0 || end < begin ? [text] : [text[..begin], text[(begin + 3)..end], text[(end + 4)..]];
    }

    internal static bool CanUpdateItself(ASObject notice) => Flag(notice, "is_update_flag") == 1 && HasDeviceUpdate(notice);

    internal static bool HasDeviceUpdate(ASObject notice) => notice.ContainsKey("is_update_sdk") && notice.ContainsKey("real_download_url");

    /// <summary>0 when it is missing or no number.</summary>
    internal static int Flag(ASObject notice, string key) => int.TryParse(Text(notice, key), out var flag) ? flag : 0;

    internal static string Text(ASObject notice, string key) => notice.GetValueOrDefault(key) as string ?? "";

    static ASObject Read(string text)
    {
        var notice = new ASObject();
        foreach (var (key, value) in keys.Zip(text.Split('*')))
            notice[key] = value;
        return notice;
    }

    static void Ask(string what, EventHandler callback) => HttpHelper.CreatePostHttpResponse($"http://{Config.PreHost}/api/loginmsg/{what}.php", new Dictionary<string, string>
    {
        ["appid"] = Config.AppID,
        ["versionid"] = Config.Version,
        ["platform_id"] = Config.Platform,
        ["channel_id"] = Config.Channel,
    }, callback, patience);
}
