/*
 * Runs a store screen of eight places. OnStart first makes the cells, hidden, and then observes
 * the model and keeps asking for the offer; the answer reaches OnOpenSecretStoreSucceed, which
 * writes the refresh texts, sets the countdown and fills the cells. The opening movement has two
 * halves: ShowOpenEffect1 shifts the places outwards after the grid is laid out, and
 * ShowOpenEffect2 shows them and slides them back after the first offer. Both halves must keep the
 * same distance and the same rule for left and right. Derived stores override the virtual steps
 * and reuse the protected helpers.
 */
namespace Sixfold;

/// <summary>The travelling merchant: eight goods that change with each refresh. Other stores of this kind derive from it.</summary>
[ForScripts]
[OnTemplate("SecretStore/SecretStoreModule")]
public class SecretStoreController : Controller
{
    protected const int places = 8;

    /// <summary>How far the goods come in from their sides.</summary>
    protected const float sideway = 150;

    [Child("TopInfo/Title")] protected Label mTitle;
    [Child("TopInfo/Dragon")] protected Sprite mDragon;
    [Child("TopInfo/Dragon")] protected Button mButtonDragon;
    [Child("TopInfo/Jingyuan")] protected Label mLabelJingyuan;
    [Child("TopInfo/JingyuanIcon")] protected Sprite mJingyuanIcon;
    [Child("TopInfo/JingyuanValue")] protected Label mLabelJingyuanValue;
    [Child("BottomInfo/RefreshTime")] protected Label mLabelRefreshTime;
    [Child("BottomInfo/RefreshTip")] protected Label mLabelRefreshTip;
    [Child("BottomInfo/RefreshCountDown")] protected Countdown mlabelRefreshCountDown;
    [Child("GoodsBackground/GoodsGrid")] protected Grid mGoodsGrid;
    [Child("Background")] protected Picture mBackground;

    /// <summary>
    /// Filled in step with mSecretStoreItems, so one index means the same place in both. Whether
    /// the index is even decides the side it slides in from.
    /// </summary>
    protected readonly List<SceneObject> mSecretStoreItemsGo = [];
    protected float mMoveTime = 0.2f;
    /// <summary>
    /// ComeIn clears it at the first offer, so later offers change the goods without moving them.
    /// </summary>
    protected bool mIsFirstOpen = true;

    readonly List<UIItemRenderer> mSecretStoreItems = [];
    SecretStoreModel mSecretStoreModel;

    /// <summary>What the goods are shown in, "Module/Template".</summary>
    protected virtual (string Module, string Template) Place => ("SecretStore", "SecretStoreItemRenderer");

    protected override void OnStart()
    {
        // The cells come before the events, because an offer fills the cells that exist when it
        // arrives and makes none itself.
        InitView();
        InitEvent();
    }

    protected override void OnDestroyed()
    {
        // The screen may close within the 0.1 seconds that ComeIn waits; without this the call
        // would still come and move places that are gone.
        UpdateManager.GetInstance().RemoveDelayCall(ShowOpenEffect2);
        mIsFirstOpen = true;
        base.OnDestroyed();
    }

    protected virtual void InitView()
    {
        CreateShopGoodsItems();
        DimBackground();
    }

    /// <summary>They are hidden until the grid has laid them out.</summary>
    protected virtual void CreateShopGoodsItems()
    {
        // Without the template both lists stay empty, and the loops over them do nothing.
        if (LoadAtModule(Place.Template, Place.Module) is not { } template)
            return;
        for (var i = 0; i < places; i++)
        {
            var place = template.Make(mGoodsGrid.Object);
            place.Active = false;
            mSecretStoreItemsGo.Add(place);
            var cell = place.Get<UIItemRenderer>()!;
            cell.eventHandler = OnClickBuy;
            mSecretStoreItems.Add(cell);
        }

        mGoodsGrid.Place();
        // Once is essential: a second run would push the places another 150 outwards, and
        // ShowOpenEffect2 takes back one shift.
        mGoodsGrid.Placed.AddOnce(_ => ShowOpenEffect1());
    }

    /// <summary>Two columns, each moved out to its side.</summary>
    protected virtual void ShowOpenEffect1()
    {
        // With the columns at x -100 and 100, place 0 goes to -250 and place 1 to 250.
        for (var i = 0; i < mSecretStoreItemsGo.Count; i++)
            mSecretStoreItemsGo[i].Position += new Vector2(i % 2 == 0 ? -sideway : sideway, 0);
    }

    /// <summary>And back, once there are goods in them.</summary>
    protected virtual void ShowOpenEffect2()
    {
        foreach (var place in mSecretStoreItemsGo)
            place.Active = true;
        // Adds the opposite of the first shift to where the place is now: -250 + 150 ends at -100,
        // where the grid had put it.
        for (var i = 0; i < mSecretStoreItemsGo.Count; i++)
            Move.Begin(mSecretStoreItemsGo[i], mMoveTime, mSecretStoreItemsGo[i].Position + new Vector2(i % 2 == 0 ? sideway : -sideway, 0)).Ease = Easing.Out;
    }

    protected virtual void InitEvent()
    {
        mSecretStoreModel = ModelManager.GetModel<SecretStoreModel>();
        this.Observe(mSecretStoreModel, SecretStoreEventType.OPEN_SECRET_STORE_SUCCEED, OnOpenSecretStoreSucceed);
        this.Observe(mSecretStoreModel, SecretStoreEventType.REFRESH_SECRET_STORE_ITEM_SUCCEED, OnOpenSecretStoreSucceed);
        this.Observe(mSecretStoreModel, SecretStoreEventType.BUY_SECRET_STORE_ITEM_SUCCEED, OnBuySecretStoreItemSucceed);
        this.KeepAsking(AskForOffer);
    }

