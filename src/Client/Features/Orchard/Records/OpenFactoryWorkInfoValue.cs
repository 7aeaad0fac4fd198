namespace Sixfold;

/// <summary>The furnace.</summary>
[ForScripts]
public sealed class OpenFactoryWorkInfoValue
{
    public ActionResult actionResult;

    /// <summary>What the player has of the orchard's money.</summary>
    public int vgold;

    /// <summary>Quick batches today.</summary>
    public int daynum;
    public int lv;

    /// <summary>Peaches on the way to the next level.</summary>
    public int exp;

    /// <summary>Seconds that it still burns; below 1 when it is cold.</summary>
    public int ctime;

    /// <summary>Seconds until it can be made to burn longer for nothing.</summary>
    public int cold_time;
}
