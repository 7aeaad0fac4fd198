/*
 * Negates quality and level so that higher ones come first among orbs equal in hpos > 0 and
 * hero_id; a missing template counts as quality 0.
 */
namespace Sixfold;

/// <summary>What is free first, then the best.</summary>
public sealed class GenuineValueReverseComparer : RankComparer<GenuineValue, (bool, int, int, int, int)>
{
    public static GenuineValueReverseComparer Instance { get; } = new();

    public override (bool, int, int, int, int) Rank(GenuineValue orb)
    {
        var template = XmlModel.Get<XmlZhenqi>(orb.item_id);
        return (orb.hpos > 0, -orb.hero_id, -(template?.quality ?? 0), -orb.level, template?.minor_type ?? 0);
    }
}
