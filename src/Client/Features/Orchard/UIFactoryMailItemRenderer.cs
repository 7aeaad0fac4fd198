namespace Sixfold;

/// <summary>A report by itself, without a row that loads more. For scripts.</summary>
[ForScripts]
public sealed class UIFactoryMailItemRenderer : CopperMailItemRenderer
{
    protected override void CommitData()
    {
        base.CommitData();
        mMoreType.Active = false;
    }
}
