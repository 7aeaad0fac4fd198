/*
 * Runs the screen of the night hunt: taps become requests on GhostModel, and what the model
 * reports is drawn here. A single catch goes from OnClickGhost through the model to OnCaught and
 * ends in EndEffect once the light has flown. A whole set, caught at once or by its last member,
 * passes through ShowWholeSet and OnWholeSet before that. The model's isShowingEffect holds this
 * together: while it is set, catching, refreshing and Draw do nothing, until EndEffect clears it
 * and draws the newest list.
 */
namespace Sixfold;

/// <summary>The night hunt.</summary>
[ForScripts]
[OnTemplate("Ghost/GhostModule")]
public sealed class GhostController : Controller
{
    const string rules = "1.每晚可捉十二名嫌犯，每捉一名得1点赏金。\n2.通缉榜上的四人捉齐，另有一大笔赏金，榜上随即换人。\n3.眼前没有想捉的人，可以刷新。先用免费次数，再用捕捉牌或元宝。\n4.赏金够数，就能领取对应的奖励。没领的奖励可以另换一批。\n5.次数用完、奖励领完之后，可花元宝重新开始，次数随VIP等级增加。";
    /// <summary>
    /// Shared by the fade, the flight and the delay in OnCaught, so that the gain pops up just as
    /// the light arrives.
    /// </summary>
    const float flightTime = 0.5f;
    const int effectDepth = 40;

    [Child("GhostTarget")] GhostTargetController ghostTarget;
    [Child("GhostChoose")] GhostChooseController ghostChoose;
    [Child("RewardPanel")] GhostExchangeController rewardPanel;
    [Child("GhostResetCatchPanel")] UIGhostResetCatchPanel resetPanel;

    GhostModel mModel;

    /// <summary>What the whole set brings with its last catch.</summary>
    int oneKeyCanGain;

