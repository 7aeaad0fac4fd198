namespace Sixfold;

/// <summary>Where the contest for the city's highest seat stands.</summary>
[ForScripts]
public sealed class OpenDistrictLeaderValue
{
    public ActionResult actionResult;
    public DistrictLeaderValue? listvo;
}
