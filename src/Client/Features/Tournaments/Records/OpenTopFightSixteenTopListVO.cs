namespace Sixfold;

/// <summary>Who has come how far, over all weeks.</summary>
[ForScripts]
public sealed class OpenTopFightSixteenTopListVO
{
    public ActionResult? actionResult;
    public TopFightSixtenListVO selflist = new();
    public List<TopFightSixtenListVO> listvo = [];

    /// <summary>Server time until which it is not asked for again.</summary>
    public long validTime;
}
