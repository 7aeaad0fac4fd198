/*
 * Holds a combination by id, its order as text, its type as number.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlFormationCombine : IXmlRecord
{
    public int id;
    public string order;
    public string dec;
    public int type;
}
