namespace Sixfold.LocalServer.Features;

sealed partial class Fight
{
    /// <summary>Those that hurt or heal as a round begins, and count rounds. The others count the turns of whoever has them.</summary>
    static readonly Condition[] ofRounds = [Condition.Poisoned, Condition.Burning, Condition.Mending];

    void BeginRound()
    {
        var (own, others) = (Suffer(attacker), Suffer(defender));
        if (own.Count + others.Count > 0)
        {
            chronicle.Note(BattleAction.Burn, attacker, own, others);
            Rise(attacker);
            Rise(defender);
        }

        foreach (var side in (Side[])[attacker, defender])
        {
            Mend(side);
            foreach (var hero in side.Living)
                Free(hero, [.. ofRounds.Where(hero.WearOff)]);
        }
    }

    static List<BattleActionValue> Suffer(Side side)
    {
        var changes = new List<BattleActionValue>();
        foreach (var hero in side.Living.ToList())
            foreach (var (condition, action) in ((Condition, int)[])[(Condition.Poisoned, BattleAction.Poison), (Condition.Burning, BattleAction.Burn)])
                if (hero.IsAlive && hero.Is(condition))
                    changes.Add(Chronicle.Change(Blow.Land(hero, hero.StrengthOf(condition)), action));
        return changes;
    }

    void Mend(Side side)
    {
        var healed = side.Living.Where(hero => hero.Is(Condition.Mending)).Select(hero => (hero, Amount: hero.Heal(hero.StrengthOf(Condition.Mending)))).Where(healed => healed.Amount > 0).ToList();
        if (healed.Count > 0)
            Heal(healed[0].hero, mend, healed);
    }

    void Give(Fighter by, Addition addition, IEnumerable<Fighter> heroes)
    {
        // What hurts or heals is as strong as whoever left it.
        var strength = ofRounds.Contains(addition.Condition) ? addition.Strength * by.Force : addition.Strength;
        var changes = heroes.Where(hero => hero.IsAlive && !(addition.IsBad && hero.Is(Condition.Warded)) && random.NextDouble() < addition.Chance)
            // The present turn of whoever gives it to himself doesn't count.
            .Where(hero => hero.Take(addition.Condition, addition.Turns + (hero == by ? 1 : 0), strength))
            .Select(hero => Chronicle.Conditions(hero, BattleAction.AddBuff, [addition.Condition])).ToList();
        // All of them stand on one side.
        chronicle.Note(BattleAction.AddBuff, addition.IsBad ? by.Side.Foes : by.Side, changes);
    }

    void WearOff(Fighter hero) => Free(hero, [.. hero.Conditions.Except(ofRounds).ToList().Where(hero.WearOff)]);

    /// <summary>The card no longer shows what the hero has lost.</summary>
    void Free(Fighter hero, IReadOnlyCollection<Condition> conditions)
    {
        if (hero.IsAlive && conditions.Count > 0)
            chronicle.Note(BattleAction.RemoveBuff, hero.Side, [Chronicle.Conditions(hero, BattleAction.RemoveBuff, conditions)]);
    }
}
