namespace Sixfold;

/// <summary>Blocks all touches from the start, and shows why only after a while. It is made once and hidden between its uses.</summary>
[ForScripts]
public abstract class WaitingOverlay : Component
{
    /// <summary>The visible part.</summary>
    public SceneObject? alert;
    public Sprite? overlay;

    UIDelayCall? mDelay;

    /// <summary>The one there is, or a new one; none when its template is missing.</summary>
    private protected static T? Find<T>(ref T? instance) where T : WaitingOverlay
    {
        if (instance == null && AssetManager.Instace.LoadAtCommon(typeof(T).Name)?.Make() is { } popup)
        {
            PopupManager.AddPopup(popup);
            instance = popup.Get<T>();
        }

        return instance.Live();
    }

    /// <summary>One thing can be awaited at a time: the next takes its place.</summary>
    protected void CallAfter(float seconds, Action action) => mDelay = UIDelayCall.Begin(Object, seconds, action);

    protected void ShowBox(bool shown)
    {
        if (overlay.Live() is { } shade)
            shade.Alpha = shown ? 1 : 0;
        if (alert.Live() is { } box)
            box.Active = shown;
    }

    protected void Disappear()
    {
        ShowBox(false);
        Object.Active = false;
        if (mDelay.Live() is not { } delay)
            return;
        delay.Enabled = false;
        delay.onFinished = null;
    }
}
