/*
 * Keeps a boss's screen in step with the model. It keeps asking for the boss, and Take accepts an
 * answer when its Kind is the screen's own, since both bosses are told of through the same events;
 * CommitData then spreads the record over the child views. An answer that follows an attack takes
 * the same path and also opens the attack panel. Pushed health is drawn into the current record
 * between two answers. Kind, ObserveBoss, AskAgain, NameOf, TimeText and ShowAway are where a
 * subclass can differ.
 */
namespace Sixfold;

/// <summary>The guardian of the river, whom everybody attacks together.</summary>
[ForScripts]
[OnTemplate("BossBattle/BossBattleModule")]
public class BossBattleController : UIAutoCommitBehaviour
{
    const float floatDelay = 2;
    const float reportDelay = 2.5f;

    [Child("Border/Button/LabelBossName")] Label mLblName;
    [Child("Border/HPpnl")] SceneObject mPnlHP;
    [Child("Border/HPpnl/ProgressBg")] Bar mProgress;
    [Child("Border/HPpnl/ProgressBg/Label")] Label mLblBossHP;
    [Child("Border/HPpnl/Name")] Label mLblHPName;
    [Child("Border/HPpnl/Level/Label")] Label mLblHPLevel;
    [Child("Border/HPpnl/LabelTime")] Countdown mLblHPLeftTime;
    [Child("Bottom/Attack")] BossBattleAttack mAttack;
    [Child("Bottom/TimeAndKiller")] BossBattleTimeKiller mTimeAndKiller;
    [Child("Bottom/NameTab")] SceneObject mNameTab;
    [Child("Bottom/NameTab/LabelDesc")] Label mLblBossDesc;
    [Child("Bottom/NameTab/LabelName")] Label mLblBossName;
    [Child("Bottom/NameTab/LabelLevel")] Label mLblBossLevel;
    [Child("Bottom/BtnAttack")] Button mBtnAttack;
    [Child("Boss/Body")] Picture mBody;
    [Child("DangerPopup")] DangerPopupController mDangerPopup;
    [Child("BossBattleFinish")] BossBattleFinishReward mBossBattleFinishReward;
    [Child("Float")] SceneObject mFloat;

    BossBattleVO? mData;

    protected BossBattleVO? Boss => mData;

    protected BossBattleModel mBossBattleModel { get; private set; }

    /// <summary>Whose screen it is.</summary>
    protected virtual int Kind => 0;

    /// <summary>What moves when the boss comes.</summary>
    protected SceneObject Body => mBody.Object;

    protected override void OnStart()
    {
        // Comes first, because the observers, ObserveBoss and AskAgain below all need the model.
        mBossBattleModel = ModelManager.GetModel<BossBattleModel>();
        this.Observe(mBossBattleModel, BossBattleEventType.GET_BOSS_BATTLE_RESULT, data => Take(data));
        this.Observe(mBossBattleModel, BossBattleEventType.ATTACK_BOSS, OnAttacked);
        this.Observe(mBossBattleModel, BossBattleEventType.GET_TOP_TEN_RESULT, ShowBest);
        ObserveBoss();
        this.KeepAsking(AskAgain);
        base.OnStart();
    }

    /// <summary>
    /// Drops a report that was not shown, so that a screen opened later does not tell of an old
    /// attack. The model is still null if OnStart has not run.
    /// </summary>
    protected override void OnDestroyed() => mBossBattleModel?.AutoFlag = 0;

    protected virtual void ObserveBoss()
    {
        this.Observe(mBossBattleModel, BossBattleEventType.GET_BOSS_HP, OnHit);
        this.Observe(mBossBattleModel, BossBattleEventType.GET_BOSS_REWARD, OnReward);
    }

    protected virtual void AskAgain() => mBossBattleModel.DoGetBossBattleRequest();

    protected virtual string NameOf(BossBattleVO boss) => "守护龙神";

    /// <summary>What stands beside its health.</summary>
    protected virtual string TimeText(BossBattleVO boss) => "{0}";

    protected void ShowBest(object? rows) => mDangerPopup.Data = rows;

    protected bool Take(object? data)
    {
        // The result tells OnAttacked whether the answer was meant for this screen; one for the
        // other boss leaves the record as it was.
        if (data is not BossBattleVO boss || boss.Kind != Kind)
            return false;
        mData = boss;
        CommitData();
        return true;
    }

