/*
 * Brings the bundles on this machine up to the wanted version, then starts the scripts.
 * CheckExtractResource either has the archive unpacked or goes straight to OnUpdateResource, which
 * reads the list and finds what is missing or differs; StartDownResources fetches that file by
 * file, and CheckAssetbundleRecord comes last. The worker reports through OnThreadCompleted, so
 * the routines don't get results back directly but wait on shared fields such as downloadFiles.
 * The new version is stored only once the missing files are in place, so a run that broke off is
 * compared again.
 */
namespace Sixfold;

public sealed partial class DownloadController
{
    const string versionKey = "resVersion";
    const float listPatience = 30;

    /// <summary>This start extracts the first resources, and the channel wants no update right after that.</summary>
    bool isUnzip;
    /// <summary>
    /// Tells OnJobFailed which stage a failure belongs to: extraction is offered again by an alert,
    /// downloads are first repeated unasked.
    /// </summary>
    bool isExtracting;
    /// <summary>
    /// Kept so that OnJobFailed can stop the routine, which would otherwise go on waiting for a
    /// file that no longer comes.
    /// </summary>
    Routine? mDownloads;

    /// <summary>Asks for the file that is under way.</summary>
    Action mFetch = static () => { };

    /// <summary>The list is written last, so its presence tells that everything is there.</summary>
    static bool IsExtracted => Directory.Exists(Util.DataPathAssetBundle) && File.Exists(Util.DataPath + "files.txt");

    void CheckExtractResource()
    {
        if (IsExtracted)
        {
            StartRoutine(OnUpdateResource());
            return;
        }

        Log.Info("无文件开始解压到：" + AssetURI.localAssetPath);
        // The archive may be older than what lay here before.
        CheckFilesNextTime();
        StartRoutine(OnExtractResource());
        isUnzip = !Config.IsShowVip;
        OnGameBrocast();
    }

    IEnumerator<Wait?> OnExtractResource()
    {
        var path = AssetURI.streamingAssetsPath + AssetURI.GetOS() + ".varn3d";
        Log.Info("开始加载压缩包:" + path);
        var request = Services.Web.Get(path);
        yield return request;
        if (request.Error is not null)
        {
            Log.Error($"加载失败<{path}>:{request.Error}");
            ShowAlert("加载压缩包失败，请重试", Alert.YES, _ => StartRoutine(OnExtractResource()));
            yield break;
        }

        Log.Info("开始解压缩包:" + AssetURI.localAssetPath);
        progress = 0;
        state = State.Starting;
        isExtracting = true;
        // The worker reads these by position: the bytes first, the folder second. The routine ends
        // here, and what follows depends on the notices to OnThreadCompleted.
        mThreadMgr.AddEvent(new ThreadEvent { Key = DownloadEventType.UPDATE_EXTRACT, evParams = [request.Bytes, AssetURI.localAssetPath] }, OnThreadCompleted);
    }

    /// <summary>A lost connection may be back in a moment. Nothing half-done is kept as done: the player may try again.</summary>
    void OnJobFailed()
    {
        // Counts failures of the current file alone, since StartDownResources resets the count for
        // each. If mostFailures were 3, the first two failures would each ask again after the
        // delay and the third would give up. Meanwhile the download routine keeps waiting for the
        // same part.
        if (!isExtracting && ++mFailures < mostFailures)
        {
            UIDelayCall.Begin(Object, 1, mFetch);
            return;
        }

        mDownloads?.Stop();
        if (isExtracting)
            ShowAlert("加载压缩包失败，请重试", Alert.YES, _ => StartRoutine(OnExtractResource()));
        else
            OnUpdateFailed();
    }

    /// <summary>
    /// A ResVersion of 0 means there is nothing to compare with. That also lets CheckFilesNextTime
    /// store 0 as a mark that can't equal a wanted version.
    /// </summary>
    static bool IsUpdate() =>
        Config.ResVersion != 0 && !ContentSignature.IsHere(versionKey, Config.ResVersion) && !ContentSignature.IsOutdated(versionKey, Config.ResVersion);

