namespace Sixfold;

/// <summary>The gifts for days in a row.</summary>
[ForScripts]
public sealed class SignGiftVO
{
    public ActionResult actionResult;
    public List<ServiceGiftVO> dayAwardList = [];

    /// <summary>Seconds until the last of these days is over.</summary>
    public int ctime;
}
