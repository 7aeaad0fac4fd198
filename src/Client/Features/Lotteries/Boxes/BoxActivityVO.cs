namespace Sixfold;

[ForScripts]
public sealed class BoxActivityVO
{
    public ActionResult actionResult;
    public List<BoxActivityItemValue> list = [];

    /// <summary>"8" when boxes and keys cost eight tenths, and until when; empty without a discount.</summary>
    public string dis = "";
    public string time_str = "";
}
