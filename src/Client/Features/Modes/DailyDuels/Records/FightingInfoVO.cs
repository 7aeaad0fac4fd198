namespace Sixfold;

[ForScripts]
public sealed class FightingInfoVO
{
    /// <summary>The player, and whom he meets next.</summary>
    public FightingObjectinfoVO akinfo = new();
    public FightingObjectinfoVO dfinfo = new();

    /// <summary>Seconds to the next duel; 0 while one is being fought, negative when the day's duels are over.</summary>
    public int ttime;

    /// <summary>Won today.</summary>
    public int win;
    public FightingBattleVO[] battle = [];

    /// <summary>Which of the day's waits this is, from 1 on; 0 for none.</summary>
    public int tact;

    /// <summary>1 when the player joins by himself every day.</summary>
    public int auto;
}
