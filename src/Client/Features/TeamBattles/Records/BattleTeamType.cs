namespace Sixfold;

/// <summary>Over what two teams fight.</summary>
[ForScripts]
public enum BattleTeamType
{
    None,
    Dragon,
    Dungeon,
    TreasureMap,
}
