namespace Sixfold;

/// <summary>One word as a picture, such as "critical", that comes and goes.</summary>
[ForScripts]
[OnTemplate("Battle/BattleTextRenderer")]
public sealed class UIBattleTextRenderer : Component
{
    public Sprite textSprite;

    public void SetText(string name)
    {
        textSprite.Picture = name;
        textSprite.UseNaturalSize();
    }

    /// <summary>Called again, it stays from then on.</summary>
    public void StartTween(float ts)
    {
        var fade = Fade.Begin(Object, 0.2f / ts, 1);
        fade.Delay = 0;
        fade.Ended.Clear();
        fade.Ended.AddOnce(() =>
        {
            Fade.Begin(Object, 0.2f / ts, 0).Delay = 2 / ts;
            fade.Ended.AddOnce(Object.Destroy);
        });
    }
}
