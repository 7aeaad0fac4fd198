namespace Sixfold;

public abstract partial class FightController
{
    /// <summary>After the last step of a record, and after a skip.</summary>
    const float pause = 0.8f;

    const int skippingVip = 5;
    const int hurriedVip = 8;

    /// <summary>Where it all takes place; the model may know of the next fight already.</summary>
    BattleSceneValue? scene;

    /// <summary>The present wave walks in.</summary>
    public void MoveToNext()
    {
        playback = Start(Playback.Phase.WalkingIn);
        SetMoveAnimate(true);
        SetLinkageProgress(false);
        sceneController.Move(Speed, playback.Then(OnMoveFinished));
    }

    /// <summary>Brings both sides on; the fight begins with the end of the screen's fade-in.</summary>
    protected void Open()
    {
        scene = Model.SceneValue;
        sceneController.Data = scene;
        if (Object.Get<Fade>() is { } fade)
        {
            fade.Restart();
            fade.Ended.AddOnce(OnFadeComplete);
        }

        if (Model.IsGuide)
            Model.NotifyAnObserver(BattleEventType.INITIALIZED);
        else
            CreateArmies();
    }

    protected void CreateArmies()
    {
        CreateListCard(Model.GetOwnerArmy(), BattleDirection.Owner);
        CreateListCard(Model.GetNextEnemyArmy(), BattleDirection.Enemy);
    }

    /// <summary>The end of the screen's fade-in; without it nothing begins.</summary>
    public void OnFadeComplete()
    {
        if (!Model.IsGuide)
            MoveToNext();
    }

    /// <summary>A record has come.</summary>
    void OnBattleStart(object? data)
    {
        playback = Start(Playback.Phase.Playing);
        courses.Prepare();
        mAllCards.Clear();
        mMissed.Clear();
        RelateCard(Model.OwnerCards, BattleDirection.Owner);
        RelateCard(Model.EnemyCards, BattleDirection.Enemy);
        CreateKey(Model.Key);
        CreateUserInfo();
        CreateTactics();
        CreateLinkage();
    }

    /// <summary>Plays the next step of the record. Every step ends by calling this.</summary>
    public void ExecuteNextCourse()
    {
        if (playback.State == Playback.Phase.Playing)
            courses.PlayNext();
    }

    /// <summary>Another wave comes, or the fight is over.</summary>
    public void CourseFinished()
    {
        CanSkip = false;
        if (rewardController is { } counters)
            counters.Data = Model.RewardValue;
        if (Model.IsGuide)
        {
            rewardController?.SetRound(0);
            Model.NotifyAnObserver(BattleEventType.COURSE_FINISH);
            return;
        }

        if (Model.Result != BattleResult.Victory || Model.GetNextEnemyArmy() is not { } wave)
        {
            ShowReward();
            return;
        }

        if (rewardController is { } next)
        {
            next.Data = null;
            next.SetRound(0);
        }

        CreateListCard(wave, BattleDirection.Enemy);
        MoveToNext();
    }

    public void OnSkip()
    {
        if (playback.State != Playback.Phase.Playing)
            return;
        if (!Config.IsSkip && !Config.IsDebugVersion && Model.SkipTips is { Length: > 0 } tips)
            LabelAlert.Show(tips);
        else
            Skip();
    }

    /// <summary>Opens the finish screen.</summary>
    public abstract void ShowReward();

    /// <summary>Closes the fight and its screen.</summary>
    public abstract void FinishBattle(bool isReplay);

    /// <summary>All changes of a step in this frame.</summary>
    internal void ApplyAtOnce(BattleCourseValue course) => courses.ImmediateCourse(course);

    internal void EndRecord() => End(pause / Speed);

    protected virtual void CreateUserInfo()
    {
    }

    /// <summary>Whether bosses are beaten one after the other by themselves.</summary>
    protected virtual bool IsHurried => false;

    void OnBattleError(object? data) => FinishBattle(false);

    void OnMoveFinished()
    {
        playback.State = Playback.Phase.Waiting;
        SetMoveAnimate(false);
        var hasRisen = RebirthOwnerCard();
        if (string.IsNullOrEmpty(Model.NodeName) || Make("BattleProgress", Object) is not { } banner)
        {
            OnCheckStart(hasRisen);
            return;
        }

        banner.Position = new Vector2(0, Config.RealHeight * 0.25f);
        banner.Find<Label>("Title")?.Text = Model.NodeName + (Model.WaveMax == 1 ? "" : Model.WaveIndex);
        banner.Find<Label>("Value")?.Text = $"{Model.WaveIndex}/{Model.WaveMax}";
        var fade = Fade.Begin(banner, 0.5f / Speed, 0);
        fade.Delay = 1 / Speed;
        fade.Ended.AddOnce(() =>
        {
            banner.Destroy();
            OnCheckStart(hasRisen);
        });
    }

    void OnCheckStart(bool hasRisen) => playback.After(hasRisen ? 1.5f / Speed : 0, Model.Automatic && !Model.AutoStart ? StartDesign : OnAutoStart);

    void OnAutoStart()
    {
        if (Model.IsGuide)
            Model.NotifyAnObserver(BattleEventType.MOVE_FINISH);
        else
            Model.DoBattle();
    }

    void StartPlayback()
    {
        if (IsHurried && (Config.IsDebugVersion || GlobalModel.GetUser().vip_lv >= hurriedVip))
        {
            Skip();
            return;
        }

        CanSkip = !Config.IsSkip || Config.IsDebugVersion || GlobalModel.GetUser().vip_lv >= skippingVip;
        if (!CanSkip)
            playback.After(3, () => CanSkip = true);
        ExecuteNextCourse();
    }

    void Skip()
    {
        if (!End(pause))
            return;
        ClearEffects();
        Skills.EndShow();
        foreach (var card in mAllCards.Values.Distinct())
            if (card.Live() is { Dead: false } fighting)
                JumpToEnd(fighting);
        HideOverlay();
        EndLinkage();
        mShaker.EndShake();
    }

    /// <summary>What was under way would go on behind the finish screen.</summary>
    void ClearEffects()
    {
        Util.ClearChild(effectTransform);
        foreach (var word in Object.GetBelow<UIBattleTextRenderer>())
            word.Object.Destroy();
    }

    /// <summary>The card is as the record leaves it.</summary>
    void JumpToEnd(UIBattleHalfBodyRender card)
    {
        card.ResetStatus();
        card.RemoveAllBuff();
        var lost = card.CurrentHP - card.RemainHP;
        if (lost < 1)
            return;
        card.ChangeHP(lost, Speed, true);
        ShowDamageNumber(PositionOf(card), lost, '-');
    }

    /// <summary>The one end that each record has, whether it was played or skipped.</summary>
    bool End(float wait)
    {
        if (!playback.End())
            return false;
        CanSkip = false;
        clock.Call(wait, CourseFinished);
        return true;
    }

    /// <summary>Whatever the last wave still had in mind is forgotten.</summary>
    Playback Start(Playback.Phase phase)
    {
        playback?.End();
        return new Playback(this, phase) { Broken = courses.GiveUp };
    }
}
