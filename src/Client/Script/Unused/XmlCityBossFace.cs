/*
 * Holds one record: an image name beside whole-number gold_base and naili_cost.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlCityBossFace : IXmlRecord
{
    public int id;
    public string image;
    public int gold_base;
    public int naili_cost;
}
