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

    /// <summary>How far it swells as it comes, where the picture's edge leaves the room.</summary>
    const float swollen = 2.5f;

    Vector2 size;
    bool isCounted;

    private protected abstract NumberPool Pool { get; }

    /// <summary>In front of each character in the pictures' names.</summary>
    public void SetPrefix(string value) => numberSprite.prefix = value;

    /// <summary>Large ones in 万 and 亿; the pictures are called after letters.</summary>
    public static string Short(long number) => number switch
    {
        < 100_000 => $"{number}",
        < 1_000_000 => $"{number / 10_000}p{number / 1000 % 10}w",
        < 100_000_000 => $"{number / 10_000}w",
        < 1_000_000_000 => $"{number / 100_000_000}p{number / 10_000_000 % 10}y",
        _ => $"{number / 100_000_000}y",
    };

    public void SetNumber(char sign, long number) => SetNumber(sign + Short(Math.Abs(number)));

    /// <summary>Any text that there are pictures for, as scripts write it: "-120".</summary>
    public void SetNumber(string text)
    {
        numberSprite.Number = text;
        numberSprite.Object.Scale = size * Math.Min(1, widest / Math.Max(1, numberSprite.ActualWidth));
    }

    public void StartTween(float ts)
    {
        panel.Alpha = 1;
        var half = numberSprite.ActualWidth * numberSprite.Object.Scale.X / 2;
        var place = PopupManager.Root!.FromWorld(Object.WorldPosition);
        var most = new Vector2(Math.Clamp((Screen.Width / 2f - MathF.Abs(place.X)) / half, 1, swollen));
        var swell = Grow.Begin(Object, 0.03f / ts, most, most * 0.8f);
        Object.Scale = most * 0.8f;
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
