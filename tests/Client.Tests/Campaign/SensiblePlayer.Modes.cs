/*
 * Plays the modes beside the campaign, each only once the player has reached its feature.
 * BeginDayOfModes runs from BeginDay and does what is done once a day; PlayModes runs in each
 * session, after the campaign. Progress is read back from the server's state before each step, and
 * the loops end at a refused request or a lost fight. Two fields remember failures between
 * sessions, so that hopeless fights aren't repeated.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;

namespace Sixfold.Tests;

// What opens one after the other beside the campaign.
sealed partial class SensiblePlayer
{
    const int Guards = 12;

    static readonly int[] townBosses = [17, 18];

    /// <summary>
    /// The power with which the last climb ended. Zero at the start of a day lets the first session
    /// try again.
    /// </summary>
    double powerAtFloor;
    /// <summary>
    /// Set by a lost fight against a guard; it keeps MarchOn idle until a new expedition has been
    /// granted.
    /// </summary>
    bool hasFallen;

    void BeginDayOfModes()
    {
        powerAtFloor = 0;
        if (Can("LockDemonTower") && Do(8, 2))
            SweepTower();
        // A new expedition is asked for only when the old one is over: he has lost, or all 12
        // guards are beaten and NextGuard gives 13. A refusal leaves hasFallen as it was.
        if (Can("Expedition") && (hasFallen || NextGuard() > Guards) && Do(4, 26))
            hasFallen = false;
        foreach (var kind in Enumerable.Range(1, 4))
            if (Can($"ActivityDungeon{kind}"))
                PlayActivity(kind);
        if (Can("Fighting"))
            Do(34, 1, new { active = 1 });
        if (Can("Ghost"))
            HuntAtNight();
        if (Can("HellBattle"))
            RunGauntlet();
    }

    void PlayModes()
    {
        TakeWhatIsThere();
        if (Can("SnatchTreasure"))
            Snatch();
        if (Can("Arena"))
            FightInArena();
        if (Can("ArmyGroup"))
            ServeGuild();
        if (Can("Explore"))
            Travel();
        if (Can("LockDemonTower"))
            ClimbTower();
        if (Can("Expedition"))
            MarchOn();
        // At most two blows for each boss in a session, and a lost one ends the turn at that boss.
        if (Can("BossBattle"))
            foreach (var module in townBosses)
                for (var blows = 0; blows < 2 && Wins(module, 4); blows++)
                    Do(module, 5);
        while (Can("DragonQuest") && Do(17, 10, new { batch = 0 }))
        {
        }
    }

    bool Can(string feature) => Look(player => player.HasReached(feature));

    int Floor => Look(player => player.Part<Tower.State>().Highest);

    void SweepTower()
    {
        while (Floor > 0 && Do(8, 4, new { cur = Floor }))
        {
        }
    }

    void ClimbTower()
    {
        if (power <= powerAtFloor)
            return;
        // Floor is read anew each time. From 4 he fights for 5; after the win Floor is 5, a
        // multiple of five, so the extra request for that floor follows.
        while (Wins(8, 3, new { cur = Floor + 1 }))
            if (Floor % 5 == 0)
                Do(8, 10, new { floor = Floor });
        SweepTower();
        powerAtFloor = power;
    }

    /// <summary>
    /// Counts beaten guards instead of looking for the first unbeaten one, so it relies on their
    /// falling in order: three beaten give 4.
    /// </summary>
    int NextGuard() => 1 + Look(player => player.Part<Expedition.State>().Guards.Count(guard => guard.IsBeaten));

    void MarchOn()
    {
        // The loop moves on only because a win marks the guard as beaten, which raises NextGuard.
        while (!hasFallen && NextGuard() <= Guards)
        {
            var guard = NextGuard();
            hasFallen = !Wins(4, 23, new { floor_id = guard });
            if (!hasFallen)
                Do(4, 24, new { floor_id = guard });
        }
    }

    /// <summary>The hardest one that he can win.</summary>
    void PlayActivity(int kind)
    {
        // At level 35, with stages opening at 10, 30 and 40, the last is left out, 30 is repeated
        // until it fails, and then 10 has its turn. Command 28 is tried first; the fight of 12 and
        // 13 happens only when it is refused.
        foreach (var stage in server.World.Tables.All<XmlActivityDungeon>().Where(row => row.new_type == kind && row.open_lv <= Level).OrderByDescending(row => row.open_lv))
            while (Do(4, 28, new { dungeon_id = stage.id }) || (Do(4, 12, new { dungeon_id = stage.id }) && Wins(4, 13, new { dungeon_id = stage.id })))
            {
            }
    }
}
