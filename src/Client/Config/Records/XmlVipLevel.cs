/*
 * Holds one row on a VIP level: the charge it needs as a number, and two sets of descriptions and
 * rewards as text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlVipLevel : IXmlRecord
{
    public int id;
    public int need_charge;
    public string charge_desc;
    public string reward_name_desc;
    public string rewards_desc;
    public string charge_desc_vip;
    public string reward_name_vipdesc;
    public string rewards_vipdesc;
    public string first_show;
}
