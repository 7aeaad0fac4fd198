/*
 * Passes its data on to a nested hero cell, and sends the same data to eventHandler when awakening
 * is tapped.
 */
namespace Sixfold;

/// <summary>A hero who could awaken.</summary>
[ForScripts]
[OnTemplate("Awake/AwakeHeroItemRenderer")]
public sealed class AwakeHeroItemRenderer : UIItemRenderer
{
    [Child("Hero")] UIHeroItemRenderer mHero;

    protected override void CommitData() => mHero.Data = Data;

    public void OnAwake() => eventHandler?.Invoke(AwakeEventType.ON_CLICK_AWAKEN_HERO_TO_AWAKE, Data);
}
