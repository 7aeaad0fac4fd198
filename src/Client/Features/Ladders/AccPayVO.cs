namespace Sixfold;

/// <summary>The steps of a ladder on which gold is counted.</summary>
[ForScripts]
public sealed class AccPayVO
{
    public ActionResult? actionResult;

    /// <summary>How much was counted.</summary>
    public int pgold;
    public string time_str = "";
    public List<AccPayRewardVO> listvo = [];
    public int remainingTime;

    /// <param name="verb">What is done with the gold.</param>
    internal LadderList Steps(string verb) => new(this, remainingTime,
        listvo.Select(step => new LadderStep(step.ngold, $"{verb}满[00ff00]{step.ngold}[-]元宝即可获得 {CostText.Progress(pgold, step.ngold)}", step.has, step.reward)));
}
