namespace Sixfold.LocalServer.Features;

/// <summary>A player's part in one evening with a boss.</summary>
public sealed class Hunter
{
    /// <summary>Which evening.</summary>
    public int Round;
    public int Hits;

    /// <summary>When the next blow can be struck, and the next song be sung for silver.</summary>
    public int Rested;
    public int Sung;

    /// <summary>More damage, in hundredths.</summary>
    public int Courage;
    public int Revivals;
    public bool IsAutomatic;
    public int Wishes;
}
