namespace Sixfold;

/// <summary>How the fight ended, in large letters. Won ones shine and beat once they lie.</summary>
[ForScripts]
public sealed class FinishTitle : Component
{
    const int effectDepth = 3;

    static readonly Vector2 swollen = new(1.5f);
    static readonly Vector2 effectPlace = new(-8, -48);

    /// <summary>Behind the letters of a victory, in the screens that have it.</summary>
    public SceneObject? light;

    /// <summary>Plays under the letters of a victory, and again a second after each end, in the screens that name it.</summary>
    public string effect = "";

    [Child] FightTitle letters;

    UIAnimation? played;

    public void Show(BattleResult result)
    {
        // The same window may have shown a victory before.
        StopRoutines();
        light.Live()?.Active = false;
        played.Live()?.Object.Destroy();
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

        if (effect.Length > 0)
            PlayEffect();
        StartRoutine(Beat());
    }

    void PlayEffect()
    {
        // The letters swell, and it doesn't.
        if (BattleEffects.Make(effect, Object.Parent!) is not { } animation)
            return;
        played = animation;
        animation.Object.Position = effectPlace;
        animation.depth = effectDepth;
        animation.onFinished = () => UIDelayCall.Begin(animation.Object, 1, animation.ShowAnew);
        animation.ResetToBeginning();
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
