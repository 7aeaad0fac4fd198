namespace Sixfold;

/// <summary>All kinds of gods, and what the player can still do today.</summary>
[ForScripts]
public sealed class NewDragonBossInfoData
{
    public ActionResult? actionResult;
    public List<NewDragonBossData> listvo = [];

    /// <summary>Attacks that are left.</summary>
    public int cnum;

    /// <summary>Attacks a day.</summary>
    public int mnum;

    /// <summary>Attacks that were bought today.</summary>
    public int bnum;
}
