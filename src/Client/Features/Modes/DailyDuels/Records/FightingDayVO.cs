namespace Sixfold;

/// <summary>The player's day of duels.</summary>
[ForScripts]
public sealed class FightingDayVO
{
    public ActionResult? actionResult;
    public FightingInfoVO info = new();

    /// <summary>Above 0 once the player has joined today.</summary>
    public int action;
}
