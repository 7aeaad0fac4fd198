/*
 * Ranks an item by list_sort, then id, then negated quality; one without a table row gets
 * int.MaxValue as its first key and its item_id as the second.
 */
namespace Sixfold;

/// <summary>Consumables in the order of their table.</summary>
public sealed class DirectValueComparer : RankComparer<DirectValue, (int, int, int)>
{
    public static DirectValueComparer Instance { get; } = new();

    public override (int, int, int) Rank(DirectValue item) =>
        XmlModel.Get<XmlItemDirect>(item.item_id) is { } row ? (row.list_sort, row.id, -row.quality) : (int.MaxValue, item.item_id, 0);
}
