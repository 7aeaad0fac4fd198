/*
 * Holds bag sizes by id; expand1 to expand20 fill expand[0] to expand[19].
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlBagAdd : IXmlRecord
{
    public int id;
    public string name;
    public int initial;
    public int max;
    public int each;
    public string?[] expand = new string[20];
}
