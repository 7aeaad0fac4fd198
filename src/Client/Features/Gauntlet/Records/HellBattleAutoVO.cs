namespace Sixfold;

/// <summary>What came of several fights at once.</summary>
[ForScripts]
public sealed class HellBattleAutoVO
{
    public ActionResult actionResult;
    public List<HellBattleAutoValue> listvo = [];
    public int silver;
    public BattleHellRewardValue? hellreward;
}
