/*
 * Gives ThreadManager a folder to copy and notes with every notice the thread that delivered it.
 * The copy must be complete, nested file included, and both notices, progress first and then the
 * end, must arrive on the thread that drives the host.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class WorkerTests : IDisposable
{
    readonly ClientHost host = new();
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("sixfold");

    public void Dispose()
    {
        host.Dispose();
        folder.Delete(recursive: true);
    }

    /// <summary>A script that hears of its job must not run beside the others.</summary>
    [Fact]
    public void NoticesOfACopiedFolderComeBetweenTheTicks()
    {
        var (source, copy) = (folder.CreateSubdirectory("source"), Path.Combine(folder.FullName, "copy"));
        // The file lies one folder down, so a copy of the top level alone would fail the test.
        File.WriteAllText(Path.Combine(source.CreateSubdirectory("deep").FullName, "file"), "as it was");
        var notices = new List<(string, int)>();
        var worker = new SceneObject("Worker", host.Root).Add<ThreadManager>();
        host.Tick();
        worker.AddEvent(
            new ThreadEvent { Key = DownloadEventType.UPDATE_STREAM, evParams = [source.FullName, copy] },
            notice => notices.Add((notice.evName, Environment.CurrentManagedThreadId)));
        host.Run(0.1f);
        Assert.Equal("as it was", File.ReadAllText(Path.Combine(copy, "deep", "file")));
        // The test calls Run itself, so its own thread is the one the ticks run on.
        var main = Environment.CurrentManagedThreadId;
        Assert.Equal([(DownloadEventType.UPDATE_EXTRACT_PROGRESS, main), (DownloadEventType.UPDATE_EXTRACT, main)], notices);
    }
}
