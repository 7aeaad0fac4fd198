using ProtoBuf;

namespace Sixfold;

/// <summary>One step of a fight: who does what to whom. Steps are played one after the other.</summary>
[ProtoContract]
[ForScripts]
public sealed class BattleCourseValue
{
    [ProtoMember(1)] public string operServerid;
    [ProtoMember(2)] public string operId;
    [ProtoMember(3)] public string targetServerid;
    [ProtoMember(4)] public string targetId;

    /// <summary>From 0.</summary>
    [ProtoMember(5)] public int round;

    [ProtoMember(6)] public int hero_id_att;

    /// <summary>The cell of <see cref="XmlSkillCell"/> that is played.</summary>
    [ProtoMember(7)] public int hero_skill;

    /// <summary>The rage skill whose name crosses the screen.</summary>
    [ProtoMember(8)] public int hero_skill_big;

    /// <summary>The cell of an awakened hero, when there is no <see cref="hero_skill"/>.</summary>
    [ProtoMember(9)] public int awake_skill;

    /// <summary>The hero whom the acting one flies at.</summary>
    [ProtoMember(10)] public int flyHeroid;

    /// <summary>One of <see cref="BattleAction"/>.</summary>
    [ProtoMember(11)] public int action;

    /// <summary>What happens to the acting side.</summary>
    [ProtoMember(12)] public BattleActionValue[]? killer_update;

    /// <summary>What happens to the other side.</summary>
    [ProtoMember(13)] public BattleActionValue[]? be_killer_update;

    /// <summary>Charge of the linkage after this step.</summary>
    [ProtoMember(14)] public int link_age_num_oper;

    [ProtoMember(15)] public int link_age_num_target;
    [ProtoMember(16)] public int link_age_order;
    [ProtoMember(17)] public int link_age_skill_big;

    /// <summary>The cell of a linkage, when there is no other.</summary>
    [ProtoMember(18)] public int link_age_skill_small;

    /// <summary>The one of these that is played; 0 for none.</summary>
    internal int Cell => hero_skill != 0 ? hero_skill : awake_skill != 0 ? awake_skill : link_age_skill_small;
}
