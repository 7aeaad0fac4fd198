namespace Sixfold;

/// <summary>How the player's guild does in the fights that go on.</summary>
[ForScripts]
public sealed class GroupWarMessageSelfValue
{
    public string name = "";
    public string platformid = "";

    /// <summary>How many came, and how many stand.</summary>
    public int max_num;
    public int cur_num;
    public int kill_num;

    /// <summary>0 when it has no place.</summary>
    public int order_num;

    /// <summary>Who has done most.</summary>
    public string nickname = "";
}
