namespace Sixfold;

/// <summary>What is worn first, then the best.</summary>
public sealed class EquipDressValueComparer : IComparer<EquipDressValue>
{
    public static EquipDressValueComparer Instance { get; } = new();

    public int Compare(EquipDressValue? left, EquipDressValue? right) =>
        left is null || right is null ? (left is null).CompareTo(right is null) : Rank(left).CompareTo(Rank(right));

    static (bool, int, int, int, int) Rank(EquipDressValue dress)
    {
        var row = XmlModel.Get<XmlDress>(dress.item_id);
        return (dress.hpos < 1, -(row?.quality ?? 0), -dress.level, -(row?.qualifications ?? 0), dress.item_id);
    }
}
