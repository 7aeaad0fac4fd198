namespace Sixfold;

/// <summary>How far the player has come on the road.</summary>
[ForScripts]
public sealed class ExpeditionValue
{
    public ActionResult? actionResult;
    public ExpeditionNodeValue[] floorinfo = [];

    /// <summary>1 while the line-up can fight on; it falls with a defeat.</summary>
    public int is_break;

    /// <summary>Free resets left.</summary>
    public int dreset;

    /// <summary>Revivals that were bought.</summary>
    public int bnum;

    /// <summary>Resets that were bought.</summary>
    public int rnum;
}
