namespace Sixfold;

/// <summary>How many of a row the player can take, and then how many he does.</summary>
[ForScripts]
public sealed class ArenaGoodsValue
{
    public int exid;
    public int num;
    public int reputation;
    public int medal;
}
