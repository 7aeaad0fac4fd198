/*
 * Carries the large card's state within MonthCardValue; MonthCardController copies six of these
 * fields into a MonthCardValue for its row.
 */
namespace Sixfold;

/// <summary>As the fields of <see cref="MonthCardValue"/>.</summary>
[ForScripts]
public sealed class LuxuryMonthCardValue
{
    public int lux_buy_status;
    public int lux_left_day;
    public int lux_is_get;
    public List<ResourceValue> lux_reward = [];
    public int lux_max_day;
    public int lux_have_pay;
    public int lux_need_gold;
    public int lux_gold;
}
