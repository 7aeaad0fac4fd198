namespace Sixfold;

/// <summary>Somebody in the contest.</summary>
[ForScripts]
public class TopFightTWedndayVO
{
    public string accountid = "";
    public string nickname = "";
    public int level;
    public string serverid = "";
    public string family_name = "";

    /// <summary>Hero ids with commas between them; the first one is shown.</summary>
    public string showhero = "";
    public long power;

    /// <summary>Games won in a match; in the fights of a group, 1 when the player has won.</summary>
    public int win;
    public int image;
}
