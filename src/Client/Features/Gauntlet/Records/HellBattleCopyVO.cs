namespace Sixfold;

/// <summary>One of the fights to choose from at a pass.</summary>
[ForScripts]
public sealed class HellBattleCopyVO
{
    public int hell_id;

    /// <summary>1 to 3; the last is the hardest.</summary>
    public int type_level;
    public string hell_head = "";
    public string name = "";
    public int star;
    public int boss_ID;
    public int worth_coin;
}
