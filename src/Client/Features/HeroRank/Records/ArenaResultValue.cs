namespace Sixfold;

/// <summary>How a fight of a race has ended.</summary>
[ForScripts]
public sealed class ArenaResultValue
{
    public string battle_key = "";
    public int win_flag;
    public int score;

    /// <summary>The money that it brings.</summary>
    public int spit;
    public int type;
}
