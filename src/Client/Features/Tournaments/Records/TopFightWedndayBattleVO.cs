namespace Sixfold;

/// <summary>One match, which takes several games.</summary>
[ForScripts]
public sealed class TopFightWedndayBattleVO
{
    public TopFightTWedndayVO ak = new();
    public TopFightTWedndayVO df = new();
    public List<TopFightTWedndayBattleResultVO> battle_result = [];

    /// <summary>Above 0 when it has been fought.</summary>
    public int finish;

    /// <summary>Its place in the round, from 1 on.</summary>
    public int order;

    /// <summary>None while neither has won enough games.</summary>
    /// <param name="state"><see cref="StrongestMatchTeamFightView.CurState"/></param>
    public TopFightTWedndayVO? WinnerAt(int state)
    {
        var games = state == StrongestMatchTeamFightView.Last ? 3 : 2;
        return ak.win >= games ? ak : df.win >= games ? df : null;
    }
}
