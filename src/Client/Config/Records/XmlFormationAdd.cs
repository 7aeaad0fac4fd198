/*
 * Pairs a numeric effect_type with an effect_add in text, by id.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlFormationAdd : IXmlRecord
{
    public int id;
    public string info;
    public int effect_type;
    public string effect_add;
}
