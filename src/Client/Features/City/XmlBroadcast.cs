/*
 * Holds one table record: an id with its content text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlBroadcast : IXmlRecord
{
    public int id;
    public string content;
}
