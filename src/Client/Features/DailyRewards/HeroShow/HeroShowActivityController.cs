namespace Sixfold;

/// <summary>A second hub with the events of the stage, over which a box falls in when a surprise is ready.</summary>
[ForScripts]
[OnTemplate("HeroShowActivity/HeroShowActivityModule")]
public sealed class HeroShowActivityController : MoreActivityController
{
    [Child("Stage")] SceneObject mStage;
    [Child("RewardPanel")] HeroShowActivityRewardController mRewardPnl;

    protected override string Stage => "1";

    protected override void OnStart()
    {
        base.OnStart();
        var model = ModelManager.GetModel<HeroShowActivityModel>();
        this.Observe(model, HeroShowActivityModel.STATE, state => OnHeroShowActivity((HeroShowOnlineVO)state!));
        this.Observe(model, HeroShowActivityModel.REWARD, _ => HeroShowActivityReward());
        this.Observe(ModelManager.GetModel<MoreActivityModel>(), MoreActivityEventType.INIT_MORE_ACTIVITY_SUCC, events => mStage.Active = events is not ListCollection { Count: > 0 });
        model.DoHeroShowAcitvityRequest();
    }

    void OnHeroShowActivity(HeroShowOnlineVO state)
    {
        if (state.cget == 1)
            mRewardPnl.Object.Active = true;
    }

    void HeroShowActivityReward()
    {
        mRewardPnl.Object.Active = false;
        ModelManager.GetModel<CityModel>().CheckHeroShowAc();
    }
}
