using System.Globalization;

namespace Sixfold;

/// <summary>What a costume gives and costs, on both sides of the connection.</summary>
public static class DressRules
{
    /// <summary>Strengthens costumes.</summary>
    public const int Brocade = 12201;

    /// <summary>What the next level costs; none at the highest one.</summary>
    public static string? NextLevel(ITables tables, EquipDressValue dress) =>
        tables.Find<XmlDress>(dress.item_id) is { } row && tables.Find<XmlDressLevel>(row.levelup_id) is { } costs
        && dress.level < costs.LV.Length && costs.LV[dress.level] is { } cost && cost.Contains('|') ? cost : null;

    /// <summary>The six values of whoever wears it, as tables write them.</summary>
    public static (int Attribute, float Value)[] Values(XmlDress row, int level) =>
    [
        (AttributeId.Hp, At(row.base_hp, row.grow_hp, level)),
        (AttributeId.Attack, At(row.base_attack, row.grow_attack, level)),
        (AttributeId.PhysicalDefence, At(row.base_physical_defend, row.grow_physical_defend, level)),
        (AttributeId.MagicDefence, At(row.base_magic_defend, row.grow_magic_defend, level)),
        (AttributeId.FinalDamage, At(row.base_final_damage, row.grow_final_damage, level)),
        (AttributeId.FinalImmunity, At(row.base_final_immune, row.grow_final_immune, level)),
    ];

    /// <summary>The player's own hero in this costume: a row of <see cref="XmlHero"/>.</summary>
    public static int FigureOf(XmlDress row) => TableText.Rows(row.hero_idchangem) is [[_, _, var figure, ..], ..] ? (int)figure : 0;

    static float At(int start, string growth, int level) => start + (float.TryParse(growth, CultureInfo.InvariantCulture, out var number) ? number : 0) * level;
}
