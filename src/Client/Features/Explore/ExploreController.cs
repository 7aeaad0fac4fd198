/*
 * Runs the screen of short travels from the state that ExploreModel keeps. Ask fetches it, and
 * OPEN_SEARCHING_SUCCEED draws it: either the cards to choose from or, while istick names one of
 * them, what the team has found there. Choosing a card, taking the find and refreshing are sent to
 * the model, which asks for the state again after each, so Draw shows the outcome. ShowGains tells
 * what was taken.
 */
namespace Sixfold;

/// <summary>Travels: a card is chosen, the team goes there, and what it finds is taken, or taken twice for gold.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreModule")]
public sealed partial class ExploreController : Controller
{
    const string rules = "1.每日可游历十次，点一张卡片就出发。\n2.找到的东西可以直接收下，也可以花元宝收双份。\n3.游历之后队伍要休息片刻，走得越远，休息越久。\n4.没有想去的地方，可以换一批。每日有三次免费。\n5.每日还可以长途游历一次，走上几个时辰，一路见闻都有人记着，战胜首领还能为军团带回灵珠。";

    [Child("Content")] SceneObject mContent;
    [Child("Content/ScrollView/Layout")] Grid mCards;
    [Child("Content/Bottom/Count")] Label mCount;
    [Child("Content/Bottom/Price")] PriceTag mGold;
    [Child("TimeCount")] Label mTimeCount;
    [Child("TimeCD")] Countdown mTimeCD;
    [Child("Reward/Map")] ExploreTrack mMap;
    [Child("Reward/Desc")] SceneObject mRewardDesc;
    [Child("Reward/Desc/Place")] Label mPlace;
    [Child("Reward/Desc/GoodsItemRenderer")] UIGoodsItemRenderer mGoods;
    [Child("Reward/Desc/Price")] PriceTag mDoubleGold;

    public Template? card;

    ExploreModel mModel;

    /// <summary>Where the team is, or was last.</summary>
    ExploreSearchingVO? mTravel;

    /// <summary>
    /// Without a row for the player's VIP level this is the default value, which has no refreshes
    /// to sell.
    /// </summary>
    static ExtraAttempts Refreshes => XmlModel.Get<XmlVip>(GlobalModel.GetUser().vip_lv) is { } vip ? new ExtraAttempts(vip.tansuo_time, vip.tansuo_cost) : default;

    protected override void OnStart()
    {
        mGoods.eventHandler = UIGoodsItemRenderer.ShowTapped;
        mModel = ModelManager.GetModel<ExploreModel>();
        this.Observe(mModel, ExploreEventType.OPEN_SEARCHING_SUCCEED, _ => Draw(mModel.GetExploreSearchingVO!));
        this.Observe(mModel, ExploreEventType.GET_SEARCHING_REWARD_SUCCEED, tick => ShowGains((int)tick!));
        this.KeepAsking(Ask);
    }

    /// <summary>
    /// The model is missing when the screen goes before OnStart has run.
    /// </summary>
    protected override void OnDestroyed() => mModel?.Clear();

    void Ask()
    {
        mModel.DoInitialize();
        mModel.DoOpenSearching();
    }

    public void OnClose() => ModuleManager.Back(Object);

    public void OnDescription() => ExplainPopup.Show(rules);

    /// <summary>
    /// The find belongs to the card that istick names; 0 is sent when no state has come yet.
    /// </summary>
    public void OnTake() => mModel.DoGetSearchingReward(mModel.GetExploreSearchingVO?.istick ?? 0, ExploreTick.Take);

    public void OnTakeTwice() => mModel.DoGetSearchingReward(mModel.GetExploreSearchingVO?.istick ?? 0, ExploreTick.TakeTwice);

    public void OnRefresh()
    {
        if (mModel.GetExploreSearchingVO is not { } state)
            return;
        // Free refreshes go first and without a question; after them the day's limit is tested,
        // and only then is gold asked for.
        if (state.free > 0)
            mModel.DoFlashSearching();
        else if (state.taxc >= Refreshes.Most)
            LabelAlert.Show("今日刷新次数已用完");
        else
            Alert.Ask($"是否花费[ffff00]{Refreshes.Price(state.taxc)}[-][ffffff]元宝[-]刷新一次探索区域？", mModel.DoFlashSearching);
    }

    void Draw(ExploreSearchingListVO state)
    {
        // Refreshes that can still be bought: with a limit of 5 and 2 bought, 3 are left.
        var left = Refreshes.Most - state.taxc;
        mCount.Text = state.free > 0 ? $"剩余免费刷新次数：{state.free}" : left > 0 ? $"剩余购买刷新次数：{left}" : "今日次数已用完";
        mGold.Object.Active = state.free > 0 || left > 0;
        // A free refresh shows a price of 0, so the tag also stands while nothing has to be paid.
        mGold.Show(ResourceValue.Gold(state.free > 0 ? 0 : Refreshes.Price(state.taxc)));
        mTimeCount.Text = $"今日剩余游历次数：{state.getnum}";
        // When the rest is over the state is asked for again, which draws the screen anew.
        if (state.ctime > 0)
            mTimeCD.Begin(state.ctime, "游历队伍休息时间：{0}", mModel.DoOpenSearching);
        else
            mTimeCD.Stop("");
        GlobalModel.GetUser().SetMark(Marks.Exploration, state.getnum);
        DrawCards(state);
        // No card has the id when istick is 0, so travel is null and the cards are shown.
        DrawTravel(Array.Find(state.listvo, card => card.id == state.istick));
    }

    void DrawCards(ExploreSearchingListVO state)
    {
        // Adds only the cards that are lacking, so those from an earlier draw keep their handler
        // and get no second one. The handler reads the card's present value, not the one it was
        // made with.
        while (mCards.Object.Children.Count < state.listvo.Length)
            card!.Make(mCards.Object).Get<UIExploreNodeRender>()!.eventHandler = (_, chosen) => mModel.DoGetSearchingReward(((ExploreSearchingVO)chosen!).id, ExploreTick.SetOut);
        mCards.Object.GetBelow<UIExploreNodeRender>(true).ShowEach(state.listvo);
        mCards.Place();
    }

    /// <summary>While the team is out its find takes the cards' place.</summary>
    void DrawTravel(ExploreSearchingVO? travel)
    {
        mContent.Active = travel is null;
        mRewardDesc.Active = travel is not null;
        mMap.IsWalking = travel is not null;
        if (travel is null || XmlModel.Get<XmlSearching>(travel.id) is not { } row)
            return;
        // Remembered for ShowGains: the model sets istick to 0 before it tells of the reward, so
        // the card could not be found by it any more.
        mTravel = travel;
        mPlace.Text = $"队伍到了{row.name}，在那里找到了：";
        mGoods.Data = travel.gift.ToValueByBID();
        // What it costs to take the find twice; the tag keeps its old price if the row holds no
        // number.
        if (long.TryParse(row.cost, out var gold))
            mDoubleGold.Show(ResourceValue.Gold(gold));
    }

    void ShowGains(int tick)
    {
        // The popup is worked out here from the card's gift: a gift of 50 shows as 50 when taken
        // and as 100 when taken twice.
        if (mTravel is { gift: var gift })
            RewardPopup.Show([gift.Times(tick == ExploreTick.TakeTwice ? 2 : 1)]);
    }
}
