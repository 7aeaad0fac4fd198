/*
 * Holds one row of a table of treasure fragments, each with the number of a treasure.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlItemTreasureFragment : IXmlRecord
{
    public int id;
    public string name;
    public string info;
    public string body_img;
    public string head_icon;
    /// <summary>
    /// Text here, but a number in XmlItemTreasure.
    /// </summary>
    public string major_type;
    public int quality;
    public int max_stack;
    public int treasure_id;
}
