/*
 * Fits SecretStoreController to the store for parts. InitEvent subscribes and keeps asking for the
 * offer; each OPEN_STORE_SUCCEED shows the player's parts, the refreshes, the countdown and the
 * goods from StoreValue. After a purchase or a refresh the model asks for the offer itself, so the
 * result comes the same way.
 */
namespace Sixfold;

/// <summary>The store in the workshop, which takes parts of machines.</summary>
[ForScripts]
[OnTemplate("TreasureEvoluation/TreasureEvoluationStore")]
public sealed class TreasureEvoluationStore : SecretStoreController
{
    readonly ITreasureEvoluationModel mModel = ModelManager.GetModel<TreasureEvoluationModel>();

    protected override (string Module, string Template) Place => (ModuleName.TreasureEvoluation, "TreasureEvoluationStoreItemRenderer");

    protected override void InitView()
    {
        // Runs first, so that the settings below have the last word.
        base.InitView();
        mTitle.Text = "零件商店";
        mButtonDragon.Object.Active = false;
        mJingyuanIcon.Show("Common/Growth:daoju_lingjian");
    }

    protected override void InitEvent()
    {
        // Subscribed before asking, so that the first reply is heard.
        this.Observe(mModel, TreasureEvoluationEventType.OPEN_STORE_SUCCEED, OnOpenStoreSucceed);
        this.KeepAsking(AskForOffer);
    }

    protected override void AskForOffer() => mModel.DoOpenStore();

    void OnOpenStoreSucceed(object? data)
    {
        if (mModel.StoreValue is not { } store)
            return;
        ComeIn();
        mLabelJingyuan.Text = $"[FFFF00]您当前{XmlModel.Get<XmlItemDirect>(TreasureEvoluationModel.PartsItem)?.name}数:";
        mLabelJingyuanValue.Text = $"[FFFF00]{ModelManager.GetModel<GlobalModel>().GetDirectCountByID(TreasureEvoluationModel.PartsItem)}[-]";
        ShowRefreshes(store.fcount, store.ngold);
        CountDown(store.ctime);
        UpdateGoods();
    }

    /// <summary>
    /// Each read of StoreItemCollection clears the previous list and builds another, so it is read
    /// once per update.
    /// </summary>
    protected override void UpdateGoods() => Show(mModel.StoreItemCollection);

    protected override void OnClickBuy(string type, object? data)
    {
        if (data is not TreasureEvoluationStoreItemValue goods)
            return;
        // Set before the request, because OnBought marks the entry kept here.
        mModel.UpdateSelected(goods);
        mModel.DoBuyStoreItem(goods.sid, goods.id);
    }

    public void OnClickRefreshStore() => mModel.DoRefreshStore(0);

    public void OnClickBackBattle() => Object.Destroy();
}
