namespace Sixfold;

/// <summary>Scales a sprite so that it covers a screen of another shape.</summary>
[ForScripts]
public class UIFullSpriteAdjustor : Component
{
    protected override void OnStart() => UpdateBackground();

    public void UpdateBackground()
    {
        if (Object.Get<Sprite>() is not { Size.Y: > 0 } sprite)
            return;
        var ratio = DesignScreen.Present / (sprite.Width / sprite.Height);
        Object.Scale *= MathF.Max(ratio, 1 / ratio);
    }
}
