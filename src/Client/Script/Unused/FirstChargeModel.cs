namespace Sixfold;

/// <summary>What the first payment brings, for scripts that show it elsewhere.</summary>
[ForScripts]
public sealed class FirstChargeModel : RemoteModel
{
    public FirstChargeModel() : base(24, ActionResult.Type.ALERT) =>
        Answer<ASObject>(11, reply => NotifyAnObserver(FirstChargeEventType.OPEN_FIRST_PAY, RewardCells.ByKind(ObjectHelper.Get<List<ResourceValue>>(reply["reward"]) ?? [])));

    public void DoOpenFirstPay() => Ask(11);
}
