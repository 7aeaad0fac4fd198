namespace Sixfold;

/// <summary>Gold that was spent during the event.</summary>
[ForScripts]
public sealed class AccConsumeModel : LadderModel
{
    public AccConsumeModel() : base(25, 6, 7, "gold")
    {
    }

    private protected override IEnumerable<LadderStep> Read(ASObject reply) => ObjectHelper.Get<AccPayVO>(reply).Steps("消费");
}
