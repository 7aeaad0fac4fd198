namespace Sixfold;

/// <summary>What an event doubles elsewhere in the game, in words.</summary>
[ForScripts]
public sealed class WelfareActivityValue
{
    public ActionResult actionResult;
    public string time_str;
    public string aname;
    public string desc;
    public int remainingTime;
}
