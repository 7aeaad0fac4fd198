/*
 * Holds one row on evolving an item; everything but id stays raw cell text, costs included.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlItemEvolve : IXmlRecord
{
    public int id;
    public string evolve_spend;
    public string evolve_exp;
    public string add_attribute;
    public string change_id;
    public string deal_dec;
    public string money_evolve;
    public string money;
}
