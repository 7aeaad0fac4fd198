namespace Sixfold;

/// <summary>One game.</summary>
[ForScripts]
public sealed class TopFightTWedndayBattleResultVO
{
    public int num;

    /// <summary>1 when the first one has won.</summary>
    public int win;
    public string battle_key = "";
}
