/*
 * Holds one record with four separate numeric keys, id, ac_id, ac_typeid and ac_uniqueness_id,
 * which must not be mixed up; ac_reward is text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlGameCircleSetting : IXmlRecord
{
    public int id;
    public string name;
    public int ac_lastday;
    public int ac_day;
    public int gift;
    public string ac_desc;
    public int ac_order;
    public string ac_name;
    public string ac_title;
    public string ac_content;
    public int ac_typeid;
    public string ac_reward;
    public int ac_countdown;
    public int ac_countdown_init;
    public int ac_id;
    public int ac_uniqueness_id;
}
