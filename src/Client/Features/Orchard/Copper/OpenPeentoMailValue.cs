namespace Sixfold;

/// <summary>A page of reports.</summary>
[ForScripts]
public sealed class OpenPeentoMailValue
{
    public ActionResult actionResult;
    public List<CopperMailVO> mailinfo = [];
}
