/*
 * Pairs a dungeon id with its cards; heroes is null until assigned.
 */
namespace Sixfold;

[ForScripts]
public sealed class BattleActivityDungeonValue
{
    public int dungeonID;
    public List<BattleArmyValue> heroes;
}
