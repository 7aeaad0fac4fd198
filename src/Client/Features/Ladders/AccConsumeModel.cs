namespace Sixfold;

/// <summary>Gold that was spent during the event.</summary>
[ForScripts]
public sealed class AccConsumeModel : LadderModel
{
    public AccConsumeModel() : base(25, 6, 7, "gold", "AccConsume")
    {
    }

    /// <summary>There is only one such event at a time, so nothing names it.</summary>
    private protected override ASObject Args => new();

    public void DoGetAccConsumeListRequest(ASObject args) => List(args);

    /// <param name="args">"gold" of the step.</param>
    public void DoGetAccConsumeRewardRequest(ASObject args) => Claim(args);

    private protected override LadderList Read(ASObject reply) => ObjectHelper.Get<AccPayVO>(reply).Steps("消费");
}
