namespace Sixfold;

/// <summary>A short notice that slides in, waits and slides away. It never blocks touches.</summary>
[ForScripts]
public class LabelAlert : DisableBehaviour
{
    static int mCount;
    static LabelAlert? mLatest;

    const int margin = 20;

    public Label? label;
    public Sprite? background;

    /// <summary>Nothing to say shows nothing.</summary>
    public static LabelAlert? Show(string text, SceneObject? parent = null)
    {
        if (string.IsNullOrEmpty(text) || AssetManager.Instace.LoadAtCommon("LabelAlert") is not { } template || (parent.Live() ?? PopupManager.Root) is not { } place)
            return null;
        var toast = template.Make(place);
        toast.Position = Vector2.Zero;
        if (toast.Get<Panel>() is { } panel)
            panel.Depth = DepthConfig.Alert + mCount;
        var alert = toast.Get<LabelAlert>();
        if (alert?.label is { } line)
            line.Text = text;
        alert?.Grow();
        alert?.Open();
        // Two texts on top of each other can't be read.
        if (mLatest.Live() is { } earlier)
            Fade.Begin(earlier.Object, 0.1f, 0).Delay = 0;
        return mLatest = alert;
    }

    /// <summary>Some list what a player has won, one thing a line.</summary>
    void Grow()
    {
        if (label is { } text && background is { } strip)
            strip.Height = Math.Max(strip.Height, text.Height + margin);
    }

    public void Open()
    {
        var move = Move.Begin(Object, 0.2f, Vector2.Zero, new Vector2(0, -50));
        move.Delay = 0;
        move.Ease = Easing.Out;
        Fade.Begin(Object, 0.2f, 1, from: 0);
        move.Ended.AddOnce(Leave);
    }

    public void Close()
    {
        if (IsDestroyed)
            return;
        Object.Destroy();
        mCount--;
    }

    protected override void OnStart()
    {
        mCount++;
        base.OnStart();
    }

    void Leave()
    {
        var move = Move.Begin(Object, 0.3f, new Vector2(0, 100), new Vector2(0, -10));
        move.Delay = 1;
        move.Ease = Easing.In;
        if (mLatest == this)
            Fade.Begin(Object, 0.3f, 0).Delay = 1;
        move.Ended.AddOnce(Close);
    }
}
