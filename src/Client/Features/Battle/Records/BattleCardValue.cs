using ProtoBuf;

namespace Sixfold;

/// <summary>A fighting hero as the fight begins.</summary>
[ProtoContract]
[ForScripts]
public sealed class BattleCardValue
{
    [ProtoMember(1)] public int hero_id;
    [ProtoMember(2)] public long hp;
    [ProtoMember(3)] public int rage;

    /// <summary>1 to 6.</summary>
    [ProtoMember(4)] public int pos;

    [ProtoMember(5)] public int status;
    [ProtoMember(6)] public int hero_relive;

    /// <summary>When the fight is over.</summary>
    [ProtoMember(7)] public long remain_hp;

    /// <summary>Of its owner; a lord's is a plain number, a foe's has a "-" in it and keeps its own name.</summary>
    [ProtoMember(8)] public string userid;

    [ProtoMember(9)] public int awakenLv;
    [ProtoMember(10)] public long maxHp;
    [ProtoMember(11)] public int race_type;
    [ProtoMember(12)] public int race_level;
    [ProtoMember(13)] public string name;
    [ProtoMember(14)] public string body_img;
    [ProtoMember(15)] public int quality;
    [ProtoMember(16)] public int if_god;
    [ProtoMember(17)] public string awaken_eff;
    [ProtoMember(18)] public string race_new;
    [ProtoMember(19)] public int level;
}
