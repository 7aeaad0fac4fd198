/*
 * Holds one row of a table of item fragments. An absent or empty number cell is skipped on loading
 * and stays 0.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlItemFragment : IXmlRecord
{
    public int id;
    public string name;
    public string info;
    public string head_icon;
    public string body_img;
    public int major_type;
    public int quality;
    public int sell_able;
    public int sell_type;
    public int sell_num;
    public int max_stack;
    public int need_part;
    public int compose;
}
