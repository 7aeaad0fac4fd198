/*
 * Open activates the object at once, and DelayShow brings up the box and starts the bar half a
 * second later. Close fills the bar and leaves the hiding to FinishClose, a tenth of a second on.
 * In between, _progressFinish tells OnFrame whether the bar may move.
 */
namespace Sixfold;

/// <summary>Blocks all touches while a long batch request runs, and after half a second shows its progress.</summary>
[ForScripts]
public class WaitAlert : WaitingOverlay
{
    static WaitAlert? mInstance;

    public Bar? progress;

    int _progressFrame;
    float _progressCur;
    bool _progressFinish = true;

    public static void Show(int frame) => Find(ref mInstance)?.Open(frame);

    public static void Hide() => mInstance.Live()?.Close();

    public void Open(int frame)
    {
        // A closing that is under way must not take this one along.
        UpdateManager.GetInstance().RemoveDelayCall(FinishClose);
        _progressFrame = frame;
        _progressCur = 0;
        _progressFinish = true;
        Object.Active = true;
        CallAfter(0.5f, DelayShow);
    }

    public void SetProgress(float value)
    {
        if (progress.Live() is { } bar)
            bar.Value = value;
    }

    public void Timeout() => Hide();

    public void Close()
    {
        _progressFinish = true;
        SetProgress(1);
        UpdateManager.GetInstance().RemoveDelayCall(FinishClose);
        UpdateManager.GetInstance().DelayCall(FinishClose, 0.1f);
    }

    protected override void OnFrame(float elapsed)
    {
        if (_progressFinish || _progressFrame <= 0)
            return;
        // With 50 frames each one adds 2 percent. The bar halts at 98, because 100 isn't drawn
        // here: only Close fills it.
        _progressCur += 100f / _progressFrame;
        if (_progressCur < 100)
            SetProgress(_progressCur / 100);
    }

    void DelayShow()
    {
        // Counted from the moment the box appears, so the whole wait is half a second longer than
        // Config.Timeout.
        CallAfter(Config.Timeout, Timeout);
        SetProgress(0);
        ShowBox(true);
        _progressFinish = false;
    }

    void FinishClose()
    {
        // The object may have been destroyed during the delay.
        if (IsDestroyed)
            return;
        _progressFrame = 0;
        _progressCur = 0;
        Disappear();
    }
}
