namespace Sixfold;

/// <summary>What a fight for a piece has brought.</summary>
[ForScripts]
public sealed class SnatchTreasureStartStealValue
{
    public int silver;
    public int getexp;
    public string reward_info = "";
    public int get_frag;
    public string battle_key = "";
    public int win_flag;
}
