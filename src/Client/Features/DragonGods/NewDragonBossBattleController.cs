/*
 * Switches between two canvases: the kinds of gods while none is alive, and the battle view once
 * one is. Requests go to NewDragonBossBattleModel, and its events come back to the handlers set up
 * in OnStart. Both views leave the attack counts and the god whose price applies in mLeft, mBought
 * and mBoss, which the buying dialog and the attack button read later.
 */
namespace Sixfold;

/// <summary>The god that the guild fights today, or what it takes to call one. It opens within the guild's screen.</summary>
[ForScripts]
[OnTemplate("NewDragonBossBattle/NewDragonBossBattleModule")]
public sealed class NewDragonBossBattleController : Controller
{
    [Child("God")] NewDragonBossBattleCanvas mBossBattle;
    [Child("Kinds")] NewDragonBossInfoCanvas mBossInfo;
    [Child("Attacks")] Label mLblNum;
    [Child("DangerPopup")] DangerPopupController mDangerPopup;
    [Child("RewardPopup")] DragonBossBattleReward mBossReward;
    [Child("HelpPopup")] DragonBossBattleHelp mDragonBossBattleHelp;

    NewDragonBossBattleModel mModel;
    /// <summary>
    /// At 0 a touch on attack offers to buy one instead of starting the fight.
    /// </summary>
    int mLeft;
    int mBought;

    /// <summary>The god in view, or the first of the list: its attacks are sold.</summary>
    int mBoss;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<NewDragonBossBattleModel>();
        this.Observe(mModel, NewDragonBossBattlEventType.GET_DRAGONDATA_RESULT, info => OnKinds((NewDragonBossInfoData)info!));
        this.Observe(mModel, NewDragonBossBattlEventType.GET_FAMILY_BOSSINFO_RESULT, god => OnGod((DragonBossBattleVO)god!));
        // After a fight or a purchase the model sends an object with "dragon_id", which serves
        // unchanged as the next request, so life and attacks are read anew.
        this.Observe(mModel, NewDragonBossBattlEventType.BEGIN_FAMILY_DRAGONFIGHT_RESULT, god => mModel.DoGetFamilyBossInfoRequest((ASObject)god!));
        this.Observe(mModel, NewDragonBossBattlEventType.BUY_DRAGONPROC_RESULT, god => mModel.DoGetFamilyBossInfoRequest((ASObject)god!));
        // The popup opens when the list arrives, not at the touch.
        this.Observe(mModel, NewDragonBossBattlEventType.GET_DRAGON_TOPTEN_RESULE, best =>
        {
            mDangerPopup.Object.Active = true;
            mDangerPopup.Data = best;
        });
        mBossBattle.onTrigger = OnTrigger;
        // The answer decides which canvas appears: the model either reports the kinds or goes on
        // to ask for a living god, which ends in OnGod.
        this.KeepAsking(mModel.DoGetDragonDataRequest);
    }

    /// <summary>Back to the guild.</summary>
    public void OnClose() => ArmyGroupController.Close(Object);

    /// <summary>
    /// The order of the branches matters. Help comes with null and attack with an ASObject, so both
    /// must be handled before the test that lets through nothing but a DragonBossBattleVO. Danger
    /// and reward need that record and do nothing without it.
    /// </summary>
    void OnTrigger(string type, object? data)
    {
        if (type == NewDragonBossBattlEventType.CLICK_HELP)
            mDragonBossBattleHelp.Object.Active = true;
        else if (type == NewDragonBossBattlEventType.CLICK_ADD || (type == NewDragonBossBattlEventType.CLICK_ATTACK && mLeft == 0))
            OnClickAddBuy();
        else if (type == NewDragonBossBattlEventType.CLICK_ATTACK)
            mModel.DoBeginFamilyDragonFightRequest((ASObject)data!);
        else if (data is not DragonBossBattleVO god)
            return;
        else if (type == NewDragonBossBattlEventType.CLICK_DANGER)
            mModel.DoGetDragonTopTenRequest(new ASObject { ["dragon_id"] = god.boss_id });
        else if (type == NewDragonBossBattlEventType.CLICK_REWARD)
        {
            mBossReward.Object.Active = true;
            mBossReward.Data = god.listBoss;
        }
    }

    void OnKinds(NewDragonBossInfoData info)
    {
        (mBossInfo.Object.Active, mBossBattle.Object.Active) = (true, false);
        mBossInfo.Data = info;
        // With no god in view the price is taken from the first kind; an empty list gives 0.
        mBoss = info.listvo.FirstOrDefault()?.draid ?? 0;
        ShowAttacks(info.cnum, info.mnum, info.bnum);
    }

    void OnGod(DragonBossBattleVO god)
    {
        (mBossInfo.Object.Active, mBossBattle.Object.Active) = (false, true);
        mBossBattle.Data = god;
        mBoss = god.boss_id;
        ShowAttacks(god.cnum, god.mnum, god.bnum);
    }

    /// <summary>
    /// Both views end here, so the label and the counts behind the buttons change together.
    /// </summary>
    void ShowAttacks(int left, int most, int bought)
    {
        (mLeft, mBought) = (left, bought);
        mLblNum.Text = $"[FFF600]我的攻打次数：[18FF00]{left}/{most}[-][-]";
    }

    void OnClickAddBuy()
    {
        // The price rises with the attacks already bought. A price text of "10,5,50" and 3 bought
        // gives 10 + 5 * 3 = 25, and from 8 bought on it stays at 50. If no row has this god, no
        // question is asked.
        if (XmlBoss.Of(mBoss) is { } boss)
            Alert.Ask($"是否花费[FFF600]{boss.PriceOf(mBought)}元宝[-]购买一次攻打机会?", mModel.DoBuyDragonProcRequest, "提示");
    }
}
