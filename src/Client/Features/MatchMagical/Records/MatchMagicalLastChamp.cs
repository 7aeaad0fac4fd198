namespace Sixfold;

[ForScripts]
public sealed class MatchMagicalLastChamp
{
    public string nickname = "";
    public int cuid;

    /// <summary>0 as long as there has been no champion.</summary>
    public int hero_id;

    /// <summary>The guild's name.</summary>
    public string family_name = "";
    public int dress_id;

    /// <summary>The guild's banner.</summary>
    public string pattern = "";
}
