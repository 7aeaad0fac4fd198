namespace Sixfold;

/// <summary>Something that was won or lost, by its name.</summary>
[ForScripts]
public sealed class FightingBattleAwardVO
{
    public string type = "";
    public int num;
}
