/*
 * Holds a refining stone's table row as plain fields, without logic.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlArmRefineStone : IXmlRecord
{
    public int id;
    public string stone_name;
    public int exp;
    public string photo;
}
