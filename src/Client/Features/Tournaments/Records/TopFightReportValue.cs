namespace Sixfold;

/// <summary>One game of a match, with both who have played it.</summary>
[ForScripts]
public sealed class TopFightReportValue
{
    public TopFightTWedndayVO ak = new();
    public TopFightTWedndayVO df = new();
    public TopFightTWedndayBattleResultVO battle_result = new();
}
