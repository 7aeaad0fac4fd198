namespace Sixfold;

/// <summary>The equipment bag: pieces, fragments, and the collection.</summary>
[ForScripts]
[OnTemplate("Equip/EquipModule")]
public sealed partial class EquipController : UIScriptBehaviour
{
    const int tabWidth = 130;
    const int tabHeight = 50;
    const int tabFont = 22;

    [Child("Menu")] SceneObject mMenu;
    [Child("Menu/Tab")] Grid mTabs;
    [Child("Menu/ExpansionBtn")] Button mExpansionBtn;
    [Child("Menu/SellBtn")] Button mSellBtn;
    [Child("Menu/BtnBack")] Button mBackBtn;
    [Child("ScrollView")] Panel mPanel;
    [Child("ScrollView/EquipListContent")] UIListContent mEquipListContent;
    [Child("PlaidNumPanel")] Panel mPlaidNumPanel;
    [Child("PlaidNumPanel/Label")] Label mNumLabel;
    [Child("SellItemWin")] SellItemWin mSellItemWin;
    [Child("EquipCollectfPanel")] public EquipBuffController EquipBuff;
    [Child("TipsPopup")] SceneObject mTipsPopup;
    [Child("TipsPopup/Label")] Label mTipsLabel;

    Toggle? mTabEquip;
    Toggle? mTabEquipChip;
    Toggle? mTabFashion;
    EquipModel mModel;
    ItemModelValue mPage = new();

    /// <summary>The list that was open last, also while the collection is.</summary>
    int mBagFlag = ResourceType.EquipBid;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    protected override void OnStart()
    {
        SubUserInfoController.Show(Object, sortingOrder: 1);
        mTabEquip = AddTab("装备", 1);
        mTabEquipChip = AddTab("装备碎片", 2);
        mTabFashion = AddTab("装备图鉴", 3);
        mTabFashion?.Object.Active = Config.IsShowVip;
        mTabs.Place();
        mEquipListContent.eventHandler = OnCell;
        mModel = ModelManager.GetModel<EquipModel>();
        this.Observe(mModel, EquipEventType.SET_ARM, OnSetList);
        this.Observe(mModel, EquipEventType.GET_FRAGMENT_LIST, OnSetList);
        this.Observe(mModel, EquipEventType.GET_DRESS_LIST, OnSetList);
        this.Observe(mModel, EquipEventType.BUY_BAG_SUCC, OnBuyBagSucc);
        this.Observe(Player, GlobalEventType.ANSWER_LOST, OnAnswerLost);
        mTabEquip?.Changed.Add(OnTabEquip);
        mTabEquipChip?.Changed.Add(OnTabEquipChip);
        mTabFashion?.Changed.Add(OnTabFashion);
        mTabEquip?.IsOn = true;
        mExpansionBtn.Clicked.Add(OnExpansion);
        mSellBtn.Clicked.Add(OnSell);
        mSellItemWin.CloseHandler = OnCloseSellWin;
        mBackBtn.Clicked.Add(OnBack);
        if (mModel.ShowType == 1)
        {
            mModel.ShowType = 0;
            OnShowSuccinct(mModel.EquipData);
        }

        if (NavigationHelper.HasFlag(ModuleName.Equip))
        {
            CheckFragmentFlag();
            CheckCollectFlag();
        }

        base.OnStart();
    }

    protected override void OnDestroyed()
    {
        ModuleManager.CityBottom.Live()?.Active = true;
        if (mModel is null)
            return;
        NavigationHelper.RemoveFlag(ModuleName.Equip);
        NavigationHelper.RemoveNew(ModuleName.Equip);
        NavigationHelper.RemoveEquipNew();
    }

    Toggle? AddTab(string caption, int index) => Tab(ToggleTabController.Show2(mTabs.Object, caption, 1, tabWidth, tabHeight, tabFont), index);

