namespace Sixfold;

/// <summary>A member of the player's guild.</summary>
[ForScripts]
public sealed class FamilyMemberInfoValue
{
    public int contribute;
    public string nickname = "";
    public int level;
    public int hero_id;

    /// <summary>1 leader, 2 deputy, 3 member.</summary>
    public int family_place;

    /// <summary>1 when he is there; 4, 5 and 6 when he was last seen two, three and seven days ago.</summary>
    public int onls;
    public long btscore;

    /// <summary>His place among all.</summary>
    public int order_num;
    public int user_id;

    /// <summary>What he has done today.</summary>
    public string build_str = "";
    public string huid = "";

    internal string Place => family_place switch
    {
        1 => "[ffd36a]团长[-]",
        2 => "[7de3ff]副团长[-]",
        3 => "成员",
        _ => "",
    };
}
