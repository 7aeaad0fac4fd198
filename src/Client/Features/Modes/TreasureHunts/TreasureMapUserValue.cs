namespace Sixfold;

/// <summary>Somebody in a party of treasure hunters.</summary>
[ForScripts]
public sealed class TreasureMapUserValue
{
    public string nickname = "";
    public int userid;
    public int hero_id;
    public int level;
    public long battle_num;

    /// <summary>His guild; may be empty.</summary>
    public string fname = "";
}
