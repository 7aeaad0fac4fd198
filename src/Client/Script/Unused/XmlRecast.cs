/*
 * Holds one record: recast_standard and output are text, the other fields whole numbers.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlRecast : IXmlRecord
{
    public int id;
    public string recast_standard;
    public string output;
    public int returnself;
    public int costgold;
    public int loaddata;
}
