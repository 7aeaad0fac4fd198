namespace Sixfold;

/// <summary>
/// The city's button of the hero show, with a board on which drifts by what can be won there. Both say when the next surprise is ready.
/// Its data is a <see cref="HeroShowActivityRewardVO"/>.
/// </summary>
[ForScripts]
public sealed class HeroShowBtnController : UIScriptBehaviour
{
    /// <summary>Each step draws the city anew.</summary>
    const float step = 0.1f;

    const int waiting = 0;
    const int ready = 1;

    /// <summary>The board hangs elsewhere, but only as long as the button is there.</summary>
    public SceneObject board;
    public ScrollView panel;
    public WrapList grid;
    public Countdown time;

    [Child("Time")] Countdown mLblBtnTime;

    List<object> mCollection = [];
    float mSince;

    protected override void OnStart()
    {
        grid.Placed = OnInitBody;
        base.OnStart();
    }

    protected override void OnShown() => board.Active = mCollection.Count > 0;

    protected override void OnHidden() => board.Live()?.Active = false;

    protected override void OnFrame(float elapsed)
    {
        if (mCollection.Count == 0 || (mSince += elapsed) < step)
            return;
        mSince = 0;
        panel.ScrollBy(-Vector2.UnitX);
    }

    protected override void CommitData()
    {
        if (Data is not HeroShowActivityRewardVO show)
            return;
        mCollection = show.listRes.ConvertAll(static reward => reward.ToValueByBID());
        board.Active = Object.IsShown && mCollection.Count > 0;
        grid.Place();
        var state = show.heroShowOnlineVO;
        if (state.cget == waiting)
        {
            time.Begin(state.ctime, "[ffff00]{hours}后可领取");
            mLblBtnTime.Begin(state.ctime, "[ffff00]{hours}", ModelManager.GetModel<CityModel>().CheckHeroShowAc);
        }
        else
        {
            time.Stop(state.cget == ready ? "[00ff00]点击可领取神秘奖励" : "今日奖励已领完");
            mLblBtnTime.Stop(state.cget == ready ? "[00ff00]可领取" : "");
        }

        ModelManager.GetModel<CityModel>().UpdateFlag(ModuleName.HeroShowActivity, state.cget == ready || MoreActivityModel.IsWaiting(HeroShowActivityController.Events), 0);
    }

    /// <summary>The board leads where its button does.</summary>
    public void OnClickBg() => Object.Get<Button>()!.Clicked.Invoke(Object.Get<Button>()!);

    void OnInitBody(SceneObject cell, int place, int index)
    {
        if (mCollection.Count > 0)
            cell.Get<UIGoodsItemRenderer>()!.Data = mCollection[(index % mCollection.Count + mCollection.Count) % mCollection.Count];
    }
}
