namespace Sixfold;

/// <summary>Complete stacks first, then the best, then the largest.</summary>
public sealed class EquipFragmentValueComparer : IComparer<EquipFragmentValue>
{
    public static EquipFragmentValueComparer Instance { get; } = new();

    public int Compare(EquipFragmentValue? left, EquipFragmentValue? right) =>
        left is null || right is null ? (left is null).CompareTo(right is null) : Rank(left.item_id, left.num).CompareTo(Rank(right.item_id, right.num));

    internal static (bool, int, long, int) Rank(int id, long count)
    {
        var row = XmlModel.Get<XmlItemFragment>(id);
        return (count < row?.need_part, -(row?.quality ?? 0), -count, id);
    }
}
