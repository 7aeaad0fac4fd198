namespace Sixfold;

/// <summary>Somebody in a race.</summary>
[ForScripts]
public sealed class OpenEnterArenaValue
{
    /// <summary>The lord and who stands with him, with commas between them.</summary>
    public string herolist = "";
    public string accountid = "";
    public string serverid = "";
    public int hero_id;
    public string nickname = "";
    public int level;

    /// <summary>Of the guild.</summary>
    public string fname = "";
    public int viplv;

    /// <summary>An opponent's battle power; the player's own money.</summary>
    public long pnum;
    public int score;
    public int rank;

    /// <summary>1 when the player has beaten him.</summary>
    public int isf;
    public int image;
}
