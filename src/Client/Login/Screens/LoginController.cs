/*
 * Prepares the login screen: it shows the buttons this edition needs, restores the saved account
 * and servers, and loads the channel's configuration. OnStart takes the model first, since the
 * observers and defaults need it, and observes it before RestoreDefaults, so that events raised by
 * restoring are heard. LoadConfiguration goes on as a routine, and later sets the default server
 * and announces LoadComplete. The account and server windows are made by Open and brought back as
 * long as they live.
 */
namespace Sixfold;

/// <summary>The first screen with a choice: who plays, on which server, and the button that leads into the game.</summary>
[ForScripts]
[OnTemplate("Login/LoginModule")]
public sealed partial class LoginController : Controller
{
    const string nobody = "点击登录";
    const string guest = "游客账号";
    const float patience = 5;

    /// <summary>Where the version stands, from the right edge of the notice's place.</summary>
    static readonly Vector2 versionPlace = new(306, -240);

    [Child("Background")] Picture mBackground;
    [Child("Version")] Label mVersionLabel;
    [Child("Bottom/AccountButton")] Button mAccountButton;
    [Child("Bottom/AccountButton/Label")] Label mAccountLabel;
    [Child("Bottom/ChannelButton")] Button mChannelButton;
    [Child("Bottom/ChannelButton/Label")] Label mChannelLabel;
    [Child("Bottom/ChannelButton/Sprite")] Sprite mChannelFlag;
    [Child("Bottom/EnterButton")] Button mEnterGame;
    [Child("Bottom/FastEnterButton")] Button mFastEnterButton;
    [Child("Bottom/QQButton")] Button mQQButton;
    [Child("Bottom/WXButton")] Button mWXButton;
    [Child("Bottom/Tips")] Label mLblTips;

    LoginModel mModel;
    /// <summary>
    /// Null until first opened; OpenAccountWindow stores here what Open returns, and
    /// OfferBindingOrLogin tells by it whether a window was made before.
    /// </summary>
    SceneObject? mAccountWindow;
    SceneObject? mChannelWindow;

