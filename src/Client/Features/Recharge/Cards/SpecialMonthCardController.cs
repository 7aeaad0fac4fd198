/*
 * Runs the page of the card that rewards levels and days. An answer to the model's question leads
 * to Draw, which writes text, price, button and dots from Info and fills the list for the chosen
 * tab. Presses on a row go to the model's Claim, and switching tabs only redraws from what is
 * already known.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("SpecialMonthCard/SpecialMonthCardModule")]
public sealed class SpecialMonthCardController : Component
{
    [Child] EventPage mPage;
    [Child("Levels")] Toggle mLevels;
    [Child("Days")] Toggle mDays;
    [Child("Price")] PriceTag mPrice;
    [Child("Buy")] Button mBuy;

    readonly SpecialMonthCardModel mModel = ModelManager.GetModel<SpecialMonthCardModel>();

    /// <summary>
    /// Adds up the amounts in both gift tables without looking at the kind of item, as the page
    /// names them all as one.
    /// </summary>
    static int Stones => XmlModel.GetAll<XmlMonthBallLv>().Select(static row => row.gift).Concat(XmlModel.GetAll<XmlMonthBallDay>().Select(static row => row.gift))
        .SelectMany(ResourceValue.ParseAll).Sum(static gift => (int)gift.num);

    public void OnTab() => Draw();

    public void OnBuy()
    {
        // Too low a VIP level leads to an offer to recharge, and no purchase is sent.
        if (GlobalModel.GetUser().vip_lv < mModel.Info.vip)
            Alert.Ask($"{UserText.Vip(mModel.Info.vip)}及以上才能购买。\n前去充值？", static () => RechargePopup.Show(1), "提示");
        else
            mModel.DoBuySpecialMonthCard();
    }

    public void OnRecharge() => RechargePopup.Show(1);

    protected override void OnStart()
    {
        mPage.Title = "至尊月卡";
        // Fill passes rows of this one type, which the cast relies on.
        mPage.Handler = (_, row) => mModel.Claim((SpecialMonthCardItemValue)row!);
        this.Observe(mModel, SpecialMonthCardType.ON_OPEN_SPECIAL_MONTH_CARD_SUCCEED, _ => Draw());
        this.KeepAsking(mModel.DoOpenSpecialMonthCard);
    }

    void Draw()
    {
        var info = mModel.Info;
        // Info.day is 0 without the card, so it tells ownership as well as progress.
        var isOwned = info.day > 0;
        mPage.About = $"只需购买[ffff00]至尊月卡[-]，总计可获得\n\n[ffff00]{Stones}个【升阶石】[-]{(info.vip > 0 ? $"\n\n[00ff00]{UserText.Vip(info.vip)}及以上用户才能购买[-]" : "")}";
        mPrice.Object.Active = !isOwned;
        // Uses the same comparison as OnBuy; keep the two alike.
        mPrice.isClosed = GlobalModel.GetUser().vip_lv < info.vip;
        mPrice.Show(ResourceValue.Gold(info.gold));
        if (isOwned)
            mBuy.Refuse("已购买");
        else
            mBuy.Offer("购买");
        RedDot.Show(mLevels.Object, mModel.Toggle1RedDot);
        RedDot.Show(mDays.Object, mModel.Toggle2RedDot);
        // One list serves both tabs: levels while mLevels is on, otherwise days.
        mPage.Fill(new ListCollection(mModel.Rows(mLevels.IsOn)));
    }
}
