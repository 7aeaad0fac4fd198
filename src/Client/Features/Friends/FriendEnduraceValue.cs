namespace Sixfold;

/// <summary>Strength that a friend has sent.</summary>
[ForScripts]
public sealed class FriendEnduraceValue
{
    /// <summary>Of the gift.</summary>
    public int tid;

    /// <summary>Who gave it.</summary>
    public int send_uid;
    public string nickname = "";
    public int level;

    /// <summary>Battle power.</summary>
    public long btscore;

    /// <summary>How many days ago it was sent, 0 to 7.</summary>
    public int status;
    public string huid = "";
    public string family_name = "";
    public int vip_lv;

    /// <summary>Portrait.</summary>
    public int image;
}
