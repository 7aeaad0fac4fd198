namespace Sixfold;

/// <summary>The best of earlier weeks.</summary>
[ForScripts]
public sealed class OpenTopFightPassTopListVO
{
    public ActionResult? actionResult;
    public List<TopFightPassTopListVO> listvo = [];

    /// <summary>Server time until which it is not asked for again.</summary>
    public long validTime;
}
