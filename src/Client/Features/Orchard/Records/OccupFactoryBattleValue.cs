namespace Sixfold;

/// <summary>A tree was taken, or a harvest.</summary>
[ForScripts]
public sealed class OccupFactoryBattleValue
{
    public ActionResult actionResult;

    /// <summary>Shows the fight; empty without one.</summary>
    public string battle_key = "";
    public string battle_type = "";

    /// <summary>1 when the player has won.</summary>
    public int win;
    public int silver;

    /// <summary>Peaches.</summary>
    public int exp;
    public int nowtime;

    /// <summary>Not sent, like the next ones: which tree.</summary>
    public int page_id;
    public int region_id;
    public int page_pos;
}
