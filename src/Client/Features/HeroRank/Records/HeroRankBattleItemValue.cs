/*
 * Pairs an opponent with the race, which OnRow needs for a challenge.
 */
namespace Sixfold;

/// <summary>An opponent's row.</summary>
[ForScripts]
public sealed class HeroRankBattleItemValue
{
    public OpenEnterArenaValue enemy = new();
    public int battleType;
    public bool isMySelf;
}
