namespace Sixfold;

/// <summary>Consumables in the order of their table.</summary>
public sealed class DirectValueComparer : IComparer<DirectValue>
{
    public static DirectValueComparer Instance { get; } = new();

    public int Compare(DirectValue? left, DirectValue? right) => Rank(left).CompareTo(Rank(right));

    static (int, int, int) Rank(DirectValue? item) =>
        XmlModel.Get<XmlItemDirect>(item?.item_id ?? 0) is { } row ? (row.list_sort, row.id, -row.quality) : (int.MaxValue, item?.item_id ?? 0, 0);
}
