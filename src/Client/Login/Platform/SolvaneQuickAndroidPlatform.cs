namespace Sixfold;

/// <summary>The bridge of one publisher's edition, which counts its installations and can change accounts within the game.</summary>
public sealed class SolvaneQuickAndroidPlatform : DevicePlatform
{
    /// <summary>Of the scripts; tells them of failed logins.</summary>
    ScriptFunction? resetLogin;

    /// <summary>The account that was chosen while another one played.</summary>
    ASObject? mLoginArgs;

    protected override PlatformTarget Target => PlatformTarget.Solvane;

    protected override string NoGuild => "暂无军团";

    public static SolvaneQuickAndroidPlatform Create() => Create<SolvaneQuickAndroidPlatform>();

    public override void DvcSDKLogin(string loginType)
    {
        resetLogin = Util.GetMethod("Event", "Brocast");
        if (mLoginArgs is not { } saved)
        {
            base.DvcSDKLogin(loginType);
            return;
        }

        mLoginArgs = null;
        Tell(PlatformEventType.SDK_LOGIN, saved);
    }

    public override void DvcSDKPay(double price, int serverCode, int roleId, string parameter)
    {
        var items = parameter.Split(',');
        if (XmlModel.Get<XmlCharge>(items[0]) is { } charge)
            Pay(price, serverCode, roleId, $"_{charge.pid}{string.Concat(items.Skip(1).Select(static item => "_" + item))}", items[0]);
    }

    public override void DvcSDKExtraFuntion(string code)
    {
        if (code.Split(',')[0] != "9999")
        {
            base.DvcSDKExtraFuntion(code);
            return;
        }

        Logger.Log("DvcSDKExtraFuntion:" + code);
        activity.Call("DvcSDKExtraFuntion", code);
    }

    /// <summary>Counts this device as one that has the game.</summary>
    public override void DvcTracking(int type) => HttpHelper.CreatePostHttpResponse(BuildSettings.Current.Activation + "/app/app.active.php", new Dictionary<string, string>
    {
        ["platform_id"] = Config.Platform,
        ["udid"] = udid,
        ["appid"] = Config.AppID,
        ["versionid"] = versionid,
        ["apptype"] = apptype,
        ["devicetype"] = devicetype,
        ["deviceversion"] = deviceversion,
        ["mac"] = mac,
        ["channel_id"] = Config.Channel,
        ["sign"] = MD5.GetMd5String(Config.AppID + udid + BuildSettings.Current.ActivationKey),
    }, static _ => Logger.Log("追踪统计！"), AccountService.Patience);

    protected override void OnFailed(string message)
    {
        if (message == "Dvc_loginCallBack")
            resetLogin?.Call("Loginmodel.login_resetlogin");
    }

    protected override void OnInit(string[] device, string? extra)
    {
        base.OnInit(device, extra);
        // Still with the channel that the game's own files name.
        DvcTracking(0);
        Config.Channel = chanelType;
        Config.GameName = extra ?? Config.GameName;
    }

    protected override void OnLogin(ASObject login, string text, string? extra)
    {
        if (!Config.IsLogined)
        {
            Tell(PlatformEventType.SDK_LOGIN, login);
            return;
        }

        mLoginArgs = login;
        Tell(PlatformEventType.SDK_LOGOUT, text);
    }

    protected override void OnLogout(string text)
    {
        base.OnLogout(text);
        mLoginArgs = null;
    }

    protected override string Role() => $"{base.Role()},{GlobalModel.GetUser().createTime}";
}
