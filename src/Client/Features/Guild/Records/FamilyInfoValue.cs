namespace Sixfold;

/// <summary>The player's guild.</summary>
[ForScripts]
public sealed class FamilyInfoValue
{
    public int family_id;
    public string family_name = "";

    /// <summary>Members.</summary>
    public int cur_player;
    public int max_player;

    /// <summary>What only members read.</summary>
    public string inner_desc = "";

    /// <summary>Its leader.</summary>
    public string owner_name = "";
    public int level;

    /// <summary>Construction points.</summary>
    public int allscore;

    /// <summary>What it has won in the wars.</summary>
    public string huid = "";

    /// <summary>What it says to everybody.</summary>
    public string desc = "";
    public int dball;
    public int dragon;
    public string pattern = "";
}
