/*
 * Holds one record in which all but the id is text, so damage_type and damage_time need parsing
 * before use as numbers.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlAwakeCell : IXmlRecord
{
    public int awake_cell_id;
    public string action_id;
    public string use_effect_id;
    public string trajectory_effect_id;
    public string hit_effect_id;
    public string injur_id;
    public string damage_type;
    public string damage_time;
    public string scene_change;
    public string buf_effect;
}
