/*
 * Deals both teams out over three lanes, lets the foremost of each lane duel, and turns what
 * happened into one record. Play is the way in: it builds the lanes, has Run go round them until
 * one team is used up, then reads the result from who is left. Duel does the work of a pass and
 * takes away those who are done, which makes sure that Run ends. The wounds and wins live in the
 * contenders, so they are changed by a fight, while the lists that the caller passed in stay
 * whole.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>
/// A battle between two teams, fought as duels in three lanes. Winners go on as they are and leave after four victories; whose lane is empty helps in another.
/// </summary>
sealed class TeamFight
{
    const int Lanes = 3;
    /// <summary>
    /// The rounds of a real duel are squeezed between these two for the show: one round becomes 2
    /// clashes, nine become 5.
    /// </summary>
    const int FewestClashes = 2;
    const int MostClashes = 5;

    readonly World world;
    readonly List<Contender>[] attackers;
    readonly List<Contender>[] defenders;
    readonly List<BattleTeamChannelValue>[] duels = [[], [], []];
    /// <summary>
    /// In the order of fighting over all lanes, while duels keeps the same fights lane by lane.
    /// </summary>
    readonly List<BattleTeamRoundValue> rounds = [];

    TeamFight(World world, IReadOnlyList<Contender> attackers, IReadOnlyList<Contender> defenders)
    {
        this.world = world;
        this.attackers = Line(attackers);
        this.defenders = Line(defenders);
    }

    /// <summary>Without what it brings, which is up to whoever let them fight.</summary>
    public static BattleTeamFightValue Play(World world, IReadOnlyList<Contender> attackers, IReadOnlyList<Contender> defenders)
    {
        var fight = new TeamFight(world, attackers, defenders);
        fight.Run();
        // Only the defenders' lanes are asked. If the last two fall together, both teams are empty
        // and the attackers win.
        var win = fight.defenders.All(lane => lane.Count == 0) ? 1 : 2;
        return new BattleTeamFightValue
        {
            win = win,
            teamInfo = new BattleTeamInfoValue
            {
                akinfo = [.. attackers.Select(contender => contender.User)],
                dfinfo = [.. defenders.Select(contender => contender.User)],
                channelOne = [.. fight.duels[0]],
                channelTwo = [.. fight.duels[1]],
                channelThree = [.. fight.duels[2]],
                battleRoundInfo = [.. fight.rounds],
                win = win,
            },
        };
    }

    static List<Contender>[] Line(IReadOnlyList<Contender> team)
    {
        // Of seven, places 0, 3 and 6 go to the first lane, 1 and 4 to the second, 2 and 5 to the
        // third. These are new lists, so that taking somebody out of a lane leaves the team itself
        // alone.
        var lanes = Enumerable.Range(0, Lanes).Select(lane => team.Where((_, index) => index % Lanes == lane).ToList()).ToArray();
        for (var lane = 0; lane < Lanes; lane++)
            lanes[lane].ForEach(contender => contender.User.channel = lane + 1);
        return lanes;
    }

    void Run()
    {
        // Each duel takes at least its loser away, and help is sent only when no lane has a pair.
        // It makes a pair at once, so the next pass has a fight.
        while (true)
        {
            var hasFought = false;
            for (var lane = 0; lane < Lanes; lane++)
                if (attackers[lane] is [var attacker, ..] && defenders[lane] is [var defender, ..])
                {
                    Duel(lane, attacker, defender);
                    hasFought = true;
                }

            if (!hasFought && !SendHelp())
                return;
        }
    }

    /// <summary>Somebody who has nobody left to fight goes where there still is somebody.</summary>
    bool SendHelp()
    {
        // When this is called no lane has people of both sides, so the two lanes differ. A team
        // with nobody left gives -1, which ends the battle.
        var (from, to) = (Array.FindIndex(attackers, lane => lane.Count > 0), Array.FindIndex(defenders, lane => lane.Count > 0));
        if (from < 0 || to < 0)
            return false;
        // The contender himself moves, and his wounds and wins go with him.
        attackers[to].Add(attackers[from][0]);
        attackers[from].RemoveAt(0);
        return true;
    }

    void Duel(int lane, Contender attacker, Contender defender)
    {
        // The order matters here. Rise works out the health that Enter puts on the card, and both
        // healths must be noted before Settle overwrites them.
        var (own, other) = (attacker.Rise(), defender.Rise());
        var (armies, before) = ((attacker.Enter(), defender.Enter()), (attacker.Health, defender.Health));
        var fight = Fight.Play(world, own, other);
        attacker.Settle(own, fight.IsWon);
        defender.Settle(other, !fight.IsWon);
        Replays.Keep(world, fight.Record);
        BattleTeamUserValue[] both = [attacker.User, defender.User];
        rounds.Add(new BattleTeamRoundValue { userinfo = both, battleKey = fight.Record.battleInfo!.battle_key, winSide = fight.IsWon ? 1 : 2 });
        // The winner leaves with his fourth victory, or if his last hero fell as well. This can
        // only be asked once both have settled.
        duels[lane].Add(new BattleTeamChannelValue
        {
            userInfo = both,
            action = (fight.IsWon ? attacker : defender).IsDone ? BattleTeamChannelValue.WinnerLeaves : 0,
            battleInfo = new BattleInfoValue
            {
                akArmy = armies.Item1,
                dfArmy = armies.Item2,
                result = Clashes(attacker, before.Item1, defender, before.Item2, Math.Clamp(fight.Record.battleInfo.rounds, FewestClashes, MostClashes)),
            },
        });
        // Settle leaves a loser without health, so he is done and goes here.
        attackers[lane].RemoveAll(contender => contender.IsDone);
        defenders[lane].RemoveAll(contender => contender.IsDone);
    }

    /// <summary>The whole duel in a few blows, each of which hurts both.</summary>
    static BattleCourseValue[] Clashes(Contender attacker, long attackerBefore, Contender defender, long defenderBefore, int count) =>
    [
        .. Enumerable.Range(1, count).Select(clash => new BattleCourseValue
        {
            action = BattleAction.Strike,
            round = clash,
            killer_update = [Change(attacker, attackerBefore, clash, count)],
            be_killer_update = [Change(defender, defenderBefore, clash, count)],
        }),
    ];

    static BattleActionValue Change(Contender contender, long before, int clash, int count)
    {
        // Health falls in even steps from before to what Settle has left. From 1000 to 0 in three
        // clashes it is 667, 334 and 0, with losses of 333, 333 and 334. Multiplying before
        // dividing lets the last step land exactly on the final health, and the losses add up.
        long After(int clashes) => before - (before - contender.Health) * clashes / count;
        return new BattleActionValue
        {
            userid = contender.User.userid,
            hero_id = contender.User.image,
            killNum = After(clash - 1) - After(clash),
            currentHp = After(clash),
            isDie = clash == count && contender.IsBeaten ? "Y" : "N",
        };
    }
}
