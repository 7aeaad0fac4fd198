/*
 * Holds a table row for one difficulty of an activity; rows with the same new_type form one kind,
 * and UIDungeonsItemRenderer takes name, cover, level and opening days from the first of them.
 */
namespace Sixfold;

/// <summary>One difficulty of an activity.</summary>
[ForScripts]
public sealed class XmlActivityDungeon : IXmlRecord
{
    public int id;
    public string name;
    public string head_icon;
    public string name_image;
    public string cover_image;
    public int dungeon_type;
    public int cost_energy;
    public int general_soul;
    public int coins;
    public string army_ids_simple;
    public int fight_times;
    public string fire_scene;
    public string fire_music;
    public int open_lv;
    public int difficulty_lv;
    public int new_type;
    public string open_day;
    public string gift_show;
    public int power_num;
}
