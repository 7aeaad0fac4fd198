/*
 * Holds one row of fees; upgrade_cost is text here, but a number in XmlItemTreasure.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlReinforceFee : IXmlRecord
{
    public int id;
    public string name;
    public string upgrade_cost;
}
