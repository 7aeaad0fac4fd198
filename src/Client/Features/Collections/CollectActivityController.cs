namespace Sixfold;

/// <summary>All three collections, what they give together, and the handbook.</summary>
[ForScripts]
[OnTemplate("CollectActivity/CollectActivityModule")]
public sealed class CollectActivityController : Controller
{
    static readonly string[] features = ["HeroCollect", "EquipCollect", "TreasureCollect"];

    [Child("Tab/Heroes")] Toggle mHeroTab;
    [Child("Tab/Equips")] Toggle mEquipTab;
    [Child("Tab/Treasures")] Toggle mTreasureTab;
    [Child("Heroes")] HeroBuffController mHeroes;
    [Child("Equips")] EquipBuffController mEquips;
    [Child("Treasures")] TreasureBuffController mTreasures;

    [Child("Handbook")] SceneObject mHandbook;

    readonly CollectActivityModel mModel = ModelManager.GetModel<CollectActivityModel>();
    int mShown;

    Toggle[] Tabs => [mHeroTab, mEquipTab, mTreasureTab];

    protected override void OnStart()
    {
        mHeroTab.Object.GetOrAdd<RedDot>().Asks = NavigationHelper.CanCollectHeroes;
        mEquipTab.Object.GetOrAdd<RedDot>().Asks = NavigationHelper.CanCollectEquips;
        mTreasureTab.Object.GetOrAdd<RedDot>().Asks = NavigationHelper.CanCollectTreasures;
        mHandbook.GetOrAdd<RedDot>().Asks = mModel.CanActivate;
        // Whatever is entered or raised may complete a group.
        this.Hear<Change<CollectInfoVO>>(_ => Questions.AskAgain(mModel.DoOpenCollectHandbookDetail));
        this.Hear<Change<DaoHengHeroValue>>(_ => Questions.AskAgain(mModel.DoOpenCollectHandbookDetail));
        mModel.DoOpenCollectHandbookDetail();
        mModel.DoOpenCollectHandbook();
        Show(0);
    }

    public void OnClose() => ModuleManager.Back(Object);

    public void OnSum() => CollectActivitySumPopup.Show();

    public void OnHandbook()
    {
        if (ModuleGate.IsOpen("TreasureCollect"))
            CollectHandbookCanvas.Show();
    }

    public void OnTab(Toggle tab)
    {
        var chosen = Array.IndexOf(Tabs, tab);
        if (!tab.IsOn || chosen == mShown)
            return;
        if (ModuleGate.IsOpen(features[chosen]))
            Show(chosen);
        else
            Tabs[mShown].SetSilently(true);
    }

    void Show(int chosen)
    {
        mShown = chosen;
        HeroBuffController[] pages = [mHeroes, mEquips, mTreasures];
        for (var i = 0; i < pages.Length; i++)
            pages[i].Object.Active = i == chosen;
        pages[chosen].InvalidNow();
    }
}
