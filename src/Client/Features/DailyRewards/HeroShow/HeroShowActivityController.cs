/*
 * Adds a timed surprise to the hub it derives from. Each STATE event from HeroShowActivityModel
 * chooses between a countdown, the box and a closing text, and the countdown is given the same
 * question to ask again. REWARD hides the box and has the city check its button.
 */
namespace Sixfold;

/// <summary>A second hub with the events of the stage, over which a box falls in when a surprise is ready.</summary>
[ForScripts]
[OnTemplate("HeroShowActivity/HeroShowActivityModule")]
public sealed class HeroShowActivityController : MoreActivityController
{
    /// <summary>By which the hub's model knows its events.</summary>
    internal const string Events = "1";

    /// <summary>
    /// Values of cget; any other means that today's rewards are used up.
    /// </summary>
    const int waiting = 0;
    const int ready = 1;

    [Child("Head/Next")] Countdown mNext;
    [Child("Stage")] SceneObject mStage;
    [Child("RewardPanel")] HeroShowActivityRewardController mRewardPnl;

    protected override string Stage => Events;

    protected override void OnStart()
    {
        base.OnStart();
        var model = ModelManager.GetModel<HeroShowActivityModel>();
        this.Observe(model, HeroShowActivityModel.STATE, state => OnHeroShowActivity((HeroShowOnlineVO)state!));
        this.Observe(model, HeroShowActivityModel.REWARD, _ => HeroShowActivityReward());
        // The stage fills the place of the events: it shows only while their list is missing or
        // empty.
        this.Observe(ModelManager.GetModel<MoreActivityModel>(), MoreActivityEventType.INIT_MORE_ACTIVITY_SUCC, events => mStage.Active = events is not ListCollection { Count: > 0 });
        // Asked last, when the observers that handle the answer are in place.
        model.DoHeroShowAcitvityRequest();
    }

    void OnHeroShowActivity(HeroShowOnlineVO state)
    {
        mRewardPnl.Object.Active = state.cget == ready;
        if (state.cget == waiting)
            mNext.Begin(state.ctime, "[ffff00]{0}后可领取", ModelManager.GetModel<HeroShowActivityModel>().DoHeroShowAcitvityRequest);
        else
            mNext.Stop(state.cget == ready ? "" : "今日奖励已领完");
    }

    void HeroShowActivityReward()
    {
        mRewardPnl.Object.Active = false;
        ModelManager.GetModel<CityModel>().CheckHeroShowAc();
    }
}
