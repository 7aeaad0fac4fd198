/*
 * Shows the price and yield of making a batch at once, and what is left of the day's allowance. A
 * click sends the purchase; its success opens a reward popup and asks for the furnace again. The
 * furnace page hears that answer and hands the fresh value here, so the count and price are
 * redrawn by CommitData.
 */
namespace Sixfold;

/// <summary>Sells a few batches a day that the furnace makes at once.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryOTPopup")]
public sealed class FactoryOTPopup : OrchardPopup<FactoryOTPopup, OpenFactoryWorkInfoValue>
{
    [Child("NowGold")] UIAddSpriteAtLabel mNowGold;
    [Child("GetGold")] UIAddSpriteAtLabel mGetGold;
    [Child("OTCost")] UIAddSpriteAtLabel mCost;
    [Child("OTTime")] Label mTime;
    [Child("OT")] Button mMake;

    readonly FactoryModel mModel = ModelManager.GetModel<FactoryModel>();

    protected override void OnStart()
    {
        this.Observe(mModel, FactoryTypeEvent.QUICK_PRODUCT_SUCCEED, result => QuickProductSucceed((ActionResult)result!));
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (XmlModel.Get<XmlVip>(GlobalModel.GetUser().vip_lv) is not { } vip)
            return;
        var price = new ExtraAttempts(vip.overwork_time, vip.overwork_price).Price(mData.daynum);
        // No positive price means nothing more can be bought today. gain then stays null, which
        // shows a yield of 0, the sold-out text and a dim button; a furnace level without a row
        // ends the same way.
        var gain = price > 0 ? XmlModel.Get<XmlFactoryWorkBuy>(mData.lv) : null;
        var coin = IconCode.OfResource(MajorType.OrchardCoin);
        mNowGold.Write($"您拥有的桃元:  {coin} {StringHelper.Short(mData.vgold)}");
        mGetGold.Write($"预计获得桃元:  {coin} {gain?.get_vgold ?? 0}");
        mCost.Write(gain is null ? "今日快速生产次数已用完" : $"所需元宝:  {IconCode.OfResource(MajorType.Gold)} {CostText.Price(ResourceValue.Gold(price))}");
        // With 5 a day and 2 used it reads 3/5; more used than allowed still reads 0/5.
        mTime.Text = $"今日还剩: {Math.Max(0, vip.overwork_time - mData.daynum)}/{vip.overwork_time}";
        mMake.IsDim = gain is null;
    }

    void QuickProductSucceed(ActionResult result)
    {
        // The answer's cold_time serves as the multiplier here: a yield of 200 with 3 shows 600
        // and the text for a multiplied batch.
        var times = result.cold_time;
        if (XmlModel.Get<XmlFactoryWorkBuy>(mData.lv) is { } gain)
        {
            var won = new ResourceValue { bid = ResourceType.ResourceBid, ctype = ResourceType.Resource, id = MajorType.OrchardCoin, num = gain.get_vgold * times };
            RewardPopup.Show([won], null, times > 1 ? $"工人热情高涨产能爆发，您获得了{times}倍桃元:" : "恭喜您获得如下奖励:");
        }

        // Asked even when no reward could be shown, since daynum and the coins held are still
        // those from before the purchase.
        mModel.DoOpenFactoryWork(0);
    }

    public void OnClickOT() => mModel.DoQuickProduct();

    public void OnClickClose() => Close();
}
