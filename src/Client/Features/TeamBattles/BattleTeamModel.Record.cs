/*
 * Takes the server's answer to a team battle and turns it into the users, rewards, rounds and
 * lanes that the model hands out. BattleCallback plays a good answer at once, or keeps it in next
 * while the battle module is open, and GoOn plays it later. Play fills the lanes before it opens
 * the module, so the screen finds them ready.
 */
namespace Sixfold;

public sealed partial class BattleTeamModel
{
    /// <summary>
    /// Holds one battle at most; a newer answer replaces one that still waits.
    /// </summary>
    BattleTeamFightValue? next;

    /// <summary>Of the battle that was asked for last.</summary>
    BattleTeamType nextType;

    static bool IsPlaying => PopupManager.Root?.Find(ModuleName.BattleTeam) is not null;

    /// <summary>Plays the battle that came while another one was on the field.</summary>
    internal void GoOn()
    {
        // Has no effect while the module is still open, so it must be called after that has
        // closed.
        if (IsPlaying || next is not { } waiting)
            return;
        next = null;
        Play(waiting);
    }

    void BattleCallback(ASObject? reply, ASObject? request)
    {
        var record = reply?.GetValueOrDefault("data") as BattleTeamFightValue;
        // A plain refusal brings no record.
        var status = record?.actionResult ?? ObjectHelper.Get<ActionResult>(reply);
        // A record without teamInfo stops here, which is why ParseBattleData can read it without a
        // check.
        if (!ActionResult.Check(status, alert: false, label: true) || record?.teamInfo is null)
            return;
        if (IsPlaying)
            next = record;
        else
            Play(record);
    }

    void Play(BattleTeamFightValue record)
    {
        // Prepare leaves Type alone while another battle is on the field, so it catches up here.
        Type = nextType;
        ParseBattleData(record);
        ModuleManager.Show(ModuleName.BattleTeam, null, true);
    }

    void ParseBattleData(BattleTeamFightValue record)
    {
        var info = record.teamInfo!;
        var (attackers, defenders) = (info.akinfo ?? [], info.dfinfo ?? []);
        // A player who isn't among the attackers is taken for a defender, and all that follows is
        // sorted into own side and enemy by this.
        var isAttacker = Array.Exists(attackers, user => user.userid == OwnId);
        (mOwnerUsers, mEnemyUsers) = isAttacker ? (attackers, defenders) : (defenders, attackers);
        mRewards = [.. (record.rewardinfo ?? []).OfType<ResourceValue>()];
        // For a defender win = 2 is a victory; any other value, 0 included, is a defeat.
        RewardValue = new BattleTeamRewardValue
        {
            silver = record.silver,
            exp = record.getexp,
            soul = record.hero_soul,
            result = record.win == (isAttacker ? 1 : 2) ? BattleResult.Victory : BattleResult.Defeat,
        };
        RewardValue.AddReward(mRewards);
        Rounds = [.. info.battleRoundInfo ?? []];
        // A course put back during the last battle would otherwise be the first to play in this
        // one.
        Array.Clear(mBackupCourse);
        // A missing channel becomes an empty lane, so after parsing there are three and the
        // indices 0 to 2 hold.
        mLanes = [.. new[] { info.channelOne, info.channelTwo, info.channelThree }.Select(duels => new Lane(duels ?? [], isAttacker))];
    }

    /// <summary>What one lane has still to show. An empty place among the cards stands for somebody who is there already.</summary>
    sealed class Lane
    {
        public readonly Queue<BattleCourseValue> Courses = new();
        public readonly Queue<BattleCardValue?> Owners = new();
        public readonly Queue<BattleCardValue?> Enemies = new();

        public Lane(BattleTeamChannelValue[] duels, bool isAttacker)
        {
            foreach (var duel in duels)
            {
                var fight = duel.battleInfo;
                foreach (var course in fight?.result ?? [])
                    Courses.Enqueue(course);
                Add(isAttacker ? Owners : Enemies, fight?.akArmy);
                Add(isAttacker ? Enemies : Owners, fight?.dfArmy);
                // Queued behind the duel's own courses, so the winner leaves only after the fight
                // has been played.
                if (duel.action == BattleTeamChannelValue.WinnerLeaves)
                    // Sends the winner off the field.
                    Courses.Enqueue(new BattleCourseValue { action = BattleAction.Exit, killer_update = [], be_killer_update = [] });
            }
        }

        static void Add(Queue<BattleCardValue?> cards, BattleCardValue[]? army)
        {
            foreach (var card in army ?? [])
                cards.Enqueue(card);
            // A duel without an army still leaves one entry; without it, the card of a later duel
            // would be drawn too early.
            if (army is null or [])
                cards.Enqueue(null);
        }
    }
}
