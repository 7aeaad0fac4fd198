/*
 * Holds what one VIP level has, mostly as pairs of columns: how often something may be done, and
 * what it costs. The costs stay raw text, so whoever reads them has to parse them and allow for
 * "".
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlVip : IXmlRecord
{
    /// <summary>
    /// The key of the row, in the place where other records have id.
    /// </summary>
    public int vip_level;
    public string strengthen_crit;
    /// <summary>
    /// From here to tower_cost both halves of a pair are text; from conquer_fight_limit on, the
    /// limits are numbers and only the costs are text.
    /// </summary>
    public string edungeon_add;
    public string edungeon_cost;
    public string panax_add;
    public string panax_cost;
    public string treasure_add;
    public string treasure_cost;
    public string coins_add;
    public string coins_cost;
    public string tower_add;
    public string tower_cost;
    /// <summary>
    /// The lookup of attributes is case-sensitive, so the capitals matter.
    /// </summary>
    public string VIP_gift_title;
    public string VIP_gift;
    public int conquer_fight_limit;
    public string conquer_fight_cost;
    public int conquer_reload_limit;
    public string conquer_reload_cost;
    public int ghost_reload_limit;
    public string ghost_reload_cost;
    public int friend;
    public int xunbao_limit;
    public string xunbao_cost;
    public int jifen_times;
    public int paiwei_times;
    public int fast_time;
    public string fast_cost;
    public int bpfb_time;
    public string bpfb_cost;
    public int bpgw_time;
    public string bpgw_cost;
    public int tansuo_time;
    public string tansuo_cost;
    public int dragon_time;
    public string dragon_cost;
    public int buy_coin_time;
    public string buy_coin_price;
    public int all_time;
    public string all_cost;
    public int factory_time;
    public int overwork_time;
    public string overwork_price;
    public int factory_fighttime;
    public string factory_fighttimecost;
    public string vip_weekbuy;
}
