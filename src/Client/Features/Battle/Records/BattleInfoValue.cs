using ProtoBuf;

namespace Sixfold;

/// <summary>One fight from the first blow to the last, as the server has decided it.</summary>
[ProtoContract]
[ForScripts]
public sealed class BattleInfoValue
{
    public const string Attacker = "ATTACKER";
    public const string Defender = "DEFENCER";

    [ProtoMember(1)] public BattleUserValue? akObj;
    [ProtoMember(2)] public BattleUserValue? dfObj;
    [ProtoMember(3)] public BattleCardValue[]? akArmy;
    [ProtoMember(4)] public BattleCardValue[]? dfArmy;

    /// <summary>In playing order.</summary>
    [ProtoMember(5)] public BattleCourseValue[]? result;

    /// <summary><see cref="Attacker"/> or <see cref="Defender"/>: who has won.</summary>
    [ProtoMember(6)] public string btResult;

    [ProtoMember(7)] public int rounds;
    [ProtoMember(8)] public int bTime;
    [ProtoMember(9)] public int fTime;
    [ProtoMember(10)] public int allTime;

    /// <summary>Under which the server keeps the fight.</summary>
    [ProtoMember(11)] public string battle_key;

    /// <summary>1 when the attacker strikes first.</summary>
    [ProtoMember(12)] public int battle_first;
}
