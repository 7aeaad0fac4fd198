/*
 * Binds the shared feast page to the festival's model and tables, and adds the season's pictures,
 * a shop and a count of the festival's currency. An info answer first dresses the page and then
 * goes to OnInfo. RowsOf makes gifts, tasks or shop offers of it, with Read and Offer translating
 * the tables' text. Pictures and currency both come from the model's InfoVo, so Read may only run
 * once an answer has set it.
 */
namespace Sixfold;

/// <summary>The town's festival, dressed for the season, with a shop for its own currency.</summary>
[ForScripts]
[OnTemplate("FestivalActivity/FestivalActivityModule")]
public sealed class FestivalActivityController : FeastController
{
    const int sale = 2;
    const int tasks = 3;
    const int shop = 4;

    [Child("Background")] Picture mBg;
    [Child("Stage/Scene")] Picture mScene;
    [Child("DayCanvas/Icon")] SceneObject mIcon;
    [Child("DayCanvas/Icon")] Sprite mIconPicture;
    [Child("DayCanvas/Icon/Label")] Label mIconNum;
    [Child("DayCanvas/Tittle/Label")] Label mLblTittle;
    [Child("SellCanvas/Sprite")] Sprite mDesk;

    FestivalActivityModel mModel;

    protected override string Feature => ModuleName.FestivalActivity;

    protected override SevenDayRedVO? Red => mModel.SevenDayRed;

    protected override XmlSeven? Names(int day) => XmlModel.Get<XmlSevenA>(day);

    /// <summary>
    /// The award, half price and first day tabs have their own types; any other tab is the shop.
    /// </summary>
    protected override int TypeOf(Toggle tab) => tab == mTabAward ? Welfare : tab == mTabHalf ? sale : tab == mTabDay1 ? tasks : shop;

    protected override void Hear()
    {
        // Red and the request methods dereference mModel, so it is set before anything is observed
        // or asked for.
        mModel = ModelManager.GetModel<FestivalActivityModel>();
        this.Observe(mModel, FestivalActivityEventType.GET_SEVEN_DAY_INFO_RESULT, info =>
        {
            // The model stores InfoVo before it raises this event, so Dress already sees the
            // season and currency of this answer.
            Dress();
            OnInfo((SevenDayInfoVO)info!);
        });
        this.Observe(mModel, FestivalActivityEventType.GET_SEVEN_FESTIVAL_AWARD_RESULT, _ => OnTaken());
        this.Observe(mModel, FestivalActivityEventType.GET_SEVEN_FESTIVAL_RED_RESULT, _ => OnRed());
        this.Observe(mModel, SevenDayEventType.ENDED, _ => OnEnded());
        // The amount owned is kept in GlobalModel, so it is redrawn on that model's event, without
        // a new info answer.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_DIRECT, _ => ShowCurrency());
    }

    protected override void AskInfo(ASObject list) => mModel.DoGetSevenDayInfoRequest(list);

    protected override void AskRed() => mModel.DoGetSevenFestivalRedRequest();

    protected override void Take(ASObject thing) => mModel.DoGetSevenFestivalAwardRequest(thing);

    protected override XmlSell? SaleOf(int id) => XmlModel.Get<XmlSell_A>(id);

    /// <summary>
    /// Gifts are turned round, so the last entry stands first. OfType drops the entries for which
    /// no row could be made, as they are null.
    /// </summary>
    protected override IEnumerable<object> RowsOf(SevenDayInfoVO info) => info.type switch
    {
        Welfare => info.info.AsEnumerable().Reverse().Select(gift => Gift(gift, XmlModel.Get<XmlLoginGift_A>(gift.id), Read)).OfType<ASObject>(),
        tasks => info.info.Select(task => Goal(task, XmlModel.Get<XmlTarget_a>(task.id), Read)).OfType<ASObject>(),
        _ => info.info.Select(Offer).OfType<SundriesShopItemValue>(),
    };

    /// <summary>Tables write # for the festival's own currency.</summary>
    List<ResourceValue> Read(string things) => ResourceValue.ParseAll(things.Replace("#", $"{mModel.InfoVo!.rewardId}"));

    /// <summary>
    /// Gives null when the table has no such offer or its price is empty, and RowsOf then leaves
    /// the offer out. Only the first thing of the price counts. Read puts the currency's id in
    /// place of #, so with rewardId 12 each # in the price becomes 12.
    /// </summary>
    SundriesShopItemValue? Offer(SevenDayTaskVO state)
    {
        if (XmlModel.Get<XmlExchange>(state.id) is not { } row || Read(row.price) is not [var price, ..])
            return null;
        return new SundriesShopItemValue
        {
            id = state.id, goldItemBid = price.bid, goldItemId = price.id, gold = (int)price.num, hnum = state.num, pnum = row.sell_sum, list = ResourceValue.ParseAll(row.sell_rewards),
        };
    }

    protected override Template? ShopRow => Load("FestivalActivityShopItemRenderer");

    /// <summary>
    /// Runs on each info answer, as the season is known only from there.
    /// </summary>
    void Dress()
    {
        mBg.Image = AssetManager.Instace.LoadTexture(FestivalSeason.Background);
        mScene.Image = AssetManager.Instace.LoadTexture(FestivalSeason.Scene);
        mLblTittle.Text = FestivalSeason.Title;
        // Desk is empty for an unknown season; the sprite is then hidden and given no picture.
        mDesk.Object.Active = FestivalSeason.Desk.Length > 0;
        if (mDesk.Object.Active)
            mDesk.Show(FestivalSeason.Desk);
        // The last day's button has pictures of its own: in season "b2" its normal one is
        // btn_normal_7_ny, that of the other days btn_normal_ny. A disabled day uses btn_select,
        // so it looks chosen.
        foreach (var day in mDays)
            FestivalSeason.Dress(day, "btn_select", day == mDays[^1] ? "_7" : "");
        ShowCurrency();
    }

    /// <summary>
    /// Called by Dress and by the event of GlobalModel, which may come before the first info
    /// answer; the icon stays hidden until InfoVo is there.
    /// </summary>
    void ShowCurrency()
    {
        mIcon.Active = mModel.InfoVo is not null;
        // Without a look for the currency, picture and text stay as they were.
        if (mModel.InfoVo is not { rewardId: var id } || GoodsLook.Of(new ResourceValue { bid = ResourceType.DirectBid, id = id }.ToValueByBID()) is not { } look)
            return;
        (mIconPicture.Atlas, mIconPicture.Picture) = (look.Atlas, look.Icon);
        mIconNum.Text = $"[00ff00]拥有{XmlModel.Get<XmlItemDirect>(id)?.name}：{ModelManager.GetModel<GlobalModel>().GetDirectCountByID(id)}";
    }
}
