namespace Sixfold;

/// <summary>What can best be spared first.</summary>
public sealed class GenuineStrengValueComparer : IComparer<GenuineValue>
{
    public static GenuineStrengValueComparer Instance { get; } = new();

    public int Compare(GenuineValue? left, GenuineValue? right) =>
        left is null || right is null ? (left is null).CompareTo(right is null) : Rank(left).CompareTo(Rank(right));

    static (bool, int, int, int, int) Rank(GenuineValue orb)
    {
        var template = XmlModel.Get<XmlZhenqi>(orb.item_id);
        return (orb.hpos > 0, -orb.hero_id, template?.quality ?? 0, orb.level, -(template?.minor_type ?? 0));
    }
}
