/*
 * Holds one table record: an id, its push settings and push_desc text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlNotification : IXmlRecord
{
    public int id;
    public int push_rule;
    public int push_until_time;
    public int push_everyday;
    public string push_time;
    public string push_desc;
}
