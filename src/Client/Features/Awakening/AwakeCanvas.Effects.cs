namespace Sixfold;

// What the player sees when a place is filled, and when the hero awakens.
public sealed partial class AwakeCanvas
{
    [Child("Border/HeroCanvas/Clear/ImgClear")] Sprite mClear;

    /// <summary>The hero is shown as it was until its awakening is over.</summary>
    bool mIsPlaying;

    /// <summary>What an item has given floats up.</summary>
    public void OnClearAwakeEquip(object? text) => FloatText.show(text as string ?? "", 40, ColorConfig.GreenString, 0, 40, 0, 100, 1);

    /// <summary>The four items fly into the hero, who awakens.</summary>
    public void PlayEffect(object? data)
    {
        if (data is not AwakeVO awakened)
            return;
        mIsPlaying = true;
        var locker = EffectManager.LockScreen(Object);
        foreach (var item in mItems)
        {
            item.SetData(null);
            FlyingStrength.Begin(item.Object, HeroBody);
        }

        UIDelayCall.Begin(locker, FlyingStrength.Duration, () =>
        {
            locker.Destroy();
            HeroReliveSuccPopup.ShowEffect(() => Finish(awakened), null);
        });
    }

    void Finish(AwakeVO awakened)
    {
        if (IsDestroyed || !mIsPlaying)
            return;
        mIsPlaying = false;
        if (awakened.heroinfo is { } hero && AwakeningStep.LineOf(hero.hero_id, XmlModel.GetInstance()) is { } line
            && Array.IndexOf(AwakeningStep.OpeningsOf(line), hero.awaken_lv) is >= 0 and var place && hero.awaken_skill?.ElementAtOrDefault(place) is { } skill)
            onTrigger?.Invoke(AwakeEventType.HERO_AWAKEN_CLEAR, skill);
        OnClearAwakeHero();
        onTrigger?.Invoke(AwakeEventType.AWAKE_HERO_INFO, awakened);
    }

    /// <summary>Another hero is shown next.</summary>
    [NotForScripts]
    public void EndEffect() => mIsPlaying = false;

    void OnClearAwakeHero()
    {
        var title = mClear.Object;
        title.Active = true;
        mClear.Alpha = 1;
        title.Position = Vector2.Zero;
        Grow.Begin(title, 0.2f, Vector2.One, new Vector2(2));
        UIDelayCall.Begin(title, 0.7f, () =>
        {
            Move.Begin(title, 0.9f, new Vector2(0, 100));
            var fade = Fade.Begin(title, 0.9f, 0);
            fade.Ended.Clear();
            fade.Ended.AddOnce(() => title.Active = false);
        });
    }
}
