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

    public void StartTween(float ts)
    {
        var fade = Fade.Begin(Object, 0.2f / ts, 1, from: 0);
        fade.Ended.AddOnce(() =>
        {
            Fade.Begin(Object, 0.2f / ts, 0).Delay = 2 / ts;
            fade.Ended.AddOnce(Object.Destroy);
        });
    }
}