    protected override void CommitData()
    {
        if (mData is not { } boss)
            return;
        var isOpen = boss.open_flag == 1;
        // An open panel stays open through the regular answers and closes when the boss leaves,
        // but this line cannot open a closed one. The button to open it is shown just while the
        // boss is there and the panel is closed.
        mAttack.Object.Active &= isOpen;
        mBtnAttack.Object.Active = isOpen && !mAttack.Object.Active;
        mDangerPopup.Object.Active = false;
        ShowAway(!isOpen);
        mAttack.Data = boss;
        mTimeAndKiller.Data = boss;
        mLblName.Text = mLblBossName.Text = mLblHPName.Text = NameOf(boss);
        mLblName.Object.Active = !isOpen;
        mPnlHP.Active = isOpen;
        var row = XmlModel.Get<XmlHero>(boss.boss_id);
        // Without a hero row the description is emptied, while the picture stays as it is.
        mLblBossDesc.Text = row?.info ?? "";
        if (row is not null)
            mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(row.body_img));
        mLblBossLevel.Text = mLblHPLevel.Text = $"{boss.level}";
        ShowHealth(boss.boss_hp);
        // A left_time of 0 still makes a countdown of one second, and its end leads to the next
        // question.
        var left = Math.Max(boss.left_time, 1);
        mLblHPLeftTime.Begin(left, TimeText(boss), AskSoon);
        mTimeAndKiller.Begin(left, AskSoon);
    }

    /// <summary>What is seen while there is no boss.</summary>
    protected virtual void ShowAway(bool isAway) => mTimeAndKiller.Object.Active = mNameTab.Active = isAway;

    void ShowHealth(long health)
    {
        // Callers make sure that there is a record. Storing the value keeps it in line with the
        // label and the bar. The cast to double avoids a whole-number division: 250 of 1000 fills
        // 0.25 of the bar, and a maximum of 0 leaves it empty.
        mData!.boss_hp = health;
        mLblBossHP.Text = $"{StringHelper.Short(health)}/{StringHelper.Short(mData.max_boss_hp)}";
        mProgress.Value = mData.max_boss_hp > 0 ? (float)((double)health / mData.max_boss_hp) : 0;
    }

    /// <summary>A second after the boss has come or gone the server knows how it stands.</summary>
    void AskSoon() => UIDelayCall.Begin(Object, 1, AskAgain);

    public void OnClickAttack()
    {
        mAttack.Object.Active = true;
        mBtnAttack.Object.Active = false;
    }

    void OnAttacked(object? data)
    {
        if (!Take(data))
            return;
        // The amounts are read from the model when the delay is over, not now. The flag is cleared
        // right away, so the next answer does not announce the same attack again.
        if (mBossBattleModel.AutoFlag == 1)
            UIDelayCall.Begin(mBody.Object, reportDelay, () => LabelAlert.Show($"获得了{mBossBattleModel.Silver}铜币、{mBossBattleModel.Prestige}声望"));
        mBossBattleModel.AutoFlag = 0;
        // CommitData leaves a closed panel closed, so after an attack it has to be opened here.
        if (mData!.open_flag == 1)
            OnClickAttack();
    }

    public virtual void OnClickDanger() => ShowDanger(mBossBattleModel.DoGetTopTenRequest);

    protected void ShowDanger(Action ask)
    {
        // Opens before the rows are there; they follow through ShowBest. The request is passed in,
        // so that a subclass can ask about its own boss.
        mDangerPopup.Object.Active = true;
        ask();
    }

    /// <summary>Somebody else has hit it.</summary>
    protected void OnHit(object? data)
    {
        // A push that comes before the first answer has no record to be drawn into.
        if (mData is null || data is not ASObject push)
            return;
        TakeHealth(push.Long("hp"));
        mFloat.GetOrAdd<BossBattleHits>().Add(push["nickname"] as string ?? "", push.Long("kill_hp"), floatDelay);
    }

    protected void OnPushedHealth(object? health)
    {
        // Expects the bare number, where OnHit reads it out of a push together with the name and
        // the damage.
        if (mData is not null && health is long left)
            TakeHealth(left);
    }

    /// <summary>Only who has struck is told that it has fallen.</summary>
    void TakeHealth(long health)
    {
        ShowHealth(health);
        if (health < 1)
            AskSoon();
    }

    protected void OnReward(object? reward)
    {
        mBossBattleFinishReward.Data = reward as BossBattleNormalRewardVO;
        // Blows still waiting for their delay are stopped before the clearing, or they would float
        // up afterwards over the finished fight.
        mFloat.Get<BossBattleHits>()?.StopRoutines();
        Util.ClearChild(mFloat);
        AskAgain();
    }

    public virtual void OnClickClose() => ModuleManager.Back(Object, ModuleName.Activity);
}
