/*
 * Describes a formation fragment by id.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlFormationFragment : IXmlRecord
{
    public int id;
    public string name;
    public int major_type;
    public int quality;
    public int formation_exp;
    public string formation_id;
    /// <summary>
    /// The spelling is the table's attribute name and must match it.
    /// </summary>
    public string fargment_dec;
    public string fargment_pic;
}
