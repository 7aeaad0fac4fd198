namespace Sixfold;

[ForScripts]
[OnTemplate("VipServerGift/VipServerGiftModule")]
public sealed class VipServerGiftController : Component
{
    [Child] EventPage mPage;

    readonly VipServerGiftModel mModel = ModelManager.GetModel<VipServerGiftModel>();
    readonly int mEvent = ModelManager.GetModel<MoreActivityModel>().selectID;

    protected override void OnStart()
    {
        (mPage.Title, mPage.About) = mEvent == VipServerGiftModel.ONCE
            ? ("高级VIP返豪礼，等级越高奖越多", "全服相应VIP等级人数达到指定要求，\n玩家达到指定VIP要求即可领奖。(只限一次)")
            : ("VIP返豪礼，等级越高奖越多", "全服高级VIP等级人数达到指定要求，\n玩家达到指定VIP要求即可领奖。(可重复领取)");
        this.Observe(mModel, VipServerGiftTypeEvent.OPEN_VIP_SERVER_GIFT_SUCCEED, data =>
        {
            var reply = (OpenVipShareServerListValue)data!;
            mPage.Begin(reply.remainingTime, text: "活动剩余时间: [00ff00]{hours}[-]");
            mPage.Fill(new ListCollection(reply.listInfo.FindAll(static tier => tier.Row is not null)));
        });
        this.Observe(mModel, VipServerGiftTypeEvent.GET_VIP_SERVER_GIFT_REWARD_SUCCEED, _ =>
        {
            LabelAlert.Show("宝箱奖励领取成功");
            mModel.DoOpenVipServerGift(mEvent);
        });
        this.KeepAsking(() => mModel.DoOpenVipServerGift(mEvent));
    }
}
