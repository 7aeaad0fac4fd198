namespace Sixfold;

/// <summary>A report by itself, without a row that loads more. For scripts.</summary>
[ForScripts]
public sealed class UIFactoryMailItemRenderer : CopperMailItemRenderer
{
    protected override void Show(CopperMailVO report)
    {
        base.Show(report);
        mMoreType.Active = false;
    }
}
