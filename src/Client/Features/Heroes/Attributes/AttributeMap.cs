namespace Sixfold;

/// <summary>Maps from <see cref="AttributeId"/> to amount. Screens show them in the order in which their attributes came.</summary>
static class AttributeMap
{
    /// <summary>What the displayed values come from. Whatever else a source names is left out.</summary>
    static readonly int[] shown =
    [
        AttributeId.Hp, AttributeId.Attack, AttributeId.Defence, AttributeId.PhysicalDefence, AttributeId.MagicDefence,
        AttributeId.HpRate, AttributeId.AttackRate, AttributeId.DefenceRate, AttributeId.PhysicalDefenceRate, AttributeId.MagicDefenceRate, AttributeId.GuardRate,
    ];

    /// <summary>And what counts in fights only.</summary>
    static readonly int[] all =
    [
        .. shown,
        AttributeId.Healing, AttributeId.Healed, AttributeId.Damage, AttributeId.Immunity, AttributeId.FinalDamage, AttributeId.FinalImmunity,
        AttributeId.Critical, AttributeId.CriticalResistance, AttributeId.Hit, AttributeId.Dodge, AttributeId.Block, AttributeId.BlockBreaking,
        AttributeId.RageImmunity, AttributeId.RageDamage,
    ];

    public static Dictionary<int, float> NewShown() => Zeros(shown);

    public static Dictionary<int, float> NewFull() => Zeros(all);

    public static Dictionary<int, float> Zeros(params ReadOnlySpan<int> attributes)
    {
        var map = new Dictionary<int, float>(attributes.Length);
        foreach (var attribute in attributes)
            map[attribute] = 0;
        return map;
    }

    /// <summary>Only to an attribute that the map has.</summary>
    public static void AddKnown(this Dictionary<int, float> map, int attribute, float amount)
    {
        if (map.TryGetValue(attribute, out var old))
            map[attribute] = old + amount;
    }

    public static void AddKnown(this Dictionary<int, float> map, Dictionary<int, float> amounts)
    {
        foreach (var (attribute, amount) in amounts)
            map.AddKnown(attribute, amount);
    }

    /// <summary>Also an attribute that the map lacks.</summary>
    public static void Raise(this Dictionary<int, float> map, int attribute, float amount) => map[attribute] = map.GetValueOrDefault(attribute) + amount;

    /// <summary>The displayed values. Single precision rounds each step, so their order is part of the number.</summary>
    public static AttributeValue Combine(Dictionary<int, float> map)
    {
        float Sum(int attribute) => map.GetValueOrDefault(attribute);
        float Defence(int own, int rate, int extra) =>
            (Sum(AttributeId.Defence) + Sum(own)) * (Sum(rate) + Sum(AttributeId.DefenceRate) + Sum(AttributeId.GuardRate) + 1) + Sum(extra);
        return new AttributeValue
        {
            hp = Sum(AttributeId.Hp) * (Sum(AttributeId.HpRate) + 1) + Sum(AttributeId.ExtraHp),
            damage = Sum(AttributeId.Attack) * (Sum(AttributeId.AttackRate) + 1) + Sum(AttributeId.ExtraAttack),
            phyDefend = Defence(AttributeId.PhysicalDefence, AttributeId.PhysicalDefenceRate, AttributeId.ExtraPhysicalDefence),
            magDefend = Defence(AttributeId.MagicDefence, AttributeId.MagicDefenceRate, AttributeId.ExtraMagicDefence),
        };
    }
}
