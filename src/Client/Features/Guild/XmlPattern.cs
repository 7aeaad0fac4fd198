namespace Sixfold;

/// <summary>A part that guilds put on their banners.</summary>
[ForScripts]
public sealed class XmlPattern : IXmlRecord
{
    public int id;
    public string name = "";
    public string pic = "";

    /// <summary>Its layer, 1 at the bottom to 4 at the top.</summary>
    public int part_id;

    /// <summary>The hall's level from which on it can be had.</summary>
    public int part_lv;

    /// <summary>Its place among those of its layer.</summary>
    public int part_num;
}
