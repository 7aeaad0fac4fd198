using ProtoBuf;

namespace Sixfold;

/// <summary>The whole answer to a request for a team battle: all its duels, and what it brought.</summary>
[ProtoContract]
[ForScripts]
public sealed class BattleTeamFightValue
{
    [ProtoMember(1)] public ActionResult? actionResult;
    [ProtoMember(2)] public BattleTeamInfoValue? teamInfo;
    [ProtoMember(3)] public string battle_key;
    [ProtoMember(4)] public ResourceValue[]? rewardinfo;
    [ProtoMember(5)] public string battle_type;

    /// <summary>1 for the attackers, 2 for the defenders.</summary>
    [ProtoMember(6)] public int win;

    [ProtoMember(7)] public int silver;
    [ProtoMember(8)] public int getexp;
    [ProtoMember(9)] public int hero_soul;
}
