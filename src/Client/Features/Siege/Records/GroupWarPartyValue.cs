namespace Sixfold;

/// <summary>The guild that has won the week, at its banquet.</summary>
[ForScripts]
public sealed class GroupWarPartyValue
{
    public string serverid = "";
    public string platformid = "";
    public string family_name = "";
    public string huid = "";
    public string pattern = "";
    public int canget;
    public GroupWarMemberHeroValue[] namelist = [];
}
