/*
 * Holds a levelling curve; OrbGrowth reads upgrade_exp by level.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlZhenqiLevelup : IXmlRecord
{
    public int id;
    public string name;
    public string upgrade_exp;
    public string limit_lv;
}
