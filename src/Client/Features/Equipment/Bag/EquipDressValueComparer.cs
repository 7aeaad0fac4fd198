/*
 * Ranks costumes by a tuple that is compared from left to right: false comes before true, so worn
 * ones (hpos 1 or more) lead, and negated numbers put the larger first. The id settles ties.
 */
namespace Sixfold;

/// <summary>What is worn first, then the best.</summary>
public sealed class EquipDressValueComparer : RankComparer<EquipDressValue, (bool, int, int, int, int)>
{
    public static EquipDressValueComparer Instance { get; } = new();

    public override (bool, int, int, int, int) Rank(EquipDressValue dress)
    {
        var row = XmlModel.Get<XmlDress>(dress.item_id);
        return (dress.hpos < 1, -(row?.quality ?? 0), -dress.level, -(row?.qualifications ?? 0), dress.item_id);
    }
}
