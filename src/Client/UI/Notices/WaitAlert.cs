namespace Sixfold;

/// <summary>Blocks all touches while a long batch request runs, and after half a second shows its progress.</summary>
[ForScripts]
public class WaitAlert : Component
{
    static WaitAlert? mInstance;

    public SceneObject? alert;
    public Sprite? overlay;
    public Bar? progress;

    int _progressFrame;
    float _progressCur;
    bool _progressFinish = true;
    UIDelayCall? mDelay;

    public static void Show(int frame)
    {
        if (mInstance == null)
        {
            if (AssetManager.Instace.LoadAtCommon("WaitAlert")?.Make() is not { } popup)
                return;
            PopupManager.AddPopup(popup, true, false);
            mInstance = popup.Get<WaitAlert>();
        }

        mInstance.Live()?.Open(frame);
    }

    public static void Hide() => mInstance.Live()?.Close();

    public void Open(int frame)
    {
        // A closing that is under way must not take this one along.
        UpdateManager.GetInstance().RemoveDelayCall(FinishClose);
        _progressFrame = frame;
        _progressCur = 0;
        _progressFinish = true;
        Object.Active = true;
        mDelay = UIDelayCall.Begin(Object, 0.5f, DelayShow);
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

    protected override void OnStart()
    {
        if (mDelay == null || _progressFinish)
            ShowBox(false);
    }

    protected override void OnFrame(float elapsed)
    {
        if (_progressFinish || _progressFrame <= 0)
            return;
        _progressCur += 100f / _progressFrame;
        if (_progressCur < 100)
            SetProgress(_progressCur / 100);
    }

    void DelayShow()
    {
        mDelay = UIDelayCall.Begin(Object, Config.Timeout, Timeout);
        SetProgress(0);
        ShowBox(true);
        _progressFinish = false;
    }

    void FinishClose()
    {
        if (IsDestroyed)
            return;
        _progressFrame = 0;
        _progressCur = 0;
        ShowBox(false);
        Object.Active = false;
        if (mDelay.Live() is not { } delay)
            return;
        delay.Enabled = false;
        delay.onFinished = null;
    }

    void ShowBox(bool shown)
    {
        if (overlay.Live() is { } shade)
            shade.Alpha = shown ? 1 : 0;
        if (alert.Live() is { } box)
            box.Active = shown;
    }
}
