namespace Sixfold;

/// <summary>The player's own place in the ranking by points.</summary>
[ForScripts]
public sealed class OpenArenaTopSelfValue
{
    public string accountid = "";
    public string serverid = "";
    public string family_name = "";
    public int hero_id;
    public string nickname = "";
    public int level;
    public int vip_lv;
    public int pnum;
    public int gold;
    public int spits;
    public int dtime;
    public int score;
    public int rank;
}
