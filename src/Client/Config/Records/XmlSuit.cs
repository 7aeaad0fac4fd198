/*
 * Holds one suit's row; suit_items and the three attribute columns stay raw text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlSuit : IXmlRecord
{
    public int id;
    public string name;
    public string suit_items;
    public string ast_attr1;
    public string ast_attr2;
    public string ast_attr3;
}
