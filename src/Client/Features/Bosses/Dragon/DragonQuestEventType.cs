/*
 * Names the events under which DragonQuestModel reports the hunt and a hit.
 */
namespace Sixfold;

[ForScripts]
public static class DragonQuestEventType
{
    public const string GET_USER_DRAGON_SUCCESS = "GetUserDragonSuccess";
    public const string CHALLENGE_USER_DRAGON_SUCCESS = "ChallengeUserDragonSuccess";
}
