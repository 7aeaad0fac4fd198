namespace Sixfold;

/// <summary>Somebody in a duel of the siege.</summary>
[ForScripts]
public sealed class GroupWarFightValue
{
    public int hero_id;
    public string name = "";
    public string fname = "";
    public string pid = "";
    public int level;
    public string sid = "";
    public string pattern = "";
    public string huid = "";

    /// <summary>What he comes with.</summary>
    public int curhp;
    public int maxhp;

    /// <summary>1 on the player's own side.</summary>
    public int iself;
    public int power;

    /// <summary>How many of his guild stand.</summary>
    public int curnum;
}
