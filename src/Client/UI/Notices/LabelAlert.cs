namespace Sixfold;

/// <summary>A short notice that slides in, waits and slides away. It never blocks touches.</summary>
[ForScripts]
public class LabelAlert : DisableBehaviour
{
    // Upper edge of the latest, from the middle of the picture: below the heads of screens, or farther down.
    const int high = 400;
    const int low = -180;
    const int overlap = 4;
    const int margin = 20;

    static readonly List<LabelAlert> mShown = [];
    static int mCount;

    public Label? label;
    public Sprite? background;

    float mPlace;

    /// <summary>Away from what the player has just touched.</summary>
    static int Top => PopupManager.Root!.FromWorld(Stage.Current.Input.World).Y > 0 ? low : high;

    /// <summary>Nothing to say shows nothing.</summary>
    public static LabelAlert? Show(string text, SceneObject? parent = null)
    {
        if (string.IsNullOrEmpty(text) || AssetManager.Instace.LoadAtCommon("LabelAlert") is not { } template || (parent.Live() ?? PopupManager.Root) is not { } place)
            return null;
        var toast = template.Make(place);
        if (toast.Get<Panel>() is { } panel)
            panel.Depth = DepthConfig.Alert + mCount;
        if (toast.Get<LabelAlert>() is not { } alert)
            return null;
        alert.label?.Text = text;
        var height = alert.Grow();
        // Each can be read to its end: those before it make room.
        mShown.RemoveAll(static earlier => earlier.Live() is null);
        foreach (var earlier in mShown)
            earlier.MoveTo(earlier.mPlace - height + overlap);
        mShown.Add(alert);
        alert.Open(Top - height / 2);
        return alert;
    }

    /// <summary>Some list what a player has won, one thing a line.</summary>
    float Grow()
    {
        if (label is null || background is null)
            return 0;
        return background.Height = Math.Max(background.Height, label.Height + margin);
    }

    /// <summary>Lets it come in once more.</summary>
    public void Open() => Open(mPlace);

    void Open(float place)
    {
        Object.Position = new Vector2(0, place - 50);
        MoveTo(place);
        Fade.Begin(Object, 0.2f, 1, from: 0);
        UIDelayCall.Begin(Object, 1.2f, Leave);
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

    void MoveTo(float place)
    {
        mPlace = place;
        Move.Begin(Object, 0.2f, new Vector2(0, place)).Ease = Easing.Out;
    }

    void Leave()
    {
        mShown.Remove(this);
        var way = Move.Begin(Object, 0.3f, new Vector2(0, mPlace + 100));
        way.Ease = Easing.In;
        way.Ended.AddOnce(Close);
    }
}
