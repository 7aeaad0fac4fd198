/*
 * Runs the loading screen between login and city as one chain. OnStart starts the LoadPackage
 * routine, which calls Download only when the stored package does not fit, then has PackageLoader
 * read it in the background and polls for the result once a frame. The scripts are registered next
 * and told to enter the game, and the COMPLETE event of GlobalModel finally shows the city and
 * hides this screen. Download and OnThreadCompleted share isUpdateOK and mFailure. A failed
 * download or reading ends in an alert that leads back to the login.
 */
namespace Sixfold;

/// <summary>Brings the tables up to date after the login, lets the scripts enter the game and waits for the player's data.</summary>
[ForScripts]
public sealed class LoadController : Controller
{
    const float barWidth = 290;
    /// <summary>
    /// Serves both as the preference that holds the version of the package on disk and as the kind
    /// under which ContentSignature keeps the newest version taken.
    /// </summary>
    const string versionKey = "xmlVersion";
    const string packageName = "zip64.ab";

    /// <summary>Share of the bar that getting the package takes.</summary>
    const float fetched = 0.2f;

    /// <summary>
    /// Also the marker by which LoadPackage recognises a failure worth retrying, so no other
    /// failure may use this text.
    /// </summary>
    const string unsigned = "签名无效";

    [Child("Background")] Picture mBackground;
    [Child("Animation")] SceneObject mAnimation;
    [Child("ProgressLabel")] Label mProgressLabel;
    [Child("Panel")] Panel mPnlWater;

    /// <summary>
    /// Cancelled when the screen goes; PackageLoader looks at its token before each table.
    /// </summary>
    readonly CancellationTokenSource mClosed = new();
    GlobalModel mGlobalModel;

    /// <summary>Made ready while the answers come, and held until the city is shown.</summary>
    Template? mCity;

    bool isUpdateOK;
    /// <summary>
    /// Null means no failure so far; an empty text already counts as one.
    /// </summary>
    string? mFailure;

    static string PackagePath => Util.DataPathAssetBundle + packageName;

    protected override void OnStart()
    {
        mBackground.Image = AssetManager.Instace.LoadTexture(AssetURI.GetBackgroundPath("loading" + Config.Package))
            ?? AssetManager.Instace.LoadTexture(AssetURI.GetBackgroundPath("loading"));
        mAnimation.Active = Config.IsShowVip;
        mPnlWater.Object.Active = Config.IsShowVip;
        mGlobalModel = ModelManager.GetModel<GlobalModel>();
        mGlobalModel.AddObserver(GlobalEventType.COMPLETE, OnLoadDataComplete);
        mGlobalModel.AddObserver(GlobalEventType.PAUSE, OnPauseGame);
        SetProgress(0f);
        DebugUtil.LogColor("获取服务器xml配置");
        StartRoutine(LoadPackage());
    }

    /// <summary>What is still being read belongs to a stay that is over.</summary>
    protected override void OnDestroyed()
    {
        mClosed.Cancel();
        StopObserving();
    }

    /// <summary>Draws the bar; the share comes boxed, since other threads post it.</summary>
    public void SetProgress(object? p)
    {
        var share = (float)p!;
        var width = share * barWidth;
        // The centre moves with the width so that the left edge stays at 0: a share of 0.5 gives
        // width 145 and centre 72.5.
        if (mPnlWater is { Clip: { } clip })
            mPnlWater.Clip = new Area(clip.Centre with { X = width / 2 }, clip.Size with { X = width });
        mAnimation.X = width - 180;
        mProgressLabel.Text = share >= 1 ? "即将进入游戏，请稍后…"
            : Config.IsShowVip ? $"游戏正在初始化 {share * 100:0}%...（不消耗流量）" : "游戏正在初始化，请稍后... ";
    }

