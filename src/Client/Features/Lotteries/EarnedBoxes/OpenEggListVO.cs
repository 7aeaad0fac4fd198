namespace Sixfold;

/// <summary>Boxes that recharges open.</summary>
[ForScripts]
public sealed class OpenEggListVO
{
    public ActionResult actionResult;
    public List<EggListVO> listInfo = [];
    public string time_str;
    public int remainingTime;

    /// <summary>The recharge that opens one box.</summary>
    public int ngold;

    /// <summary>The most boxes of a day.</summary>
    public int maxnum;

    /// <summary>Today's recharges, and boxes that were opened today.</summary>
    public int tnum;
    public int dnum;
    public int dgold;

    [NotForScripts]
    public int Won => listInfo.Count(static prize => prize.showid == 1);

    [NotForScripts]
    public int Left => Math.Min(ngold > 0 ? tnum / ngold : 0, maxnum) - dnum;
}
