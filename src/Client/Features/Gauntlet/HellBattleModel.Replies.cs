/*
 * Receives the server's answers for the gauntlet, keeps what later steps need and tells the screen
 * by events. Listen ties each reply number to a handler or directly to an event. OnState is the
 * centre: it ends runs that cannot go on, stores the progress and announces the rest. A won fight
 * takes two messages, since OnFought stores the silver and the section that ShowPassReward shows
 * when the reward reply comes. Most handlers finish by asking for the state again.
 */
namespace Sixfold;

public sealed partial class HellBattleModel
{
    /// <summary>
    /// Shared by the popups for a pass and for a whole run.
    /// </summary>
    const int rewardDepth = 58;

    /// <summary>Higher ones sell no more attempts.</summary>
    const int vipOfAllAttempts = 8;

    void Listen()
    {
        Answer<HellBattleVO>(1, OnState, ActionResult.Type.ALERT);
        Answer<ASObject>(2, HellBattleEventType.RANKING);
        Answer<ASObject>(3, OnReward, ActionResult.Type.ALERT);
        // A refusal raises NOT_BEGUN in place of an alert, and the screen then decides between
        // offering an attempt and refreshing.
        Answer<HellBattleVO>(4, OnBegun, ActionResult.Type.NONE, () => NotifyAnObserver(HellBattleEventType.NOT_BEGUN));
        Answer<HellBattleVO>(5, HellBattleEventType.GO_ON, ActionResult.Type.ALERT);
        Answer<HellBattleVO>(7, HellBattleEventType.GO_ON, ActionResult.Type.ALERT);
        Message<BattleFightValue>(6, OnFought);
        Answer<HellBattleBuyVO>(8, offer => NotifyAnObserver(HellBattleEventType.ATTEMPT_OFFERED, offer), ActionResult.Type.NONE, OnNoAttempt);
        // A bought attempt is used at once: success sends the request to begin the run.
        Answer<ASObject>(9, _ => DoInitBreakHellRequest(), ActionResult.Type.ALERT);
        Answer<HellStoreValue>(10, OnMerchant);
        Answer<HellBattleAutoVO>(13, OnFoughtSeveral);
        Answer<ASObject>(14, _ => NotifyAnObserver(HellBattleEventType.GIFT_BOUGHT));
        Answer<ASObject>(15, OnExchangeList);
        Answer<ASObject>(16, OnExchanged);
        Answer<ASObject>(17, reply => NotifyAnObserver(HellBattleEventType.SKIPPED, ObjectHelper.Get<List<ResourceValue>>(reply["rewardinfo"])));
        Answer<ASObject>(18, OnBonusesChosen);
    }

    void OnState(HellBattleVO state)
    {
        // A fight that is still to be seen may have ended the run. It is asked again then.
        if (mBattleModel.IsBattle)
        {
            // Nobody else does so after one that is seen again.
            if (mBattleModel.Type == BattleType.Report)
                mBattleModel.AfterFight(_ => DoGetHellBattleRequest());
            // Nothing is stored or announced during a fight, so its result is not given away by
            // the screen behind it.
            return;
        }

        // The floor counts cleared passes, so with 60 rows a floor of 60 means that there is no
        // next one and the run is closed.
        if (state.IsRunning && state.floor >= XmlModel.GetAll<XmlHellArmy>().Count)
        {
            DoResetHellStatusRequest(ended);
            return;
        }

        // Checked after the last pass: a finished run closes without the message about used up
        // revivals.
        if (state.IsRunning && state.relive <= 0)
        {
            LabelAlert.Show("复活次数已用完，自动退出闯关");
            DoResetHellStatusRequest(ended);
            return;
        }

        (Floor, TopFloor, TopStar, UseStar) = (state.floor, state.top_hell_id - XmlHellArmy.First + 1, state.top_star, state.consume_star);
        // The mark is lit while at least one attempt is left.
        GlobalModel.GetUser().SetMark(Marks.Gauntlet, state.reset_num > 0 ? 1 : 0);
        NotifyAnObserver(HellBattleEventType.STATE, state);
        // The merchant is asked about with each announced state, but not while nobody listens for
        // him.
        if (mHearsMerchant)
            Ask(10);
    }

