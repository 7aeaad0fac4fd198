/*
 * Fits the secret store's screen to the merchant who trades for tallies. InitEvent starts
 * listening and asks for the offer; the model stores the answer and raises an event, upon which
 * the screen is filled. Purchases and refreshes go to the model, which then asks for the offer
 * again, so they come back the same way.
 */
namespace Sixfold;

/// <summary>The merchant behind the passes, who takes tallies.</summary>
[ForScripts]
[OnTemplate("HellStore/HellStoreModule")]
public sealed class HellStoreController : SecretStoreController
{
    const int refreshPrice = 10;

    readonly IHellStoreModel mModel = ModelManager.GetModel<HellStoreModel>();

    protected override (string Module, string Template) Place => (ModuleName.HellStore, "HellStoreItemRenderer");

    /// <summary>
    /// The texts are set after the base has done its part, so that this store's own words stand.
    /// </summary>
    protected override void InitView()
    {
        base.InitView();
        mTitle.Text = "过关斩将商人";
        mButtonDragon.Object.Active = false;
        mJingyuanIcon.Show("Common/Controls:daoju_yanghun");
        mLabelJingyuan.Text = $"您当前{TallyName}数:";
        mLabelRefreshTip.Text = $"[FFFFFF]使用[-][00FF00]{refreshPrice}[-][FFFFFF]{TallyName}可以刷新一次[-]";
    }

    protected override void InitEvent()
    {
        this.Observe(mModel, HellStoreEventType.OPEN_HELL_STORE_SUCCEED, _ => OnOpenHellStoreSucceed());
        // The model drops offers until this is called, so it comes before the asking starts.
        mModel.AddHellStoreCallback();
        this.KeepAsking(AskForOffer);
    }

    protected override void OnDestroyed()
    {
        // From here on the model ignores offers, which the passes may ask for as well.
        mModel.RemoveHellStoreCallback();
        base.OnDestroyed();
    }

    static string TallyName => XmlModel.Get<XmlItemDirect>(HellStoreModel.Tally)?.name ?? "";

    protected override void AskForOffer() => mModel.DoOpenHellStore();

    void OnOpenHellStoreSucceed()
    {
        if (mModel.HellStoreValue is not { } store)
            return;
        ComeIn();
        var tallies = ModelManager.GetModel<GlobalModel>().GetDirectCountByID(HellStoreModel.Tally);
        mLabelJingyuanValue.Text = $"[FFFF00]{StringHelper.Short(tallies)}[-]";
        // Free refreshes are named first. Without them the label tells how many the tallies pay
        // for, rounded down: 57 tallies at 10 each make 5.
        mLabelRefreshTime.Text = store.fcount >= 1 ? $"可免费刷新[00FF00]{store.fcount}[-]次" : $"[FFFFFF]可{TallyName}刷新[-][00FF00]{tallies / refreshPrice}[-][FFFFFF]次[-]";
        CountDown(store.ctime);
        UpdateGoods();
    }

    protected override void UpdateGoods() => Show(mModel.HellStoreItemCollection);

    protected override void OnClickBuy(string type, object? data)
    {
        if (data is not HellStoreItemValue goods)
            return;
        // The model marks the selected goods as bought when the answer comes, so they must be set
        // before the request goes out.
        mModel.UpdateSelected(goods);
        mModel.DoBuyHellStoreItem(goods.sid, goods.id);
    }

    public void OnRefreshHellStore() => mModel.DoRefreshHellStore(0);

    public void OnClickBackHellBattle() => ModuleManager.GoOn(ModuleName.HellBattle);
}
