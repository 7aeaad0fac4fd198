namespace Sixfold;

[ForScripts]
public sealed class GhostTargetValue
{
    public int pos;

    /// <summary>Key of <see cref="XmlGhost"/>; 0 for nobody.</summary>
    public int target;

    /// <summary>1 once caught.</summary>
    public int status;
}
