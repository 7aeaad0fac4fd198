namespace Sixfold;

/// <summary>One of the sixteen elite groups.</summary>
[ForScripts]
public sealed class ElitesTeamValue
{
    public int id;

    /// <summary>2 for the player's own.</summary>
    public int isFight;
}
