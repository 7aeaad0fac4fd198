namespace Sixfold;

/// <summary>What is worn first, then the best.</summary>
public sealed class GenuineValueComparer : IComparer<GenuineValue>
{
    public static GenuineValueComparer Instance { get; } = new();

    public int Compare(GenuineValue? left, GenuineValue? right)
    {
        var worn = ((right?.hpos ?? 0) > 0).CompareTo((left?.hpos ?? 0) > 0);
        return worn != 0 ? worn : GenuineValueReverseComparer.Instance.Compare(left, right);
    }
}
