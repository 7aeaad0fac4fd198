namespace Sixfold;

/// <summary>
/// The first screen: finds out who this client is and where its servers are, brings the bundles up to date and starts the scripts.
/// </summary>
public sealed partial class DownloadController : Controller
{
    [Child("ProgressBar")] Bar mProgressBar;
    [Child("ProgressBar/ProgressLabel")] Label mProgressLabel;

    ThreadManager mThreadMgr;

    /// <summary>Names of bundles as they are asked for; hooks of the loaders.</summary>
    public static string LoadAssetBundle(string name) => name;

    public static string LoadAssetBundleOld(string name) => name;

    protected override void OnStart()
    {
        // It goes on while the player logs in.
        if (Object.Get<SoundPlayer>()?.Clip is { } music)
            AudioManager.GetInstance().PlayMusic(music);
        mThreadMgr = ScriptManager.GetInstance().GetManager<ThreadManager>(ManagerName.Thread)!;
        StartRoutine(UpdateProgress());
        CheckRemoteConfig();
    }

    protected override void OnDestroyed() => UpdateManager.GetInstance().RemoveTimerHandler(LoadTimeout);

    void SetLabel(string text) => mProgressLabel.Text = text;

    /// <summary>Some channels hide how far the start has got.</summary>
    void SetVipState() => mProgressBar.Object.Active = Config.IsShowVip;
}
