namespace Sixfold;

/// <summary>What is worn first, then the best.</summary>
public sealed class EquipValueComparer : IComparer<EquipValue>
{
    public static EquipValueComparer Instance { get; } = new();

    public int Compare(EquipValue? left, EquipValue? right) =>
        left is null || right is null ? (left is null).CompareTo(right is null) : Rank(left).CompareTo(Rank(right));

    static (bool, int, int, int, int) Rank(EquipValue item)
    {
        var template = XmlModel.Get<XmlItemArm>(item.item_id);
        return (item.hpos < 1, -(template?.quality ?? 0), -item.level, -(template?.qualifications ?? 0), item.item_id);
    }
}
