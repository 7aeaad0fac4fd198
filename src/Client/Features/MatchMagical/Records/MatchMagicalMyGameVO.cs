namespace Sixfold;

/// <summary>One of the player's own matches. "hf" is whom he has met.</summary>
[ForScripts]
public sealed class MatchMagicalMyGameVO
{
    public int hero_id;
    public int hf_user_id;
    public int hf_level;
    public string hf_nickname = "";

    /// <summary>The guild's name.</summary>
    public string hf_fname = "";

    /// <summary>A key of <see cref="XmlDuelRule"/>.</summary>
    public int round;
    public int win;
    public string battle_key = "";
}