    /// <summary>Something is missing or damaged: the next comparison with the list finds it.</summary>
    public static void CheckFilesNextTime() => Services.Preferences.Set(versionKey, 0);

    /// <summary>
    /// Call it only when the listed files are in place: afterwards IsUpdate may say no, and the
    /// comparison is skipped.
    /// </summary>
    static void SetUpdateCache()
    {
        Services.Preferences.Set(versionKey, Config.ResVersion);
        ContentSignature.Take(versionKey, Config.ResVersion);
    }

    IEnumerator<Wait?> OnUpdateResource()
    {
        isExtracting = false;
        downloadFiles.Clear();
        // After an extraction without update the stored version stays 0, as SetUpdateCache isn't
        // reached on this path. A later start can therefore still compare.
        if (!IsUpdate() || isUnzip)
        {
            StartRoutine(CheckAssetbundleRecord());
            yield break;
        }

        OnGameBrocast();
        SetLabel("正在校验文件中...");
        var address = AssetURI.GetUpdateFilePath(AssetURI.CdnHost, Config.ResVersion);
        Log.Info("加载远程MD5列表---->>>" + address);
        var request = Services.Web.Get(address, listPatience);
        var signature = ContentSignature.IsRequired ? Services.Web.Get(ContentSignature.AddressOf(address), listPatience) : null;
        yield return request;
        if (signature is not null)
            yield return signature;
        if (request.Error is not null || !ContentSignature.IsTrusted(address, Config.ResVersion, request.Bytes, signature?.Error is null ? signature?.Bytes : null))
        {
            Log.Error("加载资源失败：" + (request.Error ?? "签名无效"));
            OnUpdateFailed();
            yield break;
        }

        List<ResourceList.Entry> listed;
        try
        {
            // Read comes before Write, so a list that is refused for a name outside the folder
            // never replaces the files.txt that is here.
            listed = ResourceList.Read(request.Bytes, Util.DataPathAssetBundle);
            AtomicFile.Write(Util.DataPath + "files.txt", request.Bytes);
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Log.Error("加载资源失败：" + exception.Message);
            OnUpdateFailed();
            yield break;
        }

        state = State.Checking;
        var check = Underway.Run(() => FindMissing(listed));
        // Gives the frame back until the check is over, so the screen can show progress and
        // reading Result doesn't block.
        while (!check.IsCompleted)
            yield return null;
        var missing = check.Result;
        curAllDownSize = missing.Sum(static entry => entry.Size);
        curDownSize = curHasDownSize = 0;
        state = State.None;
        AskForDownload(missing);
    }

    /// <summary>Reads every file once, so it works beside the ticks.</summary>
    List<ResourceList.Entry> FindMissing(List<ResourceList.Entry> listed)
    {
        var missing = new List<ResourceList.Entry>();
        for (var i = 0; i < listed.Count; i++)
        {
            if (!File.Exists(listed[i].Path) || !HasChecksum(listed[i]))
                missing.Add(listed[i]);
            // Written beside the main thread as a share of the list: after the first of four files
            // it is 0.25, after the last it is 1.
            progress = (i + 1f) / listed.Count;
        }

        return missing;
    }

    static bool HasChecksum(ResourceList.Entry entry)
    {
        try
        {
            return Util.md5file(entry.Path) == entry.Checksum;
        }
        catch (Exception exception)
        {
            Log.Warning($"{entry.Path} can't be checked and is fetched again: {exception.Message}");
            return false;
        }
    }

