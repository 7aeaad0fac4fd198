namespace Sixfold;

/// <summary>How the contest for red diamonds stands.</summary>
[ForScripts]
public sealed class DiamondBattleInfoValue
{
    public ActionResult? actionResult;

    /// <summary>Seconds until it opens for the first time; 0 from then on.</summary>
    public int ctime;
    public int is_cross;

    /// <summary>Seconds until it opens or closes.</summary>
    public int downtime;

    /// <summary>1 while players can dig.</summary>
    public int stat;

    /// <summary>Digs that are left today.</summary>
    public int times;

    /// <summary>1 while the present of the last evening's best is there to be taken.</summary>
    public int driver;
    public List<DiamondBattleRankVal> driver_list = [];

    /// <summary>The player's dig, without time when none goes on. Some servers tell of it only at the entry.</summary>
    public DiamondBattleUserVal? diamond;
}
