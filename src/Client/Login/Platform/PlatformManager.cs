namespace Sixfold;

/// <summary>
/// The game's way to the platform below it. Payments go to the channel; all else goes to the device's bridge, if a build brings one.
/// </summary>
[ForScripts]
public sealed class PlatformManager
{
    /// <summary>Scripts may put another one here.</summary>
    public static PlatformManager? mInstance;

    readonly IPlatform? mPlatform;

    public PlatformManager() => new SceneObject(nameof(QuickHandle)) { IsPersistent = true }.Add<QuickHandle>();

    [NotForScripts]
    public PlatformManager(IPlatform bridge) : this() => mPlatform = bridge;

    public static PlatformManager GetInstance() => mInstance ??= new PlatformManager();

    public TypeEventHandler? Callback
    {
        set => mPlatform?.Handler = value;
    }

    public TypeEventHandler? LuaCallback
    {
        set => mPlatform?.LuaHandler = value;
    }

    public void Initialize() => mPlatform?.DvcSDKInit();

    public void Login(string loginType) => mPlatform?.DvcSDKLogin(loginType);

    public void Logout() => mPlatform?.DvcSDKLogout();

    public void Center(string type) => mPlatform?.DvcSDKCenter(type);

    public void ToolBar(string type) => mPlatform?.DvcSDKToolBar(type);

    /// <summary>See <see cref="QuickMgr.Pay"/>.</summary>
    public void Pay(double price, int serverCode, int roleId, string parameter) => QuickMgr.GetIns().Pay(price, serverCode, roleId, parameter);

    /// <summary>What only some platforms know, such as sharing: a code, with its arguments after "," or "|".</summary>
    public void ExtraFunction(string code)
    {
        Logger.Log("ExtraFunction:" + code);
        mPlatform?.DvcSDKExtraFuntion(code);
    }

    /// <summary>Reports how far a new player has come.</summary>
    public void Tracking(int type) => mPlatform?.DvcTracking(type);

    /// <summary>Lets the device fetch a newer version of the game.</summary>
    public void AppUpdate(int updateType, string versionId, string updateUrl, int isUpdate, string downloadUrl) =>
        mPlatform?.DvcAppUpdate(updateType, versionId, updateUrl, isUpdate, downloadUrl);

    /// <summary>1 entering the game, 2 character created, 3 level up, 4 returning to login, 5 a notice, 6 server chosen.</summary>
    public void LuaCallPlatform(int function)
    {
        if (CodeOf(function) is not { } code)
            return;
        Logger.Log("LuaCallPlatform:" + function);
        ExtraFunction(code);
    }

    static string? CodeOf(int function) => (Config.Target, function) switch
    {
        (PlatformTarget.Quick, 1 or 3) => "1002,false",
        (PlatformTarget.Quick, 2) => "1002,true",
        _ => null,
    };
}
