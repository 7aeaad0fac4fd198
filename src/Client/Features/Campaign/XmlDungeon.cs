namespace Sixfold;

/// <summary>A chapter of the campaign.</summary>
[ForScripts]
public sealed class XmlDungeon : IXmlRecord
{
    public int id;
    public string name;
    public string map_image;
    public string mission_cover_image;

    /// <summary>Why it is still locked.</summary>
    public string mission_show_name;
    public int dungeon_type;
    public int next_dungeon;
    public int open_cpoint;

    /// <summary>Stars for each box, with commas.</summary>
    public string star_level;
    public int all_stars;
    public string gold_box;
    public string silver_box;
    public string copper_box;
    public int cpoint_sum;
    public int dialogid;
    public string bgm_music;

    /// <summary>Its places, rows of <see cref="XmlStronghold"/>.</summary>
    public int[] cpoint = new int[10];
    public int level_limit1;
}
