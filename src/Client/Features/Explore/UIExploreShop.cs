/*
 * Shows the goods of the shop with the paper held and a countdown to the next stock. The model
 * answers through events: OPEN_SHOP_SUCCEED replaces the rows, EXCHANGE_SUCCEED changes at most
 * one of them. Wishes of the rows go up through onTrigger, as do the two ways out, which also
 * destroy the shop.
 */
namespace Sixfold;

/// <summary>The shop for rune stones. It lies over the screen that opens it.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreShop")]
public sealed class UIExploreShop : UIScriptBehaviour
{
    [Child("Fuzhi/Value")] Label mFuzhi;
    [Child("Fuzhi/Time")] Countdown mTime;
    [Child("ScrollView")] ScrollView mScroll;
    [Child("ScrollView/Layout")] UIListLayoutVertical mLayout;

    readonly ExploreModel mModel = ModelManager.GetModel<ExploreModel>();

    protected override void OnStart()
    {
        // onTrigger is looked up at each event, so a listener that is set after OnStart is still
        // reached.
        mLayout.EventHandler = (type, data) => onTrigger?.Invoke(type, data);
        this.Observe(mModel, ExploreEventType.OPEN_SHOP_SUCCEED, OnOpened);
        this.Observe(mModel, ExploreEventType.EXCHANGE_SUCCEED, OnExchanged);
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_DIRECT, _ => InvalidNow());
        this.KeepAsking(mModel.DoOpenShop);
        base.OnStart();
    }

    protected override void CommitData() => mFuzhi.Text = $"{ModelManager.GetModel<GlobalModel>().GetDirectCountByID(StoneRules.Paper)}";

    /// <summary>Single stones change, which stand behind all others.</summary>
    public void OnRefresh()
    {
        mScroll.ShowEnd();
        mModel.DoRefreshShop();
    }

    public void OnInsert() => Leave(StoneEventType.GotoInsert);

    public void OnBack() => Leave(StoneEventType.CLOSE_STONE_SELECT);

    void OnOpened(object? rows)
    {
        mScroll.KeepPlace(() => mLayout.DataProvider = (ListCollection)rows!);
        // Each answer starts the countdown anew from the model's ColdTime.
        mTime.Begin(mModel.ColdTime, "下次自动刷新：{0}", mModel.DoOpenShop);
    }

    /// <summary>A single stone is gone; the next ones come with the hours.</summary>
    void OnExchanged(object? id)
    {
        // Goods sold in numbers carry no stone and are passed over, so their rows stay as they
        // are. An id that isn't an int becomes null and matches no row.
        if (mLayout.DataProvider is { } rows && rows.Cast<ExploreShopValue>().FirstOrDefault(row => row.stone is not null && row.xml.id == id as int?) is { } sold)
        {
            // With is_can at 0 the row is drawn with 售罄 and an unusable button.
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
