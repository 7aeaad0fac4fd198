namespace Sixfold;

/// <summary>An area, and what the player has won there.</summary>
[ForScripts]
public sealed class ExploreNodeValue
{
    public int area_id;
    public int opened;

    /// <summary>Bosses and robbers that were beaten.</summary>
    public int wb;
    public int wpvp;

    /// <summary>1 when nobody sets out any more today.</summary>
    public int status;
}
