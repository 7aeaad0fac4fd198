namespace Sixfold;

/// <summary>A duel of a team battle, as a line of a list.</summary>
[ForScripts]
public sealed class CopyBattleTeamFightValue
{
    /// <summary>One's own fighter, then the other.</summary>
    public BattleTeamUserValue[] userinfo = [];

    /// <summary>Under which the whole fight can be seen again.</summary>
    public string battleKey = "";

    /// <summary>1 when one's own fighter has won.</summary>
    public int winSide;

    /// <summary>From 1.</summary>
    public int index;

    public void Copy(BattleTeamRoundValue round) => (userinfo, battleKey, winSide) = (round.userinfo ?? [], round.battleKey, round.winSide);
}
