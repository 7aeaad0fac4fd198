/*
 * Describes an elite stage by id, with its cost, rewards, opponents and scenery.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlEliteDungeon : IXmlRecord
{
    public int id;
    public string name;
    public string head_icon;
    public string name_image;
    public string cover_image;
    public int open_mission_id;
    public int cost_energy;
    public int general_soul;
    public int coins;
    public string army_ids_simple;
    public string mission_rewards;
    /// <summary>
    /// Links to another row as before_eliteid does, so inserting a stage means adjusting its
    /// neighbours too.
    /// </summary>
    public int next_eliteid;
    public string fire_scene;
    public string fire_music;
    public int before_eliteid;
    public int recommend_elite;
}
