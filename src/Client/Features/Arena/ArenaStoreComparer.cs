namespace Sixfold;

/// <summary>What is used up stands last, and otherwise the latest row first.</summary>
sealed class ArenaStoreComparer : IComparer<ArenaExchangeListValue>
{
    public static readonly ArenaStoreComparer Instance = new();

    public int Compare(ArenaExchangeListValue? left, ArenaExchangeListValue? right) =>
        (right!.extime > 0, right.exid).CompareTo((left!.extime > 0, left.exid));
}
