/*
 * Describes a skill under awake_id, its attribute type and value as text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlAwakeSkill : IXmlRecord
{
    public int awake_id;
    public string name;
    public string info;
    public string attribute_type;
    public string attribute_value;
}
