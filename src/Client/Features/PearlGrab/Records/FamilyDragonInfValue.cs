namespace Sixfold;

/// <summary>A guild that has pearls enough to be raided.</summary>
[ForScripts]
public sealed class FamilyDragonInfValue
{
    public int family_id;
    public string family_name = "";
    public int level;
    public int pearl_num;
    public int crew_num;
    public int battle_num;

    /// <summary>What its defenders have more, in percent.</summary>
    public string defend_rate = "";
}
