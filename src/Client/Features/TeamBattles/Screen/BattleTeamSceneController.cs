namespace Sixfold;

/// <summary>The ground on which teams meet. It never scrolls.</summary>
[ForScripts]
public sealed class BattleTeamSceneController : BattleSceneController;
