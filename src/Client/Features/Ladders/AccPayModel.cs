namespace Sixfold;

/// <summary>Gold that was recharged during the event.</summary>
[ForScripts]
public sealed class AccPayModel : LadderModel
{
    public AccPayModel() : base(25, 4, 5, "gold", "AccPay")
    {
    }

    /// <param name="args">"activity_id".</param>
    public void DoGetAccPayListRequest(ASObject args) => List(args);

    /// <param name="args">"gold" of the step, and "activity_id".</param>
    public void DoGetAccPayRewardRequest(ASObject args) => Claim(args);

    private protected override LadderList Read(ASObject reply) => ObjectHelper.Get<AccPayVO>(reply).Steps("充值");
}
