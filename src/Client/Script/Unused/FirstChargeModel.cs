namespace Sixfold;

/// <summary>What the first payment brings, for scripts that show it elsewhere.</summary>
[ForScripts]
public sealed class FirstChargeModel : RemoteModel
{
    /// <summary>With the rewards.</summary>
    public const string OPEN_FIRST_PAY = "Open_first_pay";

    public FirstChargeModel() : base(24, ActionResult.Type.ALERT) =>
        Answer<ASObject>(11, reply => NotifyAnObserver(OPEN_FIRST_PAY, RewardCells.ByKind(ObjectHelper.Get<List<ResourceValue>>(reply["reward"]) ?? [])));

    public void DoOpenFirstPay() => Ask(11);
}
