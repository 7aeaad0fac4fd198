namespace Sixfold;

/// <summary>A page of trees in the row of pages.</summary>
[ForScripts]
public sealed class FactoryPanelValue
{
    /// <summary>From 1.</summary>
    public int page;
    public int region;

    /// <summary>None until the page has been asked for.</summary>
    public OpenFactoryInfoListValue? info;
}
