namespace Sixfold;

/// <summary>A hero who could awaken.</summary>
[ForScripts]
[OnTemplate("Awake/AwakeHeroItemRenderer")]
public sealed class AwakeHeroItemRenderer : UIItemRenderer
{
    [Child("Hero")] UIHeroItemRenderer mHero;
    [Child("BtnAwake")] Button mAwake;

    protected override void OnStart()
    {
        mAwake.Clicked.Add(() => eventHandler?.Invoke(AwakeEventType.ON_CLICK_AWAKEN_HERO_TO_AWAKE, Data));
        base.OnStart();
    }

    protected override void CommitData() => mHero.Data = Data;
}
