namespace Sixfold;

/// <summary>Gold that was recharged during the event.</summary>
[ForScripts]
public sealed class AccPayModel : LadderModel
{
    public AccPayModel() : base(25, 4, 5, "gold")
    {
    }

    private protected override IEnumerable<LadderStep> Read(ASObject reply) => ObjectHelper.Get<AccPayVO>(reply).Steps("充值");
}
