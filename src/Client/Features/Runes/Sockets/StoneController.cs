namespace Sixfold;

/// <summary>
/// The screen of rune stones: the sockets of the line-up, smelting, and all stones. What is done to stones lies over it.
/// A page about heroes can hold it, too; that host hides the menu and says whose hero it is.
/// </summary>
[ForScripts]
[OnTemplate("Stone/StoneModule")]
public sealed partial class StoneController : Controller
{
    [Child("Insert")] SceneObject mInsert;
    [Child("Forge")] SceneObject mForge;
    [Child("Package")] SceneObject mPackage;
    [Child("Identify")] SceneObject mIdentify;
    [Child("Menu/TabInsert")] Toggle mTabInsert;
    [Child("Menu/TabIdentify")] Toggle mTabIdentify;
    [Child("Insert/Top/BtnShop")] Button mBtnShop;
    [Child("Insert/Top/BtnDecompose")] Button mBtnDecom;
    [Child("Insert/Top/BtnPackage")] Button mBtnWareHouse;
    [Child("Insert/Top/Upgrade")] SceneObject mBtnStrength;
    [Child("Insert/Top/BatchEquip")] SceneObject mBtnOneEquip;
    [Child("Insert/Top/BtnDesc")] SceneObject mBtnDesc;

    /// <summary>Set by scripts: hears which view has opened over the screen, at the end of the tick.</summary>
    public ScriptFunction? onAddRender;

    /// <summary>Set by scripts: hears everything that happens here, and answers for the lists of stones.</summary>
    public ScriptFunction? onEventHandler;

    readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();

    /// <summary>Of the page that holds this screen; none when it is a module of its own.</summary>
    public TypeEventHandler? Handler { get; set; }

    protected override void OnStart()
    {
        if (Handler is null)
            SubUserInfoController.Show(Object);
    }

    public void OnBack() => ModuleManager.Back(Object);

    protected override void OnDestroyed() => mModel.Clear();

    /// <summary>Another player's stones can only be looked at.</summary>
    public void ResetCheckOhtersLayout(bool isCheckOhters)
    {
        foreach (var control in (SceneObject[])[mBtnShop.Object, mBtnDecom.Object, mBtnWareHouse.Object, mBtnStrength, mBtnOneEquip, mBtnDesc])
            control.Active = !isCheckOhters;
        RiseAbove(Object.Parent?.GetAbove<Panel>()?.Depth ?? 0);
    }

    public void OnChangeInsert() => ShowPage(mInsert);

    public void OnChangeUpgrade() => ShowPage(null);

    public void OnChangePackage() => ShowPage(mPackage);

    public void OnChangeIdentify() => mTabIdentify.IsOn = true;

    /// <summary>Hears the tabs of the menu, which are named like their pages.</summary>
    public void OnTab(Toggle tab)
    {
        if (tab.IsOn)
            ShowPage(Object.Find(tab.Object.Name["Tab".Length..]));
    }

    void ShowPage(SceneObject? shown)
    {
        foreach (var page in (SceneObject[])[mInsert, mForge, mPackage, mIdentify])
            page.Active = page == shown;
    }

    /// <summary>Panels know nothing of the ones around them, and the host may lie over others.</summary>
    void RiseAbove(int depth)
    {
        var step = depth + 1 - Object.Get<Panel>()!.Depth;
        foreach (var panel in Object.GetBelow<Panel>())
            panel.Depth += step;
    }
}
