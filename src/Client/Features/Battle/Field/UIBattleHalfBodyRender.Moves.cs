/*
 * Starts the card's entrances, glides and clips. Tweens act on the card object or its widget while
 * clips run on rootAnimation, so a glide and a walk can go on together. Clips here start through
 * Play, which does nothing once mIsDied is set; whatever follows a clip is timed with After from
 * its length and speed.
 */
namespace Sixfold;

public partial class UIBattleHalfBodyRender
{
    static readonly Curve straight = new(new Curve.Key(0, 0, 0, 1), new Curve.Key(1, 1, 1));
    static readonly Curve faster = new(new Curve.Key(0, 0), new Curve.Key(1, 1, 2));

    /// <summary>Stays large for long, then shrinks at once.</summary>
    static readonly Curve sudden = new(new Curve.Key(0, 0), new Curve.Key(1, 1, 4));

    public void FadeShow() => Fade.Begin(widget.Object, 0.5f, 1, from: 0);

    /// <summary>Falls into its place from above.</summary>
    public void FallShow(Action? onFinish)
    {
        // Read first, as the end of a glide that starts 100 above it. onFinish comes with that end
        // at 0.45 s, while the shrinking from 4 to 1 lasts until 0.5 s.
        var place = Object.Position;
        Glide(Object, 0.45f, place, faster, onFinish, from: place + new Vector2(0, 100));
        Grow.Begin(Object, 0.5f, Vector2.One, new Vector2(4)).Curve = sudden;
        Fade.Begin(widget.Object, 0.2f, 1, from: 0);
    }

    /// <summary>Lands with a jolt.</summary>
    public void ShakerShow(Action? onFinish)
    {
        // onFinish hangs on this fade of 0.2 s, so it runs while the card still shrinks for
        // another 0.1 s.
        var fade = Fade.Begin(widget.Object, 0.2f, 1, from: 0.5f);
        if (onFinish is not null)
            fade.Ended.AddOnce(onFinish);
        Grow.Begin(Object, 0.3f, Vector2.One, new Vector2(1.3f)).Curve = sudden;
    }

    /// <summary>To a place beside its own; a dash grows faster all the way.</summary>
    public void Move(Vector2 target, float duration, Action? onFinish, bool isDash) =>
        Glide(Object, duration, target, isDash ? faster : straight, onFinish);

    public void StartWalk(float speed) => Play("CardMove", speed);

    public void SetWalkSpeed(float speed)
    {
        // A strike or swell keeps its own speed, because the delay of its callback was reckoned
        // from it.
        if (rootAnimation.IsPlaying("CardMove"))
            rootAnimation.Speed = speed;
    }

    public void EndWalk()
    {
        root.Scale = Vector2.One;
        rootAnimation.Stop();
        Rest();
    }

    /// <summary>Winds up and strikes.</summary>
    public void Wave(float speed, Action? onFinish = null) => CenterWave(speed, onFinish);

    public void CenterWave(float speed, Action? onFinish = null)
    {
        Play("CardWave", speed);
        // A clip of 1 s at speed 2 ends after 0.5 s. onFinish runs even if the figure has died,
        // and before the check, so a death that it causes also leaves the turn alone.
        After(rootAnimation.LengthOf("CardWave") / speed, () =>
        {
            onFinish?.Invoke();
            if (!mIsDied)
                rootAnimation.Object.Turn = 0;
        });
    }

    /// <summary>Swells with power.</summary>
    public void Zoom(float speed, Action? onFinish = null)
    {
        Play("CardZoom", speed);
        if (onFinish is not null)
            After(rootAnimation.LengthOf("CardZoom") / speed, onFinish);
    }

    void Play(string clip, float speed)
    {
        if (mIsDied)
            return;
        rootAnimation.Speed = speed;
        rootAnimation.Start(clip);
    }

    /// <summary>All clips begin with the figure at rest.</summary>
    void Rest() => rootAnimation.Rewind("CardDie");

    static void Glide(SceneObject target, float duration, Vector2 to, Curve? curve, Action? onFinish, Vector2? from = null)
    {
        var move = Engine.Move.Begin(target, duration, to, from);
        move.Curve = curve;
        if (onFinish is not null)
            move.Ended.AddOnce(onFinish);
    }
}
