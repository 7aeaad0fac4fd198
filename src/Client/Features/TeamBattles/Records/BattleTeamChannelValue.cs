using ProtoBuf;

namespace Sixfold;

/// <summary>One duel in a lane. It holds an army only where its player enters the field.</summary>
[ProtoContract]
[ForScripts]
public sealed class BattleTeamChannelValue
{
    /// <summary>The winner has won often enough, and leaves.</summary>
    public const int WinnerLeaves = 3;

    [ProtoMember(1)] public BattleTeamUserValue[]? userInfo;
    [ProtoMember(2)] public int action;
    [ProtoMember(3)] public BattleInfoValue? battleInfo;
}
