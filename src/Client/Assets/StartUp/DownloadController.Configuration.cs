namespace Sixfold;

public sealed partial class DownloadController
{
    const float channelPatience = 5;

    /// <summary>After so many the player is asked about the network.</summary>
    const int mostFailures = 3;

    WebRequest? mLoader;
    LoginModel mModel;
    int mFailures;

    /// <summary>Late answers of attempts that were given up must not finish the phase a second time.</summary>
    bool isConfigured;

    void CheckRemoteConfig()
    {
        SetLabel("正在初始化配置0/2...");
        mModel = ModelManager.GetModel<LoginModel>();
        StartRoutine(LoadChannelID());
    }

    IEnumerator<Wait?> LoadChannelID()
    {
        EnvUtil.Init();
        if (string.IsNullOrEmpty(EnvUtil.ChannelDefine))
        {
            yield return StartRoutine(EnvUtil.LoadDefineCfg());
            Log.Info("渠道参数为空，重新加载:" + EnvUtil.ChannelDefine);
        }

        yield return StartRoutine(EnvUtil.LoadChannelMap());
        if (!EnvUtil.IsChannelMapReady)
        {
            Log.Error("配置文件：channel_map.txt加载失败，终止进入游戏");
            ViewUtil.ShowNetworkErrorDialog(null, cb: () => StartRoutine(LoadChannelID()));
            yield break;
        }

        var path = AssetURI.GetConfigPath();
        var configuration = Services.Web.Get(path, channelPatience);
        yield return configuration;
        Log.Info("LoadChannelID 2:" + path);
        if (!Read(configuration, mModel.ParseConfigXml))
        {
            ViewUtil.ShowNetworkErrorDialog(null, cb: () => StartRoutine(LoadChannelID()));
            yield break;
        }

        PlatformManager.GetInstance().Tracking(0);
        SetLabel("正在初始化配置1/2...");
        progress = 0.5f;
        BeginChannel();
    }

    void BeginChannel()
    {
        UpdateManager.GetInstance().AddTimerHandler(LoadTimeout, channelPatience, -1);
        StartRoutine(LoadChannel());
    }

    /// <summary>What did not come may come in a moment. A file that cannot be read will not get better by itself.</summary>
    void BeginAgain(WebRequest failed)
    {
        UpdateManager.GetInstance().RemoveTimerHandler(LoadTimeout);
        if (failed.Error is not null && ++mFailures % mostFailures != 0)
            StartRoutine(BeginSoon());
        else
            ViewUtil.ShowNetworkErrorDialog(null, cb: BeginChannel);
    }

    IEnumerator<Wait?> BeginSoon()
    {
        yield return Wait.Seconds(1);
        BeginChannel();
    }

    IEnumerator<Wait?> LoadChannel()
    {
        var path = AssetURI.GetChannelXmlPath();
        Log.Info("Load Channel XML:" + path);
        var request = mLoader = Services.Web.Get(path);
        yield return request;
        if (isConfigured || !ReferenceEquals(mLoader, request))
            yield break;
        mLoader = null;
        if (!Read(request, mModel.ParseChannelPackageXml))
        {
            BeginAgain(request);
            yield break;
        }

        progress = 1;
        UpdateManager.GetInstance().RemoveTimerHandler(LoadTimeout);
        StartRoutine(LoadPackageCfg());
    }

    /// <summary>Gives up on a channel file that doesn't come and asks again.</summary>
    void LoadTimeout()
    {
        mLoader?.Abort();
        mLoader = null;
        StartRoutine(LoadChannel());
    }

    IEnumerator<Wait?> LoadPackageCfg()
    {
        if (mModel.GetChannelPackageCfg() is not { } package)
        {
            if (!EnvUtil.IsTestPackage)
                Logger.LogError("LoadPackageCfg is null");
            FinishConfiguration();
            yield break;
        }

        var path = AssetURI.GetChannelPackageCfgPath(package.cfgName);
        Log.Info("Load LoadPackageCfg XML:" + path);
        // Many servers make a long list: it may take its time, as long as it goes on coming.
        var request = Services.Web.Get(path);
        yield return request;
        ConnectAlert.Hide();
        if (isConfigured)
            yield break;
        if (Read(request, mModel.ParseChannelXml))
            FinishConfiguration();
        else
            BeginAgain(request);
    }

    void FinishConfiguration()
    {
        isConfigured = true;
        UpdateManager.GetInstance().RemoveTimerHandler(LoadTimeout);
        mModel.SetDefaultChannel();
        SetVipState();
        CheckExtractResource();
        DebugUtil.LogColor("服务器数量:" + mModel.mAllChannelCollection.Count);
    }

    /// <summary>False when the file did not come or cannot be read; the log says why.</summary>
    static bool Read(WebRequest request, Action<string> parse)
    {
        if (request.Error is not null)
        {
            Log.Error("Error:" + request.Error);
            return false;
        }

        try
        {
            parse(request.Text);
            return true;
        }
        catch (Exception exception) when (exception is FormatException or System.Xml.XmlException or OverflowException)
        {
            Log.Error("Error:" + exception.Message);
            return false;
        }
    }
}
