/*
 * Shows one limited offer with its rewards and time left, and a list of numbers to switch between
 * offers. Show and Choose set mData, from which CommitData draws everything. Payments make it ask
 * HandUpModel for the offers again, and OnOffers then keeps the same offer, moves to the first or
 * closes.
 */
namespace Sixfold;

/// <summary>Payments that bring more for a while, one at a time.</summary>
[ForScripts]
[OnTemplate("Popup/VipLimitPopup")]
public sealed class VipLimitPopup : SinglePopup<VipLimitPopup>
{
    /// <summary>Seconds in which a touch still means the offer that has just ended.</summary>
    const float late = 1;

    [Child("HeroBg")] Picture mHero;
    [Child("HeroBg/RewardBg/TextLabel")] Label mWords;
    [Child("BtnGet")] Button mBuy;
    [Child("TimerLabel/Timer")] Countdown mTimer;
    [Child("Background/TitleBg/ScrollView/ListContent")] UIListContent mTitles;
    [Child("RewardBg/Grid")] Grid mRewards;

    readonly HandUpModel mHandUpModel = ModelManager.GetModel<HandUpModel>();
    VipLimitChangerShopVO? mData;

    /// <summary>The offer that is shown.</summary>
    internal static VipLimitChangerShopVO? Chosen => mInstance.Live()?.mData;

    /// <summary>
    /// Empty while there is no guide or its status is 0 or less, which makes OnOffers close the
    /// popup.
    /// </summary>
    List<VipLimitChangerShopVO> Offers => mHandUpModel.VipLimitConsGuide is { status: > 0 } guide ? guide.listvo : [];

    public static void Show(VipLimitChangerShopVO offer)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mData = offer;
        popup.InvalidNow();
    }

    public void OnBuy()
    {
        // An offer without a row in XmlLimitCharge can't be bought, and CommitData draws nothing
        // for it either.
        if (mData is not { } offer || XmlModel.Get<XmlLimitCharge>(offer.id) is not { } row)
            return;
        // The limited row only names a price; the goods are the shop's row for that price, and the
        // offer's id goes along with the payment.
        if (ModelManager.GetModel<ShopModel>().GetRechargeXmlByPrice(row.charge_num) is { } goods)
            RechargePopup.Buy(goods, offer.id);
        else
            LabelAlert.Show("不存在该充值套餐，请联系GM");
    }

    protected override void OnStart()
    {
        mTitles.eventHandler = (_, offer) => Choose((VipLimitChangerShopVO)offer!);
        this.Observe(mHandUpModel, HandUpEventType.VIP_LIMIT_CONS_GUIDE_SUCCESS, _ => OnOffers());
        // What was bought is gone from the list.
        this.Observe(ModelManager.GetModel<ShopModel>(), ShopEventType.RECHARGE_SUCCESS, _ => mHandUpModel.DoVipConsGuideLimit());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_HASPAY, _ => Questions.AskAgain(mHandUpModel.DoVipConsGuideLimit));
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not { } offer || XmlModel.Get<XmlLimitCharge>(offer.id) is not { } row)
            return;
        mTitles.DataProvider = new ListCollection(Offers);
        mHero.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(row.photo));
        // The table writes a line break as a backslash and an n, which are two characters until
        // replaced here.
        mWords.Text = row.text_2.Replace("\\n", "\n");
        mBuy.Text = row.text;
        mTimer.Begin(offer.cimte, "{hours}");
        RewardCells.Fill(mRewards, ResourceValue.ParseAll(row.reward).ConvertAll(static reward => reward.ToValueByBID()));
    }

    void OnOffers()
    {
        if (Offers is not [var first, ..])
        {
            Close();
            return;
        }

        // Compared by id, so the offer is found again in a new list and its new remaining time is
        // shown.
        var same = Offers.Find(offer => offer.id == mData?.id);
        if (same is null)
            Rest();
        Choose(same ?? first);
    }

    void Rest()
    {
        // The buy button is deaf for a second when another offer takes the place of the old one,
        // so that a touch meant for the old one doesn't buy the new.
        var area = mBuy.Object.Get<TouchArea>()!;
        area.Enabled = false;
        UIDelayCall.Begin(mBuy.Object, late, () => area.Enabled = true);
    }

    void Choose(VipLimitChangerShopVO offer)
    {
        // Set before CommitData, because the title rows ask Chosen which of them to mark.
        mData = offer;
        CommitData();
    }
}