    protected virtual void OnOpenSecretStoreSucceed(object? data)
    {
        if (mSecretStoreModel.secretStoreValue is not { } store)
            return;
        ComeIn();
        mLabelJingyuanValue.Text = $"[FFFF00]{StringHelper.Short(store.seyen)}[-]";
        // The first arm that fits wins: free refreshes, then tokens, then gold. With fcount 2 and
        // fnum 5 the text speaks of the 2 free ones; with both 0, 900 gold at a price of 100 gives
        // 9. A price of 0 shows 0, which avoids a division by zero.
        mLabelRefreshTime.Text = store switch
        {
            { fcount: >= 1 } => $"可免费刷新[00FF00]{store.fcount}[-]次",
            { fnum: >= 1 } => $"刷新牌剩余[00FF00]{store.fnum}[-]个",
            _ => $"[FFFFFF]可元宝刷新[-][00FF00]{(store.ngold == 0 ? 0 : GlobalModel.GetUser().gold / store.ngold)}[-][FFFFFF]次[-]",
        };
        mLabelRefreshTip.Text = $"[FFFFFF]使用刷新牌或[-][00FF00]{store.ngold}[-][FFFFFF]元宝可以刷新一次[-]";
        CountDown(store.ctime);
        UpdateGoods();
    }

    /// <summary>The goods slide in when the first offer is there.</summary>
    protected void ComeIn()
    {
        if (!mIsFirstOpen)
            return;
        mIsFirstOpen = false;
        // The places are still hidden during the wait, so the goods that UpdateGoods sets right
        // after this are in them before they appear.
        UpdateManager.GetInstance().DelayCall(ShowOpenEffect2, 0.1f);
    }

    /// <summary>Below 1 no free refresh is coming.</summary>
    protected void CountDown(int seconds)
    {
        // The countdown is given AskForOffer, so that its end brings a new offer and with it the
        // next countdown.
        if (seconds > 0)
            mlabelRefreshCountDown.Begin(seconds, "下次获得免费刷新时间：[00FF00]{0}[-]", AskForOffer);
        else
            mlabelRefreshCountDown.Stop("");
    }

    /// <param name="free">Refreshes that cost nothing.</param>
    /// <param name="price">In gold, of each one after them.</param>
    protected void ShowRefreshes(int free, int price)
    {
        // The same reckoning as for the merchant, but without tokens: 200 gold at a price of 50
        // gives 4.
        mLabelRefreshTime.Text = free < 1
            ? $"[FFFFFF]可元宝刷新[-][00FF00]{(price == 0 ? 0 : GlobalModel.GetUser().gold / price)}[-][FFFFFF]次[-]"
            : $"可免费刷新[00FF00]{free}[-]次";
        mLabelRefreshTip.Text = $"[FFFFFF]使用[-][00FF00]{price}[-][FFFFFF]元宝可以刷新一次[-]";
    }

    protected virtual void UpdateGoods() => Show(mSecretStoreModel.GetStoreItemListCollection());

    protected void Show(ListCollection? goods)
    {
        // Goes over the cells, not the goods. Goods beyond the last cell are left out, and cells
        // beyond the last goods get null, which empties them; a null list empties them all.
        for (var i = 0; i < mSecretStoreItems.Count; i++)
            mSecretStoreItems[i].Data = i < goods?.Count ? goods[i] : null;
    }

    /// <summary>Soul jade is counted here, gold by the server.</summary>
    protected virtual void OnClickBuy(string type, object? data)
    {
        // Other kinds of data are ignored here, so a store with its own goods type has to override
        // this.
        if (mSecretStoreModel is null || data is not SecretStoreItemValue goods)
            return;
        // Must be set before the request goes out, because the model marks this object as bought
        // when the answer comes.
        mSecretStoreModel.selectedItem = goods;
        // With 30 soul jade and a price of 50 the shortage is told and nothing is sent. Another
        // currency, an sid without a price entry or a missing offer makes the condition false, and
        // the request goes to the server.
        if (XmlModel.Get<XmlMystery>(goods.sid) is { spend_type: MajorType.SoulJade } price && mSecretStoreModel.secretStoreValue?.seyen < price.spend_num)
            News.Tell(new Shortage(MajorType.SoulJade));
        else
            mSecretStoreModel.DoBuySecretStoreItem(goods.sid, goods.id);
    }

    protected virtual void AskForOffer() => mSecretStoreModel.DoOpenSecretStore();

    public void OnRefreshStore() => mSecretStoreModel.DoRefreshSecretStore(0);

    public void OnClickDragon() => ModuleGate.Open(ModuleName.Dragon);

    /// <summary>To the dragons, whose screen has the way here, or to the city for who has not come so far.</summary>
    public void OnBack() => ModuleManager.Back(Object, ModuleGate.IsReached(ModuleName.Dragon) && ModuleGate.Stands(ModuleName.Dragon) ? ModuleName.Dragon : null);

    /// <summary>
    /// Nothing to draw here: after a purchase the model asks for the offer again, and that answer
    /// redraws the goods.
    /// </summary>
    public void OnBuySecretStoreItemSucceed(object? data)
    {
    }

    /// <summary>For stores that show more of the player.</summary>
    protected void UpdateUserInfo()
    {
    }

    void DimBackground()
    {
        // A child of the background with its pivot and size, so that it covers the same area. The
        // size is copied once and does not follow later changes.
        var overlay = new SceneObject("Overlay", mBackground.Object).Add<Sprite>();
        overlay.Show("NewCommon/NewCommon:overlay");
        overlay.Pivot = mBackground.Pivot;
        overlay.Size = mBackground.Size;
        overlay.Depth = 1;
        overlay.Alpha = 0.6f;
    }
}
