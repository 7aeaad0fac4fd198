namespace Sixfold;

/// <summary>Somebody who could become a friend.</summary>
[ForScripts]
public sealed class FriendsValue
{
    public const int Asked = 1;

    public int user_id;
    public string nickname = "";
    public int level;

    /// <summary>Battle power.</summary>
    public long btscore;

    /// <summary><see cref="Asked"/> while a request waits for his answer.</summary>
    public int status;
    public int onls;
    public string family_name = "";
    public int vip_lv;

    /// <summary>Portrait.</summary>
    public int image;
}