    /// <summary>The tutorial knows the tabs by their numbers.</summary>
    static Toggle? Tab(Toggle? tab, int index)
    {
        tab?.Object.Name = "ToggleTab" + index;
        return tab;
    }

    void OnBack()
    {
        AudioManager.PlayButtonSound();
        ModuleManager.Hide(Object, true);
    }

    void OnTabEquip()
    {
        if (mTabEquip is not { IsOn: true })
            return;
        ShowList(ResourceType.EquipBid, "EquipItemRenderer");
        mPlaidNumPanel.Object.Active = true;
        mModel.DoCopyEquipValue();
    }

    void OnTabEquipChip()
    {
        if (mTabEquipChip is not { IsOn: true } tab)
            return;
        ShowList(ResourceType.EquipFragmentBid, "EquipFragmentItemRenderer");
        mPlaidNumPanel.Object.Active = false;
        Flag(tab)?.Active = false;
        mModel.DoCopyEquipFragmentValue();
    }

    void ShowList(int bid, string row)
    {
        mBagFlag = bid;
        mPanel.Object.Active = true;
        mSellBtn.Object.Active = true;
        EquipBuff.Object.Active = false;
        mEquipListContent.ItemRenderer = AssetManager.Instace.LoadAtModule(row, ModuleName.Equip);
    }

    /// <summary>Below its level the list that was open stays.</summary>
    void OnTabFashion()
    {
        if (mTabFashion is not { IsOn: true } tab)
            return;
        if (!ModuleGate.IsOpen("EquipCollect"))
        {
            (mBagFlag == ResourceType.EquipFragmentBid ? mTabEquipChip : mTabEquip)?.SetSilently(true);
            return;
        }

        foreach (var part in (SceneObject[])[mPanel.Object, mSellBtn.Object, mPlaidNumPanel.Object, mExpansionBtn.Object, mTipsPopup])
            part.Active = false;
        EquipBuff.Object.Active = true;
        EquipBuff.InvalidNow();
        Flag(tab)?.Active = false;
    }

    void OnSetList(object? data)
    {
        mPage = (ItemModelValue)data!;
        mEquipListContent.DataProvider = mPage.item;
        mEquipListContent.InvalidAnimateNow(1);
        ShowCount(mPage.max);
        OnShowExpansionBtn();
        mTipsPopup.Active = mPage.item.Count == 0 && mTabFashion is not { IsOn: true };
        mTipsLabel.Text = mTabEquipChip is { IsOn: true } ? "当前未有装备碎片" : "当前未有装备";
    }

    /// <summary>What was being sold or combined may be gone now, or not.</summary>
    void OnAnswerLost(object? data) => Refresh();

    void Refresh()
    {
        if (mTabEquip is { IsOn: true })
            mModel.DoCopyEquipValue();
        else if (mTabEquipChip is { IsOn: true })
            mModel.DoCopyEquipFragmentValue();
    }

    /// <summary>What is carried, whatever the list shows of it.</summary>
    void ShowCount(int most)
    {
        var carried = mBagFlag == ResourceType.EquipBid ? ModelManager.GetModel<GlobalModel>().Equips.Count : mPage.item.Count;
        mNumLabel.Text = CarriedText.Of(carried, most);
    }

    static SceneObject? Flag(Toggle tab) => tab.Object.Find("Flag");

    void CheckFragmentFlag()
    {
        if (Player.EquipFragments.Exists(static stack => stack.num >= XmlModel.Get<XmlItemFragment>(stack.item_id)?.need_part))
            mTabEquipChip?.Object.Find("Flag")?.Active = true;
    }

    void CheckCollectFlag()
    {
        const int enough = 7;
        if (Player.GetDirectByID(NavigationHelper.collectItem)?.num > enough && ModuleGate.IsReached("EquipCollect", isOpenWithout: false)
            && Player.EquipCollect.Exists(static entry => entry.activate == 1 || entry.redDot == 1))
            mTabFashion?.Object.Find("Flag")?.Active = true;
    }
}
