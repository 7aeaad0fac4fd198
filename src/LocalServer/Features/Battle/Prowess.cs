namespace Sixfold.LocalServer.Features;

/// <summary>How strong a hero goes into a fight. Rates are thousandths, bonuses parts of the whole.</summary>
sealed record Prowess(double Attack, long Hp, double PhysicalDefence, double MagicDefence)
{
    /// <summary>HP and defences of somebody whose attack is 1, and what all of it counts as battle power.</summary>
    const double UsualHp = 6.3;
    const double UsualPhysicalDefence = 0.45;
    const double UsualMagicDefence = 0.4;
    const double PowerOfAttack = 4.1;
    const double Thousand = 1000;

    public double Hit { get; init; } = 950;
    public double Dodge { get; init; } = 50;
    public double Critical { get; init; } = 50;
    public double CriticalResistance { get; init; } = 50;
    public double Block { get; init; } = 50;
    public double BlockBreaking { get; init; } = 50;

    /// <summary>Raises damage; that of rage skills once more.</summary>
    public double Damage { get; init; }
    public double RageDamage { get; init; }

    /// <summary>Lowers damage suffered; that of rage skills once more.</summary>
    public double Immunity { get; init; }
    public double RageImmunity { get; init; }

    /// <summary>Raises what he heals, and what he is healed.</summary>
    public double Healing { get; init; }
    public double Healed { get; init; }

    /// <summary>Somebody as strong as that much battle power says.</summary>
    public static Prowess Of(double power, XmlHero? row)
    {
        var attack = power / PowerOfAttack;
        return new Prowess(attack, Math.Max((long)(attack * UsualHp), 1), attack * UsualPhysicalDefence, attack * UsualMagicDefence).WithRates(row);
    }

    /// <summary>What somebody's own hero has become.</summary>
    public static Prowess Of(HeroAttributes attributes, HeroValue hero, XmlHero? row)
    {
        var sum = attributes.Sum(hero);
        var all = attributes.All(hero);
        double Part(int attribute) => all.GetValueOrDefault(attribute);
        var prowess = new Prowess(sum.damage, Math.Max((long)sum.hp, 1), sum.phyDefend, sum.magDefend).WithRates(row);
        return prowess with
        {
            Hit = prowess.Hit + Thousand * Part(AttributeId.Hit),
            Dodge = prowess.Dodge + Thousand * Part(AttributeId.Dodge),
            Critical = prowess.Critical + Thousand * Part(AttributeId.Critical),
            CriticalResistance = prowess.CriticalResistance + Thousand * Part(AttributeId.CriticalResistance),
            Block = prowess.Block + Thousand * Part(AttributeId.Block),
            BlockBreaking = prowess.BlockBreaking + Thousand * Part(AttributeId.BlockBreaking),
            Damage = Part(AttributeId.Damage) + Part(AttributeId.FinalDamage),
            RageDamage = Part(AttributeId.RageDamage),
            Immunity = Part(AttributeId.Immunity) + Part(AttributeId.FinalImmunity),
            RageImmunity = Part(AttributeId.RageImmunity),
            Healing = Part(AttributeId.Healing),
            Healed = Part(AttributeId.Healed),
        };
    }

    /// <summary>More by these parts of each.</summary>
    public Prowess Raised(double health = 0, double attack = 0, double defence = 0) => this with
    {
        Attack = Attack * (1 + attack),
        Hp = Math.Max((long)(Hp * (1 + health)), 1),
        PhysicalDefence = PhysicalDefence * (1 + defence),
        MagicDefence = MagicDefence * (1 + defence),
    };

    public Prowess WithRates(XmlHero? row) => row is null ? this : this with
    {
        Hit = row.base_hit_rate,
        Dodge = row.base_dodge_rate,
        Critical = row.base_crit_rate,
        CriticalResistance = row.base_resistcrit_rate,
        Block = row.base_block_rate,
        BlockBreaking = row.base_resistblock_rate,
    };
}
