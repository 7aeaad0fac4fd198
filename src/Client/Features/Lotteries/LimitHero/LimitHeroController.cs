/*
 * Shows the limited heroes, the ranking and the player's standing, and recruits for free or for
 * gold. The model holds the state: Fill draws everything from it, while Refresh draws only what a
 * recruit changes. After a recruit, the window mShow plays the arrival of the hero. The hero in
 * the middle of the row decides the name, stars and quality shown.
 */
namespace Sixfold;

/// <summary>A few heroes who stay for some days only, and the ranking of those who recruit.</summary>
[ForScripts]
[OnTemplate("LimitHero/LimitHeroModule")]
public sealed class LimitHeroController : EventController
{
    const int free = 1;
    const int forGold = 2;

    [Child("Heroes/Grid")] Grid mHeroGrid;
    [Child("Heroes/Grid")] CentreOnChild mCentre;
    [Child("Quality")] Sprite mHeroQuality;
    [Child("Quality/Stars")] HeroStars mHeroStars;
    [Child("HeroName")] Label mHeroName;
    [Children("Reward")] Label[] mPrizes = [];
    [Child("Times")] Label mTimes;
    [Child("Rank")] Label mRank;
    [Child("Point")] Label mPoint;
    [Child("FreeTime")] Countdown mFreeTime;
    [Child("Free")] Button mFree;
    [Child("Price")] PriceTag mPrice;
    [Child("ScrollView")] ScrollView mScroll;
    [Child("LimitHeroDescription")] SceneObject mDescription;
    [Child("LimitHeroShow")] LimitHeroShowController mShow;

    LimitHeroModel mModel;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<LimitHeroModel>();
        mCentre.Picked.Add(ShowInFront);
        this.Observe(mModel, LimitHeroEventType.INITIALIZE, _ => Fill());
        this.Observe(mModel, LimitHeroEventType.UPDATE, _ => Fill());
        this.Observe(mModel, LimitHeroEventType.BUY_SUCCEED, hero =>
        {
            // The list is filled anew here, and KeepPlace wraps that so the scroll position holds.
            if (mModel.Data is { } state)
                mScroll.KeepPlace(() => Refresh(state));
            mShow.Object.Active = true;
            mShow.Data = hero;
        });
        Fill();
    }

    protected override void Ask() => mModel.DoInitialize();

    public void OnFree()
    {
        // The button is only dimmed while the time runs and still takes touches, so the wait is
        // checked here as well.
        if (mFreeTime.Left > 0)
            LabelAlert.Show("免费抽取倒计时未结束，无法抽取");
        else
            mModel.DoBuy(free);
    }

    public void OnGold() => mModel.DoBuy(forGold);

    public void OnDescription() => mDescription.Active = true;

    public void OnCloseDescription() => mDescription.Active = false;

    /// <summary>What was known at the last visit is there until the answer comes.</summary>
    void Fill()
    {
        if (mModel.Data is not { } state)
            return;
        mPage.Begin(state.remainingTime, Ask);
        // Heroes without an entry in the tables drop out, so the row may be shorter than the
        // server's list.
        mHeroGrid.Object.ShowEach<UILimitHeroRender>(state.newHeroVO.Select(static hero => XmlModel.Get<XmlHero>(hero.heroid)).OfType<XmlHero>().ToList());
        foreach (var cell in mHeroGrid.Object.GetBelow<UILimitHeroRender>())
            cell.eventHandler = (_, hero) => HeroPopup.Show((XmlHero)hero!, HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);
        // Cells must be placed before one is centred, since centring goes by where they lie.
        mHeroGrid.Place();
        mCentre.CentreAgain();
        // Labels count from 0 and ranks from 1: the first label shows the prize of rank 1.
        foreach (var (place, label) in mPrizes.Index())
            label.Text = state.PrizeOf(place + 1);
        Refresh(state);
    }

    void ShowInFront(SceneObject front)
    {
        foreach (var cell in mHeroGrid.Object.GetBelow<UILimitHeroRender>())
            cell.ShowInFront(cell.Object == front);
        if (front.Get<UILimitHeroRender>()?.Data is not XmlHero hero)
            return;
        mHeroQuality.Picture = $"stars_bg_{hero.quality}";
        mHeroStars.Show(new HeroValue { hero_id = hero.id });
        mHeroName.WriteName(hero.name, hero.quality);
    }

    void Refresh(LimitHeroValue state)
    {
        // This takes the ranking list and is the inherited Fill, not the one above without
        // arguments.
        Fill(state.rankListVO);
        mTimes.Text = state.Promise;
        (mRank.Text, mPoint.Text) = (state.Rank, state.Points);
        mPrice.Show(ResourceValue.Gold(state.gold_cost));
        // Dimmed first, then offered again by OfferFree, either when the countdown ends or at once
        // when free_time is below 1. With the order turned round, a free recruit that is due would
        // look closed.
        mFree.IsDim = true;
        mFreeTime.Begin(state.free_time, "{0}", OfferFree);
        if (state.free_time < 1)
            OfferFree();
        mShow.Refresh(state);
    }

    void OfferFree()
    {
        mFree.IsDim = false;
        mFreeTime.Stop("本次免费");
    }
}
