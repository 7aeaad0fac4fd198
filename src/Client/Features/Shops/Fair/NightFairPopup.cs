/*
 * Shows the fair's current offer and sends the player's yes or no to NightFairModel. The model's
 * SELECT brings an offer, which OnOffer keeps in mData before CommitData draws it. COMPLETE only
 * leads to a message about what has just been done. Sales and gifts share the window but use
 * different fields: a sale shows prices, a gift compares battle power.
 */
namespace Sixfold;

/// <summary>The fair's offer, to be taken or passed by.</summary>
[ForScripts]
[OnTemplate("Popup/NightFairPopup")]
public sealed class NightFairPopup : SinglePopup<NightFairPopup>
{
    const string NoPowerTips = "战斗力不足，请先提升战斗力";
    const string MaxTimeTips = "达到特卖上限";
    const string GetTips = "领取";
    const string BuyTips = "购买";
    const string SuccessTips = "成功";
    const string ForgiveSuccessTips = "放弃成功";

    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Name")] Label mName;
    [Child("Text")] Label mWords;
    [Child("CoinBuy")] SceneObject mSale;
    [Child("CoinBuy/Origin")] OldPrice mOldPrice;
    [Child("CoinBuy/Discount")] PriceTag mPrice;
    [Child("FightNum")] Label mPower;
    [Child("Time")] Countdown mTime;
    [Child("Left")] Label mLeft;
    [Child("btnGet")] Button mTake;

    readonly NightFairModel mModel = ModelManager.GetModel<NightFairModel>();
    OpenGuaJiShopValue? mData;

    static long Power => GlobalModel.GetUser().battle_num;

    public static void Show()
    {
        // Time counts the offers that are left, so at 0 the popup doesn't open at all.
        if (ModelManager.GetModel<NightFairModel>().Time == 0)
            LabelAlert.Show(MaxTimeTips);
        else
            OpenOne();
    }

    public void OnTake()
    {
        if (mData is not { shopList: { } offer })
            return;
        // For a gift, gold holds the battle power that is needed and not a price. Equal power is
        // enough.
        if (!offer.isCoinBuy && offer.gold > Power)
            LabelAlert.Show(NoPowerTips);
        else
            mModel.DoGetOrCancel(true);
    }

    public void OnPass() => mModel.DoGetOrCancel(false);

    protected override void OnStart()
    {
        // The model sends COMPLETE before it passes on the next offer, so mData is still the one
        // that was taken. That is how the message can choose between "购买成功" and "领取成功"; with the
        // order turned round it would speak of the wrong offer.
        this.Observe(mModel, GlobalEventType.COMPLETE, isTaken => LabelAlert.Show(isTaken is not true ? ForgiveSuccessTips : (mData?.shopList.isCoinBuy == true ? BuyTips : GetTips) + SuccessTips));
        this.Observe(mModel, GlobalEventType.SELECT, offer => OnOffer((OpenGuaJiShopValue)offer!));
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        // Asking begins after the observers are in place, so that the answer finds them.
        this.KeepAsking(mModel.DoOpen);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not { shopList: { } offer } fair)
            return;
        var thing = new ResourceValue { bid = offer.bid, id = offer.id, num = offer.num }.ToValueByBID();
        mItem.Data = thing;
        if (GoodsLook.Of(thing) is { } look)
            mName.WriteName(look.Name, look.Quality);
        (mSale.Active, mPower.Object.Active) = (offer.isCoinBuy, !offer.isCoinBuy);
        mWords.Text = offer.isCoinBuy ? "夜市开张，过时不候。\n各样打折的好货，\n错过要等下一摊。" : "摊上也有白送的，\n只是师奶太多，\n挤得进去才拿得到。";
        mTake.Text = offer.isCoinBuy ? BuyTips : GetTips;
        if (offer.isCoinBuy)
        {
            mOldPrice.Show((int)offer.gold);
            // The discount is in thousandths: 200 gold at 800 is shown as 160 here, with 200 as
            // the old price.
            mPrice.Show(ResourceValue.Gold(offer.Price));
        }
        else
        {
            mPower.Text = $"我的战力 : {CostText.Colour(Power >= offer.gold)}{Power}[-]\n\n师奶战力 : {ColorConfig.GreenString}{offer.gold}[-]";
            mTake.IsDim = Power < offer.gold;
        }

        mTime.Begin(fair.ctime, "倒计时：{0}");
        mLeft.Text = $"今日还有{fair.fnum}摊";
    }

    void OnOffer(OpenGuaJiShopValue offer)
    {
        mData = offer;
        // The model sets Time before it sends SELECT, so this already speaks of the new offer. At
        // 0 the player gets the message and the popup closes.
        if (mModel.Time == 0)
        {
            LabelAlert.Show(MaxTimeTips);
            Close();
            return;
        }

        InvalidNow();
    }
}
