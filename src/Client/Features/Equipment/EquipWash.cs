using System.Globalization;

namespace Sixfold;

/// <summary>How far washing has brought a piece.</summary>
public static class EquipWash
{
    /// <summary>The consumable that it takes.</summary>
    public const int Stone = 12061;

    // What the two better kinds cost besides.
    public const long Silver = 5000;
    public const long Gold = 5;

    public static int Sum(AttributeAddValue? add) =>
        add is null ? 0 : add.hp_area + add.attack_area + add.phy_def + add.mag_def + add.attack_add + add.def_reduce;

    /// <summary>The most that washing can give, of all attributes together.</summary>
    public static int Most(XmlItemArm row, int level) =>
        Ceiling(row.forge_hp_limit, level) + Ceiling(row.forge_atk_limit, level) + Ceiling(row.forge_magic_defend_limit, level)
        + Ceiling(row.forge_physical_defend_limit, level) + Ceiling(row.forge_atklast_limit, level) + Ceiling(row.forge_deflast_limit, level);

    /// <summary>Whether it can still gain anything.</summary>
    public static bool HasRoom(XmlItemArm row, EquipValue piece)
    {
        var has = piece.property_add ?? new AttributeAddValue();
        return has.hp_area < Ceiling(row.forge_hp_limit, piece.level) || has.attack_area < Ceiling(row.forge_atk_limit, piece.level)
            || has.phy_def < Ceiling(row.forge_physical_defend_limit, piece.level) || has.mag_def < Ceiling(row.forge_magic_defend_limit, piece.level)
            || has.attack_add < Ceiling(row.forge_atklast_limit, piece.level) || has.def_reduce < Ceiling(row.forge_deflast_limit, piece.level);
    }

    /// <param name="limit">"10,50,5": at first 50, and 5 more for every 10 levels.</param>
    public static int Ceiling(string? limit, int level)
    {
        if (limit?.Split(',') is not [var step, var first, var more, ..])
            return 0;
        var every = int.Parse(step, CultureInfo.InvariantCulture);
        return int.Parse(first, CultureInfo.InvariantCulture) + (every == 0 ? 0 : level / every * int.Parse(more, CultureInfo.InvariantCulture));
    }
}
