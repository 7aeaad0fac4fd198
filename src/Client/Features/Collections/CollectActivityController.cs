/*
 * Switches between the hero, equipment and treasure collections and opens their sums and the
 * handbook. OnStart wires the red dots, asks the model for handbook data and shows the heroes.
 * OnTab checks the feature's gate before Show changes the page. The sums take a round trip: OnSum
 * sends a request, and the model's success event leads to OnSums, which opens the popup if the
 * player asked for it.
 */
namespace Sixfold;

/// <summary>All three collections, what they give together, and the handbook.</summary>
[ForScripts]
[OnTemplate("CollectActivity/CollectActivityModule")]
public sealed class CollectActivityController : Controller
{
    const int treasures = 2;

    /// <summary>
    /// The order is shared with Tabs, the pages in Show and the constant treasures. A change in one
    /// place has to be made in the others.
    /// </summary>
    static readonly string[] features = ["HeroCollect", "EquipCollect", "TreasureCollect"];

    [Child("Tab/Heroes")] Toggle mHeroTab;
    [Child("Tab/Equips")] Toggle mEquipTab;
    [Child("Tab/Treasures")] Toggle mTreasureTab;
    [Child("Heroes")] HeroBuffController mHeroes;
    [Child("Equips")] EquipBuffController mEquips;
    [Child("Treasures")] TreasureBuffController mTreasures;

    [Child("Handbook")] Button mHandbook;

    readonly CollectActivityModel mModel = ModelManager.GetModel<CollectActivityModel>();
    int mShown;

    /// <summary>Others ask for the handbook's part, too, and nobody wants the window then.</summary>
    bool mWantsSums;

    Toggle[] Tabs => [mHeroTab, mEquipTab, mTreasureTab];

    protected override void OnStart()
    {
        mHeroTab.Object.GetOrAdd<RedDot>().Asks = NavigationHelper.CanCollectHeroes;
        mEquipTab.Object.GetOrAdd<RedDot>().Asks = NavigationHelper.CanCollectEquips;
        // This tab has a second reason for its dot: a handbook group that can be activated.
        mTreasureTab.Object.GetOrAdd<RedDot>().Asks = () => NavigationHelper.CanCollectTreasures() || mModel.CanActivate();
        this.Observe(mModel, CollectActivityEventType.GET_HANDBOOK_ATTRIBUTES_SUCCESS, _ => OnSums());
        // Whatever is entered or raised may complete a group.
        this.Hear<Change<CollectInfoVO>>(_ => Questions.AskAgain(mModel.DoOpenCollectHandbookDetail));
        this.Hear<Change<DaoHengHeroValue>>(_ => Questions.AskAgain(mModel.DoOpenCollectHandbookDetail));
        mModel.DoOpenCollectHandbookDetail();
        mModel.DoOpenCollectHandbook();
        Show(0);
    }

    public void OnClose() => ModuleManager.Back(Object);

    public void OnSum()
    {
        (mWantsSums, mModel.AfterHandbookActivating) = (true, false);
        // The wish must be noted before asking, since OnSums drops an answer that arrives while
        // mWantsSums is false.
        mModel.DoGetAttributeAdd();
    }

    public void OnExplain()
    {
        // If the item has no row, the name is null and the text simply leaves it out.
        var tally = XmlModel.Get<XmlItemDirect>(NavigationHelper.collectItem)?.name;
        ExplainPopup.Show($"""
            1.拥有过的武将、装备和宝物，可以用{tally}和铜币点亮，所有上阵武将将永久加成。
            2.点亮后的装备和宝物可以继续升级，需要消耗{tally}、铜币和没有强化过的同名物品。
            3.武将、装备和宝物够了等级，可以在宝物狂人的图鉴里激活组合，获得更多加成。
            """);
    }

    /// <summary>Only treasures have one.</summary>
    public void OnHandbook()
    {
        if (mShown == treasures)
            CollectHandbookCanvas.Show();
        else
            LabelAlert.Show("暂未开放，敬请期待");
    }

    public void OnTab(Toggle tab)
    {
        // The toggle has to be one of Tabs: IndexOf gives -1 for a stranger, and features[-1]
        // would throw.
        var chosen = Array.IndexOf(Tabs, tab);
        // Ignores the tab being switched off and the one already shown, so the page changes once
        // per choice.
        if (!tab.IsOn || chosen == mShown)
            return;
        // If treasures are closed while heroes are shown, mShown stays 0 and the hero tab is
        // switched on again, so tab and page still agree.
        if (ModuleGate.IsOpen(features[chosen]))
            Show(chosen);
        else
            Tabs[mShown].SetSilently(true);
    }

    void OnSums()
    {
        if (!mWantsSums)
            return;
        // Lowered at once, so one press opens one window and later answers to others open none.
        mWantsSums = false;
        var player = ModelManager.GetModel<GlobalModel>();
        // The popup hands these lists to its panels by position, so heroes, equipment and
        // treasures must keep this order.
        CollectActivitySumPopup.Show(new List<List<CollectActivitySumValue>>
        {
            player.DaohengHeroes.ConvertAll(CollectActivitySumValue.Of),
            player.EquipCollect.ConvertAll(static piece => CollectActivitySumValue.Of(piece, ResourceType.Equip)),
            player.TreasuresCollect.ConvertAll(static treasure => CollectActivitySumValue.Of(treasure, ResourceType.Treasure)),
        });
    }

    void Show(int chosen)
    {
        mShown = chosen;
        mHandbook.Normal = chosen == treasures ? "Handbook_btn" : "Handbook_btn_D";
        // The question keeps the chosen page of this call. On the hero and equipment pages it
        // answers false, whatever the handbook holds.
        mHandbook.Object.GetOrAdd<RedDot>().Asks = () => chosen == treasures && mModel.CanActivate();
        HeroBuffController[] pages = [mHeroes, mEquips, mTreasures];
        for (var i = 0; i < pages.Length; i++)
            pages[i].Object.Active = i == chosen;
        // The page is redrawn after it has been made active; the hidden ones wait until they are
        // chosen.
        pages[chosen].InvalidNow();
    }
}
