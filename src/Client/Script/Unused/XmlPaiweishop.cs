/*
 * Holds one record that pairs a cost with a reward, both as text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlPaiweishop : IXmlRecord
{
    public int id;
    public string cost;
    public string reward;
}