    IEnumerator<Wait?> LoadPackage()
    {
        var stored = Services.Preferences.GetInt(versionKey);
        // Three things call for a download: no usable version stored, a version on offer that is
        // neither here nor outdated, or a required signature missing beside the package. With 7
        // taken and signatures required, an offered 8 is fetched, while an offered 6 leaves the
        // local 7 in use.
        var isOld = stored < 1 || (!ContentSignature.IsHere(versionKey, Config.XmlVersion) && !ContentSignature.IsOutdated(versionKey, Config.XmlVersion)) || (ContentSignature.IsRequired && !File.Exists(PackagePath + ContentSignature.Ending));
        Logger.Log("是否需要更新xml: " + isOld);
        if (isOld)
        {
            yield return StartRoutine(Download());

            // A package that was replaced on the server just then may have come with the signature of the other one.
            for (var attempts = 2; mFailure == unsigned && attempts > 0; attempts--)
            {
                // Only the signature failure is tried again, at most twice; other failures go
                // straight to the alert.
                yield return Wait.Seconds(1);
                yield return StartRoutine(Download());
            }

            if (mFailure is not null)
            {
                Fail(mFailure);
                yield break;
            }
        }

        SetProgress(fetched);
        var scheduler = UpdateManager.GetInstance();
        var tables = ModelManager.GetModel<XmlModel>();
        var closed = mClosed.Token;
        // The digest covers name and version, so this must be the stored version: it differs from
        // Config.XmlVersion when the server offers an outdated one.
        var signed = SignedFile.At(AssetURI.GetXmlZipPath("", 0), Services.Preferences.GetInt(versionKey));
        // The reader works away from the main thread, so its progress reaches the bar through the
        // scheduler. Its own 0 to 1 is mapped onto the rest of the bar: half the tables give 0.2 +
        // 0.8 * 0.5 = 0.6.
        var reading = Underway.Run(() =>
            PackageLoader.Read(PackagePath, signed, tables, closed, share => scheduler.DelayCallNextFrame(OnTableRead, fetched + (1 - fetched) * share)));
        while (!reading.IsCompleted)
            yield return null;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);
        Logger.Log("VT专用文件解析完成，建议垃圾回收");
        // IsFaulted has to be asked first, since Result would throw the reader's exception here. A
        // null result means that PackageLoader refused the package and logged why.
        if (reading.IsFaulted || reading.Result is null)
        {
            Forget();
            Fail("VT专用文件解析失败: " + reading.Exception?.GetBaseException().Message);
            yield break;
        }

