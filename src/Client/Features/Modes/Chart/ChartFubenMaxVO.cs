namespace Sixfold;

/// <summary>How far the player has come in the campaign.</summary>
[ForScripts]
public sealed class ChartFubenMaxVO
{
    public ActionResult actionResult;

    /// <summary>The chapter, the night and the place; 0 before the first.</summary>
    public int fuben_id;
    public int elite;
    public int strong_id;
}
