namespace Sixfold;

/// <summary>Battle powers to be reached while an event runs.</summary>
[ForScripts]
public sealed class AccFightNumVO
{
    public ActionResult? actionResult;

    public List<AccFightNumRewardVO> listInfo = [];

    public string time_str = "";

    /// <summary>Seconds until the event ends.</summary>
    public int remainingTime;

    public int maxnum;
}