    /// <summary>
    /// Settled at the tap and read in OnCaught, when the list from before the catch is gone.
    /// </summary>
    bool mIsLastGhost;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<GhostModel>();
        // These flags lie in the model, so one left set from before would block taps and drawing
        // here.
        mModel.isShowingEffect = mModel.isAfterOneKeyCatch = false;
        ghostChoose.onClickGhost = (_, suspect) => OnClickGhost(suspect as GhostChooseValue);
        ghostTarget.eventHandler = (_, _) => OnWholeSet();
        rewardPanel.eventHandler = (_, _) => mModel.DoRefreshExchange();
        resetPanel.onTrigger = (_, _) => mModel.DoResetCatchTime();
        this.Observe(mModel, GhostEventType.GET_GHOST_LIST_SUCCEED, _ => OnList());
        this.Observe(mModel, GhostEventType.CATCH_GHOST_SUCCEED, _ => OnCaught());
        this.Observe(mModel, GhostEventType.HAS_CAN_EXCHANGE, hasReward => ghostChoose.SetRedDot((bool)hasReward!));
        this.Observe(mModel, GhostEventType.OPEN_EXCHANGE_SUCCEED, _ => ShowRewards());
        this.Observe(mModel, GhostEventType.RESET_CATCH_SUCCEED, _ => resetPanel.Hide());
        // Whoever lacks the gold for it may pay from there.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ =>
        {
            resetPanel.InvalidNow();
            // The price in the reward panel is coloured by what the player can pay, so it is drawn
            // again too.
            ShowRewards();
        });
        this.KeepAsking(mModel.DoGetGhostList, isDaily: true);
    }

    protected override void OnDestroyed()
    {
        // Closing can come before EndEffect, and the flag would then stay set in the model. mModel
        // is null if OnStart has not run.
        mModel?.isShowingEffect = false;
        mModel?.isNeedShowEffect = false;
    }

    public void OnClose() => ModuleManager.Back(Object);

    public void OnDescription() => ExplainPopup.Show(rules);

    public void OnReward()
    {
        // Shown before the request, because UpdateGhostExchange draws nothing while the panel is
        // hidden.
        rewardPanel.Object.Active = true;
        mModel.DoOpenExchange();
    }

    public void OnRefresh()
    {
        if (mModel.ghostListValue is not { } list || mModel.isShowingEffect)
            return;
        if (list.CatchesLeft == 0)
            LabelAlert.Show("抓贼次数已用完！");
        else if (HasWanted(list))
            Alert.Ask("当前已有目标嫌犯，确认刷新", mModel.DoRefreshChoose, "说明");
        else
            mModel.DoRefreshChoose();
    }

    public void OnOneKeyCatch()
    {
        if (mModel.ghostListValue is not { } list || mModel.isShowingEffect)
            return;
        // Counted before the request, since the answer replaces the list and its targets.
        oneKeyCanGain = WorthOfSet(list);
        mModel.DoOneKeyGetGhost();
    }

    public void OnResetCatchTime()
    {
        // A reward with status 1 has to be claimed first; only then is the reset offered.
        if (mModel.CheckHasCanExchange())
            LabelAlert.Show("您还有捉嫌犯奖励未领取哦~");
        else
            resetPanel.Show(mModel.ghostListValue);
    }

    void OnClickGhost(GhostChooseValue? suspect)
    {
        if (mModel.isShowingEffect || mModel.ghostListValue is not { } list || suspect is null or { targetid: 0 })
            return;
        oneKeyCanGain = WorthOfSet(list);
        // True when just one target is free and the tapped suspect is that one.
        mIsLastGhost = list.Targets.Count(static target => target.status == 0) == 1 && mModel.GetLastTargetId() == suspect.targetid;
        // Asks first only if the tapped suspect is unwanted while a wanted one stands among the
        // choices.
        if (suspect.status != 0 || !HasWanted(list))
            mModel.DoCatchGhost(suspect.pos, suspect.targetid);
        else
            Alert.Ask("列表中有目标嫌犯，确定不抓它们吗？", () => mModel.DoCatchGhost(suspect.pos, suspect.targetid), "说明");
    }

    static bool HasWanted(GhostListValue list) => list.choose.Exists(static suspect => suspect.status == 1);

    /// <summary>
    /// One for each target still free, plus the bonus for the set: with ghost_gas 10 and two free
    /// it is 12.
    /// </summary>
    static int WorthOfSet(GhostListValue list) => list.ghost_gas + list.Targets.Count(static target => target.status == 0);

    void OnList()
    {
        if (!mModel.isAfterOneKeyCatch)
        {
            Draw();
            return;
        }

        // Cleared at once, so that the next list is drawn plainly. The effect flag keeps Draw back
        // until the old set has burnt away.
        mModel.isAfterOneKeyCatch = false;
        mModel.isShowingEffect = true;
        ShowWholeSet();
    }

    /// <summary>Whoever was caught flies to the bounty as a light. What the list says is drawn after that.</summary>
    void OnCaught()
    {
        mModel.isShowingEffect = true;
        if (ghostChoose.At(mModel.selectGhostPos) is { } caught)
        {
            caught.ShowDisappearEffect(flightTime);
            var light = EffectManager.PlayOnce("GhostEffects", "ghost_move_", caught.Object, new Vector2(50, 100), 16, effectDepth);
            var way = caught.Object.FromWorld(ghostChoose.Bounty.WorldPosition);
            // The angle is measured from the Y axis: a way of (0, 100) gives 0 degrees, (100, 0)
            // gives -90.
            light.Object.Turn = MathF.Atan2(-way.X, way.Y) * 180 / MathF.PI;
            Move.Begin(light.Object, flightTime, way).Ease = Easing.In;
        }

        // Runs even if no cell was found at the caught position, as the effect flag must be
        // cleared in the end.
        UIDelayCall.Begin(Object, flightTime, () =>
        {
            if (mIsLastGhost)
                ShowWholeSet();
            else
                EndEffect("赏金+1");
        });
    }

    void ShowWholeSet() => ghostTarget.ShowEffect(ghostChoose.Bounty);

    void OnWholeSet()
    {
        AudioManager.GetInstance().PlaySound("reward");
        EndEffect($"赏金+{oneKeyCanGain}");
    }

    void EndEffect(string gain)
    {
        LabelPopup.Show(gain, ghostChoose.Bounty);
        // Has to come before Draw, which returns while the flag is set.
        mModel.isShowingEffect = false;
        Draw();
    }

    void Draw()
    {
        if (mModel.ghostListValue is not { } list || mModel.isShowingEffect)
            return;
        // Midnight has begun the hunt anew, or a reset whose answer was lost.
        if (list.CatchesLeft > 0)
            resetPanel.Hide();
        ghostTarget.UpdateGhostTarget(list);
        ghostChoose.UpdateGhostChoose(list);
        ShowRewards();
    }

    void ShowRewards() => rewardPanel.UpdateGhostExchange(mModel);
}
