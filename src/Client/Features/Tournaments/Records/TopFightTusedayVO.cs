namespace Sixfold;

/// <summary>Somebody in the fights of a group.</summary>
[ForScripts]
public sealed class TopFightTusedayVO
{
    public string accountid = "";
    public string nickname = "";
    public int level;
    public string serverid = "";
    public string family_name = "";

    /// <summary>Hero ids with commas between them; the first one is shown.</summary>
    public string showhero = "";
    public long power;
    public int score;

    /// <summary>1 when the player has won.</summary>
    public int win;

    /// <summary>Empty until they have fought.</summary>
    public string battle_key = "";

    /// <summary>The player's rank; of opponents, whose turn it is.</summary>
    public int order;
    public int image;
}
