using System.Collections.Concurrent;
using System.Diagnostics;

namespace Sixfold;

/// <summary>
/// Runs long jobs with files away from the main thread, one after the other. Downloads run by ticks.
/// All notices come on the main thread, since scripts may hear them.
/// </summary>
[ForScripts]
public sealed class ThreadManager : Component
{
    readonly BlockingCollection<(ThreadEvent Job, IDisposable Underway)> events = new();
    readonly ConcurrentQueue<Action> mainThreadActions = new();
    readonly Stopwatch sw = new();
    Action<NotiData>? func;

    /// <summary>The callback hears the notices of every job from now on.</summary>
    public void AddEvent(ThreadEvent ev, Action<NotiData>? func)
    {
        this.func = func;
        if (!events.IsAddingCompleted)
            events.Add((ev, Underway.Begin()));
    }

    /// <summary>Share of 0 to 1; 1 also tells that the job is over.</summary>
    [NotForScripts]
    public void ExtractProgress(float progress)
    {
        NotifySoon(DownloadEventType.UPDATE_EXTRACT_PROGRESS, progress);
        if (progress >= 1)
            NotifySoon(DownloadEventType.UPDATE_EXTRACT, null);
    }

    protected override void OnStart() => new Thread(Work) { IsBackground = true, Name = "Worker" }.Start();

    protected override void OnFrame(float elapsed)
    {
        while (mainThreadActions.TryDequeue(out var action))
            action();
    }

    protected override void OnDestroyed()
    {
        func = null;
        events.CompleteAdding();
    }

    void Notify(string name, object? param) => func?.Invoke(new NotiData(name, param));

    /// <summary>For the worker thread.</summary>
    void NotifySoon(string name, object? param) => mainThreadActions.Enqueue(() => Notify(name, param));

    void Work()
    {
        foreach (var (job, underway) in events.GetConsumingEnumerable())
        {
            try
            {
                if (!IsDestroyed)
                    Run(job);
            }
            catch (Exception exception)
            {
                Log.Error($"The job {job.Key} failed", exception);
                NotifySoon(DownloadEventType.UPDATE_FAILED, exception.Message);
            }

            // Whoever waits for the next job still holds this one.
            job.evParams.Clear();
            // The archive has taken several times its size, which the system gets back only so.
            if (job.Key == DownloadEventType.UPDATE_EXTRACT)
                GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
            underway.Dispose();
        }

        events.Dispose();
    }

    void Run(ThreadEvent job)
    {
        switch (job.Key)
        {
            case DownloadEventType.UPDATE_EXTRACT:
                FirstPackage.Extract((byte[])job.evParams[0], Text(job, 1), ExtractProgress);
                break;
            case DownloadEventType.UPDATE_DOWNLOAD:
                var (address, path) = (Text(job, 0), Text(job, 1));
                mainThreadActions.Enqueue(() => StartRoutine(DownloadFileCoroutine(address, path)));
                break;
            case DownloadEventType.UPDATE_STREAM:
                CopyFolder(Text(job, 0), Text(job, 1));
                break;
        }
    }

    static string Text(ThreadEvent job, int index) => job.evParams[index].ToString() ?? "";

    IEnumerator<Wait?> DownloadFileCoroutine(string url, string savePath)
    {
        Log.Info("DownloadFileCoroutine:" + url.Split('?')[0]);
        sw.Restart();
        var request = Services.Web.Download(url, savePath);
        while (!request.IsDone)
        {
            NotifyProgress(request);
            yield return null;
        }

        if (request.Error is null)
        {
            // Small files arrive between two frames and count as well.
            NotifyProgress(request);
            Notify(DownloadEventType.UPDATE_DOWNLOAD, savePath);
            yield break;
        }

        Log.Error("[Completed] Error=" + request.Error);
        Notify(DownloadEventType.UPDATE_FAILED, request.Error);
    }

    void NotifyProgress(WebRequest request)
    {
        var seconds = sw.Elapsed.TotalSeconds;
        var speed = request.Received / 1024.0 / (seconds > 0.01 ? seconds : 1);
        Notify(DownloadEventType.UPDATE_PROGRESS, $"{request.Received}|({speed:0.00} kb/s)");
    }

    void CopyFolder(string source, string destination)
    {
        Directory.CreateDirectory(destination);
        var files = Directory.GetFiles(source, "*", SearchOption.AllDirectories);
        for (var i = 0; i < files.Length; i++)
        {
            var target = Path.Combine(destination, Path.GetRelativePath(source, files[i]));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Delete(target);
            File.Copy(files[i], target);
            ExtractProgress((i + 1f) / files.Length);
        }
    }
}
