namespace Sixfold;

/// <summary>A guild that has signed up for a stronghold.</summary>
[ForScripts]
public sealed class GroupWarSigninfoValue
{
    public string platformid = "";
    public string unique = "";
    public string family_name = "";
    public string huid = "";
    public string pattern = "";
    public int cityid;

    /// <summary>Its place among all guilds of the siege.</summary>
    public int order_num;
}
