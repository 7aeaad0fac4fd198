/*
 * Holds the single QuickMgr, its kit and the state of the channel login. Init chooses the kit,
 * sets its listener and starts it through InitCheck; Login passes only after the listener has set
 * InitSuccess. A successful login is stored by SetLoginInfo, checked by DealQuickLoginResult,
 * turned into fields and given to Handler, while failures and cancels go to observers of the login
 * model. Without a kit the null-conditional calls do nothing.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>The game's side of the channel's software kit. Builds without one log in, and pay, without it.</summary>
[ForScripts]
public sealed partial class QuickMgr
{
    public const string EVENT_QUICK_INIT_SUCCESS = "EVENT_QUICK_INIT_SUCCESS";
    public const string EVENT_QUICK_LOGIN_VIEW = "EVENT_QUICK_LOGIN_VIEW";
    public const string KEY_CHANNEL_ID = "cusChannelId";
    public const string PrivaceStr = "PrivaceStr";

    static QuickMgr? instance;

    /// <summary>Of the device; part of every login, though no channel fills them.</summary>
    static readonly string[] emptyFields = ["udid", "appid", "versionid", "apptype", "devicetype", "deviceversion", "mac", "platformtype", "platformsource"];

    ISdk? sdk;
    bool _inited;

    /// <summary>The channel is ready.</summary>
    public bool InitSuccess { get; set; }

    /// <summary>Who has logged in at the channel.</summary>
    public SdkUser? LoginResutlInfo { get; set; }

    /// <summary>Hears of logins.</summary>
    public TypeEventHandler? Handler { get; set; }

    /// <summary>The player has accepted the channel's privacy terms.</summary>
    public bool IsPrivateAgree
    {
        // Kept in the preferences as 1 or 0, so the consent outlasts this instance; any number but
        // 1 reads as not accepted.
        get => Services.Preferences.GetInt(PrivaceStr) == 1;
        set => Services.Preferences.Set(PrivaceStr, value ? 1 : 0);
    }

    static LoginModel LoginModel => ModelManager.GetModel<LoginModel>();

    /// <summary>
    /// Made on first use; after DisposeInstance the next call returns a fresh manager without kit,
    /// user or handler.
    /// </summary>
    public static QuickMgr GetIns() => instance ??= new QuickMgr();

    /// <summary>For the next game in the same process.</summary>
    [NotForScripts]
    public static void DisposeInstance() => instance = null;

    /// <param name="listener">The component that hears the channel's kit.</param>
    public void Init(Component listener)
    {
        // A component that does not implement ISdkListener is ignored, and no kit is started.
        if (listener is ISdkListener hearing)
            Init(hearing);
    }

    internal void Init(ISdkListener listener)
    {
        if (!EnvUtil.IsQuickPackage)
            return;
        // Only this one define has a kit. With any other the error is logged and the rest still
        // runs, so _inited becomes true and InitSuccess alone keeps Login shut.
        sdk = EnvUtil.ChannelDefine == LocalDefines.NW_TEST_QUICK ? new LocalSdk() : null;
        if (sdk is null)
            Log.Error($"The channel \"{EnvUtil.ChannelDefine}\" needs a software kit that this build does not have");
        // Must come before InitCheck, so that an answer to the kit's start has a listener.
        sdk?.Listener = listener;
        Config.Target = EnvUtil.IsIOSNative ? PlatformTarget.QuickIos : PlatformTarget.Quick;
        InitCheck();
    }

    public void InitCheck()
    {
        // Guards the start: it runs once for each instance, and reInit is the way round it.
        if (_inited)
            return;
        // User and flag are reset before the kit starts; a reset afterwards would wipe out an
        // answer given during Init.
        LoginResutlInfo = null;
        InitSuccess = false;
        sdk?.Init();
        _inited = true;
    }

    /// <summary>
    /// Leaves InitSuccess and the stored user as they are until the kit answers again.
    /// </summary>
    public void reInit() => sdk?.Init();

    public void callShowPrivace() => sdk?.ShowPrivacy();

    public void Login(string type)
    {
        // Needs a channel package, a started kit and its good answer. The type goes only into the
        // log.
        if (EnvUtil.IsQuickPackage && _inited && InitSuccess)
        {
            Logger.Log("QuickMgr Login:" + type);
            sdk?.Login();
            return;
        }

        Logger.LogError(EnvUtil.IsQuickPackage ? "QuickMgr Login: the channel is not ready" : "QuickMgr Login: this build has no channel");
        // Whoever waits for this login may try again.
        LoginModel.NotifyAnObserver(LoginEventType.ResetLogin);
    }

    public void Logout()
    {
        Logger.Log("Logout:");
        sdk?.Logout();
    }

    public void SetLoginInfo(SdkUser? user) => LoginResutlInfo = user;

    public void DealQuickLoginResult()
    {
        // SetLoginInfo must have run before; a null user counts as not logged in.
        if (LoginResutlInfo is not { } user)
        {
            DoLoginFailed("请先登录账号~");
            return;
        }

        if (user.uid.Length == 0)
        {
            Logger.LogError("QuickMgr: the channel gave no user id");
            DoLoginFailed("帐号不存在~");
            return;
        }

        var fields = LoginFields(user);
        // Names only: the values include both login tokens, which must stay out of the log.
        Logger.Log("QuickMgr login fields: " + string.Join(", ", fields.Keys));
        Handler?.Invoke(PlatformEventType.SDK_LOGIN, fields);
    }

    /// <summary>
    /// Observers get a text here in every case, whereas DoLoginCancel sends the same event without
    /// one.
    /// </summary>
    public void DoLoginFailed(string message) =>
        LoginModel.NotifyAnObserver(LoginEventType.LoginFailed, message.Length == 0 ? "登录失败~" : message);

    public void DoLoginCancel() => LoginModel.NotifyAnObserver(LoginEventType.LoginFailed);

    public void SwitchAccount()
    {
        // Init sets these targets, so nothing happens in builds where it found no channel package.
        if (Config.Target is PlatformTarget.Quick or PlatformTarget.QuickIos)
            GameManager.GetInstance().RetrunLogin();
    }

    /// <summary>The back key.</summary>
    public void onExit()
    {
        // False without a kit, so the game's own dialog opens. When true, sdk cannot be null, and
        // the kit's answer arrives later at OnExitSuccess.
        var asksItself = sdk?.HasExitDialog == true;
        Logger.Log("onExit:" + asksItself);
        if (asksItself)
            sdk!.Exit();
        else
            ViewUtil.ShowExitDialog();
    }

    internal void ExitGame() => sdk?.ExitGame();

    ASObject LoginFields(SdkUser user)
    {
        // The kit's setting wins; if it is empty the channel type is sent, and 0 when there is no
        // kit.
        var channel = sdk?.Setting(KEY_CHANNEL_ID);
        var fields = new ASObject
        {
            ["userId"] = user.uid,
            ["userName"] = user.userName,
            ["sessionId"] = user.token,
            ["token"] = user.channelToken,
            ["platform_id"] = Config.Platform,
            ["channel_id"] = string.IsNullOrEmpty(channel) ? (sdk?.ChannelType ?? 0).ToString(CultureInfo.InvariantCulture) : channel,
            ["domin_name"] = LoginModel.ChannelValue.host,
            ["p_uid"] = user.uid,
            ["p_name"] = user.userName,
            ["user_id"] = user.uid,
        };
        foreach (var name in emptyFields)
            fields[name] = "";
        return fields;
    }
}
