namespace Sixfold;

/// <summary>Somebody in the contest.</summary>
[ForScripts]
public sealed class TopFightTWedndayVO
{
    public string accountid = "";
    public string nickname = "";
    public int level;
    public string serverid = "";
    public string family_name = "";

    /// <summary>Hero ids with commas between them; the first one is shown.</summary>
    public string showhero = "";
    public long power;

    /// <summary>Games won in a match.</summary>
    public int win;
    public int image;
}
