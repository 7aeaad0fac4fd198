namespace Sixfold;

[ForScripts]
public static class RechargeRelaxEventType
{
    /// <summary>With a <see cref="RechargeRelaxValue"/>.</summary>
    public const string OPEN_RECHARGE_RELAX_SUCC = "Open_recharge_relax_succ";

    /// <summary>With the request.</summary>
    public const string RECEIVE_SUCCESS = "Receive_success";

    /// <summary>With the day whose chest is looked into.</summary>
    public const string PREVIEW_BOX = "Preview_box";

    /// <summary>With the request.</summary>
    public const string BUY_SPECIAL_REWARD = "Buy_Special_Reward";
}
