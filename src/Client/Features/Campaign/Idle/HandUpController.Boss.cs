namespace Sixfold;

/// <summary>The leader of the next stage: challenged once, or one after the other until one wins.</summary>
public sealed partial class HandUpController
{
    const int pause = 2;

    /// <summary>Below this share of one's strength it matters more when it will be back.</summary>
    const float tired = 0.2f;

    /// <summary>Leaders fell by themselves when the player went on from here. They do so again for whoever comes back.</summary>
    static bool wasAuto;

    [Child("Foreground/Bottom")] SceneObject mBottom;
    [Child("Foreground/Bottom/StartBoss/Label")] Label mSprStartBoss;
    [Child("Foreground/Bottom/StartBoss/ProgressBar")] Bar mOrderProgressBar;
    [Child("Foreground/Bottom/StartBoss/ProgressBar/Time")] Label mLblOrderTimer;
    [Child("Foreground/Bottom/StartBoss/ProgressBar/Strength")] Label mStrength;
    [Child("Foreground/Center/Auto")] Button mBtnAuto;
    [Child("Foreground/Center/Auto/Check")] SceneObject mSprCheck;
    [Child("Foreground/Center/CountDown")] Label mLblCountDown;

    SceneObject? mGuideArrow;
    DungeonFightController? fightSelectGO;
    Routine? mCountDown;

    /// <summary>The button says what it does, rather than when one's strength is back.</summary>
    bool mIsFirstSetOrder = true;

    /// <summary>Whoever opens the road to point at the leader says so at once.</summary>
    protected override void OnCreated() => this.Observe(mHandUpModel, HandUpEventType.ON_SHOW_GUIDE_HANDUP_FIGHT, _ => ShowGuideArrow());

    /// <summary>The tutorial has a hand of its own, and leaders that fall by themselves need none.</summary>
    protected override void OnFrame(float elapsed) => mGuideArrow.Live()?.Active = !mHandUpModel.IsAutoChallenge && !ModelManager.GetModel<GuideModel>().IsLeading;

    /// <summary>Nobody is left who challenges the next leader, and every other fight would be hurried through.</summary>
    protected override void OnDestroyed() => (wasAuto, mHandUpModel.IsAutoChallenge) = (mHandUpModel.IsAutoChallenge, false);

    /// <summary>No more leaders by themselves.</summary>
    public void StopAuto()
    {
        mHandUpModel.IsAutoChallenge = false;
        ShowAuto();
    }

    void StartBoss()
    {
        this.Observe(mBattleModel, BattleEventType.BATTLE_FINISH, OnBossFinish);
        mHandUpModel.IsAutoChallenge |= wasAuto && ModuleManager.IsBack;
        ShowAuto();
        if (mHandUpModel.IsAutoChallenge)
            ChallengeSoon();
    }

    public void OnClickStartBoss()
    {
        AudioManager.GetInstance().PlaySound("start_fight");
        var isAuto = mHandUpModel.IsAutoChallenge;
        // The countdown waits for the guide, which may ask for this very fight.
        if (isAuto && !ModelManager.GetModel<GuideModel>().IsLeading)
        {
            LabelAlert.Show("正在自动挑战中...");
            return;
        }

        if (mHandUpModel.HandUpBattleListValue is not { } list)
            return;
        mGuideArrow.Live()?.Destroy();
        var key = list.gid == HandUpModel.FirstStage ? list.gid : list.gid + 1;
        if (XmlModel.Get<XmlGuaji>(key) is not { } stage)
            LabelAlert.Show("已战胜所有Boss");
        else if (isAuto || stage.pass_gift is null or "" or "0")
            mHandUpModel.DoHandUpBossBattle();
        else
            ShowFightSelect(key);
    }

    void ShowFightSelect(int key)
    {
        if (fightSelectGO == null)
            fightSelectGO = this.Host<DungeonFightController>("DungeonFightSelect");
        if (fightSelectGO is not { } popup)
            return;
        popup.eventHandler = popup.Object.Destroy;
        popup.Data = new DungeonNpcArmyInfoVO { npc_id = key };
        popup.CommitData();
    }

    public void OnClickAuto()
    {
        if (mHandUpModel.IsAutoChallenge)
        {
            StopAuto();
            return;
        }

        mHandUpModel.IsAutoChallenge = true;
        ShowAuto();
        if (!mBattleModel.IsBattle)
            mHandUpModel.DoHandUpBossBattle();
    }

    void OnBossFinish(object? result)
    {
        ShowAuto();
        if (result is BattleResult.Victory && mHandUpModel.IsAutoChallenge && mBattleModel.IsWin)
            ChallengeSoon();
    }

    void ShowAuto()
    {
        mCountDown?.Stop();
        mLblCountDown.Text = "";
        mSprCheck.Active = mHandUpModel.IsAutoChallenge;
    }

    void ChallengeSoon()
    {
        mCountDown?.Stop();
        mCountDown = StartRoutine(CountDown());
    }

    /// <summary>A new level is celebrated to its end, and brings its tour. Who has a popup open isn't led away from it.</summary>
    IEnumerator<Wait?> CountDown()
    {
        for (var left = pause; left > 0 || mBattleModel.IsBattle || LevelupPopup.IsOpen || PopupManager.IsAnyOpen || ModelManager.GetModel<LevelTours>().IsLeading; left--)
        {
            mLblCountDown.Text = $"{Math.Max(left, 0)}";
            yield return Wait.Seconds(1);
        }

        mLblCountDown.Text = "0";
        mHandUpModel.DoHandUpBossBattle();
    }

    void ShowStrength()
    {
        var share = User.orders_max > 0 ? Math.Min((float)User.orders / User.orders_max, 1) : 1;
        mIsFirstSetOrder = User.order_full_time <= 0 || share >= 1 || (mIsFirstSetOrder && share >= tired);
        mSprStartBoss.Object.Active = mIsFirstSetOrder;
        mLblOrderTimer.Object.Active = !mIsFirstSetOrder;
        if (!mIsFirstSetOrder)
            mLblOrderTimer.Text = TimeHelper.GetString(User.order_full_time);
        mOrderProgressBar.Value = share;
        mStrength.Text = $"体力 {User.orders}/{User.orders_max}";
    }

    void ShowGuideArrow()
    {
        if (mGuideArrow == null)
            mGuideArrow = LoadAtModule("GuideArrow", ModuleName.Guide)?.Make(mBottom);
    }
}
