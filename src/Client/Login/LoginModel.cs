namespace Sixfold;

/// <summary>
/// The way from the channel's files to a player in the game: the account in use, the chosen server, and the requests between
/// the login button and an entered game.
/// </summary>
[ForScripts]
public sealed partial class LoginModel : Model
{
    readonly SocketManager mSocketManager = SocketManager.GetInstance();
    static PlatformManager mPlatformManager => PlatformManager.GetInstance();
    AccountValue mLoginAccount = new();

    /// <summary>Name of the server that <see cref="Parameter"/> belongs to.</summary>
    string? mLoginChannel;

    /// <summary>The list of servers has come, or never will.</summary>
    bool mIsListed;

    /// <summary>The player wanted to enter before that.</summary>
    bool mIsEarly;

    /// <summary>The running login leads on into the game.</summary>
    bool mIsEnter;

    /// <summary>What had to wait for a new login.</summary>
    Action? mAfterLogin;

    /// <summary>A character has been asked for.</summary>
    public bool isCreateCharacter;

    /// <summary>The account window is to offer binding.</summary>
    public bool isBindAccound;

    /// <summary>In guest editions: the running login is a guest's.</summary>
    public static bool isFastLogin;

    /// <summary>The device's number, as the channel tells it.</summary>
    public string? mUdid = "";

    public LoginModel()
    {
        mSocketManager.RegisterCallback(99, 1, LoginCallback, true);
        mSocketManager.RegisterCallback(1, 1, CreateCallback, true);
        mSocketManager.RegisterCallback(1, 2, EnterCallback, true);
        mSocketManager.RegisterCallback(1, 10, ChangeCallback, true);
        mSocketManager.RegisterCallback(25, 19, ShareCallback, true);
        mPlatformManager.Callback = OnPlatformCallback;
        mPlatformManager.Initialize();
        QuickMgr.GetIns().Handler = OnPlatformCallback;
        AddObserver(LoginEventType.LoadComplete, OnListed);
    }

    /// <summary>The login record of the present entry.</summary>
    public UdidValue? Parameter { get; set; }

    public AccountValue LoginAccount => mLoginAccount;

    public void SetAccount(AccountValue account)
    {
        mLoginAccount.username = account.username;
        mLoginAccount.password = account.password;
    }

    public void DoChangeName(string nickname) => mSocketManager.PushMessage(1, 10, new ASObject { ["nickname"] = nickname });

    public override void Destroy()
    {
        mPlatformManager.Callback = null;
        QuickMgr.GetIns().Handler = null;
        base.Destroy();
    }

    void ChangeCallback(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply?["actionResult"], ActionResult.Type.LABEL))
            return;
        GlobalModel.GetUser().nickname = request?["nickname"] as string ?? "";
        ModelManager.GetModel<GlobalModel>().NotifyAnObserver(GlobalEventType.UPDATE_USER_AFTER);
        NotifyAnObserver(LoginEventType.ChangeNameSucceed);
    }
}
