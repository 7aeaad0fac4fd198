/*
 * Holds a table row whose evolve_exp is text, not a number.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlItemEvolveRandom : IXmlRecord
{
    public int id;
    public string info;
    public int info_color;
    public string evolve_exp;
}
