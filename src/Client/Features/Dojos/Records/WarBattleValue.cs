namespace Sixfold;

/// <summary>How a fight went.</summary>
[ForScripts]
public sealed class WarBattleValue
{
    public ActionResult? actionResult;
    public BattleInfoVO info = new();
}
