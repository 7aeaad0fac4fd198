namespace Sixfold;

/// <summary>The city's button of the hero show: what can be won there drifts by, and below it stands when the next surprise is ready. Its data is a <see cref="HeroShowActivityRewardVO"/>.</summary>
[ForScripts]
public sealed class HeroShowBtnController : UIScriptBehaviour
{
    /// <summary>Each step draws the city anew.</summary>
    const float step = 0.1f;

    const int waiting = 0;
    const int ready = 1;

    [Child("Strip")] ScrollView mPnl;
    [Child("Strip/Grid")] WrapList mGrid;
    [Child("Time")] Countdown mTime;

    List<object> mCollection = [];
    float mSince;

    protected override void OnStart()
    {
        mGrid.Placed = OnInitBody;
        base.OnStart();
    }

    protected override void OnFrame(float elapsed)
    {
        if (mCollection.Count == 0 || (mSince += elapsed) < step)
            return;
        mSince = 0;
        mPnl.ScrollBy(-Vector2.UnitX);
    }

    protected override void CommitData()
    {
        if (Data is not HeroShowActivityRewardVO show)
            return;
        mCollection = show.listRes.ConvertAll(static reward => reward.ToValueByBID());
        mPnl.Object.Active = mCollection.Count > 0;
        mGrid.Place();
        var state = show.heroShowOnlineVO;
        if (state.cget == waiting)
            mTime.Begin(state.ctime, over: ModelManager.GetModel<CityModel>().CheckHeroShowAc);
        else
            mTime.Begin(0, state.cget == ready ? "[00ff00]可领取[-]" : "");
        ModelManager.GetModel<CityModel>().UpdateFlag(ModuleName.HeroShowActivity, state.cget == ready, 0);
    }

    void OnInitBody(SceneObject cell, int place, int index)
    {
        if (mCollection.Count > 0)
            cell.Get<UIGoodsItemRenderer>()!.Data = mCollection[(index % mCollection.Count + mCollection.Count) % mCollection.Count];
    }
}
