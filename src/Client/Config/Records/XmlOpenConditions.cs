/*
 * Holds one row of a table of opening conditions, with the texts and guide numbers that go with
 * it.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlOpenConditions : IXmlRecord
{
    /// <summary>
    /// Text, so a key need not be a number.
    /// </summary>
    public string id;
    public string name;
    public int open_point;
    public string point_out;
    public string point_out_desc;
    public int guide_step;
    public int guide_type;
    public string output;
    public int yPos;
    public int show_icon;
}
