/*
 * Sells goods for god jade. InitEvent listens to the model and asks for the offer through
 * KeepAsking; the first answer and a refresh both end in OnStore, which draws the balance, the
 * refresh price, the countdown and the goods. A purchase goes out in OnClickBuy and comes back as
 * a sid, by which OnBought marks the goods in mGoods, the list shown last.
 */
namespace Sixfold;

/// <summary>The store that takes god jade. It opens over the screen that asked for it.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarStore")]
public sealed class GroupWarStore : SecretStoreController
{
    const int refreshPrice = 100;

    readonly GroupWarModel mModel = ModelManager.GetModel<GroupWarModel>();

    ListCollection mGoods = new();

    protected override (string Module, string Template) Place => (ModuleName.GroupWar, "GroupWarStoreItemRender");

    protected override void InitView()
    {
        base.InitView();
        mButtonDragon.Object.Active = false;
        mJingyuanIcon.Show("Common/Controls:godjade");
        mLabelJingyuan.Text = XmlModel.Get<XmlResourceBaseCell>(MajorType.GodJade)?.name ?? "";
    }

    protected override void InitEvent()
    {
        this.Observe(mModel, GroupWarEventType.GET_STORE_SUCCEED, store => OnStore((GroupWarStoreValue)store!));
        this.Observe(mModel, GroupWarEventType.REFRESH_STORE_SUCCEED, store => OnStore((GroupWarStoreValue)store!));
        this.Observe(mModel, GroupWarEventType.BUY_STORE_SUCCEED, sid => OnBought((int)sid!));
        // OnBought leaves the balance alone, so this is what redraws it when the user's data
        // change.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => ShowJade());
        this.KeepAsking(AskForOffer);
    }

    public void OnRefresh() => mModel.DoStoreRefresh();

    protected override void AskForOffer() => mModel.DoStoreInit();

    void OnStore(GroupWarStoreValue store)
    {
        ComeIn();
        ShowJade();
        ShowRefreshes(store.fcount, refreshPrice);
        CountDown(store.ctime);
        mGoods = new ListCollection(store.shopList);
        UpdateGoods();
    }

    void ShowJade() => mLabelJingyuanValue.Text = $"[FFFF00]{GlobalModel.GetUser().godjade}[-]";

    protected override void UpdateGoods() => Show(mGoods);

    protected override void OnClickBuy(string type, object? data)
    {
        // Anything but goods is ignored. The sid is also the key of the price row, and the answer
        // names the goods by it.
        if (data is SecretStoreItemValue goods)
            mModel.DoStoreBuy(goods.sid, goods.id);
    }

    void OnBought(int sid)
    {
        // Marks the goods here instead of asking for the offer again; the cell takes any has but 0
        // as bought. If a refresh has replaced the list and the sid is gone, nothing is marked.
        mGoods.Cast<SecretStoreItemValue>().FirstOrDefault(goods => goods.sid == sid)?.has = 1;
        UpdateGoods();
    }

    /// <summary>The awakening screen shows its hero again.</summary>
    public void Leave()
    {
        ModelManager.GetModel("AwakeModel")?.NotifyAnObserver(AwakeEventType.ON_CLOSE_STORE, null);
        Object.Destroy();
    }
}
