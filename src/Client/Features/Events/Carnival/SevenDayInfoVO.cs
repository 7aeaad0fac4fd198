namespace Sixfold;

/// <summary>One list of one day of a feast.</summary>
[ForScripts]
public class SevenDayInfoVO
{
    public ActionResult actionResult;
    public List<SevenDayTaskVO> info = [];
    public string startTime;
    public string endTime;

    /// <summary>Seconds until nothing can be claimed any more.</summary>
    public int remainTime;

    /// <summary>The present day; above 7 only claims remain.</summary>
    public int days;

    /// <summary>Which list was asked for, and of which day.</summary>
    public int type;
    internal int Day;
}
