/*
 * Pairs an id with the level number that goes with it.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlZhenqiHold : IXmlRecord
{
    public int id;
    public int need_lv;
}
