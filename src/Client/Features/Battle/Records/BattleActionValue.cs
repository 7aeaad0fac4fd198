using ProtoBuf;

namespace Sixfold;

/// <summary>What a step of a fight does to one card.</summary>
[ProtoContract]
[ForScripts]
public sealed class BattleActionValue
{
    [ProtoMember(1)] public string serverid;
    [ProtoMember(2)] public string userid;
    [ProtoMember(3)] public int hero_id;

    /// <summary>By how much.</summary>
    [ProtoMember(4)] public int rageCur;

    [ProtoMember(5)] public int rageChange;

    /// <summary>"Y": a critical hit.</summary>
    [ProtoMember(6)] public string isBao;

    /// <summary>"Y": it comes back from the one who was hit.</summary>
    [ProtoMember(7)] public string isFan;

    /// <summary>"Y": dodged.</summary>
    [ProtoMember(8)] public string isBi;

    /// <summary>"Y": blocked.</summary>
    [ProtoMember(9)] public string isDang;

    /// <summary>"Y": the card dies of it.</summary>
    [ProtoMember(10)] public string isDie;

    /// <summary>Damage; healing is below 0.</summary>
    [ProtoMember(11)] public long killNum;

    /// <summary>Ids of <see cref="XmlBuf"/> with commas.</summary>
    [ProtoMember(12)] public string buff;

    /// <summary>One of <see cref="BattleAction"/>.</summary>
    [ProtoMember(13)] public int action;

    /// <summary>After rising again.</summary>
    [ProtoMember(14)] public long currentRage;

    /// <summary>After rising again.</summary>
    [ProtoMember(15)] public long currentHp;
}
