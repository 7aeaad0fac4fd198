/*
 * Ranks an orb by a tuple compared from left to right: free before worn, then lower quality and
 * level first, a missing template counting as quality 0.
 */
namespace Sixfold;

/// <summary>What can best be spared first.</summary>
public sealed class GenuineStrengValueComparer : RankComparer<GenuineValue, (bool, int, int, int, int)>
{
    public static GenuineStrengValueComparer Instance { get; } = new();

    public override (bool, int, int, int, int) Rank(GenuineValue orb)
    {
        var template = XmlModel.Get<XmlZhenqi>(orb.item_id);
        return (orb.hpos > 0, -orb.hero_id, template?.quality ?? 0, orb.level, -(template?.minor_type ?? 0));
    }
}
