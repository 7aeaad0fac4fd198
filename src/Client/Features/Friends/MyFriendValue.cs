namespace Sixfold;

/// <summary>One friend of the player.</summary>
[ForScripts]
public sealed class MyFriendValue
{
    /// <summary>Statuses: whether strength can be given today, and the row that loads more friends.</summary>
    internal const int Given = 0;
    internal const int CanGive = 1;
    internal const int More = 110;

    public int user_id;
    public string nickname = "";
    public int level;

    /// <summary>Battle power.</summary>
    public long btscore;
    public int status;

    /// <summary>1 while online.</summary>
    public int onls;

    /// <summary>Badge of the guild.</summary>
    public string huid = "";
    public string family_name = "";
    public int vip_lv;

    /// <summary>Portrait.</summary>
    public int image;
}
