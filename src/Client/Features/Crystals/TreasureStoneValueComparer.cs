/*
 * Ranks crystals by the negated quality of their table row, so one without a row gets 0 and comes
 * last.
 */
namespace Sixfold;

/// <summary>Most stars first.</summary>
public sealed class TreasureStoneValueComparer : RankComparer<TreasureStoneValue, int>
{
    public static TreasureStoneValueComparer Instance { get; } = new();

    public override int Rank(TreasureStoneValue crystal) => -(XmlModel.Get<XmlItemTreasureGem>(crystal.item_id)?.quality ?? 0);
}
