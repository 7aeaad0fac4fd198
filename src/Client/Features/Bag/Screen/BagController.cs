namespace Sixfold;

/// <summary>The bag: consumables, treasures, and the book of all treasures.</summary>
[ForScripts]
[OnTemplate("Bag/BagModule")]
public sealed partial class BagController : Component
{
    const int tabWidth = 134;
    const int tabHeight = 50;
    const int itemRow = 132;
    const int treasureRow = 172;
    const string collection = "TreasureCollect";

    [Child("Background/Overlay")] Widget mOverlay;
    [Child("Menu/Tab")] Grid mTabs;
    [Child("Menu/ButtonExpand")] Button mButtonExpand;
    [Child("Menu/ButtonSell")] Button mButtonSell;
    [Child("Bottom")] SceneObject mBottom;
    [Child("Bottom/LabelCapacity")] Label mLabelCapacity;
    [Child("ListPanel")] Panel mListPanel;
    [Child("ListPanel/ListContent")] UIListContent mListContent;
    [Child("TreasureCollectfPanel")] SceneObject mCollectPanel;
    [Child("TipsPopup")] SceneObject mTipsPopup;
    [Child("TipsPopup/Label")] Label mTipsLabel;

    readonly BagModel mBagModel = ModelManager.GetModel<BagModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    Toggle mTabDirect;
    Toggle mTabTreasure;
    Toggle mTabTreasureCollect;

    /// <summary>The list that was shown last.</summary>
    Toggle? mListTab;

    /// <summary>Where the list stood when the player last touched one of its cells.</summary>
    Vector2 mListPos;

    protected override void OnStart()
    {
        mOverlay.Height = Config.RealHeight;
        mListContent.eventHandler = OnTriggerEvent;
        mButtonExpand.Clicked.Add(OnClickExpand);
        mButtonSell.Clicked.Add(OnClickSell);
        this.Hear<Change<TreasureValue>>(OnTreasureGrown);
        this.Observe(mBagModel, BagEventType.SELL_SUCCEED, OnSellSucceed);
        this.Observe(mBagModel, BagEventType.EXPAND_SUCCEED, OnExpandSucceed);
        this.Observe(mBagModel, BagEventType.ITEM_SCROLLER_POS, _ => Spring.Begin(mListPanel.Object, mListPos, 30));
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_DIRECT, OnUpdateDirect);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_TREASURE, OnUpdateTreasure);
        MakeTabs();
    }

    protected override void OnDestroyed()
    {
        NavigationHelper.RemoveFlag(ModuleName.Bag);
        NavigationHelper.RemoveNew(ModuleName.Bag);
        NavigationHelper.RemoveDirectNew();
        NavigationHelper.RemoveTreasureNew();
        mBagModel.Clear();
        BagModel.DefaultOpen = 0;
    }

    void MakeTabs()
    {
        mTabDirect = MakeTab("道具", 1, OnChangeDirect);
        mTabTreasure = MakeTab("宝物", 2, OnChangeTreasure);
        mTabTreasureCollect = MakeTab("宝物图鉴", 3, OnChangeTreasureCollect);
        mTabTreasureCollect.Object.Active = Config.IsShowVip;
        mTabs.Place();
        if (NavigationHelper.HasFlag(ModuleName.Bag))
            Mark(mTabTreasure, mGlobalModel.isHasTreasureCanInsert && !mGlobalModel.Treasures.Exists(static treasure => treasure.isNew));
        // It shows its list when it starts itself.
        (BagModel.DefaultOpen == 0 ? mTabDirect : mTabTreasure).IsOn = true;
    }

    Toggle MakeTab(string caption, int index, Action changed)
    {
        var tab = ToggleTabController.Show(mTabs.Object, caption, index, 1, tabWidth, tabHeight)!;
        tab.Changed.Add(changed);
        return tab;
    }

    static void Mark(Toggle tab, bool isMarked) => tab.Object.Find("Flag")?.Active = isMarked;

    void OnChangeDirect()
    {
        if (mTabDirect.IsOn)
            ShowList(mTabDirect, "BagDirectRenderer", itemRow, mBagModel.GetAllDirect(), "当前还未有道具！");
    }

    void OnChangeTreasure()
    {
        if (!mTabTreasure.IsOn)
            return;
        Mark(mTabTreasure, false);
        ShowList(mTabTreasure, "BagTreasureRenderer", treasureRow, mBagModel.GetAllTreasures(), "当前还未有宝物！");
    }

    void ShowList(Toggle tab, string cell, int row, ListCollection entries, string nothing)
    {
        mListTab = tab;
        ShowPage(isList: true);
        mListContent.itemSize = row;
        mListContent.ItemRenderer = LoadCell(cell);
        Fill(entries, nothing);
        mListContent.InvalidAnimateNow(1);
    }

    static Template? LoadCell(string name) => AssetManager.Instace.LoadAtModule(name, ModuleName.Bag);

    void ShowPage(bool isList)
    {
        mListPanel.Object.Active = mButtonSell.Object.Active = mBottom.Active = isList;
        mButtonExpand.Object.Active = isList && mListTab == mTabDirect;
        mCollectPanel.Active = !isList;
        mTipsPopup.Active = false;
    }

    void Fill(ListCollection entries, string nothing)
    {
        mListContent.DataProvider = entries;
        mTipsPopup.Active = entries.Count == 0;
        mTipsLabel.Text = nothing;
        UpdateCapacity();
    }

    void UpdateCapacity()
    {
        var user = mGlobalModel.User;
        mLabelCapacity.Text = CarriedText.Of(mListContent.DataProvider?.Count ?? 0, mListTab == mTabDirect ? user.max_direct : user.max_treasure);
    }

    /// <summary>Who has not come so far stays where he was.</summary>
    void OnChangeTreasureCollect()
    {
        if (!mTabTreasureCollect.IsOn)
            return;
        if (!ModuleGate.IsOpen(collection))
        {
            (mListTab ?? mTabDirect).SetSilently(true);
            return;
        }

        ShowPage(isList: false);
        mCollectPanel.Get<UIAutoCommitBehaviour>()?.InvalidNow();
        Mark(mTabTreasureCollect, false);
    }
}
