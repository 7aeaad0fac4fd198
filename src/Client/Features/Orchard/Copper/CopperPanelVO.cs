namespace Sixfold;

/// <summary>A page of places.</summary>
[ForScripts]
public sealed class CopperPanelVO
{
    /// <summary>From 1.</summary>
    public int id;
    public List<CopperPageInfoVO> list = [];
}
