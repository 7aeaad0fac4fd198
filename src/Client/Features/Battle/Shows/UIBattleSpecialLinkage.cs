namespace Sixfold;

/// <summary>Plays the shows of fights on a template of its own: the last one by itself, once it is shown, the others when they are called.</summary>
[ForScripts]
[OnTemplate("GuideAction/SpecialLinkage")]
public sealed class UIBattleSpecialLinkage : UIScriptBehaviour
{
    const float patience = 1;

    protected override void OnStart()
    {
        base.OnStart();
        UIDelayCall.Begin(Object, patience, StartAnimate);
    }

    /// <summary>With its title before it.</summary>
    public void StartAnimate() => Play<GuideAction6>(isIntroduced: true, stays: true);

    public void NextAnimate() => Action6();

    public void Action1() => Play<GuideAction1>();

    public void Action2() => Play<GuideAction2>();

    public void Action3() => Play<GuideAction3>();

    public void Action4() => Play<GuideAction4>();

    public void Action5() => Play<GuideAction5>();

    /// <summary>Its last picture stays until somebody takes it away.</summary>
    public void Action6() => Play<GuideAction6>(stays: true);

    void Play<T>(bool isIntroduced = false, bool stays = false) where T : GuideAction, new() => Object.GetOrAdd<T>().PlayAlone(isIntroduced, stays);
}
