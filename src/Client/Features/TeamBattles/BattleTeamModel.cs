using System.Globalization;

namespace Sixfold;

/// <summary>
/// Battles between teams, fought as duels in three lanes. The server has decided all of it; this hands out what the screen plays, lane by lane.
/// </summary>
[ForScripts]
public sealed partial class BattleTeamModel : Model
{
    public const int Lanes = 3;

    readonly SocketManager mSocketManager = SocketManager.GetInstance();

    readonly BattleCourseValue?[] mBackupCourse = new BattleCourseValue?[Lanes];
    BattleTeamUserValue[] mOwnerUsers = [];
    BattleTeamUserValue[] mEnemyUsers = [];
    ResourceValue[] mRewards = [];
    Lane[] mLanes = [];

    public BattleTeamModel()
    {
        foreach (var (module, command) in new[] { (9, 38), (20, 2), (20, 3) })
        {
            mSocketManager.RegisterProtocol(module, command, typeof(BattleTeamFightValue));
            mSocketManager.RegisterCallback(module, command, BattleCallback, true);
        }
    }

    public BattleTeamRewardValue? RewardValue { get; private set; }

    public BattleSceneValue? SceneValue { get; private set; }

    /// <summary>Every duel, in the order in which they were fought.</summary>
    public List<BattleTeamRoundValue> Rounds { get; private set; } = [];

    public BattleTeamType Type { get; private set; }

    /// <summary>The pearl that was won.</summary>
    public ResourceValue? GetDragon => Array.Find(mRewards, BattleTeamRewardValue.IsPearl);

    public void StartDragonBattle(ASObject args)
    {
        Prepare(BattleTeamType.Dragon);
        mSocketManager.PushMessage(9, 38, args);
    }

    public void StartDungeonBattle(string key) => Replay(BattleTeamType.Dungeon, 2, key);

    public void StartReportBattle(string key) => Replay(BattleTeamType.TreasureMap, 3, key);

    /// <summary>The next one of that side in that lane; none also stands for somebody who is on the field already.</summary>
    public BattleCardValue? GetCard(int channel, BattleDirection dir) => CardsOf(channel, dir)?.TryDequeue(out var card) == true ? card : null;

    /// <summary>The card of somebody who is about to enter a lane. Those before it have come another way.</summary>
    internal BattleCardValue? GetCard(int channel, BattleDirection dir, string userid)
    {
        while (CardsOf(channel, dir)?.TryDequeue(out var card) == true)
            if (card?.userid == userid)
                return card;
        return null;
    }

    public BattleTeamUserValue? GetUser(string userid, BattleDirection dir) =>
        Array.Find(dir == BattleDirection.Owner ? mOwnerUsers : mEnemyUsers, user => user.userid == userid);

    public BattleDirection GetDirection(string userid) => GetUser(userid, BattleDirection.Owner) is null ? BattleDirection.Enemy : BattleDirection.Owner;

    /// <summary>One that has had to wait comes first.</summary>
    public BattleCourseValue? GetNextCourse(int channel)
    {
        if (channel < 0 || channel >= mLanes.Length)
            return null;
        if (mBackupCourse[channel] is { } waiting)
        {
            mBackupCourse[channel] = null;
            return waiting;
        }

        return mLanes[channel].Courses.TryDequeue(out var course) ? course : null;
    }

    /// <summary>Tried again at the lane's next turn.</summary>
    public void AddBackupCourse(int channel, BattleCourseValue course)
    {
        if (channel is >= 0 and < Lanes)
            mBackupCourse[channel] = course;
    }

    /// <summary>Where their duel stands among all of them; 99 when there is none.</summary>
    public int GetBattleOrder(string userid1, string userid2)
    {
        var order = Rounds.FindIndex(round => round.userinfo is [{ } one, { } other, ..]
            && ((one.userid == userid1 && other.userid == userid2) || (one.userid == userid2 && other.userid == userid1)));
        return order < 0 ? 99 : order;
    }

    public void Clear()
    {
        mOwnerUsers = mEnemyUsers = [];
        mRewards = [];
        mLanes = [];
        Rounds = [];
        RewardValue = null;
        Array.Clear(mBackupCourse);
    }

    void Replay(BattleTeamType type, int command, string key)
    {
        Prepare(type);
        mSocketManager.Ask(20, command, new ASObject { ["battle_key"] = key });
    }

    void Prepare(BattleTeamType type)
    {
        SceneValue = new BattleSceneValue { name = "shulin", music = "fight_bg1" };
        nextType = type;
        if (!IsPlaying)
            Type = type;
    }

    Queue<BattleCardValue?>? CardsOf(int channel, BattleDirection dir) =>
        channel < 0 || channel >= mLanes.Length ? null : dir == BattleDirection.Owner ? mLanes[channel].Owners : mLanes[channel].Enemies;

    static string OwnId => GlobalModel.GetUser().id.ToString(CultureInfo.InvariantCulture);
}
