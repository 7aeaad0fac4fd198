namespace Sixfold;

/// <summary>An event that counts what the player does.</summary>
[ForScripts]
public sealed class CommonActivityVO
{
    public ActionResult actionResult;
    public string aname;
    public string time_str;
    public string desc;
    public List<CommonActivityValue> list = [];
    public int remainingTime;
}
