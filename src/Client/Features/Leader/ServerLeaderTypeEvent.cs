/*
 * Names the events by which ServerLeaderModel announces accepted replies, one for each of its
 * commands 9 to 13; listeners have to use the same texts.
 */
namespace Sixfold;

[ForScripts]
public static class ServerLeaderTypeEvent
{
    public const string OPEN_SERVER_LEADER_SUCCEED = "OpenServerLeaderSucceed";
    public const string BUILD_SERVER_LEADER_SUCCEED = "BuildServerLeaderSucceed";
    public const string WORSHIP_SERVER_LEADER_SUCCEED = "WorshipServerLeaderSucceed";
    public const string CHALLENGE_SERVER_LEADER_SUCCEED = "ChallengeServerLeaderSucceed";
    public const string SET_SERVER_LEADER_BROCAST_SUCCEED = "SetServerLeaderBrocastSucceed";
}
