namespace Sixfold;

/// <summary>What a team battle ends on. It stays until the player has seen enough.</summary>
[ForScripts]
public abstract class TeamFinishScreen : FinishScreen
{
    protected BattleTeamRewardValue? Team => mData as BattleTeamRewardValue;

    protected override BattleResult Result => Team?.result ?? BattleResult.Error;

    public void OnReport() => Choose(BattleTeamEventType.FINISH_REPORT);
}
