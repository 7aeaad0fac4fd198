namespace Sixfold;

/// <summary>Somebody with what he has won in the dojos.</summary>
[ForScripts]
public sealed class RankUserAllValue
{
    /// <summary>With commas between them; the figure itself first.</summary>
    public string herolist = "";
    public string serverid = "";
    public string accountid = "";
    public int hero_id;
    public string nickname = "";
    public int level;
    public string familyName = "";
    public int score;

    /// <summary>Not sent.</summary>
    public int rank;
}