    /// <summary>What the account label says; agreements are kept under it.</summary>
    string ShownAccount => mAccountLabel.Text;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<LoginModel>();
        SetUpView();
        Observe();
        RestoreDefaults();
        StartRoutine(LoadConfiguration());
    }

    /// <summary>
    /// This observer is registered on the model directly and would otherwise outlast the screen.
    /// The model is null if OnStart never ran.
    /// </summary>
    protected override void OnDestroyed() => mModel?.RemoveOnceObserver(LoginEventType.ContinueGame);

    void SetUpView()
    {
        mLblTips.Text = "";
        ShowNotice(false);
        // The package's own background comes first, the common one when there is none.
        mBackground.Image = AssetManager.Instace.LoadTexture(AssetURI.GetBackgroundPath("loading" + Config.Package))
            ?? AssetManager.Instace.LoadTexture(AssetURI.GetBackgroundPath("loading"));
        var hasAccountButton = Edition.HasAccountButton && !EnvUtil.IsQuickPackage;
        mAccountButton.Object.Active = hasAccountButton;
        // Multiplying by UnitY sets X to 0 and keeps Y, so the server button loses its sideways
        // offset when it stands without the account button: (150, -80) becomes (0, -80).
        if (!hasAccountButton)
            mChannelButton.Object.Position *= Vector2.UnitY;
        mEnterGame.Object.Active = !Edition.IsSocial;
        mQQButton.Object.Active = Edition.IsSocial;
        mWXButton.Object.Active = Edition.IsSocial;
        mFastEnterButton.Object.Active = false;
    }

    void Observe()
    {
        this.Observe(mModel, LoginEventType.LoginSucceed, OnLoginSucceed);
        this.Observe(mModel, LoginEventType.LoginFailed, OnLoginFailed);
        this.Observe(mModel, LoginEventType.EnterSucceed, OnEnterSucceed);
        this.Observe(mModel, LoginEventType.EnterFailed, OnEnterFailed);
        this.Observe(mModel, LoginEventType.CreateCharacter, OnCreateCharacter);
        this.Observe(mModel, LoginEventType.SetChannel, OnSetChannel);
        this.Observe(mModel, LoginEventType.ResetLogin, OnResetLogin);
        this.Observe(mModel, LoginEventType.UpdateUsernameAfterRegisterSucceed, OnUpdateUsername);
        this.Observe(mModel, LoginEventType.OnDoEnterGame, OnDoEnterGame);
        this.Observe(mModel, LoginEventType.GetGameVersion, OnGetGameVersion);
    }

    public void OnQQ() => mModel.DoPlatformLogin("android_qq");

    public void OnWeixin() => mModel.DoPlatformLogin("android_weixin");

    void RestoreDefaults()
    {
        mModel.LastChannel1 = SavedServers.Read();
        mModel.LastChannel1.isSelected = true;
        mModel.LastChannel2 = SavedServers.Read("2");
        mModel.SetAccount(SavedAccount.Read());
        // Who has never entered one goes to the server that the start has chosen.
        if (mModel.LastChannel1.host is { Length: > 0 })
            mModel.SetChannel(mModel.LastChannel1, false);
        // Without guests the label shows the saved name or the call to log in, and OnEnter tells
        // by that text whether there is an account.
        if (!Edition.IsGuest)
        {
            mAccountLabel.Text = AccountOr(nobody);
            return;
        }
        SavedAccount.BeginAsGuest();
        // Without a saved name a visitor account is asked for; an empty name shows as the guest
        // text in either case below.
        if (SavedAccount.Name.Length == 0)
            mModel.GetVisitorAccount();
        mAccountLabel.Text = SavedAccount.IsGuest ? guest : AccountOr(guest);
        // The label decides between the buttons: the guest text shows the fast one, a name such as
        // "amy" the usual one.
        var isFast = ShownAccount == guest;
        mFastEnterButton.Object.Active = isFast;
        mEnterGame.Object.Active = !isFast;
    }

    static string AccountOr(string otherwise) => SavedAccount.Name is { Length: > 0 } name ? name : otherwise;

    /// <summary>The channel may have changed who this client is since the game was started.</summary>
    IEnumerator<Wait?> LoadConfiguration()
    {
        var path = AssetURI.GetConfigPath();
        Log.Info("LoadConfig XML 1:" + path);
        var request = Services.Web.Get(path, patience);
        // The wait stands outside the try, because C# allows no yield return in a try block with a
        // catch.
        yield return request;
        try
        {
            // A failed request passes null on. A text that can't be read is only logged, so that
            // the version, the default server and LoadComplete still follow.
            mModel.ParseConfigXml(request.Error is null ? request.Text : null);
        }
        catch (Exception exception) when (exception is FormatException or System.Xml.XmlException)
        {
            Log.Error("The channel's configuration can't be read", exception);
        }

        mVersionLabel.Text = Config.Version;
        mModel.SetDefaultChannel();
        // Without any server the model itself has not told.
        mModel.NotifyAnObserver(LoginEventType.LoadComplete);
        AudioManager.GetInstance().PlayMusic("loadin_bg", true);
    }

    SceneObject? Open(SceneObject? window, string name)
    {
        // A window that is gone counts as none and is made anew; when loading fails, null is
        // returned and the next call tries again.
        if (window.Live() is { } kept)
        {
            kept.Active = true;
            return kept;
        }

        var made = Load(name)?.Make();
        PopupManager.AddPopup(made, true, true, Object);
        return made;
    }

    public void OpenAccountWindow() => mAccountWindow = Open(mAccountWindow, "AccountWindow");

    public void OpenChannelWindow() => mChannelWindow = Open(mChannelWindow, "ChannelWindow");
}
