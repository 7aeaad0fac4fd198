
namespace Sixfold;

/// <summary>All of the player's heroes, and the pieces of those who are still to come.</summary>
[ForScripts]
[OnTemplate("Hero/HeroModule")]
public sealed partial class HeroController : Component
{
    const int heroBag = 7;
    const int tabWidth = 134;
    const int tabHeight = 50;
    const int tabFont = 22;
    const string noHeroes = "当前未有武将";
    const string noPieces = "当前未有武将碎片";

    [Child("Menu/Tab")] Grid mTabs;
    [Child("Menu/ButtonSell")] Button mButtonSell;
    [Child("Menu/ButtonExpand")] Button mButtonExpand;
    [Child("Menu/Close")] Button mClose;
    [Child("Bottom")] SceneObject mBottom;
    [Child("Bottom/LabelCapacity")] Label mLabelCapacity;
    [Child("ListPanel")] SceneObject mListPanel;
    [Child("ListPanel/ListContent")] UIListContent mListContent;
    [Child("HeroBuffPanel")] HeroBuffController mHeroBuff;
    [Child("TipsPopup")] SceneObject mTipsPopup;
    [Child("TipsPopup/Label")] Label mTipsLabel;

    readonly HeroModel mHeroModel = ModelManager.GetModel<HeroModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    Toggle mTabHero;
    Toggle mTabDebris;
    Toggle mTabBuff;

    /// <summary>The list that was shown last.</summary>
    Toggle? mListTab;

    protected override void OnStart()
    {
        BackgroundAnimController.Show(Object, 54, Config.RealHeight * -0.5f, 0, 1);
        SubUserInfoController.Show(Object);
        mListContent.eventHandler = OnListEvent;
        mButtonSell.Clicked.Add(OnClickSell);
        mButtonExpand.Clicked.Add(OnClickExpand);
        mClose.Clicked.Add(OnClickClose);
        this.Observe(mHeroModel, HeroEventType.COMBINE_SUCCEED, OnCombineSucceed);
        this.Observe(mHeroModel, HeroEventType.STRHENGTHEN_SUCCEED, OnStrengthenSucceed);
        this.Observe(mHeroModel, HeroEventType.RELIVE_SUCCEED, HeroCelebration.NewLife);
        this.Observe(mHeroModel, HeroEventType.SELL_SUCCEED, OnSellSucceed);
        this.Observe(mHeroModel, HeroEventType.EXPAND_SUCCEED, OnExpandSucceed);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_HERO, _ => UpdateCapactiy());
        MakeTabs();
    }

    protected override void OnDestroyed()
    {
        if (NavigationHelper.HasFlag(ModuleName.Hero))
        {
            NavigationHelper.RemoveFlag(ModuleName.Hero);
            NavigationHelper.RemoveHeroRelive();
        }

        if (NavigationHelper.HasNewFlag(ModuleName.Hero))
            NavigationHelper.RemoveNew(ModuleName.Hero);
        NavigationHelper.RemoveHeroNew();
        mHeroModel.Clear();
    }

    void MakeTabs()
    {
        mTabHero = MakeTab("武将");
        mTabDebris = MakeTab("武将碎片");
        mTabBuff = MakeTab("武将收集");
        mTabBuff.Object.Active = Config.IsShowVip;
        mTabs.Place();
        mTabHero.Changed.Add(OnChangeHero);
        mTabDebris.Changed.Add(OnChangeDebris);
        mTabBuff.Changed.Add(OnChangeBuff);
        // It shows its list when it starts itself.
        mTabHero.IsOn = true;
        if (!NavigationHelper.HasFlag(ModuleName.Hero))
            return;
        CheckDebrisFlag();
        CheckCollectFlag();
    }

    Toggle MakeTab(string caption) => ToggleTabController.Show2(mTabs.Object, caption, 1, tabWidth, tabHeight, tabFont)!;

    static void Mark(Toggle tab, bool isMarked) => tab.Object.Find("Flag")?.Active = isMarked;

    void OnChangeHero()
    {
        if (mTabHero.IsOn)
            ShowList(mTabHero, "HeroItemRenderer", mHeroModel.GetAllHero(), noHeroes);
    }

    void OnChangeDebris()
    {
        if (!mTabDebris.IsOn)
            return;
        ShowList(mTabDebris, "HeroDebrisItemRenderer", mHeroModel.GetAllDebris(), noPieces);
        Mark(mTabDebris, false);
    }

    void ShowList(Toggle tab, string row, ListCollection entries, string nothing)
    {
        mListTab = tab;
        ShowPage(isList: true);
        mListContent.ItemRenderer = AssetManager.Instace.LoadAtModule(row, ModuleName.Hero);
        Fill(entries, nothing);
        mListContent.InvalidAnimateNow(1);
    }

    void ShowPage(bool isList)
    {
        mListPanel.Active = isList;
        mHeroBuff.Object.Active = !isList;
        mButtonSell.Object.Active = mButtonExpand.Object.Active = mBottom.Active = isList && mListTab == mTabHero;
        mTipsPopup.Active = false;
    }

    void Fill(ListCollection entries, string nothing)
    {
        mListContent.DataProvider = entries;
        mTipsPopup.Active = entries.Count == 0;
        mTipsLabel.Text = nothing;
        UpdateCapactiy();
    }

    void OnChangeBuff()
    {
        if (!mTabBuff.IsOn)
            return;
        if (!ModuleGate.IsOpen("HeroCollect"))
        {
            (mListTab ?? mTabHero).SetSilently(true);
            return;
        }

        ShowPage(isList: false);
        mHeroBuff.InvalidNow();
        Mark(mTabBuff, false);
    }

    void UpdateCapactiy() => mLabelCapacity.Text = CarriedText.Of(mGlobalModel.Heroes.Count, mGlobalModel.User.max_hero);

    void CheckDebrisFlag()
    {
        if (mGlobalModel.HeroDebris.Exists(static pieces => XmlModel.Get<XmlHerosDebris>(pieces.id) is { } row && pieces.num >= row.compose_num))
            Mark(mTabDebris, true);
    }

    void CheckCollectFlag()
    {
        const int Sheets = 10;
        if (mGlobalModel.GetDirectByID(NavigationHelper.collectItem)?.num >= Sheets && ModuleGate.IsReached("HeroCollect", isOpenWithout: false)
            && mGlobalModel.DaohengHeroes.Exists(static hero => hero is { is_have: 1, activate: not 1 }))
            Mark(mTabBuff, true);
    }
}
