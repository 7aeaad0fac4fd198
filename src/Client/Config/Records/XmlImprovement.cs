/*
 * Pairs spend_exp with get_attribute, both as text, by id.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlImprovement : IXmlRecord
{
    public int id;
    public string name;
    public string spend_exp;
    public string get_attribute;
}
