namespace Sixfold;

[ForScripts]
public sealed class BoxActivityVO
{
    public ActionResult actionResult;
    public List<BoxActivityItemValue> list = [];
    public string dis;
    public string time_str;
}
