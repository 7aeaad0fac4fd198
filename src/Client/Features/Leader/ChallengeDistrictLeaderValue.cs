/*
 * Carries the answer to a challenge; listvo can be null.
 */
namespace Sixfold;

[ForScripts]
public sealed class ChallengeDistrictLeaderValue
{
    public ActionResult actionResult;
    public ChallengeDistrictValue? listvo;
}
