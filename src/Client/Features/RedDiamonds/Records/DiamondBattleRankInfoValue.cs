namespace Sixfold;

/// <summary>Who has dug most.</summary>
[ForScripts]
public sealed class DiamondBattleRankInfoValue
{
    public ActionResult? actionResult;

    /// <summary>The best first.</summary>
    public List<DiamondBattleRankVal> rankList = [];

    /// <summary>The player's own place; below 1 for none.</summary>
    public int order_num;
}
