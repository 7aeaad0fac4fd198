namespace Sixfold;

/// <summary>Damage or healing that jumps out of a card.</summary>
[ForScripts]
public abstract class FightNumber : Component
{
    public Panel panel;
    public NumberSprite numberSprite;
    public Sprite? critical;

    /// <summary>Of a row of digits; longer ones are drawn smaller, or neighbours could not be told apart.</summary>
    const float widest = 172;

    Vector2 size;
    bool isCounted;

    private protected abstract NumberPool Pool { get; }

    /// <summary>In front of each character in the pictures' names.</summary>
    public void SetPrefix(string value) => numberSprite.prefix = value;

    public void SetNumber(string value)
    {
        numberSprite.Number = value;
        numberSprite.Object.Scale = size * Math.Min(1, widest / Math.Max(1, numberSprite.ActualWidth));
    }

    public void StartTween(float ts)
    {
        panel.Alpha = 1;
        var swell = Grow.Begin(Object, 0.03f / ts, new Vector2(2.5f), new Vector2(2));
        Object.Scale = new Vector2(2);
        (swell.Delay, swell.Ease) = (0.01f, Easing.In);
        swell.Ended.Clear();
        swell.Ended.AddOnce(() =>
        {
            var shrink = Grow.Begin(Object, 0.05f / ts, Vector2.One);
            shrink.Ease = Easing.Out;
            shrink.Ended.AddOnce(() => Rise(ts));
        });
    }

    protected override void OnCreated() => size = numberSprite.Object.Scale;

    protected override void OnStart()
    {
        isCounted = true;
        panel.Depth = Pool.Enter();
    }

    protected override void OnDestroyed()
    {
        if (isCounted)
            Pool.Leave();
    }

    void Rise(float ts)
    {
        Move.Begin(Object, 0.3f, Object.Position + new Vector2(0, 50)).Delay = 0.5f / ts;
        var fade = Fade.Begin(Object, 0.3f / ts, 0);
        fade.Delay = 0.5f / ts;
        fade.Ended.Clear();
        fade.Ended.AddOnce(() =>
        {
            Object.Active = false;
            Pool.Add(Object);
        });
    }
}
