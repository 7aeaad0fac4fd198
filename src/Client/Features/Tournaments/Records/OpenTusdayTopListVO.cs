/*
 * Holds the ranked rows in listvo and one separate row in selflist; neither starts as null.
 */
namespace Sixfold;

/// <summary>The order by points.</summary>
[ForScripts]
public sealed class OpenTusdayTopListVO
{
    public ActionResult? actionResult;
    public TusdayTopListVO selflist = new();
    public List<TusdayTopListVO> listvo = [];
    public long validTime;
}
