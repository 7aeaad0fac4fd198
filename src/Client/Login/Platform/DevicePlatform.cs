using System.Globalization;

namespace Sixfold;

/// <summary>
/// A bridge that calls the device's activity by method names and hears back in messages: fields separated by commas, 1 for success first.
/// </summary>
public abstract class DevicePlatform : Component, IPlatform
{
    public const string NAME = "QuickAndroidPlatform";

    internal readonly DeviceActivity activity = new();

    protected TypeEventHandler? mHandler;
    protected TypeEventHandler? mLuaHandler;
    protected string udid = "", appid = "", versionid = "", apptype = "", devicetype = "", deviceversion = "", mac = "", chanelType = "", platformType = "", platformSource = "";
    bool isInit;

    public TypeEventHandler? Handler
    {
        set => mHandler = value;
    }

    public TypeEventHandler? LuaHandler
    {
        set => mLuaHandler = value;
    }

    /// <summary>Edition of the builds that have this bridge.</summary>
    protected abstract PlatformTarget Target { get; }

    protected abstract string NoGuild { get; }

    protected override void OnStart()
    {
        Logger.Log("启动QuickAndroidPlatform！！！");
        Object.Name = NAME;
        Object.Stage!.Input.BackPressed.Add(OnBack);
        activity.Call("DvcSDKInit");
    }

    protected override void OnDestroyed() => Object.Stage!.Input.BackPressed.Remove(OnBack);

    public void DvcSDKInit()
    {
        if (isInit)
            return;
        isInit = true;
        Config.Target = Target;
    }

    public virtual void DvcSDKLogin(string loginType) => activity.Call("DvcSDKLogin");

    public void DvcSDKLogout() => activity.Call("DvcSDKLogout");

    public void DvcSDKToolBar(string type)
    {
    }

    public void DvcSDKCenter(string type) => activity.Call("DvcSDKCenter");

    public abstract void DvcSDKPay(double price, int serverCode, int roleId, string parameter);

    public virtual void DvcSDKExtraFuntion(string code)
    {
        var function = code.Split(',')[0];
        switch (function)
        {
            case "1001" or "1003":
                activity.Call("DvcSDKExtraFuntion", function);
                break;
            case "1002":
                activity.Call("DvcSDKExtraFuntion", $"{code},{Role()}");
                break;
        }
    }

    public virtual void DvcTracking(int type)
    {
    }

    public void DvcAppUpdate(int updateType, string versionId, string updateUrl, int isUpdate, string downloadUrl) =>
        activity.Call("DvcAppUpdate", $"{updateType}", versionId, updateUrl, $"{isUpdate}", downloadUrl);

    /// <summary>What the device has to say.</summary>
    public void Receive(string message, string text)
    {
        var fields = text.Split(',');
        if (fields[0] != "1")
        {
            Logger.LogError($"{message} failed");
            OnFailed(message);
            return;
        }

        var (name, extra) = fields.ElementAtOrDefault(1)?.Split('|') is [var first, var second, ..] ? (first, second) : (fields.ElementAtOrDefault(1), null);
        Logger.Log($"{message}: {name}");
        switch (message)
        {
            case "Dvc_initCallBack":
                OnInit([.. Enumerable.Range(2, 10).Select(i => fields.ElementAtOrDefault(i) ?? "")], extra);
                break;
            case "Dvc_loginCallBack":
                OnLogin(LoginFields(fields), text, extra);
                break;
            case "Dvc_logoutCallBack":
                OnLogout(text);
                break;
        }
    }

    protected virtual void OnFailed(string message)
    {
    }

    protected virtual void OnInit(string[] device, string? extra)
    {
        (udid, appid, versionid, apptype, devicetype) = (device[0], device[1], device[2], device[3], device[4]);
        (deviceversion, mac, chanelType, platformType, platformSource) = (device[5], device[6], device[7], device[8], device[9]);
    }

    protected abstract void OnLogin(ASObject login, string text, string? extra);

    protected virtual void OnLogout(string text) => Tell(PlatformEventType.SDK_LOGOUT, text);

    protected void Tell(string type, object? data)
    {
        mHandler?.Invoke(type, data);
        mLuaHandler?.Invoke(type, data);
    }

    /// <summary>The player's character, for the device's reports.</summary>
    protected virtual string Role()
    {
        var user = GlobalModel.GetUser();
        var login = ModelManager.GetModel<LoginModel>();
        var guild = string.IsNullOrEmpty(user.family_name) ? NoGuild : user.family_name;
        return $"{user.id},{user.nickname},{user.level},{login.Parameter?.server_id},{login.ChannelValue.name},{user.vip_lv},{user.gold},{guild},{login.Parameter?.p_uid}";
    }

    protected void Pay(double price, int serverCode, int roleId, string order, string product)
    {
        var user = GlobalModel.GetUser();
        activity.Call("DvcSDKPay", price.ToString(CultureInfo.InvariantCulture), $"{serverCode}", $"{roleId}",
            $"{roleId}_{serverCode}_{TimeHelper.GetLocalTimestamp2()}{order},{user.nickname},{user.level},,{product}");
    }

    internal static T Create<T>() where T : DevicePlatform, new() => new SceneObject(NAME) { IsPersistent = true }.Add<T>();

    ASObject LoginFields(string[] fields) => new()
    {
        ["userId"] = fields.ElementAtOrDefault(2) ?? "",
        ["userName"] = fields.ElementAtOrDefault(3) ?? "",
        ["sessionId"] = fields.ElementAtOrDefault(4) ?? "",
        ["platform_id"] = Config.Platform,
        ["udid"] = udid,
        ["appid"] = appid,
        ["versionid"] = versionid,
        ["apptype"] = apptype,
        ["devicetype"] = devicetype,
        ["deviceversion"] = deviceversion,
        ["mac"] = mac,
        ["channel_id"] = Config.Channel,
        ["platformtype"] = platformType,
        ["platformsource"] = platformSource,
    };

    void OnBack() => activity.Call("DvcSDKExit");
}
