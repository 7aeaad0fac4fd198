/*
 * Turns the channel's XML texts into settings, packages and servers, and keeps track of the chosen
 * server. ParseChannelPackageXml must run before ParseChannelXml, since the latter builds its
 * servers from the values of this build's package. Both can add to mAllChannelCollection;
 * SetDefaultChannel then picks a server from it and raises LoadComplete, on which an entry that
 * came too early goes on. RefreshChannelList copies the open servers into mChannelCollection, the
 * list in which UpdateSelectChannel sets the selection marks.
 */
using System.Globalization;

namespace Sixfold;

public sealed partial class LoginModel
{
    /// <summary>Every server that was read.</summary>
    public ListCollection mAllChannelCollection = [];

    /// <summary>Those that the player may choose from.</summary>
    public ListCollection mChannelCollection = [];
    public ListCollection mPackageCollection = [];

    /// <summary>
    /// Until a server is chosen the host is null, which makes DoEnter wait for the list.
    /// </summary>
    ChannelValue mChannelValue = new() { name = "", host = null };

    public ListCollection ChannelCollection => mChannelCollection;

    /// <summary>The chosen server. Setting it here changes neither marks nor settings.</summary>
    public ChannelValue ChannelValue
    {
        get => mChannelValue;
        set => mChannelValue = value;
    }

    /// <summary>The server entered last, and the one before it.</summary>
    public ChannelValue? LastChannel1 { get; set; }

    public ChannelValue? LastChannel2 { get; set; }

    /// <summary>Reads who this client is. Malformed text throws.</summary>
    public void ParseConfigXml(string? text)
    {
        if (text is null)
            return;
        using var xml = new ChannelXml(text);
        while (xml.Next())
        {
            // Only the first "data" element counts; without one the settings stay as they were.
            if (xml.Name != "data")
                continue;
            Config.AppID = xml["appid"] ?? "";
            Config.Version = xml["version"] ?? "";
            Config.Platform = xml["platform"] ?? "";
            Config.PackageName = xml["packagename"] ?? "";
            Config.ChargeType = xml.Required("chargetype");
            Config.Package = xml["package"] ?? "";
            return;
        }
    }

    /// <summary>Reads the channel's addresses, versions and switches, its packages and, for test builds, its servers. Malformed text throws.</summary>
    public void ParseChannelPackageXml(string text)
    {
        // These two are replaced by new lists, while mAllChannelCollection is emptied in place, so
        // a reference held to an old list no longer follows.
        mPackageCollection = [];
        mChannelCollection = [];
        mAllChannelCollection.Clear();
        Config.IsForceShowAllServer = false;
        using (var xml = new ChannelXml(text))
        {
            while (xml.Next())
            {
                if (xml.Name == "dataset")
                    ReadSettings(xml);
                else if (xml.Name == "data" && EnvUtil.IsTestPackage)
                    mAllChannelCollection.Add(ReadTestServer(xml));
                else if (xml.Name == "package")
                    mPackageCollection.Add(ReadPackage(xml));
            }
        }

        // Runs after the whole text is read, so the package overrides the dataset wherever either
        // stands. Defaults override too: with version 7 in the dataset and no zipVersion in the
        // package, XmlVersion ends as 1.
        if (GetChannelPackageCfg() is { } package)
        {
            Config.XmlVersion = package.zipVersion;
            Config.PreHost = package.prehost;
            Config.IsForceShowAllServer = package.allServerFlag == 1;
        }

        if (string.IsNullOrEmpty(Config.XmlPath))
            Logger.LogError("Config.XmlPath 为空");
    }

    /// <summary>Reads the server list of this build's package. Malformed text throws.</summary>
    public void ParseChannelXml(string text)
    {
        // Without a package no server can be built, and this returns before LoadComplete is
        // raised.
        if (GetChannelPackageCfg() is not { } package)
        {
            Log.Error("没有渠道服务器配置表");
            return;
        }

        // Adds to what is there: a second run without ParseChannelPackageXml in between would list
        // the servers twice.
        using (var xml = new ChannelXml(text))
        {
            while (xml.Next())
                if (xml.Name == "data")
                    mAllChannelCollection.Add(ReadServer(xml, package));
        }

        SetDefaultChannel();
        Log.Info("xml配置解析完成");
    }

    /// <summary>The package of this build.</summary>
    public PackageValue? GetChannelPackageCfg() => string.IsNullOrEmpty(EnvUtil.ChannelDefine)
        ? null
        : mPackageCollection.Cast<PackageValue>().FirstOrDefault(static package => package.define == EnvUtil.ChannelDefine);

    /// <summary>
    /// Moves Config.Host, the chosen server and the marks together; notify only decides whether
    /// observers hear of it.
    /// </summary>
    public void SetChannel(ChannelValue server, bool notify)
    {
        Config.Host = server.host ?? "";
        mChannelValue = server;
        UpdateSelectChannel(server.name);
        if (notify)
            NotifyAnObserver(LoginEventType.SetChannel, server);
    }

    /// <summary>Keeps the chosen server when it is still listed, else takes the first.</summary>
    public void SetDefaultChannel()
    {
        if (mAllChannelCollection.Count == 0)
        {
            Log.Error("没有配置服务器");
            return;
        }

        // Looks the server up by name, because a fresh read makes new objects and the old one
        // would keep an outdated host or port. LoadComplete comes second: OnListed may call
        // DoEnter at once, which needs the server set here.
        SetChannel((string.IsNullOrEmpty(mChannelValue.name) ? null : GetChannelByName(mChannelValue.name)) ?? (ChannelValue)mAllChannelCollection[0]!, true);
        NotifyAnObserver(LoginEventType.LoadComplete, null);
    }

