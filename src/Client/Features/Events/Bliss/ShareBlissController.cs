/*
 * Connects the event page with ShareBlissModel: it asks for the goals on a timer, fills the page
 * once the model reports INIT_SUCCEED, and passes a row's claim on by its sid.
 */
namespace Sixfold;

/// <summary>What the town has reached together, and what everybody gets for it.</summary>
[ForScripts]
[OnTemplate("ShareBliss/ShareBlissModule")]
public sealed class ShareBlissController : EventController
{
    /// <summary>Others go on meanwhile.</summary>
    const int refresh = 601;

    ShareBlissModel mModel;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<ShareBlissModel>();
        mPage.About = "一个人的福气是福气，一城人的福气是大福气。\n来赴会的人越多，大家得到的就越多。";
        // The model sorts and reports INIT_SUCCEED only when its list is empty. With old goals
        // left in it, the page would not be filled.
        mModel.ShareBlissItemListCollection.Clear();
        this.Observe(mModel, ShareBlissEventType.INIT_SUCCEED, _ => mPage.Fill(mModel.ShareBlissItemListCollection));
        UpdateManager.GetInstance().AddTimerHandler(Ask, refresh, -1);
    }

    protected override void Ask() => mModel.DoInitialize();

    protected override void OnRow(string type, object? data) => mModel.DoGetReward(((ShareBlissItemValue)data!).sid);

    protected override void OnDestroyed()
    {
        // UpdateManager holds the handler, so it is taken off here.
        UpdateManager.GetInstance().RemoveTimerHandler(Ask);
        base.OnDestroyed();
    }
}
