namespace Sixfold;

/// <summary>Things that belong together, and what all of them give.</summary>
[ForScripts]
public sealed class XmlHandbookCell : IXmlRecord
{
    const int hero = 1;
    const int equip = 2;

    public int id;
    public int type;

    /// <summary>"3,31001,2": a hero 1, a piece of equipment 2 or a treasure 3, which one, and its level in the collection.</summary>
    public string couple_cell;
    public string attribute;

    /// <summary>As a <see cref="ResourceType"/>.</summary>
    internal static int KindOf(int kind) => kind switch
    {
        hero => ResourceType.HeroBid,
        equip => ResourceType.EquipBid,
        _ => ResourceType.TreasureBid,
    };
}
