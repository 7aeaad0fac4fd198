namespace Sixfold;

/// <summary>How a guild does in the fights that go on.</summary>
[ForScripts]
public sealed class GroupWarMessageRankValue
{
    public string family_name = "";
    public string platformid = "";
    public int score;
    public int cur_num;
    public int max_num;
    public int kill_num;

    /// <summary>Who has done most.</summary>
    public string nickname = "";

    /// <summary>Its place in the list, from 0. The server doesn't tell it.</summary>
    public int rank;
}
