namespace Sixfold;

[ForScripts]
public static class MonthCardEventType
{
    /// <summary>With a <see cref="MonthCardValue"/>.</summary>
    public const string OPEN_MONTH_PAY = "Open_month_pay";

    public const string GET_MONTH_PAY_REWARD = "Get_month_pay_reward";
    public const string GET_MONTH_PAY_REWARD_SUCC = "Get_month_pay_reward_succ";

    /// <summary>A card was refused, but not for lack of gold.</summary>
    public const string TO_RECHARGE = "To_recharge";
}
