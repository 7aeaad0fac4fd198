namespace Sixfold;

/// <summary>Where the player stands on the road.</summary>
[ForScripts]
public sealed class HandUpBattleListValue
{
    public ActionResult? actionResult;

    /// <summary>Key of <see cref="XmlGuaji"/>.</summary>
    public int gid;

    /// <summary>Seconds to the next fight.</summary>
    public int ctime;
    public int count;

    /// <summary>Stage of the last box that was taken; 0 for none.</summary>
    public int hgbox;

    /// <summary>Jumps in time today.</summary>
    public int qjump;
}
