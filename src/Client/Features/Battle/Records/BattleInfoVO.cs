namespace Sixfold;

/// <summary>One row in a list of past fights.</summary>
[ForScripts]
public sealed class BattleInfoVO
{
    public string battle_key;
    public int win_flag;
}
