using ProtoBuf;

namespace Sixfold;

/// <summary>Both teams, and the duels of each lane in the order in which they are fought.</summary>
[ProtoContract]
[ForScripts]
public sealed class BattleTeamInfoValue
{
    [ProtoMember(1)] public BattleTeamUserValue[]? akinfo;
    [ProtoMember(2)] public BattleTeamUserValue[]? dfinfo;
    [ProtoMember(3)] public BattleTeamChannelValue[]? channelOne;
    [ProtoMember(4)] public BattleTeamChannelValue[]? channelTwo;
    [ProtoMember(5)] public BattleTeamChannelValue[]? channelThree;

    /// <summary>All of them in one order.</summary>
    [ProtoMember(6)] public BattleTeamRoundValue[]? battleRoundInfo;

    [ProtoMember(7)] public int win;
}
