/*
 * Pairs an elite id with its cards; heroes is null until assigned.
 */
namespace Sixfold;

[ForScripts]
public sealed class BattleEliteValue
{
    public int eliteID;
    public List<BattleArmyValue> heroes;
}
