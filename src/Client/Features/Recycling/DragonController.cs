namespace Sixfold;

[ForScripts]
[OnTemplate("Dragon/DragonModule")]
public sealed class DragonController : Controller
{
    /// <summary>The tab to open on: 3 for exchanging heroes, 4 for recasting, anything else for taking apart.</summary>
    public static int OPEN_FLAG = first;

    const int first = 1;
    internal const int Exchanging = 3;
    const int recasting = 4;

    [Child("Tabs/Smelt")] Toggle mTabSmelt;
    [Child("Tabs/Recast")] Toggle mTabRecast;
    [Child("Tabs/Exchange")] Toggle mTabExchange;
    [Child("DragonSmelt")] SceneObject mSmelt;
    [Child("DragonRecast")] SceneObject mRecast;
    [Child("HeroExchange")] SceneObject mExchange;

    public void OnTab() => (mSmelt.Active, mRecast.Active, mExchange.Active) = (mTabSmelt.IsOn, mTabRecast.IsOn, mTabExchange.IsOn);

    public void OnClose() => ModuleManager.Back(Object);

    /// <summary>It is a page of each piece of equipment.</summary>
    public void OnForge()
    {
        if (ModuleGate.IsOpen("ForgeEquip"))
            ModuleGate.Open(ModuleName.Equip);
    }

    protected override void OnStart()
    {
        mTabExchange.Object.Active = ModuleGate.IsReached(ModuleName.HeroExchange);
        (OPEN_FLAG switch { Exchanging => mTabExchange, recasting => mTabRecast, _ => mTabSmelt }).IsOn = true;
        OPEN_FLAG = first;
        OnTab();
    }
}