    /// <summary>
    /// Names act as keys: of two servers with the same name the first wins, and an unknown name
    /// gives null.
    /// </summary>
    public ChannelValue? GetChannelByName(string? name) => mAllChannelCollection.Cast<ChannelValue>().FirstOrDefault(server => server.name == name);

    public void UpdateSelectChannel(string? name)
    {
        // Walks a copy, so UpdateItem can change the collection meanwhile. Going from server A to
        // server B updates just those two entries.
        foreach (var server in mChannelCollection.Cast<ChannelValue>().ToArray())
        {
            if (server.isSelected == (server.name == name))
                continue;
            server.isSelected = !server.isSelected;
            mChannelCollection.UpdateItem(server);
        }
    }

    /// <summary>Lists the servers that are open, and always the first one.</summary>
    public void RefreshChannelList()
    {
        mChannelCollection.Clear();
        var showsAll = EnvUtil.IsTestPackage || Config.IsForceShowAllServer;
        // At server time 1000, opening times 0, 900 and 1000 are listed and 1001 is not, unless it
        // belongs to the first server or all are shown.
        for (var i = 0; i < mAllChannelCollection.Count; i++)
            if (mAllChannelCollection[i] is ChannelValue server && (showsAll || i == 0 || server.serverTime == 0 || TimeHelper.ServerTime >= server.serverTime))
                mChannelCollection.Add(server);
        DebugUtil.LogColor("所有服务器列表：" + mChannelCollection.Count);
    }

    static void ReadSettings(ChannelXml xml)
    {
        // Anything but an absolute http or https address becomes empty, which
        // ParseChannelPackageXml reports once reading is over.
        Config.XmlPath = xml["datapath"] is { } path && Uri.TryCreate(path, UriKind.Absolute, out var address) && address.Scheme is "http" or "https" ? path : "";
        Config.XmlVersion = xml.Required("version");
        Config.ResVersion = xml.Required("resversion");
        Config.IsShowVip = xml.Switch("vip");
        Config.IsShowStory = xml.Switch("story");
        Config.Awaken = xml.Switch("awaken");
        Config.Share = xml.Switch("share");
        Config.NewHeroShop = xml.Switch("newHeroShop");
        Config.PreHost = xml["prehost"] ?? "";
        Config.IsSkip = xml.Switch("skip");
        Config.TextureType = xml.Required("texturetype");
        // The present value is the fallback, so a missing attribute leaves the setting alone;
        // relive, script and timeout work the same way.
        Config.PayWay = xml.Integer("payWay", Config.PayWay);
        Config.Relive = xml.Integer("relive", Config.Relive);
        Config.IsCanPay = xml.Switch("pay");
        Config.ServerNum = xml.Required("servernum");
        Config.ScriptVersion = xml.Integer("script", Config.ScriptVersion);
        Config.Timeout = xml.Integer("timeout", Config.Timeout);
        // Missing or unreadable seconds leave the time unchanged; the invariant culture reads
        // "1.5" alike on every device.
        if (float.TryParse(xml["groupwar"], CultureInfo.InvariantCulture, out var seconds))
            Config.GroupWarRequestTime = seconds;
        Config.gamechannel = xml["channel"] ?? "";
        Config.prehost2 = xml["prehost2"] ?? "";
        Config.IsLog = xml.Required("log") == 1 || Config.IsLocalDebug;
        Log.Info("日志开关：" + Config.IsLog);
    }

    static ChannelValue ReadTestServer(ChannelXml xml) => new()
    {
        id = xml.Required("id"),
        name = xml["name"],
        host = xml["host"],
        port = xml.Required("port"),
        flag = xml.Required("flag"),
        bind = xml.Integer("bind", 0),
        serverid = xml["serverid"] ?? "0",
        prehost = xml["prehost"],
        cfgName = xml["cfgName"] ?? "",
    };

    /// <summary>
    /// Host, port and serverid are the parts from which ReadServer works out each server's own
    /// values, not a finished address.
    /// </summary>
    static PackageValue ReadPackage(ChannelXml xml) => new()
    {
        define = xml["define"],
        name = xml["name"] ?? "",
        host = xml["host"] ?? "",
        zipVersion = xml.Integer("zipVersion", 1),
        release = xml.Integer("release", 0),
        allServerFlag = xml.Integer("allServerFlag", 0),
        cfgName = xml["cfgName"] ?? "",
        port = xml.Integer("port", 0),
        flag = xml.Integer("flag", 0),
        bind = xml.Integer("bind", 0),
        serverid = xml["serverid"] ?? "0",
        prehost = xml["prehost"] ?? "",
    };

    /// <summary>
    /// With serverId 3 and a package of serverid "100", port 8000 and host "s{0}", the number is
    /// "103", the host "s103" and the port 8003: the port adds the id, not the number. A package
    /// serverid that is no number throws.
    /// </summary>
    static ChannelValue ReadServer(ChannelXml xml, PackageValue package)
    {
        var id = xml.Required("serverId");
        var number = (id + int.Parse(package.serverid, CultureInfo.InvariantCulture)).ToString(CultureInfo.InvariantCulture);
        return new ChannelValue
        {
            id = id,
            name = xml["serverName"] ?? throw new FormatException("a server needs a \"serverName\""),
            serverTime = xml.RequiredLong("timestamp"),
            serverTimeStr = xml["starttime_str"],
            cfgName = xml["cfgName"] ?? "",
            // Not a format text: a stray brace in it must not stop the start.
            host = package.host.Replace("{0}", number),
            port = id + package.port,
            flag = package.flag,
            bind = package.bind,
            prehost = package.prehost,
            release = package.release,
            serverid = number,
        };
    }
}