        // Has to come before OnLoadXmlComplete, which calls into the scripts.
        ScriptManager.LuaManager?.AddVTLuaBytes(packageName, reading.Result);
        OnLoadXmlComplete();
    }

    void OnTableRead(object? share)
    {
        // A call queued for the next frame can arrive after the screen is gone.
        if (!IsDestroyed)
            SetProgress(share);
    }

    /// <summary>The new package takes its place, and its version is stored, only once it proved to be genuine.</summary>
    IEnumerator<Wait?> Download()
    {
        // Both are reset for each attempt; a failure left from the last one would end the wait
        // below at once.
        mFailure = null;
        isUpdateOK = false;
        var address = AssetURI.GetXmlZipPath(AssetURI.CdnHost, Config.XmlVersion);
        // Downloaded beside the package in use, which stays untouched until Take has checked the
        // new one.
        var part = PackagePath + ".new";
        Logger.Log("下载xml配置: " + address);
        ScriptManager.GetInstance().GetManager<ThreadManager>(ManagerName.Thread)!
            .AddEvent(new ThreadEvent { Key = DownloadEventType.UPDATE_DOWNLOAD, evParams = [address, part] }, OnThreadCompleted);
        var signature = ContentSignature.IsRequired ? Services.Web.Get(ContentSignature.AddressOf(address)) : null;
        while (!isUpdateOK && mFailure is null)
            yield return null;
        if (signature is not null)
            yield return signature;
        // Take runs only if the download itself reported no failure.
        mFailure ??= Take(address, part, signature);
    }

    /// <summary>What is wrong with the new package; null when it has taken its place.</summary>
    static string? Take(string address, string part, WebRequest? signature)
    {
        try
        {
            if (ContentSignature.IsOutdated(versionKey, Config.XmlVersion)
                || !ContentSignature.IsTrusted(address, Config.XmlVersion, File.ReadAllBytes(part), signature?.Error is null ? signature?.Bytes : null))
            {
                File.Delete(part);
                // An error in fetching the signature is reported as itself and so is not retried.
                return signature?.Error ?? unsigned;
            }

            Util.MakeWayForFile(PackagePath);
            File.Move(part, PackagePath, overwrite: true);
            if (signature is not null)
                AtomicFile.Write(PackagePath + ContentSignature.Ending, signature.Bytes);
            // Written only after the files are in place; if one of those writes throws, the old
            // number stays and does not vouch for the new package.
            Services.Preferences.Set(versionKey, Config.XmlVersion);
            ContentSignature.Take(versionKey, Config.XmlVersion);
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return exception.Message;
        }
    }

    void OnThreadCompleted(NotiData notice)
    {
        // A failure without a text becomes "", which still ends the wait in Download.
        if (notice.evName == DownloadEventType.UPDATE_DOWNLOAD)
            isUpdateOK = true;
        else if (notice.evName == DownloadEventType.UPDATE_FAILED)
            mFailure = notice.evParam as string ?? "";
    }

    /// <summary>A package that can't be read is fetched again at the next start.</summary>
    static void Forget()
    {
        // A stored 0 is below 1, which makes LoadPackage download again. It is set before the file
        // is deleted, so it holds even if deleting throws.
        Services.Preferences.Set(versionKey, 0);
        Util.MakeWayForFile(PackagePath);
        File.Delete(PackagePath);
    }

    void OnLoadXmlComplete()
    {
        SetProgress(1f);
        Logger.Log("OnLoadXmlComplete");
        Util.CallMethod("Game", "EnterGame");
        mGlobalModel.DoInitializeData();
        // Two stages: the first timeout drops the connection, the second, twice as long, gives up.
        // With a Timeout of 10 that is at 10 and at 30.
        UIDelayCall.Begin(Object, Config.Timeout, () =>
        {
            // Another connection may bring what this one owes.
            UIDelayCall.Begin(Object, 2 * Config.Timeout, GiveUp);
            SocketManager.GetInstance().Stop(true);
        });
        mCity = AssetManager.Instace.LoadAsset(AssetURI.GetModulePath(ModuleName.City));
        mCity?.Prepare();
    }

    static void GiveUp()
    {
        // Whoever has found no way back into the game was told so.
        if (!SocketManager.GetInstance().IsConnected)
            return;
        SocketManager.GetInstance().Stop();
        Alert.Show(SocketManager.Lost, closeHandler: static _ => GameManager.GetInstance().RetrunLogin());
    }

    void OnLoadDataComplete(object? data)
    {
        // Comes first, so that a repeated COMPLETE can't show the city twice.
        StopObserving();
        OnLoadModuleComplete();
    }

    void OnLoadModuleComplete()
    {
        ModuleManager.Show(ModuleName.City);
        // Showing the city may already have destroyed this screen.
        if (!IsDestroyed)
            ModuleManager.Hide(Object, true);
    }

    void OnPauseGame(object? isPaused)
    {
        // Acts only on a boxed false, when the game resumes, and only if the connection was lost
        // meanwhile.
        if (isPaused is false && !SocketManager.GetInstance().IsConnected)
            GameManager.GetInstance().RetrunLogin();
    }

    void Fail(string reason)
    {
        Log.Error(reason);
        Alert.Show("加载数据包失败！", closeHandler: _ => GameManager.GetInstance().RetrunLogin());
    }

    void StopObserving()
    {
        // The model is still null if the screen is destroyed before OnStart has set it.
        mGlobalModel?.RemoveObserver(GlobalEventType.COMPLETE, OnLoadDataComplete);
        mGlobalModel?.RemoveObserver(GlobalEventType.PAUSE, OnPauseGame);
    }
}
