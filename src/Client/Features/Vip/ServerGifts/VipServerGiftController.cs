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
            ? ("VIP返利", "城里贵客够多，人人都有宝箱拿。\n自己的VIP等级越高，能开的越多。")
            : ("VIP放送", "城里每多一位贵客，宝箱就多一份。\n自己的VIP等级越高，能开的越多。");
        this.Observe(mModel, VipServerGiftModel.OPEN_VIP_SERVER_GIFT_SUCCEED, data =>
        {
            var reply = (OpenVipShareServerListValue)data!;
            mPage.Begin(reply.remainingTime);
            mPage.Fill(new ListCollection(reply.listInfo.FindAll(static tier => tier.Row is not null)));
        });
        this.Observe(mModel, VipServerGiftModel.GET_VIP_SERVER_GIFT_REWARD_SUCCEED, _ =>
        {
            LabelAlert.Show("领取成功");
            mModel.DoOpenVipServerGift(mEvent);
        });
        mModel.DoOpenVipServerGift(mEvent);
    }
}
