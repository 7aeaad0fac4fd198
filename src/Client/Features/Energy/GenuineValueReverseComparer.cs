namespace Sixfold;

/// <summary>What is free first, then the best.</summary>
public sealed class GenuineValueReverseComparer : IComparer<GenuineValue>
{
    public static GenuineValueReverseComparer Instance { get; } = new();

    public int Compare(GenuineValue? left, GenuineValue? right) =>
        left is null || right is null ? (left is null).CompareTo(right is null) : Rank(left).CompareTo(Rank(right));

    static (bool, int, int, int, int) Rank(GenuineValue orb)
    {
        var template = XmlModel.Get<XmlZhenqi>(orb.item_id);
        return (orb.hpos > 0, -orb.hero_id, -(template?.quality ?? 0), -orb.level, template?.minor_type ?? 0);
    }
}
