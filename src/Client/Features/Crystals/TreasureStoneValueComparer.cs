namespace Sixfold;

/// <summary>Most stars first.</summary>
public sealed class TreasureStoneValueComparer : IComparer<TreasureStoneValue>
{
    public static TreasureStoneValueComparer Instance { get; } = new();

    public int Compare(TreasureStoneValue? left, TreasureStoneValue? right) => StarsOf(right).CompareTo(StarsOf(left));

    static int StarsOf(TreasureStoneValue? crystal) => XmlModel.Get<XmlItemTreasureGem>(crystal?.item_id ?? 0)?.quality ?? 0;
}
