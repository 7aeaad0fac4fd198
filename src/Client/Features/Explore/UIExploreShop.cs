namespace Sixfold;

/// <summary>The shop for rune stones. It lies over the screen that opens it.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreShop")]
public sealed class UIExploreShop : UIScriptBehaviour
{
    [Child("Fuzhi/Value")] Label mFuzhi;
    [Child("Fuzhi/Time")] Label mTime;
    [Child("Fuzhi/Refresh")] Button mRefresh;
    [Child("ScrollView/Layout")] UIListLayoutVertical mLayout;
    [Child("Insert")] Button mInsert;
    [Child("GoBack")] Button mBack;

    readonly ExploreModel mModel = ModelManager.GetModel<ExploreModel>();

    protected override void OnStart()
    {
        mLayout.ItemRenderer = AssetManager.Instace.LoadAtModule("ExploreShopRender", ModuleName.Explore);
        mLayout.EventHandler = (type, data) => onTrigger?.Invoke(type, data);
        this.Observe(mModel, ExploreEventType.OPEN_SHOP_SUCCEED, rows => mLayout.DataProvider = (ListCollection)rows!);
        this.Observe(mModel, ExploreEventType.EXCHANGE_SUCCEED, OnExchanged);
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_DIRECT, _ => InvalidNow());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => mModel.DoOpenShop());
        mRefresh.Clicked.Add(mModel.DoRefreshShop);
        mInsert.Clicked.Add(() => Leave(StoneEventType.GotoInsert));
        mBack.Clicked.Add(() => Leave(StoneEventType.CLOSE_STONE_SELECT));
        SubUserInfoController.Show(Object, Object.Get<Panel>()!.Depth + 5, -32, SubUserInfoType.Other, ResourceType.DirectBid, StoneRules.Paper, 0);
        mModel.DoOpenShop();
        UpdateManager.GetInstance().AddTimerHandler(OnSecond, 1, -1);
        base.OnStart();
    }

    protected override void OnDestroyed() => UpdateManager.GetInstance().RemoveTimerHandler(OnSecond);

    protected override void CommitData() => mFuzhi.Text = $"{ModelManager.GetModel<GlobalModel>().GetDirectCountByID(StoneRules.Paper)}";

    /// <summary>Asks once when the time is over.</summary>
    void OnSecond()
    {
        if (mModel.ColdTime == 0)
            return;
        if (--mModel.ColdTime == 0)
            mModel.DoOpenShop();
        mTime.Text = "下次自动刷新：" + TimeHelper.GetString(mModel.ColdTime);
    }

    /// <summary>A single stone is gone; the next ones come with the hours.</summary>
    void OnExchanged(object? id)
    {
        if (mLayout.DataProvider is { } rows && rows.Cast<ExploreShopValue>().FirstOrDefault(row => row.stone is not null && row.xml.id == id as int?) is { } sold)
        {
            sold.stone!.is_can = 0;
            rows.UpdateItem(sold);
        }

        InvalidNow();
    }

    void Leave(string wish)
    {
        Object.Destroy();
        onTrigger?.Invoke(wish, null);
    }
}