    void AskForDownload(List<ResourceList.Entry> missing)
    {
        // Nothing to fetch needs no question, but the routine still runs: its loop is skipped, and
        // it stores the version and goes on to the record.
        if (missing.Count == 0)
        {
            mDownloads = StartRoutine(StartDownResources(missing));
            return;
        }

        // Sizes in the list are kilobytes, so 1536 is shown as 1.50M. A size that can't be read
        // counts as 0, which makes the sum too small but leaves the file in the download.
        var size = $"[FB893D]{curAllDownSize / 1024:0.00}M[-]";
        void Answer(int detail)
        {
            if (detail == 1)
                mDownloads = StartRoutine(StartDownResources(missing));
            else
                Log.Info("退出游戏！");
        }

        // The list has just come, so the server is within reach, whatever the system says: it may run on this machine.
        if (Services.Desktop.Reachability == Reachability.Mobile)
            ShowAlert($"检测到有文件需要更新，大小约{size}，\n但当前您使用的是移动网络，是否继续更新？", Alert.YES | Alert.NO, Answer);
        else
            ShowAlert($"检测到有文件需要更新，大小约{size}。\n\n点击确定继续更新", Alert.YES, Answer);
    }

    /// <summary>One after the other. A file takes its place only when it is what the list says.</summary>
    IEnumerator<Wait?> StartDownResources(List<ResourceList.Entry> missing)
    {
        var source = AssetURI.GetResBundlePath(AssetURI.CdnHost);
        foreach (var entry in missing)
        {
            var part = entry.Path + ".new";
            // A name left from an earlier arrival would end the wait below before the new part is
            // there.
            downloadFiles.Remove(part);
            mFailures = 0;
            // Builds a new event at each call, because the worker clears evParams after a job and
            // a reused event would be empty on the second try. It captures this entry and part, so
            // a retry asks for the same file.
            mFetch = () => mThreadMgr.AddEvent(new ThreadEvent { Key = DownloadEventType.UPDATE_DOWNLOAD, evParams = [source + entry.Name, part] }, OnThreadCompleted);
            mFetch();
            while (!downloadFiles.Contains(part))
                yield return null;
            // A damaged part ends the round without the automatic retries. Files taken before it
            // stay, and the next comparison finds them in order and leaves them out.
            if (!Take(entry, part))
            {
                OnUpdateFailed();
                yield break;
            }
        }

        state = State.None;
        progress = 1;
        SetLabel($"更新完成 ({missing.Count}/{missing.Count})");
        yield return Wait.Seconds(1);
        SetUpdateCache();
        StartRoutine(CheckAssetbundleRecord());
    }

    static bool Take(ResourceList.Entry entry, string part)
    {
        try
        {
            if (Util.md5file(part).Equals(entry.Checksum, StringComparison.OrdinalIgnoreCase))
            {
                Util.MakeWayForFile(entry.Path);
                // The part lies beside its target, and the old file stays in place until the
                // checksum of the new one has matched.
                File.Move(part, entry.Path, overwrite: true);
                return true;
            }

            Log.Error($"{entry.Name} arrived damaged");
            File.Delete(part);
        }
        catch (Exception exception)
        {
            Log.Error($"{entry.Name} can't be kept", exception);
        }

        return false;
    }

    void OnUpdateFailed()
    {
        state = State.None;
        ShowAlert("更新失败，请重试", Alert.YES, _ => StartRoutine(OnUpdateResource()));
    }

    IEnumerator<Wait?> CheckAssetbundleRecord()
    {
        var address = AssetURI.persistentDataPlatformPath + "abRecord.txt";
        Log.Info("Check Assetbundle Record:" + address);
        var request = Services.Web.Get(address);
        yield return request;
        if (request.Error is not null)
        {
            Log.Error("Loading Assetbundle Record Failure!");
            // Without this, IsUpdate could say no on the retry, which would then come straight
            // back to the same unreadable record.
            CheckFilesNextTime();
            OnUpdateFailed();
            yield break;
        }

        AssetManager.Instace.Initialization(AssetRecord.Read(request.Text));
        Log.Info("Check Assetbundle Record Success!");
        // False means that files may be damaged. A missing library returns true, as
        // TryStartScripts has already shown its own message for that.
        if (!TryStartScripts())
            OfferNewStart();
    }
}
