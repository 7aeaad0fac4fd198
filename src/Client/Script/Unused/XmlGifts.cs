/*
 * Holds one record: a numeric id, a name and a numeric gift_type.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlGifts : IXmlRecord
{
    public int id;
    public string name;
    public int gift_type;
}
