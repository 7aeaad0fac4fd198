namespace Sixfold;

/// <summary>Something that can happen in an area.</summary>
[ForScripts]
public sealed class XmlExploreCase : IXmlRecord
{
    public const int Story = 1;
    public const int Monster = 2;
    public const int Boss = 3;
    public const int Raid = 4;

    public int id;
    public string name;
    public int area_id;
    public int type_id;
    public string case_dec;

    /// <summary>Heroes beside each other.</summary>
    public string boss_id;
    public int mon_power;

    /// <summary>Its figure.</summary>
    public string boss_img;
}
