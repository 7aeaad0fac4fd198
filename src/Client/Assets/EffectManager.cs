namespace Sixfold;

/// <summary>Short effects on top of the interface. Each is destroyed when it ends, or by its caller.</summary>
[ForScripts]
public static class EffectManager
{
    /// <summary>An animation of an effect's atlas; the caller sets its rate, loop and end.</summary>
    public static UIAnimation Show(string name, string prefix, SceneObject parent) => Animate(new SceneObject("EffectAnimation", parent), name, prefix);

    /// <summary>The same in a panel of its own.</summary>
    public static UIAnimation Show(string name, string prefix, int depth, SceneObject parent, int sortingOrder)
    {
        var place = new SceneObject("EffectAnimation", parent);
        var panel = place.Add<Panel>();
        panel.Depth = depth;
        panel.Order = sortingOrder;
        return Animate(new SceneObject("Animation", place), name, prefix);
    }

    /// <summary>Plays it once over an object's widgets, and lets it go.</summary>
    [NotForScripts]
    public static UIAnimation PlayOnce(string name, string prefix, SceneObject parent, Vector2 size, int framerate, int depth)
    {
        var animation = Show(name, prefix, parent);
        (animation.width, animation.height) = ((int)size.X, (int)size.Y);
        (animation.framerate, animation.depth, animation.loop, animation.destroyOnFinish) = (framerate, depth, false, true);
        animation.Play();
        return animation;
    }

    /// <summary>Stamps a word of the common controls over an object.</summary>
    public static void ShowName(string name, SceneObject parent, int depth)
    {
        var stamp = new SceneObject("NameEffect", parent) { Scale = new Vector2(3) };
        stamp.Add<Panel>().Depth = depth;
        var sprite = stamp.Add<Sprite>();
        sprite.Atlas = AssetManager.Instace.LoadCommonAtlas("Controls");
        sprite.Picture = name;
        sprite.UseNaturalSize();

        Grow.Begin(stamp, 0.15f, new Vector2(0.8f)).Ended.AddOnce(() =>
        {
            var back = Grow.Begin(stamp, 0.1f, Vector2.One);
            back.Ease = Easing.BounceIn;
            back.Ended.AddOnce(() =>
            {
                var fade = Fade.Begin(stamp, 0.5f, 0);
                fade.Delay = 1;
                fade.Ended.AddOnce(stamp.Destroy);
            });
        });
    }

    /// <summary>Keeps the player from touching anything until the caller destroys it.</summary>
    public static SceneObject LockScreen(SceneObject parent)
    {
        var locker = new SceneObject("ScreenLocker", parent);
        // Modules hang from the top edge.
        locker.WorldPosition = PopupManager.Root?.WorldPosition ?? Vector2.Zero;
        locker.Add<Panel>().Depth = 999;
        locker.Add<TouchArea>().Size = new Vector2(Config.RealWidth, Config.RealHeight);
        new SceneObject("Widget", locker).Add<Widget>();
        return locker;
    }

    /// <summary>The ripple of a touch, for the caller to place.</summary>
    public static SceneObject? ShowClickEffect()
    {
        if (PopupManager.Root is not { } root || AssetManager.Instace.LoadAsset(AssetURI.GetUIEffectsPath("ClickEffects")) is not { } template)
            return null;
        var effect = template.Make(root);
        if (effect.Find<UIAnimation>("Effect") is { } animation)
            animation.onFinished = effect.Destroy;
        return effect;
    }

    static UIAnimation Animate(SceneObject place, string name, string prefix)
    {
        place.Add<Sprite>().Atlas = AssetManager.Instace.LoadUIAtlas(AssetURI.GetUIEffectsPath(name));
        var animation = place.Add<UIAnimation>();
        animation.prefix = prefix;
        return animation;
    }
}
