namespace Sixfold;

/// <summary>The steps of forging one template, on both sides of the connection.</summary>
public sealed class ForgeLine
{
    readonly XmlItemEvolve row;
    readonly double[] needs;

    ForgeLine(XmlItemEvolve row)
    {
        this.row = row;
        needs = TableText.Rows(row.evolve_exp) is [var first, ..] ? first : [];
        var change = TableText.Rows(row.change_id);
        (LevelUpPoint, LevelUpEquipId) = change is [[var level, var id], ..] ? ((int)level, (int)id) : (needs.Length, 0);
    }

    /// <summary>None for what cannot be forged.</summary>
    public static ForgeLine? Of(int template, ITables tables) =>
        tables.Find<XmlItemArm>(template) is { evolve_id: > 0 } arm && tables.Find<XmlItemEvolve>(arm.evolve_id) is { } row ? new ForgeLine(row) : null;

    public int LevelUpPoint { get; }

    /// <summary>What the piece turns into there; 0 when the line ends.</summary>
    public int LevelUpEquipId { get; }

    public string Explanation => row.deal_dec ?? "";

    /// <summary>The value that ends a step; none after the last one. Where a piece turns into nothing else, the last value only closes the line.</summary>
    public int? Need(int level) => level >= 0 && level < (LevelUpEquipId > 0 ? needs.Length : needs.Length - 1) ? (int)needs[level] : null;

    public long Gold(int level) => TableText.Rows(row.money).FirstOrDefault(step => step[0] == level + 1) is [_, var gold, ..] ? (long)gold : 0;

    public List<ResourceValue> Materials(int level) => ResourceValue.ParseAll(Entry(row.evolve_spend, level).Replace(':', '|'));

    /// <summary>Those that gold does not pay for.</summary>
    public List<ResourceValue> MaterialsBesideGold(int level) => ResourceValue.ParseAll(Entry(row.money_evolve, level).Replace(':', '|'));

    /// <summary>Each "attribute,value" counts for every level of the piece.</summary>
    public string[] Bonuses(int level) => Entry(row.add_attribute, level).Split(':', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The same as a forged piece has them.</summary>
    public ForgeEquipEvolveAddValue Bonus(int level)
    {
        var bonus = new ForgeEquipEvolveAddValue();
        foreach (var entry in Bonuses(level))
            if (TableText.Rows(entry) is [[var attribute, var value], ..])
                Put(bonus, (int)attribute, (int)value);
        return bonus;
    }

    static void Put(ForgeEquipEvolveAddValue bonus, int attribute, int value)
    {
        switch (attribute)
        {
            case AttributeId.Hp: bonus.hp_area = value; break;
            case AttributeId.Attack: bonus.attack_area = value; break;
            case 3: bonus.phy_attack = value; break;
            case 4: bonus.mag_attack = value; break;
            case AttributeId.PhysicalDefence: bonus.phy_def = value; break;
            case AttributeId.MagicDefence: bonus.mag_def = value; break;
        }
    }

    /// <summary>Entry 1 of "0_a|1_b" is "b".</summary>
    static string Entry(string? text, int level) => (text ?? "").Split('|') is var entries && level >= 0 && level < entries.Length ? entries[level][(entries[level].IndexOf('_') + 1)..] : "";
}
