namespace Sixfold;

/// <summary>What happened to the player in the dojos.</summary>
[ForScripts]
public sealed class WarBattleRecordInfoValue
{
    public ActionResult? actionResult;
    public List<WarBattleRecordValue> info = [];
}
