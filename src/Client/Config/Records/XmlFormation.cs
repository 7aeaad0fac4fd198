/*
 * Describes a formation by id, with its looks, its effect and its limits.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlFormation : IXmlRecord
{
    public int id;
    public string name;
    public string head_icon;
    public string swing_type;
    public string body_img;
    /// <summary>
    /// Together with fragment_nums it ties the formation to its fragments;
    /// XmlFormationFragment.formation_id is text.
    /// </summary>
    public int fragment_id;
    public int fragment_nums;
    public string desc;
    public string re_desc;
    public int original_effect;
    public int quality;
    public int max_level;
    public int levelup_exp;
    public string formation_type;
    public string formation_att;
    public int open_limit;
    public int lv_limit;
    public int next_formation;
}
