/*
 * Holds one record: id and type are numbers, name and reward text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlGroupBattle : IXmlRecord
{
    public int id;
    public string name;
    public int type;
    public string reward;
}
