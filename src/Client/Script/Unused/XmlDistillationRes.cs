/*
 * Holds one record whose level, res_num and cost are text, not numbers.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlDistillationRes : IXmlRecord
{
    public int id;
    public int type;
    public string level;
    public string res_num;
    public string cost;
}
