namespace Sixfold;

/// <summary>A hammer strikes the piece, and it flares up.</summary>
[ForScripts]
public sealed class HammerShow : Component
{
    [Child("HammerEffects")] UIAnimation mHammer;
    [Child("EquipStrengthenEffects")] UIAnimation mStrengthened;

    Action? mFinished;

    /// <summary>Begins anew when it is running; only the last one is told of the end.</summary>
    public void Play(Action? onFinished)
    {
        Stop();
        mFinished = onFinished;
        mHammer.ShowAnew();
    }

    public void Stop()
    {
        mHammer.Object.Active = mStrengthened.Object.Active = false;
        mFinished = null;
    }

    protected override void OnCreated()
    {
        Stop();
        mHammer.onFinished = OnHammerEffectFinish;
        mStrengthened.onFinished = OnEquipStrengthenEffectFinish;
    }

    void OnHammerEffectFinish()
    {
        mHammer.Object.Active = false;
        AudioManager.GetInstance().PlaySound("qianghua");
        mStrengthened.ShowAnew();
    }

    void OnEquipStrengthenEffectFinish()
    {
        var finished = mFinished;
        Stop();
        finished?.Invoke();
    }
}
