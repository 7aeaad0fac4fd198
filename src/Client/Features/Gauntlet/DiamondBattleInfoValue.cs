namespace Sixfold;

/// <summary>How the contest for red diamonds stands.</summary>
[ForScripts]
public sealed class DiamondBattleInfoValue
{
    public ActionResult? actionResult;

    /// <summary>Seconds until it opens.</summary>
    public int ctime;
}
