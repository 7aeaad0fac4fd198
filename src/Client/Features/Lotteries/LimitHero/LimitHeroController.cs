namespace Sixfold;

/// <summary>Three heroes who stay for a few days only, and the ranking of those who recruit.</summary>
[ForScripts]
[OnTemplate("LimitHero/LimitHeroModule")]
public sealed class LimitHeroController : EventController
{
    const int free = 1;
    const int forGold = 2;

    [Children("Heroes")] UILimitHeroRender[] mHeroes = [];
    [Child("Times")] Label mTimes;
    [Child("Rank")] Label mRank;
    [Child("FreeTime")] Countdown mFreeTime;
    [Child("Price")] PriceTag mPrice;
    [Child("ScrollView")] ScrollView mScroll;
    [Child("LimitHeroShow")] LimitHeroShowController mShow;

    LimitHeroModel mModel;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<LimitHeroModel>();
        this.Observe(mModel, LimitHeroModel.UPDATE, _ =>
        {
            mPage.Begin(mModel.Data!.remainingTime, Ask);
            mPage.About = $"三位名将路过，只停留几天。活动结束时，按招募积分奖励：\n{mModel.Data.Prizes}";
            foreach (var (cell, hero) in mHeroes.Zip(mModel.Data.newHeroVO))
                cell.Data = XmlModel.Get<XmlHero>(hero.heroid);
            Refresh(mModel.Data);
        });
        this.Observe(mModel, LimitHeroModel.BUY_SUCCEED, hero =>
        {
            if (mModel.Data is { } state)
                mScroll.KeepPlace(() => Refresh(state));
            mShow.Object.Active = true;
            mShow.Data = hero;
        });
    }

    protected override void Ask() => mModel.DoInitialize();

    public void OnFree()
    {
        if (mFreeTime.Left > 0)
            LabelAlert.Show("免费抽取倒计时未结束，无法抽取");
        else
            mModel.DoBuy(free);
    }

    public void OnGold() => mModel.DoBuy(forGold);

    void Refresh(LimitHeroValue state)
    {
        Fill(state.rankListVO);
        mTimes.Text = state.Promise;
        mRank.Text = state.Standing;
        mPrice.Show(new ResourceValue { bid = ResourceType.ResourceBid, id = MajorType.Gold, num = state.gold_cost });
        mFreeTime.Begin(state.free_time, "{0}", () => mFreeTime.Stop("本次免费"));
        if (state.free_time < 1)
            mFreeTime.Stop("本次免费");
        mShow.Refresh(state);
    }
}
