/*
 * Holds one row of its table; spend stays raw text, the rest are numbers.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlLittleFriend : IXmlRecord
{
    public int id;
    public int type;
    public int vip;
    public int buyOrnot;
    public string spend;
}
