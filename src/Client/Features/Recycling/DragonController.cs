/*
 * Holds the workshop's three pages, for smelting, recasting and exchanging heroes, and shows the
 * one whose tab is on. OnStart picks the tab from OPEN_FLAG or from the place kept by TabPlace,
 * then calls OnTab to show its page. Each change of tab, and the way to forging, goes through
 * Clear, so no page keeps an old choice.
 */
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
    [Child("Border/BtnForge")] Button mForge;
    [Child("DragonSmelt")] DragonSmeltController mSmelt;
    [Child("DragonRecast")] DragonRecastController mRecast;
    [Child("HeroExchange")] HeroExchangeController mExchange;

    public void OnTab()
    {
        (mSmelt.Object.Active, mRecast.Object.Active, mExchange.Object.Active) = (mTabSmelt.IsOn, mTabRecast.IsOn, mTabExchange.IsOn);
        // Kept so that TabPlace.Open in OnStart can return to this tab.
        TabPlace.Keep(Object, mTabRecast.IsOn ? mTabRecast : mTabExchange.IsOn ? mTabExchange : mTabSmelt);
        Clear();
    }

    public void OnClose() => ModuleManager.Back(Object);

    /// <summary>It is a page of each piece of equipment.</summary>
    public void OnForge()
    {
        if (ModuleGate.IsOpen("ForgeEquip"))
            ForgeEquipListPopup.Show(ModelManager.GetModel<ForgeEquipModel>().EquipsListCollection, piece => Forge((EquipValue)piece!), null);
    }

    protected override void OnStart()
    {
        // Only dims the button; OnForge asks the gate again when it is touched.
        mForge.IsDim = !ModuleGate.IsReached("ForgeEquip");
        mTabExchange.Object.Active = ModuleGate.IsReached(ModuleName.HeroExchange);
        if (OPEN_FLAG is Exchanging or recasting)
            (OPEN_FLAG == Exchanging ? mTabExchange : mTabRecast).IsOn = true;
        else
            TabPlace.Open(Object, mTabSmelt, mTabRecast, mTabExchange);
        // The flag is static and counts for one opening only; left at 3, it would lead to the
        // exchange each time.
        OPEN_FLAG = first;
        // Called directly, so that the pages fit the tabs even if no toggle has changed.
        OnTab();
    }

    void Forge(EquipValue piece)
    {
        if (!EquipGate.CanForge(piece))
            return;
        // The piece may be among those chosen for smelting or recasting, so the choice is dropped
        // before it is forged.
        Clear();
        EquipPromotePopup.Show(EquipPromoteType.Forge, piece, null, null, 0);
    }

    /// <summary>What was chosen on one page may be gone or something else after another.</summary>
    void Clear()
    {
        mSmelt.Open();
        mRecast.Clear();
        mExchange.Clear();
    }
}
