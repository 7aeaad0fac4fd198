/*
 * Ties an awake_lv to a need_lv in rows keyed by id.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlAwakeLimit : IXmlRecord
{
    public int id;
    public int awake_lv;
    public int need_lv;
}
