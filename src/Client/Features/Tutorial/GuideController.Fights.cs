namespace Sixfold;

/// <summary>
/// Fights in which somebody talks. The battle screen leaves it to the tutorial then when cards come, when blows fall and when the result is shown;
/// whatever ends the tutorial gives the fight back to it.
/// </summary>
public sealed partial class GuideController
{
    enum Fight
    {
        None,

        /// <summary>The battle screen stands, without cards.</summary>
        Opened,

        /// <summary>Both sides face each other.</summary>
        Ready,

        /// <summary>All blows have fallen.</summary>
        Over,
    }

    readonly BattleModel mBattle = ModelManager.GetModel<BattleModel>();
    Fight mFight;
    BattleResult mResult;

    public static BattleController? GetBattleController() => GetRootObject(ModuleName.Battle)?.Get<BattleController>();

    public BattleModel GetBattleModel() => mBattle;

    /// <summary>Brings the cards of a line on.</summary>
    public void CreateBattleCard(int teachID, bool isBoss)
    {
        HideTalker();
        var effect = "";
        if (XmlModel.Get<XmlTeach>(teachID) is { } row && GetBattleController() is { } screen)
        {
            var join = (row.card_join ?? "").Split(',');
            effect = join[0];
            foreach (var card in row.Cards(mUser.sex))
                Bring(screen, card, effect, isBoss);
            if (join is [_, var sound, var delay, ..] && float.TryParse(delay, out var wait))
                AudioManager.GetInstance().PlaySound(sound, wait);
        }

        DelayCallNext(effect switch { "" => 0.8f, "3" => 0.5f, "1" or "2" => 1.2f, _ => 0 });
    }

    /// <summary>Takes the cards of a line off.</summary>
    public void DeleteBattleCard(int teachID)
    {
        foreach (var (isOwn, place, _) in XmlModel.Get<XmlTeach>(teachID)?.Cards(mUser.sex) ?? [])
            GetBattleController()?.RemoveCard(place, isOwn ? BattleDirection.Owner : BattleDirection.Enemy);
        DelayCallNext(0.8f);
    }

    void Bring(BattleController screen, (bool IsOwn, int Place, int Hero) card, string effect, bool isBoss)
    {
        var army = new BattleArmyValue { hero_id = card.Hero, pos = card.Place, isBoss = isBoss || XmlModel.Get<XmlHero>(card.Hero)?.show_cardbox == 1 };
        var side = card.IsOwn ? BattleDirection.Owner : BattleDirection.Enemy;
        // The player as he will be one day.
        var caption = card.Hero is 15209 or 15210 ? mUser.nickname : "";
        if (effect == "2")
            screen.CreateEffectCard(army, side, caption);
        else
            screen.CreateCard(army, side, int.TryParse(effect, out var kind) ? kind : 2, caption);
    }

    /// <summary>The next fight is led from here.</summary>
    void TakeOver(Action? then = null)
    {
        mBattle.IsGuide = true;
        Await(mBattle, BattleEventType.INITIALIZED, _ => Reach(Fight.Opened, then));
    }

    void BringIn()
    {
        GetBattleController()?.CreateListCard(mBattle.GetOwnerArmy(), BattleDirection.Owner);
        BringFoes();
    }

    void BringFoes(Action? then = null)
    {
        mFight = Fight.None;
        Await(mBattle, BattleEventType.MOVE_FINISH, _ => Reach(Fight.Ready, then));
        GetBattleController()?.CreateListCard(mBattle.GetNextEnemyArmy(), BattleDirection.Enemy);
        GetBattleController()?.MoveToNext();
    }

    void Reach(Fight state, Action? then = null)
    {
        mFight = state;
        (then ?? NextAction)();
    }

    void Strike()
    {
        HideTalker();
        mFight = Fight.None;
        Await(mBattle, BattleEventType.COURSE_FINISH, _ => OnCourseFinish());
        mBattle.DoBattle();
    }

    /// <summary>Whoever has won meets the next wave, unless the story wants something else.</summary>
    void OnCourseFinish()
    {
        if (mBattle is { Type: not BattleType.GuideOne, Result: BattleResult.Victory, HasNextArmy: true })
            BringFoes(Strike);
        else
            Reach(Fight.Over);
    }

    void ShowResult()
    {
        HideTalker();
        mFight = Fight.None;
        AwaitEnd();
        GetBattleController()?.ShowReward();
    }

    void AwaitEnd() => Await(mBattle, BattleEventType.BATTLE_FINISH, result =>
    {
        mResult = (BattleResult)result!;
        GoOnAfterCelebration();
    });

    /// <summary>A new level may still be celebrated when the battle screen has closed by itself.</summary>
    void GoOnAfterCelebration()
    {
        if (LevelupPopup.IsOpen)
            UIDelayCall.Begin(Object, lookEvery, GoOnAfterCelebration);
        else
            NextAction();
    }

    /// <summary>After the talk the fight goes on as any other.</summary>
    void FightOn()
    {
        HideTalker();
        mBattle.IsGuide = false;
        mBattle.DoBattle();
        End();
    }

    void CloseAndShowResult()
    {
        mFight = Fight.None;
        End();
        GetBattleController()?.ShowReward();
    }

    void GoOnIfWon()
    {
        if (mResult == BattleResult.Victory)
            NextAction();
        else
            End();
    }

    void OnBattleError()
    {
        if (mBattle.IsGuide || mAwaited.Exists(awaited => ReferenceEquals(awaited.Model, mBattle)))
            GiveUp("the fight is off");
    }

    /// <summary>The battle screen goes on by itself from where the tutorial has left it.</summary>
    void HandBack()
    {
        var (state, screen) = (mFight, GetBattleController());
        mFight = Fight.None;
        if (!mBattle.IsGuide)
            return;
        mBattle.IsGuide = false;
        if (screen is null)
            return;
        if (mBattle.Type == BattleType.GuideOne)
            screen.FinishBattle(false);
        else if (state == Fight.Opened)
            mBattle.NotifyAnObserver(BattleEventType.FINISH_GUIDE_STORY, true);
        else if (state == Fight.Ready)
            mBattle.DoBattle();
        else if (state == Fight.Over)
            screen.CourseFinished();
    }
}
