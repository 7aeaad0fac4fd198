namespace Sixfold;

/// <summary>A duel that was fought today.</summary>
[ForScripts]
public sealed class FightingBattleVO
{
    /// <summary>The hour.</summary>
    public int time;
    public string key = "";
    public int win;
    public List<FightingBattleAwardVO> award = [];
}
