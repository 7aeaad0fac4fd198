namespace Sixfold;

/// <summary>Gold that was recharged today; each night it begins anew.</summary>
[ForScripts]
public sealed class AccPayGiftModel : LadderModel
{
    public AccPayGiftModel() : base(25, 17, 18, "gold")
    {
    }

    private protected override IEnumerable<LadderStep> Read(ASObject reply) => ObjectHelper.Get<AccPayVO>(reply).Steps("今日充值");
}
