using System.Globalization;

namespace Sixfold;

/// <summary>The state of one fight while a screen plays it: both armies, the record, how far it has come and at which speed.</summary>
[ForScripts]
public abstract partial class FightModel : Model
{
    /// <summary>Stages whose first fight the tutorial explains, and its steps.</summary>
    public static readonly int[] GuideNode =
        [662006, 662007, 663008, 664010, 665010, 666010, 667008, 668010, 669010, 670010, 671010, 672010, 673008, 674010, 675010, 676007, 677008];
    public static readonly int[] GuideAction =
        [23000, 24000, 25000, 26000, 27000, 28000, 29000, 30000, 31000, 32000, 33000, 34000, 35000, 36000, 37000, 38000, 39000];

    /// <summary>Own cards to show.</summary>
    protected List<BattleArmyValue>? mOwnerArmys;

    /// <summary>Waves that are still to come.</summary>
    protected List<List<BattleArmyValue>>? mEnemyArmys;
    protected object? mParameter;
    protected int mDifficulty;

    BattleCardValue[]? mOwnerCards;
    BattleCardValue[]? mEnemyCards;
    BattleCourseValue?[]? mCourses;

    /// <summary>The player's side of the record.</summary>
    public BattleUserValue? OwnerUser;
    public BattleUserValue? EnemyUser;

    /// <summary>Shown as each wave begins; empty for none.</summary>
    public string NodeName = "";
    public int WaveMax;

    /// <summary>The wave that is being fought, from 1.</summary>
    public int WaveIndex;

    /// <summary>Of the next step of the record.</summary>
    public int ActionIndex;

    /// <summary>Waves begin without a press of the start button.</summary>
    public bool AutoStart = true;
    public int RoundCount;

    /// <summary>Under which the server keeps the record.</summary>
    public string? Key;
    public BattleResult Result;
    public bool IsAttacker;
    public BattleSceneValue? SceneValue;

    /// <summary>Gathered over all waves.</summary>
    public BattleRewardValue? RewardValue;
    public BattleType Type;

    /// <summary>The tutorial leads the screen.</summary>
    public bool IsGuide;
    public bool IsLevelup;
    public bool IsBattle;

    public BattleCardValue[]? OwnerCards => mOwnerCards;

    public BattleCardValue[]? EnemyCards => mEnemyCards;

    /// <summary>What the fight was started with.</summary>
    public object? Parameter => mParameter;

    public bool Skipable => Config.IsDebugVersion || Type is (>= BattleType.Dungeon and <= BattleType.Report) or BattleType.CityBoss;

    /// <summary>Against other players.</summary>
    public bool Ghostable => Type is BattleType.Arena or BattleType.Snatch or BattleType.Peento or BattleType.Friend;

    /// <summary>May wait for the start button.</summary>
    public bool Automatic => !Config.IsDebugVersion && Type is BattleType.Elite or BattleType.Activity;

    /// <summary>Why the player can't skip; empty when he can.</summary>
    public virtual string SkipTips => "";

    public bool HasNextArmy => mEnemyArmys is { Count: > 0 };

    /// <summary>Asks for the record of the present wave, or says at once that it is there.</summary>
    public virtual void DoBattle() => NotifyAnObserver(BattleEventType.BATTLE_START);

    /// <summary>The tutorial's step for a stage that is fought for the first time; −1 for none.</summary>
    public static int FindGuideAction(int npcID)
    {
        var index = Array.IndexOf(GuideNode, npcID);
        return index >= 0 && ModelManager.GetModel<DungeonModel>().IsFirstFightTheNode(npcID, 1) ? GuideAction[index] : -1;
    }

    public List<BattleArmyValue>? GetOwnerArmy() => mOwnerArmys;

    /// <summary>Takes the next wave; none when all have come.</summary>
    public List<BattleArmyValue>? GetNextEnemyArmy()
    {
        WaveIndex++;
        if (mEnemyArmys is not { Count: > 0 } waves)
            return null;
        var next = waves[0];
        waves.RemoveAt(0);
        return next;
    }

    /// <summary>Takes the next step of the record; none at its end, and at one that was taken out.</summary>
    public BattleCourseValue? GetNextCourse()
    {
        if (mCourses is null || ActionIndex >= mCourses.Length || mCourses[ActionIndex++] is not { } course)
            return null;
        course.killer_update ??= [];
        course.be_killer_update ??= [];
        return course;
    }

    /// <summary>Steps of the record that <see cref="GetNextCourse"/> will give.</summary>
    internal ReadOnlySpan<BattleCourseValue?> Coming(int most) =>
        mCourses is { } all && ActionIndex < all.Length ? all.AsSpan(ActionIndex, Math.Min(most, all.Length - ActionIndex)) : [];

    /// <summary>Takes the first step of a round out.</summary>
    public void RemoveCourse(int round)
    {
        var index = Array.FindIndex(mCourses ?? [], course => course?.round == round);
        if (index >= 0)
            mCourses![index] = null;
    }

    /// <summary>What the foes of this wave throw as they fall.</summary>
    public List<BattleDropoutValue> GetDropout()
    {
        var drops = new List<BattleDropoutValue>();
        if (RewardValue is not { } reward || Type is not (BattleType.Dungeon or BattleType.Elite))
            return drops;
        if (reward.silver > 0)
            drops.Add(new BattleDropoutValue { type = "coin_silver", value = reward.silver });
        if (reward.soul > 0)
            drops.Add(new BattleDropoutValue { type = "soul", value = reward.soul });
        foreach (var _ in reward.rewards ?? [])
            drops.Add(new BattleDropoutValue { type = "spoils", value = 1 });
        return drops;
    }

    /// <summary>Hears of the next end only, also of a fight that was refused.</summary>
    public void AfterFight(NotificationObserver handler)
    {
        void Hear(object? result)
        {
            RemoveObserver(BattleEventType.BATTLE_FINISH, Hear);
            handler(result);
        }

        AddObserver(BattleEventType.BATTLE_FINISH, Hear);
    }

    /// <summary>Ends the fight. Who hears of it can still read everything.</summary>
    public virtual void FinishBattle()
    {
        NotifyAnObserver(BattleEventType.BATTLE_FINISH, Result);
        Result = BattleResult.Error;
        (mParameter, Key, SceneValue, RewardValue) = (null, null, null, null);
        (mOwnerArmys, mEnemyArmys, mOwnerCards, mEnemyCards, mCourses) = (null, null, null, null, null);
        (OwnerUser, EnemyUser) = (null, null);
        ActionIndex = WaveIndex = 0;
        Type = BattleType.None;
        IsGuide = IsLevelup = IsBattle = false;
        NodeName = "";
    }

    /// <summary>The fight can't be played, and waves that were won before decide nothing. Fits as a message box's close handler.</summary>
    public void ErrorBattle(int detail = 0)
    {
        Result = BattleResult.Error;
        NotifyAnObserver(BattleEventType.BATTLE_ERROR, Result);
    }

    protected void OnLevelup(object? data) => IsLevelup |= IsBattle;

    protected static string OwnId => GlobalModel.GetUser().id.ToString(CultureInfo.InvariantCulture);
}
