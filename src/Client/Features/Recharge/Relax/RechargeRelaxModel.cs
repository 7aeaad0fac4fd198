namespace Sixfold;

/// <summary>Some days on which recharging brings a gift and a cheap offer, and a chest for all of them together.</summary>
[ForScripts]
public sealed class RechargeRelaxModel : RemoteModel
{
    public RechargeRelaxModel() : base(25, ActionResult.Type.ALERT)
    {
        Answer<RechargeRelaxValue>(9, days =>
        {
            days.listvo.ForEach(day => day.IsOver = day.day < days.curDay);
            NotifyAnObserver(RechargeRelaxEventType.OPEN_RECHARGE_RELAX_SUCC, days);
        });
        Answer<ASObject>(10, (_, request) => NotifyAnObserver(RechargeRelaxEventType.RECEIVE_SUCCESS, request), ActionResult.Type.LABEL);
        Answer<ASObject>(22, (_, request) => NotifyAnObserver(RechargeRelaxEventType.BUY_SPECIAL_REWARD, request));
    }

    public void DoOpenRechargeRelax(ASObject args) => Ask(9, args);

    public void DoGetPayGoldGiveReward(ASObject args) => Send(10, args);

    public void DoBuySpecialReward(ASObject args) => Send(22, args);
}
