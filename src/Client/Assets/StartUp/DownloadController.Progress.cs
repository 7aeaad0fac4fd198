/*
 * Turns the reports of the file jobs into the bar and its label. OnThreadCompleted only stores
 * numbers and a state; the UpdateProgress loop shows them on its next turn through ShowState,
 * which also starts the next step after extraction or failure. The sizes are kept in units of 1024
 * bytes and divided by 1024 once more for the label.
 */
using System.Globalization;

namespace Sixfold;

public sealed partial class DownloadController
{
    /// <summary>What the bar's label tells.</summary>
    enum State
    {
        None,
        Extracting,
        Extracted,
        Downloading,
        Checking,
        Starting,
        Failed,
    }

    /// <summary>Written by the check of the files, too, which runs beside the ticks.</summary>
    volatile float progress;
    State state;
    string downRate = "";
    double curAllDownSize;
    /// <summary>
    /// Covers the file in progress; curHasDownSize sums the finished ones.
    /// </summary>
    double curDownSize;
    double curHasDownSize;
    readonly HashSet<string> downloadFiles = [];

    IEnumerator<Wait?> UpdateProgress()
    {
        while (true)
        {
            if (mProgressBar is not null)
                mProgressBar.Value = progress;
            ShowState();
            yield return null;
        }
    }

    void ShowState()
    {
        switch (state)
        {
            case State.Extracting:
                SetLabel($"游戏正在初始化({progress * 100:0.00}% 不消耗流量)\n首次初始化需要较长时间，请稍后…");
                break;
            case State.Extracted:
                SetLabel("初始化完成...");
                // Cleared first, since the loop comes by again and would start the update a second
                // time.
                state = State.None;
                StartRoutine(OnUpdateResource());
                break;
            case State.Downloading:
                SetLabel($"游戏更新中 {(curHasDownSize + curDownSize) / 1024:0.00}M/{curAllDownSize / 1024:0.00}M{downRate}");
                break;
            case State.Checking:
                SetLabel($"校验文件中 {progress * 100:0}%");
                break;
            case State.Starting:
                SetLabel("游戏正在初始化(不消耗流量)...\n首次初始化需要较长时间，请稍后…");
                // Measures nothing: the bar creeps up by a hundredth each turn and starts over
                // once past 1, to show that work goes on.
                progress = progress > 1 ? 0 : progress + 0.01f;
                break;
            case State.Failed:
                // Reset so that one failure is handled once, and before the call, so that a state
                // set there survives.
                state = State.None;
                OnJobFailed();
                break;
        }
    }

    void OnThreadCompleted(NotiData notice)
    {
        switch (notice.evName)
        {
            case DownloadEventType.UPDATE_EXTRACT_PROGRESS:
                progress = (float)notice.evParam!;
                state = State.Extracting;
                break;
            case DownloadEventType.UPDATE_EXTRACT:
                state = State.Extracted;
                break;
            case DownloadEventType.UPDATE_PROGRESS:
                var parts = ((string)notice.evParam!).Split('|');
                // The report reads "bytes|rate", where the rate may be absent: "524288" gives 512
                // and an empty rate.
                curDownSize = double.Parse(parts[0], CultureInfo.InvariantCulture) / 1024;
                // With 512 finished, 512 under way and 2048 in all this is 0.5. Without a total
                // the bar is full, which avoids dividing by zero.
                progress = curAllDownSize > 0 ? (float)((curDownSize + curHasDownSize) / curAllDownSize) : 1;
                downRate = parts.ElementAtOrDefault(1) ?? "";
                state = State.Downloading;
                break;
            case DownloadEventType.UPDATE_DOWNLOAD:
                // The last reported size of the file moves to the finished sum, and the current
                // one is zeroed so that it isn't counted twice.
                curHasDownSize += curDownSize;
                curDownSize = 0;
                downloadFiles.Add((string)notice.evParam!);
                break;
            case DownloadEventType.UPDATE_FAILED:
                state = State.Failed;
                break;
        }
    }
}
