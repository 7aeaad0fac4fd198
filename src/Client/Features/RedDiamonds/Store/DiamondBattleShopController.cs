/*
 * Fits the secret store's screen to red diamonds, with its own texts, model and way back.
 * AskForOffer sends the request; the answer comes as OPEN_DIAMONDSHOP_RESULT and replaces
 * mHellStoreValue, from which goods, refresh texts and countdown are drawn. A purchase marks the
 * chosen goods and redraws them, while the model asks for a new offer. The static RES_OPEN_MODULE,
 * shared by all who open the store, decides where the way back leads.
 */
namespace Sixfold;

/// <summary>The store in which red diamonds are spent. Its way back leads to the mine, or to whatever lies below it.</summary>
[ForScripts]
[OnTemplate("DiamondBattleStore/DiamondBattleStoreModule")]
public sealed class DiamondBattleShopController : SecretStoreController
{
    public const int RedDiamond = 12113;
    /// <summary>
    /// Serves the texts only; the refresh request doesn't carry it.
    /// </summary>
    const int refreshPrice = 100;

    /// <summary>The module that comes next. Who opens the store over a screen of his own sets it to an empty text first.</summary>
    public static string RES_OPEN_MODULE = ModuleName.DiamondBattle;

    readonly IDiamondBattleStoreModel mModel = ModelManager.GetModel<DiamondBattleStroeModel>();

    HellStoreValue mHellStoreValue = new();
    HellStoreItemValue? mSelectedItem;

    protected override (string Module, string Template) Place => (ModuleName.DiamondBattleStore, "DiamondBattleStoreItemRenderer");

    /// <summary>Over the screen that is open, which is there again when the store closes.</summary>
    public static void ShowOver()
    {
        // Must be empty by the time the player goes back; OnDestroyed restores it for the next
        // opening.
        RES_OPEN_MODULE = "";
        ModuleManager.Show(ModuleName.DiamondBattleStore, ModuleManager.Parent, hideCity: false);
    }

    protected override void InitView()
    {
        base.InitView();
        mButtonDragon.Object.Active = false;
        mTitle.Text = "红钻商城";
        mJingyuanIcon.Show("Common/Controls:Red_Dimon");
        mLabelJingyuan.Text = $"您当前{XmlModel.Get<XmlItemDirect>(RedDiamond)?.name}数:";
        mLabelRefreshTip.Text = $"使用[00FF00]{refreshPrice}[-]元宝可以刷新一次";
    }

    protected override void InitEvent()
    {
        this.Observe(mModel, DiamondBattleEventType.OPEN_DIAMONDSHOP_RESULT, store => OnOpenDiamondStoreSucceed((HellStoreValue)store!));
        this.Observe(mModel, DiamondBattleEventType.BUY_HELL_STORE_ITEM_SUCCEED, _ => OnBuyDiamondStoreItemSucceed());
        this.KeepAsking(AskForOffer);
    }

    protected override void OnDestroyed()
    {
        // The field is static and outlives the screen: left empty, it would make the next store
        // opened from the mine just vanish instead of leading back.
        RES_OPEN_MODULE = ModuleName.DiamondBattle;
        base.OnDestroyed();
    }

    protected override void AskForOffer() => mModel.DoOpenDiamondShopRequest();

    void OnOpenDiamondStoreSucceed(HellStoreValue store)
    {
        mHellStoreValue = store;
        ComeIn();
        mLabelJingyuanValue.Text = $"[FFFF00]{StringHelper.Short(ModelManager.GetModel<GlobalModel>().GetDirectCountByID(RedDiamond))}[-]";
        // Free refreshes come first; with none left the text tells how many the player's gold
        // would pay for, so 300 gold gives 3.
        mLabelRefreshTime.Text = store.fcount < 1 ? $"可元宝刷新[00FF00]{GlobalModel.GetUser().gold / refreshPrice}[-]次" : $"可免费刷新[00FF00]{store.fcount}[-]次";
        CountDown(store.ctime);
        UpdateGoods();
    }

    protected override void UpdateGoods() => Show(new ListCollection(mHellStoreValue.shopList));

    protected override void OnClickBuy(string type, object? data)
    {
        if (data is not HellStoreItemValue goods)
            return;
        // Remembered because the event of a successful purchase brings no goods with it.
        mSelectedItem = goods;
        mModel.DoBuyDiamondStoreRequest(goods.sid, goods.id);
    }

    void OnBuyDiamondStoreItemSucceed()
    {
        // The cell takes any has other than 0 as bought, so the redraw shows it without waiting
        // for the new offer.
        mSelectedItem?.has = 1;
        UpdateGoods();
    }

    public void OnRefreshHellStore() => mModel.DoFlashDiamondStoreRequest(0);

    public void OnClickBackHellBattle()
    {
        // With an empty text only the store goes, and the screen beneath it is there again.
        if (RES_OPEN_MODULE.Length > 0)
            ModuleManager.Back(Object, RES_OPEN_MODULE);
        else
            Object.Destroy();
    }
}
