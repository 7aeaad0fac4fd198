/*
 * Asks for the packs, fills the rows with the answer and sends a purchase when a row calls. The
 * success notice finds the bought pack by its id, so the list needn't be asked for again.
 */
namespace Sixfold;

/// <summary>Packs at half price, once each.</summary>
[ForScripts]
[OnTemplate("WelfareGift/WelfareGiftModule")]
public sealed class WelfareGiftController : EventController
{
    const int bought = 2;

    WelfareGiftModel mModel;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<WelfareGiftModel>();
        mPage.About = "掌柜难得心情好，活动期间每样只卖一份，卖完就走。";
        this.Observe(mModel, WelfareGiftModel.OPEN_SUCCEED, data => Fill(((OpenFuLiLibaoServerListValue)data!).listInfo));
        this.Observe(mModel, WelfareGiftModel.GET_SUCCEED, request => OnBought(((ASObject)request!).Int("id")));
    }

    protected override void Ask() => mModel.DoOpenWelfareGift(mActivityID);

    protected override void OnRow(string type, object? data) => mModel.DoGetWelfareGift(mActivityID, ((FuLiLibaoServerListValue)data!).id, 1);

    void OnBought(int id)
    {
        // The rows may have been replaced since the request; a pack that is gone is passed over.
        if (mRows.Cast<FuLiLibaoServerListValue>().FirstOrDefault(pack => pack.id == id) is not { } pack)
            return;
        // The row offers its pack only at 1, so this must change before the update.
        pack.buys = bought;
        mRows.UpdateItem(pack);
        ShowGains(pack.list);
    }
}
