/*
 * Describes a skill by its numeric id, while the effect ids it refers to are kept as text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlBaseSkill : IXmlRecord
{
    public int id;
    public string name;
    public string info;
    public string skill_effect_id;
    public string skill_cell_group;
    public string action_effect_id;
    public string head_effect_id;
    public string pre_grow;
    public string skill_voice;
}
