/*
 * Holds one XML row: a numeric id and two texts, levelup unparsed.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlTreasurelevelup : IXmlRecord
{
    public int id;
    public string name;
    public string levelup;
}
