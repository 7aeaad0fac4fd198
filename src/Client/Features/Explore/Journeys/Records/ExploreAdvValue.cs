namespace Sixfold;

/// <summary>An adventure that waits for a decision.</summary>
[ForScripts]
public sealed class ExploreAdvValue
{
    public int idx;

    /// <summary>Key of <see cref="XmlExploreAdv"/>.</summary>
    public int advid;
}
