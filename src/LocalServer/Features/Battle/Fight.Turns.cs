/*
 * Runs the turn of one hero and what follows from his blows. TakeTurn picks one action, wears off
 * conditions and charges the linkage. Strike lands all blows, writes them down, and then settles
 * used-up conditions and rebirths, returned damage, a strike back and anger, in that order.
 * Settle, ComeBack and Rise also serve the linkages and the rage skills. A step must be written
 * before Rise is called, so that the death is seen before the rebirth.
 */
namespace Sixfold.LocalServer.Features;

sealed partial class Fight
{
    const int FullAnger = 5;
    const int AngerOfBlow = 2;
    const int AngerOfPain = 1;
    const double StrikeBackForce = 0.5;
    const double HealthAfterRising = 0.3;

    void TakeTurn(Fighter hero)
    {
        // A defender's turn then passes without any effect: his conditions don't count down, and
        // the linkage gains no charge.
        if (isShaking && hero.Side == defender)
            return;
        // A stunned hero loses his action, but still reaches the wearing off and the charging
        // below.
        if (hero.Lose(Condition.Stunned))
            Free(hero, [Condition.Stunned]);
        else if (hero.Rage.Has("burn-out") && hero.Health < HealthOfBurningOut)
            BurnOut(hero);
        else if (hero.Anger < FullAnger || !UseRage(hero))
            Strike(hero, hero.Plain, Aim.Find(hero, hero.Plain.Aim));
        // This comes after the action, so a condition in its last turn has still worked for it.
        WearOff(hero);
        ChargeLinkage(hero.Side);
    }

    /// <summary>Returns those who were hit and still stand.</summary>
    List<Fighter> Strike(Fighter hero, Skill skill, List<Fighter> targets)
    {
        var force = Force(hero, skill, targets);
        // All blows land here, before anybody can rise, so nobody who rises is struck by the same
        // skill again.
        var blows = targets.ConvertAll(target => Blow.Strike(random, chronicle.Round, hero, target, skill, force));
        chronicle.Add(BattleAction.Strike, hero, skill, [], blows.Select(blow => Chronicle.Change(blow)));
        Settle(hero.Side, blows);
        ComeBack(hero, blows);
        // Only the first one who blocked and still stands answers, and only a plain blow. The hero
        // is checked after ComeBack, which may have killed him.
        if (!skill.IsRage && blows.Find(blow => blow.IsBlocked && blow.At.IsAlive) is { } blocked && hero.IsAlive)
            StrikeBack(blocked.At, hero);

        var hit = blows.Where(blow => !blow.IsDodged && blow.At.IsAlive).Select(blow => blow.At).ToList();
        // A plain blow earns its 2 points even if everybody dodged; a rage skill earns none here.
        Enrage(hero.Side, skill.IsRage ? [] : [(hero, AngerOfBlow)], hit.Select(target => (target, AngerOfPain)));
        return hit;
    }

    /// <summary>What follows from blows, whoever struck them.</summary>
    void Settle(Side by, List<Blow> blows)
    {
        foreach (var blow in blows)
            Free(blow.At, blow.Spent);
        Rise(by.Foes);
    }

    /// <summary>What mirrors give back to whoever struck them.</summary>
    void ComeBack(Fighter hero, List<Blow> blows)
    {
        // Returns from several targets add up to one blow: 120 and 80 make 200.
        if (!hero.IsAlive || blows.Sum(blow => blow.Returned) is not (> 0 and var returned))
            return;
        var change = Chronicle.Change(Blow.Land(hero, returned));
        change.isFan = "Y";
        chronicle.Note(BattleAction.Nothing, hero.Side, [change]);
        Rise(hero.Side);
    }

    void StrikeBack(Fighter hero, Fighter at)
    {
        // Land instead of Strike means no dodge, no block and no mirror, so one strike back can't
        // call forth another.
        var blow = Blow.Land(at, Blow.Weight(hero, at, hero.Plain, StrikeBackForce));
        chronicle.Add(BattleAction.StrikeBack, hero, hero.Plain, [], [Chronicle.Change(blow)]);
        Rise(at.Side);
    }

    /// <summary>Some get up once more.</summary>
    void Rise(Side side)
    {
        // HasRisen keeps this to one rebirth for each hero, however often it is called.
        foreach (var hero in side.Fighters.Where(fighter => !fighter.IsAlive && !fighter.HasRisen && fighter.Rage.Has("rise")))
        {
            hero.Rise(HealthAfterRising, AngerOfBlow);
            var change = Chronicle.Change(hero, BattleAction.Rebirth);
            (change.currentHp, change.currentRage) = (hero.Hp, hero.Anger);
            chronicle.Add(BattleAction.Rebirth, side, [change], []).hero_id_att = hero.Hero;
        }
    }

    /// <summary>The dead feel nothing.</summary>
    void Enrage(Side side, IEnumerable<(Fighter Hero, int Points)> own, IEnumerable<(Fighter Hero, int Points)> others)
    {
        chronicle.Note(BattleAction.IncreaseRage, side, Change(own), Change(others));

        // Changes that come out as 0 are dropped, so a step in which no anger moves isn't written.
        static IEnumerable<BattleActionValue> Change(IEnumerable<(Fighter Hero, int Points)> changes) =>
            changes.Where(change => change.Hero.IsAlive).Select(change => Chronicle.Anger(change.Hero, change.Hero.Enrage(change.Points))).Where(change => change.rageCur != 0);
    }
}
