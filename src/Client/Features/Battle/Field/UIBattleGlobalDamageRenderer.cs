/*
 * Shows a side's total damage once and then destroys its own object. SetNumber starts everything:
 * the object fades in, waits and fades out, while the title slides on its own.
 */
namespace Sixfold;

/// <summary>What a blow has done to a whole side.</summary>
[ForScripts]
[OnTemplate("Battle/BattleGlobalDamageRenderer")]
public sealed class UIBattleGlobalDamageRenderer : Component
{
    public SceneObject title;
    public NumberSprite numberSprite;

    public void SetNumber(long number, float ts)
    {
        numberSprite.Number = FightNumber.Short(number);
        var fade = Fade.Begin(Object, 0.2f / ts, 1, from: 0);
        // Times are divided by ts: at 2 it fades in for 0.1 s, waits 0.5 s and fades out in 0.1 s.
        fade.Ended.AddOnce(() =>
        {
            Fade.Begin(Object, 0.2f / ts, 0).Delay = 1 / ts;
            fade.Ended.AddOnce(OnDispose);
        });
        var slide = Move.Begin(title, 0.3f / ts, new Vector2(-40, 0));
        slide.Ease = Easing.Out;
        slide.Ended.AddOnce(() => Move.Begin(title, 0.1f / ts, new Vector2(10, 0)));
        Fade.Begin(title, 0.5f / ts, 1);
    }

    public void OnDispose() => Object.Destroy();
}
