namespace Sixfold;

[ForScripts]
[OnTemplate("Dragon/DragonModule")]
public sealed class DragonController : Controller
{
    /// <summary>The tab to open on: 4 for recasting, anything else for taking apart.</summary>
    public static int OPEN_FLAG = first;

    const int first = 1;
    const int recasting = 4;

    [Child("Tabs/Smelt")] Toggle mTabSmelt;
    [Child("Tabs/Recast")] Toggle mTabRecast;
    [Child("DragonSmelt")] SceneObject mSmelt;
    [Child("DragonRecast")] SceneObject mRecast;

    public void OnTab() => (mSmelt.Active, mRecast.Active) = (mTabSmelt.IsOn, !mTabSmelt.IsOn);

    public void OnClose() => ModuleManager.Hide(Object, true);

    /// <summary>It is a page of each piece of equipment.</summary>
    public void OnForge()
    {
        if (ModuleGate.IsOpen("ForgeEquip"))
            ModuleGate.Open(ModuleName.Equip);
    }

    protected override void OnStart()
    {
        SubUserInfoController.Show(Object);
        (OPEN_FLAG == recasting ? mTabRecast : mTabSmelt).IsOn = true;
        OPEN_FLAG = first;
        OnTab();
    }
}
