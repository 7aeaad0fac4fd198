namespace Sixfold;

/// <summary>Some days on which recharging brings a gift and a cheap offer, and a chest for all of them together.</summary>
[ForScripts]
public sealed class RechargeRelaxModel : RemoteModel
{
    /// <summary>With a <see cref="RechargeRelaxValue"/>.</summary>
    public const string OPEN = "Open_recharge_relax_succ";

    /// <summary>With the request.</summary>
    public const string RECEIVED = "Receive_success";

    /// <summary>With the request.</summary>
    public const string BOUGHT = "Buy_Special_Reward";

    public RechargeRelaxModel() : base(25, ActionResult.Type.ALERT)
    {
        Answer<RechargeRelaxValue>(9, days =>
        {
            days.listvo.ForEach(day => day.IsOver = day.day < days.curDay);
            NotifyAnObserver(OPEN, days);
        });
        Answer<ASObject>(10, (_, request) => NotifyAnObserver(RECEIVED, request), ActionResult.Type.LABEL);
        Answer<ASObject>(22, (_, request) => NotifyAnObserver(BOUGHT, request));
    }

    public void DoOpenRechargeRelax(ASObject args) => Ask(9, args);

    public void DoGetPayGoldGiveReward(ASObject args) => Send(10, args);

    public void DoBuySpecialReward(ASObject args) => Send(22, args);
}
