/*
 * Tells by id where to search for a drop; search_dungeon is text, the types are numbers.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlDropSearch : IXmlRecord
{
    public int id;
    public string name;
    public int major_type;
    public int race;
    public int minor_type;
    public string search_dungeon;
    public int if_god;
}
