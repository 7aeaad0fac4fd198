namespace Sixfold;

/// <summary>A place of the mirror's map. Ids run from 1 on without gaps.</summary>
[ForScripts]
public sealed class XmlAttributegameRoute : IXmlRecord
{
    public const int Battle = 1;
    public const int Box = 2;
    public const int Altar = 3;

    /// <summary>As many an altar gives.</summary>
    public const int MostBlessings = 3;

    public int id;

    /// <summary>Of a fight the key of <see cref="XmlAttributeGameLevel"/>, of a box that of <see cref="XmlAttributeGameTreasure"/>.</summary>
    public string level_style_01;

    /// <summary>One or two places that it opens, joined by |.</summary>
    public string level_next_levelid;

    /// <summary>From the middle of the map's upper edge.</summary>
    public string position;

    /// <summary>1 a fight, 2 a box, 3 an altar.</summary>
    public int level_style;

    [NotForScripts]
    public IEnumerable<int> Next => (level_next_levelid ?? "").Split('|', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);
}
