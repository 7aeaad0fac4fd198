/*
 * Describes an awakening skill by id, with the attribute it adds as text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlHeroAwakenSkill : IXmlRecord
{
    public int id;
    public string name;
    public string awaken_skill_info;
    public string awaken_skill_icon;
    public int quality;
    public string add_attribute;
}
