namespace Sixfold;

/// <summary>Gold that was spent during the event.</summary>
[ForScripts]
public sealed class AccConsumeModel : LadderModel
{
    public AccConsumeModel() : base(25, 6, 7, "gold", "AccConsume")
    {
    }

    /// <param name="args">"activity_id".</param>
    public void DoGetAccConsumeListRequest(ASObject args) => List(args);

    /// <param name="args">"gold" of the step, and "activity_id".</param>
    public void DoGetAccConsumeRewardRequest(ASObject args) => Claim(args);

    private protected override IEnumerable<LadderStep> Read(ASObject reply) => ObjectHelper.Get<AccPayVO>(reply).Steps("消费");
}
