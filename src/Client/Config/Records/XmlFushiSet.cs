/*
 * Describes a set by id; next_set is a number, suit a text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlFushiSet : IXmlRecord
{
    public int id;
    public string name;
    public int next_set;
    public string suit;
    public string suit_desc;
}
