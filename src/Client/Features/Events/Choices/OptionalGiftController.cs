/*
 * Shows the gifts that recharging lets the player choose, and claims them. Ask fetches the list,
 * ShowGifts draws it, and a tap on a row claims one gift or opens the popup for a number. The
 * counts live in the model's OpenOptionalGiftValue, which OnTaken corrects after a claim without
 * asking for the list again.
 */
namespace Sixfold;

/// <summary>For each recharge of so much the player chooses a gift; many at once are asked for in a popup.</summary>
[ForScripts]
[OnTemplate("OptionalGift/OptionalGiftModule")]
public sealed class OptionalGiftController : EventController
{
    const int many = 5;

    [Child("Num")] Label mNum;

    OptionalGiftModel mModel;

    OpenOptionalGiftValue Gifts => mModel.OpenOptionalGiftValue;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<OptionalGiftModel>();
        this.Observe(mModel, OptionalGiftEventType.ON_OPEN_OPTIONAL_GIFT_SUCCEED, _ => ShowGifts());
        this.Observe(mModel, OptionalGiftEventType.ON_GET_OPTIONAL_GIFT_SUCCEED, request => OnTaken((ASObject)request!));
    }

    protected override void Ask() => mModel.DoOpenOptionalGift(mActivityID);

    protected override void OnRow(string type, object? data)
    {
        var gift = (ExchangeListValue)data!;
        // With 4 choices left a tap claims one at once; with 5 the popup asks how many.
        if (Gifts.tnum < many)
            mModel.DoGetOptionalGift(mActivityID, gift.sid, 1);
        else
            OptionalGiftBatchSelectPopup.Show(gift, chosen => mModel.DoGetOptionalGift(mActivityID, gift.sid, ((ASObject)chosen!).Int("num")));
    }

    /// <summary>
    /// The popup's handler claims through this page's model and activity number, so the popup goes
    /// when the page does.
    /// </summary>
    protected override void OnDestroyed() => OptionalGiftBatchSelectPopup.Hide();

    void ShowGifts()
    {
        mPage.About = $"超值放送，每充值[00FF00]{Gifts.ngold}元宝[-]可以选择一个自己喜欢的礼包，\n有{Gifts.maxnum}次充值机会（每日0点重置）";
        mPage.Begin(Gifts.remainingTime, Ask, Gifts.remainingTime > 0 ? "活动时间倒计时: \n[00ff00]{words}[-]" : "活动已结束");
        Gifts.listInfo.ForEach(gift => gift.isCanGet = Gifts.tnum > 0);
        Fill(Gifts.listInfo);
        ShowCounts();
    }

    /// <summary>
    /// What can still be activated is maxnum less the used and the ready ones: with 10 allowed, 3
    /// used and 2 ready it shows 5/10.
    /// </summary>
    void ShowCounts() => mNum.Text = $"剩余领取次数: [00FF00]{Gifts.tnum}[-]\n还可充值激活次数: [00FF00]{Gifts.maxnum - Gifts.dnum - Gifts.tnum}/{Gifts.maxnum}[-]";

    void OnTaken(ASObject request)
    {
        // A claim moves its count from tnum to dnum, so their sum stays: 6 ready and 1 used become
        // 2 and 5 after a claim of 4.
        var count = request.Int("num");
        (Gifts.tnum, Gifts.dnum) = (Gifts.tnum - count, Gifts.dnum + count);
        foreach (var gift in Gifts.listInfo)
        {
            // The choices are shared by all gifts, so each row is refreshed, not only the claimed
            // one; at 0 none can be claimed.
            gift.isCanGet = Gifts.tnum > 0;
            mRows.UpdateItem(gift);
            // The gain is the gift's number times the count, widened to long first so that the
            // product does not overflow an int.
            if (gift.sid == request.Int("sid"))
                ShowGains([new ResourceValue { bid = gift.bid, ctype = gift.ctype, id = gift.id, num = (long)gift.num * count }]);
        }

        ShowCounts();
    }
}
