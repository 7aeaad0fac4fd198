namespace Sixfold;

/// <summary>Something that can be owned, and whether the player ever has.</summary>
[ForScripts]
public sealed class ChartVO
{
    public XmlDropSearch dropSearch;

    /// <summary>1 once he has.</summary>
    public int state;
}
