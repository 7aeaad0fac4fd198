namespace Sixfold;

/// <summary>A suspect who could be caught now.</summary>
[ForScripts]
public sealed class GhostChooseValue
{
    /// <summary>1 to 5.</summary>
    public int pos;

    /// <summary>Key of <see cref="XmlGhost"/>; 0 for nobody.</summary>
    public int targetid;

    /// <summary>1 when he is wanted for the present set.</summary>
    public int status;
}
