namespace Sixfold;

/// <summary>The day's victories and the gifts that the player has for them.</summary>
[ForScripts]
public sealed class WarWinAwardInfoValue
{
    public ActionResult? actionResult;
    public List<int> awardId = [];
    public int wimNum;
}
