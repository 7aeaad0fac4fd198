namespace Sixfold;

/// <summary>How many in town have recharged today.</summary>
[ForScripts]
public sealed class OpenCQserverListValue
{
    public ActionResult actionResult;
    public List<CQserverListValue> listInfo = [];
    public string time_str;

    /// <summary>Until midnight.</summary>
    public int remainingTime;
}
