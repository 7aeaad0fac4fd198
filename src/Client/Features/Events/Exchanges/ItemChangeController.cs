/*
 * Lists offers that trade several things for one, and sends an exchange when a row is tapped. A
 * list answer starts the countdown and fills the rows; an exchange that succeeded goes to
 * OnExchanged, which updates the rows on the spot instead of asking again.
 */
namespace Sixfold;

/// <summary>Several things for a better one.</summary>
[ForScripts]
[OnTemplate("ItemChange/ItemChangeModule")]
public sealed class ItemChangeController : EventController
{
    ItemChangeModel mModel;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<ItemChangeModel>();
        mPage.About = "用不上的，换一件用得上的。\n掌柜说：概不赊账，也概不反悔。";
        this.Observe(mModel, ItemChangeType.ON_OPEN_ITEM_CHANGE_LIST_SUCCEED, data =>
        {
            var offers = (OpenItemChangeListValue)data!;
            mPage.Begin(offers.remainingTime, Ask);
            Fill(offers.listInfo);
        });
        this.Observe(mModel, ItemChangeType.ON_GET_ITEM_CHANGE_LIST_SUCCEED, request => OnExchanged(((ASObject)request!).Int("id")));
    }

    protected override void Ask() => mModel.DoOpenItemChangeList(mActivityID);

    protected override void OnRow(string type, object? data) => mModel.DoGetItemChangeList(mActivityID, ((ItemChangeListValue)data!).id, 1);

    void OnExchanged(int id)
    {
        // Only the offer's id comes back, so the offer is looked up among the rows; if it is no
        // longer there, nothing is counted or shown.
        if (mRows.Cast<ItemChangeListValue>().FirstOrDefault(offer => offer.id == id) is not { } offer)
            return;
        // OnRow asks for exactly 1, so one is taken off; a request for more would need its "num"
        // here.
        offer.hnum--;
        // Others may ask for the same things.
        foreach (var row in mRows.ToArray())
            mRows.UpdateItem(row);
        ShowGains([offer.give]);
    }
}
