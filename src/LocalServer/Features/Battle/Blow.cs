/*
 * Works out a blow and lands it at once: when a Blow is returned, its target has already suffered
 * it. Strike rolls for a dodge, then a critical hit, then a block, and hands what Weight makes of
 * it to Land. Poison, strikes back and returned damage go to Land directly, so luck and conditions
 * that are used up play no part there. Usual takes the same Weight for an estimate that hurts
 * nobody.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What one hero did to another, already done.</summary>
sealed record Blow(Fighter At, long Damage)
{
    const double Strength = 2.4;
    const double CriticalFactor = 1.5;
    const double BlockedFactor = 0.6;
    const double Thousand = 1000;
    const double BlindedDodge = 200;
    const double SureCritical = 450;
    const double LeastLeft = 0.1;

    /// <summary>From this round on, counted from 0, everything grows heavier: no fight shall drag.</summary>
    const int TiredRound = 4;
    const double GrowthWhenTired = 0.35;

    public bool IsDodged { get; private init; }
    public bool IsCritical { get; private init; }
    public bool IsBlocked { get; private init; }
    public bool Kills { get; private init; }

    /// <summary>What it has used up: a mirror, a double.</summary>
    public Condition[] Spent { get; private init; } = [];

    /// <summary>What the mirror gives back.</summary>
    public long Returned { get; private init; }

    public static Blow Strike(Random random, int round, Fighter by, Fighter at, Skill skill, double force)
    {
        var isSure = by.Is(Condition.Sure) || skill.Has("true");
        // The chance to miss is dodge / (hit + dodge): 200 against a hit of 800 makes 0.2, and a
        // blinded striker adds 200, so 400 / 1200.
        var dodge = at.Prowess.Dodge + (by.Is(Condition.Blinded) ? BlindedDodge : 0);
        if (!isSure && random.NextDouble() < dodge / (by.Prowess.Hit + dodge))
            return new Blow(at, 0) { IsDodged = true };

        var isCritical = random.NextDouble() < (by.Prowess.Critical + (isSure ? SureCritical : 0)) / (Thousand + at.Prowess.CriticalResistance);
        var isBlocked = !isSure && !isCritical && random.NextDouble() < at.Prowess.Block / (Thousand + by.Prowess.BlockBreaking);
        // Luck moves the weight by up to 5% either way. The growth is 1 up to round 3, 1.35 in
        // round 4 and 1.7 in round 5.
        var damage = Weight(by, at, skill, force) * (0.95 + random.NextDouble() / 10)
            * (isCritical ? CriticalFactor : 1) * (isBlocked ? BlockedFactor : 1) * (1 + GrowthWhenTired * Math.Max(round - TiredRound + 1, 0));

        // One blow uses up both, while a dodged one has returned above and uses up neither. The
        // mirror returns half of the damage worked out here, even when a cover lets none of it
        // land.
        Condition[] spent = [.. new[] { Condition.Mirroring, Condition.Covered }.Where(at.Lose)];
        var blow = spent.Contains(Condition.Covered) ? new Blow(at, 0) { IsDodged = true } : Land(at, damage, skill.Parts) with { IsCritical = isCritical, IsBlocked = isBlocked };
        return blow with { Spent = spent, Returned = spent.Contains(Condition.Mirroring) ? (long)(damage / 2) : 0 };
    }

    /// <summary>Damage that nothing turns away.</summary>
    /// <param name="parts">The number is a multiple of them.</param>
    public static Blow Land(Fighter at, double damage, int parts = 1)
    {
        // All parts weigh the same, and at least 1: 1003 in 4 parts is 250.75 each, rounded to
        // 251, so 1004 lands.
        var whole = Math.Max((long)Math.Round(damage / parts), 1) * parts;
        at.Suffer(whole);
        return new Blow(at, whole) { Kills = !at.IsAlive };
    }

    /// <summary>How much a plain blow weighs on average.</summary>
    public static double Usual(Fighter by, IEnumerable<Fighter> foes) =>
        foes.Average(foe => Weight(by, foe, by.Plain, 1) * (1 + (CriticalFactor - 1) * Math.Min(by.Prowess.Critical / (Thousand + foe.Prowess.CriticalResistance), 1)));

    /// <summary>Before luck has its say.</summary>
    public static double Weight(Fighter by, Fighter at, Skill skill, double force)
    {
        var defence = by.StrikesWithTheMind ? at.Prowess.MagicDefence : at.Prowess.PhysicalDefence;
        var raised = 1 + by.Prowess.Damage + by.ZealAgainst(at) + (skill.IsRage ? by.Prowess.RageDamage : 0);
        var left = 1 - at.Prowess.Immunity - (skill.IsRage ? at.Prowess.RageImmunity : 0);
        // With attack and defence at 1000, force and pace at 1 and no bonuses, 2.4 * 1000 * 0.5
        // makes 1200; a guard of 0.36 leaves 768.
        return Strength * by.Side.Pace * by.Attack * force * by.Attack / (by.Attack + defence) * raised * Math.Max(left, LeastLeft) * (1 - at.StrengthOf(Condition.Guarded));
    }
}
