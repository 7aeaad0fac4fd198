/*
 * Holds the star and coin costs of each fate_level, which is the key.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlFate : IXmlRecord
{
    public int fate_level;
    public string name;
    public string fate_icon;
    public int star_cost;
    public int coins_cost;
    public string fate_supply_c;
}
