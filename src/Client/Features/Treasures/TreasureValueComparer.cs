namespace Sixfold;

/// <summary>What is worn first, then the best.</summary>
public sealed class TreasureValueComparer : IComparer<TreasureValue>
{
    public static TreasureValueComparer Instance { get; } = new();

    public int Compare(TreasureValue? left, TreasureValue? right) =>
        left is null || right is null ? (left is null).CompareTo(right is null) : Rank(left).CompareTo(Rank(right));

    static (bool, int, int, int, int) Rank(TreasureValue item)
    {
        var template = XmlModel.Get<XmlItemTreasure>(item.item_id);
        return (item.hpos < 1, -(template?.quality ?? 0), -item.level, -(template?.qualifications ?? 0), item.item_id);
    }
}
