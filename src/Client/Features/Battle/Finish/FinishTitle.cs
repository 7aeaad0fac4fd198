namespace Sixfold;

/// <summary>How the fight ended, in large letters. Won ones shine and beat once they lie.</summary>
[ForScripts]
public sealed class FinishTitle : Component
{
    static readonly Vector2 swollen = new(1.5f);

    /// <summary>Behind the letters of a victory, in the screens that have it.</summary>
    public SceneObject? light;

    [Child] FightTitle letters;

    public void Show(BattleResult result)
    {
        letters.Landed.AddOnce(Shine);
        letters.Show(result);
    }

    void Shine()
    {
        if (light.Live() is { } lamp)
        {
            lamp.Active = true;
            Fade.Begin(lamp, 0.1f, 1, from: 0);
        }

        StartRoutine(Beat());
    }

    IEnumerator<Wait?> Beat()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            Grow.Begin(Object, 0.1f, swollen).Ease = Easing.In;
            yield return Wait.Seconds(0.1f);
            Grow.Begin(Object, 0.1f, Vector2.One).Ease = Easing.Out;
        }
    }
}