    void OnReward(ASObject reply, ASObject request)
    {
        // The type is read from the request: a cleared pass shows its own reward, while other
        // types are treated as the end of the run.
        if (request.Int("type") == cleared)
        {
            ShowPassReward();
            return;
        }

        // The run is over, so the floor goes back to 0 before the new state is fetched. An empty
        // reward skips the popup but not the request.
        Floor = 0;
        if (ObjectHelper.Get<List<ResourceValue>>(reply["reward"]) is { Count: > 0 } rewards)
            RewardPopup.Show(rewards, null, "[ffd800]本次闯关总结", rewardDepth);
        DoGetHellBattleRequest();
    }

    /// <summary>Of the pass that was just won, and then of the last five, if their stars were paid for. The player has it already.</summary>
    void ShowPassReward()
    {
        if (XmlModel.Get<XmlHellArmy>(HellId) is not { } pass)
            return;
        // Taken out of the field at once, so that the section is shown for this pass and not again
        // for the next. The closure below works on the local copy.
        var section = mSection;
        mSection = null;
        RewardPopup.Show([ResourceValue.Silver(pass.worth_coin), .. ResourceValue.ParseAll(pass.RewardOf(FloorType))], _ =>
        {
            // The popups come one after the other: the section opens when the first is closed.
            // Either way EndAfterLastPass runs after the final one.
            if (section is null)
                EndAfterLastPass();
            else
                HellBattleRewardController.Show([ResourceValue.Silver(Silver), .. section.reward?.SelectMany(static tier => tier.reward ?? []) ?? []], pass.reward_info, section.section_star, EndAfterLastPass);
        }, "[ffffff]通关奖励", rewardDepth);
    }

    void EndAfterLastPass()
    {
        // After the last pass the state is needed so that OnState can find the run complete and
        // close it.
        if (IsLastPass)
            DoGetHellBattleRequest();
    }

    void OnBegun(HellBattleVO state)
    {
        Floor = 0;
        // The event that follows shows the run straight away from this reply; the full state
        // requested here arrives afterwards.
        DoGetHellBattleRequest();
        NotifyAnObserver(HellBattleEventType.BEGUN, state);
    }

    /// <summary>The fight is still to be seen: how the run goes on is asked when it is over.</summary>
    void OnFought(BattleFightValue fight)
    {
        // A failed request has no fight to show, and the stored silver and section stay untouched.
        if (fight.actionResult?.result != 1)
            return;
        (Silver, mSection) = (fight.silver, fight.hellreward);
        NotifyAnObserver(HellBattleEventType.FOUGHT, fight.hellreward);
    }

    void OnMerchant(HellStoreValue store)
    {
        // Someone may have stopped listening between the question and this answer. The event
        // carries whether fcount is at least 1.
        if (mHearsMerchant)
            NotifyAnObserver(HellBattleEventType.MERCHANT, store.fcount >= 1);
    }

    /// <summary>There is no more to be had today, at least for who pays no more.</summary>
    void OnNoAttempt()
    {
        // From level 8 on a plain notice is enough. Below that the popup suggests a higher level,
        // and answer 1 opens the recharge.
        if (GlobalModel.GetUser().vip_lv >= vipOfAllAttempts)
            LabelAlert.Show("您今天的挑战次数已经用完");
        else
            Alert.Show("过关斩将次数已达上限，提升VIP等级可以获得更多的使用次数", closeHandler: static answer =>
            {
                if (answer == 1)
                    RechargePopup.Show(1);
            });
    }

    void OnFoughtSeveral(HellBattleAutoVO fights)
    {
        // One lost fight is enough for the advice; the summary is shown in either case.
        if (fights.listvo.Exists(static fight => fight.win == 0))
            LabelAlert.Show("3星挑战失败，建议手动选择难度");
        NotifyAnObserver(HellBattleEventType.FOUGHT_SEVERAL, fights);
    }

    void OnBonusesChosen(ASObject reply)
    {
        // The chosen bonuses alter the run, so the state is asked for before the choice is
        // reported as done.
        DoGetHellBattleRequest();
        NotifyAnObserver(HellBattleEventType.BONUSES_CHOSEN);
    }
}
