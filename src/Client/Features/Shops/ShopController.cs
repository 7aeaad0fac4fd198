/*
 * Runs the shop's screen, turning tabs and clicks into requests to ShopModel and the model's
 * events into drawing. OnStart connects the cells and observers before it switches a tab on; OnTab
 * then hides what belongs to other tabs and asks for its own data through AskAgain. The answers
 * come back through the observers. What cells and windows trigger goes to OnTriggerEvent, which
 * sends an order or opens a window.
 */
namespace Sixfold;

/// <summary>The shop: recruiting, goods for gold, and a pack for each VIP level.</summary>
[ForScripts]
[OnTemplate("Shop/ShopModule")]
public sealed partial class ShopController : Controller
{
    const string goodsTab = "1";
    const string packsTab = "2";

    [Child("Menu/Tab/PleaseGod")] Toggle mTabPleaseGod;
    [Child("Menu/Tab/Goods")] Toggle mTabGoods;
    [Child("Menu/Tab/Packs")] Toggle mTabPacks;
    [Child("PackageHeroCanvs")] SceneObject mRecruiting;
    [Child("PackageHeroCanvs/CenterCanvas/PackageHero1")] UIPackageHeroItemRenderer mOrdinary;
    [Child("PackageHeroCanvs/CenterCanvas/PackageHero2")] UIPackageHeroItemRenderer mGolden;
    [Child("PackageHeroCanvs/CenterCanvas/More/HeroExchange")] Button mHeroExchange;
    [Child("GoldHeroTearWin")] GoldHeroTearWin mGoldHeroTearWin;
    [Child("PacksShowWin")] PacksShowWin mPacksShowWin;
    [Child("Canvas")] SceneObject mCanvas;
    [Child("Canvas/ScrollView/ListContent")] UIListContent mList;

    readonly ShopModel mModel = ModelManager.GetModel<ShopModel>();
    /// <summary>
    /// The goods shown last, whose rows OnBought changes in place; empty until then, so a purchase
    /// told earlier finds no row.
    /// </summary>
    ListCollection mListCollection = new();

    /// <summary>Made with the first draw, and kept.</summary>
    ShopHeroShowWin? mHeroShowWin;

    /// <summary>The next list of goods comes in from the right.</summary>
    bool mAnimate;

    protected override void OnStart()
    {
        foreach (var handler in (ReadOnlySpan<Action<TypeEventHandler>>)[to => mOrdinary.eventHandler = to, to => mGolden.eventHandler = to, to => mList.eventHandler = to, to => mGoldHeroTearWin.eventHandler = to])
            handler(OnTriggerEvent);
        mHeroExchange.Object.Active = ModuleGate.IsReached(ModuleName.HeroExchange) && ModuleGate.Stands(ModuleName.HeroExchange);
        mTabPacks.Object.Active = Config.IsShowVip;
        this.Observe(mModel, ShopEventType.TEAR_PACKAGE_HERO, ways => OnRecruitRows((ListCollection)ways!));
        this.Observe(mModel, ShopEventType.SHOW_HERO, heroes => ShowHeroes((List<int>)heroes!));
        this.Observe(mModel, ShopEventType.GET_ITEM_LIST_SUCC, goods => ShowGoods((ListCollection)goods!));
        this.Observe(mModel, ShopEventType.BOUGHT, bought => OnBought((ASObject)bought!));
        this.Observe(mModel, ShopEventType.GET_VIP_LIMIT_SHOP, packs => ShowPacks((ListCollection)packs!));
        this.Observe(mModel, ShopEventType.SHOP_WIN_CHANGE, StartOpenType);
        // Not at once, because the tab switched on below brings the first request through OnTab.
        this.KeepAsking(AskAgain, atOnce: false);
        // It tells of itself when it starts.
        WantedTab().SetSilently(true);
    }

    /// <summary>Turns to the tab that whoever opened the shop has named.</summary>
    public void StartOpenType(object? data)
    {
        mHeroShowWin?.Object.Active = false;
        var wanted = WantedTab();
        // The toggle is set silently and OnTab called by hand, so the data is asked for even if
        // this tab was already on.
        wanted.SetSilently(true);
        OnTab(wanted);
    }

    /// <summary>
    /// Reading the wanted tab uses it up, so the next opening without a name goes to recruiting.
    /// Clearing ShowType does not come back to StartOpenType, as its setter notifies only for a
    /// text that is not empty. Packs fall back to recruiting where VIP is hidden.
    /// </summary>
    Toggle WantedTab()
    {
        var type = mModel.ShowType;
        mModel.ShowType = "";
        return type switch
        {
            goodsTab => mTabGoods,
            packsTab when Config.IsShowVip => mTabPacks,
            _ => mTabPleaseGod,
        };
    }

    public void OnTab(Toggle tab)
    {
        // A toggle that is off does nothing, so the tab being left cannot hide or ask for
        // anything.
        if (!tab.IsOn)
            return;
        mRecruiting.Active = tab == mTabPleaseGod;
        // The list stays hidden until ShowList turns it on with the answer, so rows of the tab
        // before are not seen under the new one.
        mCanvas.Active = mGoldHeroTearWin.Object.Active = mPacksShowWin.Object.Active = false;
        mAnimate = tab == mTabGoods;
        AskAgain();
    }

    void AskAgain()
    {
        if (mTabPleaseGod.IsOn)
            mModel.DoTearPackageHero();
        else if (mTabGoods.IsOn)
            mModel.DoGetItemList();
        else
            mModel.DoGetVipLimitShop();
    }

    public void OnTriggerEvent(string type, object? data)
    {
        switch (type)
        {
            case ShopEventType.ITEM_HERO_TEAR:
            // The condition belongs to GOOD_HERO_TEAR alone; ITEM_HERO_TEAR is sent whatever its
            // downtime. A golden draw with downtime 0 is sent at once, while one with 30 goes on
            // to the next case and opens the window. That case must therefore stay below this one.
            case ShopEventType.GOOD_HERO_TEAR when ((ShopValue)data!).downtime < 1:
                mModel.DoHeroTear(new ASObject { ["shopid"] = ((ShopValue)data!).shopid, ["buy_proc"] = 1 });
                break;
            case ShopEventType.GOOD_HERO_TEAR:
                mGoldHeroTearWin.Data = (ShopValue)data!;
                mGoldHeroTearWin.Object.Active = true;
                break;
            case ShopEventType.HERO_TEAR:
                mModel.DoHeroTear((ASObject)data!);
                break;
            case ShopEventType.BUY_GOODS:
                Buy((ShopGoodsValue)data!);
                break;
            case ShopEventType.BUY_PACKS:
                // The server wants the VIP level, not the shop's row: row 3305 less 3301 gives
                // level 4.
                mModel.DoButVipLimitShop(new ASObject { ["buyVipLv"] = ((ShopPacksValue)data!).item.id - ShopModel.FirstPack });
                break;
            case ShopEventType.OPEN_PACKS_SHOW:
                mPacksShowWin.Data = (XmlItemShop)data!;
                mPacksShowWin.Object.Active = true;
                break;
        }
    }

    public void OnRecharge() => RechargePopup.Show(1);

    public void OnTeams() => FormationCombinePopup.Show();

    public void OnHeroExchange()
    {
        DragonController.OPEN_FLAG = DragonController.Exchanging;
        ModuleGate.Open(ModuleName.Dragon);
    }

    public void OnClose() => ModuleManager.Back(Object);
}
