namespace Sixfold;

/// <summary>Darkness with a hole in it. Touches go only through the hole, and light closes in on it.</summary>
[ForScripts]
public sealed class GuideOverlay : UIAutoCommitBehaviour
{
    const float closing = 0.4f;
    const float pulse = 0.6f;
    const float margin = 24;

    static readonly Vector2 far = new(3);
    static readonly Vector2 swollen = new(1.08f);

    [Child("Top")] Sprite mTop;
    [Child("Bottom")] Sprite mBottom;
    [Child("Left")] Sprite mLeft;
    [Child("Right")] Sprite mRight;
    [Child("Focus")] Sprite mFocus;
    [Child("Halo")] Sprite mHalo;

    Area mData;

    /// <summary>Nothing gets dark: what lies around the hole wants to be looked at, too.</summary>
    public bool IsLight { get; set; }

    /// <param name="hole">In the overlay's own space; an empty one leaves the whole picture light.</param>
    public void Show(Area hole)
    {
        Object.Active = true;
        mData = hole;
        KeepTouches(true);
        InvalidNow();
    }

    /// <summary>Otherwise the darkness leaves them to what lies below, until there is another hole.</summary>
    public void KeepTouches(bool isKept)
    {
        foreach (var part in (Sprite[])[mTop, mBottom, mLeft, mRight])
            part.Object.Get<TouchArea>()!.Enabled = isKept;
    }

    public void Show(Area hole, Vector2 posOffset, Vector2 sizeOffset) => Show(new Area(hole.Centre + posOffset, hole.Size + sizeOffset));

    public void Show(SceneObject target) => Show(target, Vector2.Zero, Vector2.Zero);

    public void Show(SceneObject target, Vector2 posOffset, Vector2 sizeOffset) => Show(Widget.Measure(target, Object), posOffset, sizeOffset);

    public void Hide() => Object.Active = false;

    protected override void CommitData()
    {
        var isOpen = mData.Size is { X: > 0, Y: > 0 };
        foreach (var part in (Sprite[])[mTop, mBottom, mLeft, mRight, mFocus])
            part.Object.Active = isOpen;
        mHalo.Object.Active = false;
        if (!isOpen)
            return;
        var screen = new Vector2(Config.RealWidth, Config.RealHeight) / 2;
        var (low, high) = (Edge(mData.Low, screen), Edge(mData.High, screen));
        Cover(mTop, new Vector2(-screen.X, high.Y), screen);
        Cover(mBottom, -screen, new Vector2(screen.X, low.Y));
        Cover(mLeft, new Vector2(-screen.X, low.Y), new Vector2(low.X, high.Y));
        Cover(mRight, new Vector2(high.X, low.Y), new Vector2(screen.X, high.Y));
        CloseIn();
    }

    /// <summary>Widgets have whole sizes. Between darker parts of any other size there would be light lines.</summary>
    static Vector2 Edge(Vector2 point, Vector2 screen)
    {
        var fromCorner = Vector2.Clamp(point + screen, Vector2.Zero, screen * 2);
        return new Vector2(MathF.Round(fromCorner.X), MathF.Round(fromCorner.Y)) - screen;
    }

    void Cover(Sprite part, Vector2 low, Vector2 high)
    {
        part.Alpha = IsLight ? 0 : 1;
        part.Object.Position = (low + high) / 2;
        part.Size = Vector2.Max(high - low, Vector2.Zero);
    }

    void CloseIn()
    {
        mFocus.Size = mHalo.Size = mData.Size + new Vector2(margin);
        mFocus.Object.Position = mHalo.Object.Position = mData.Centre;
        var focus = Grow.Begin(mFocus.Object, closing, Vector2.One, from: far);
        focus.Ease = Easing.In;
        focus.Ended.AddOnce(Pulse);
    }

    void Pulse()
    {
        mFocus.Object.Active = false;
        mHalo.Object.Active = true;
        var grow = Grow.Begin(mHalo.Object, pulse, swollen, from: Vector2.One);
        (grow.Ease, grow.Repeat, grow.Rate) = (Easing.InOut, Repeat.PingPong, 20);
        var fade = Fade.Begin(mHalo.Object, pulse, 1, from: 0.5f);
        (fade.Ease, fade.Repeat, fade.Rate) = (Easing.InOut, Repeat.PingPong, 20);
    }
}
