/*
 * Ranks each treasure by a tuple of its own values and its template's.
 */
namespace Sixfold;

/// <summary>What is worn first, then the best.</summary>
public sealed class TreasureValueComparer : RankComparer<TreasureValue, (bool, int, int, int, int)>
{
    public static TreasureValueComparer Instance { get; } = new();

    public override (bool, int, int, int, int) Rank(TreasureValue item)
    {
        var template = XmlModel.Get<XmlItemTreasure>(item.item_id);
        // False sorts before true, so hpos 1 leads hpos 0; negated, quality 5 precedes 3. A
        // missing template counts as 0.
        return (item.hpos < 1, -(template?.quality ?? 0), -item.level, -(template?.qualifications ?? 0), item.item_id);
    }
}
