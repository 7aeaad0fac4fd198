/*
 * Holds one cost for each id, as a type and an amount.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlMystery : IXmlRecord
{
    public int id;
    public int spend_type;
    public int spend_num;
}
