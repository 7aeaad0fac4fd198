namespace Sixfold;

/// <summary>Gold that was recharged today; each night it begins anew.</summary>
[ForScripts]
public sealed class AccPayGiftModel : LadderModel
{
    public AccPayGiftModel() : base(25, 17, 18, "gold", "AccPay")
    {
    }

    /// <param name="args">"activity_id".</param>
    public void DoGetAccPayGiftListRequest(ASObject args) => List(args);

    /// <param name="args">"gold" of the step, and "activity_id".</param>
    public void DoGetAccPayRewardGiftRequest(ASObject args) => Claim(args);

    private protected override LadderList Read(ASObject reply) => ObjectHelper.Get<AccPayVO>(reply).Steps("充值");
}
