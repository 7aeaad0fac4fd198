using ProtoBuf;

namespace Sixfold;

/// <summary>A duel as the report lists it. The whole fight lies under its key.</summary>
[ProtoContract]
[ForScripts]
public sealed class BattleTeamRoundValue
{
    /// <summary>The attacker, then the defender.</summary>
    [ProtoMember(1)] public BattleTeamUserValue[]? userinfo;

    [ProtoMember(2)] public string battleKey;

    /// <summary>1 when the attacker has won.</summary>
    [ProtoMember(3)] public int winSide;
}
