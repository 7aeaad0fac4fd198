/*
 * Ranks equipment by a tuple whose parts are compared from left to right, the smaller first.
 */
namespace Sixfold;

/// <summary>What is worn first, then the best.</summary>
public sealed class EquipValueComparer : RankComparer<EquipValue, (bool, int, int, int, int)>
{
    public static EquipValueComparer Instance { get; } = new();

    public override (bool, int, int, int, int) Rank(EquipValue item)
    {
        var template = XmlModel.Get<XmlItemArm>(item.item_id);
        // False sorts before true, so worn pieces lead; negated numbers put the higher first.
        return (item.hpos < 1, -(template?.quality ?? 0), -item.level, -(template?.qualifications ?? 0), item.item_id);
    }
}
