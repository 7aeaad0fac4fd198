/*
 * Carries a hero's state as a Protobuf message and for scripts. Member numbers, not names, tie
 * fields to the serialized data, so a number must not be changed or given to another field.
 * IsUntouched judges from is_on, hero_level and the growth counters it lists.
 */
using ProtoBuf;

namespace Sixfold;

/// <summary>One owned hero. <see cref="is_on"/>: 1 the lord, 2 in the line-up, 4 a partner, 8 on the bench.</summary>
[ProtoContract]
[ForScripts]
public sealed class HeroValue
{
    [ProtoMember(1)] public int htid;
    [ProtoMember(2)] public int hero_id;
    [ProtoMember(3)] public string hero_name;
    /// <summary>
    /// A hero made by ResourceValue to show a reward has 0 here, so IsUntouched, which wants 1, is
    /// false for it.
    /// </summary>
    [ProtoMember(4)] public int hero_level;
    [ProtoMember(5)] public int qua;
    [ProtoMember(6)] public int physical_add;
    [ProtoMember(7)] public int strength_add;
    [ProtoMember(8)] public int magic_add;
    [ProtoMember(9)] public int relive_level;
    /// <summary>
    /// IsUntouched compares the whole number with 8, so a sum such as 10 would not pass.
    /// </summary>
    [ProtoMember(10)] public int is_on;
    [ProtoMember(11)] public int nature_add;
    [ProtoMember(12)] public int form_id;
    [ProtoMember(13)] public int hpos;
    [ProtoMember(14)] public int exp;
    [ProtoMember(15)] public long num;
    [ProtoMember(16)] public int awaken_lv;
    /// <summary>
    /// May be null, so check it before asking At for a slot.
    /// </summary>
    [ProtoMember(17)] public AwakeEquipVO? awaken_equip;
    [ProtoMember(18)] public List<AwakenSkillVO>? awaken_skill;
    [ProtoMember(19)] public List<AwakenSkillVO>? awaken_wash_skill;
    [ProtoMember(20)] public int daoheng_lv;
    [ProtoMember(21)] public int now_exp;
    [ProtoMember(22)] public int race_type;
    [ProtoMember(23)] public int race_level;
    [ProtoMember(24)] public int evo_lv;
    [ProtoMember(25)] public int normalskill_id;
    [ProtoMember(26)] public int rageskill_id;
    [ProtoMember(27)] public int arms;
    [ProtoMember(28)] public int sarm;
    [ProtoMember(29)] public int starlv;
    [ProtoMember(30)] public int sarm_lv;
    /// <summary>
    /// From here on the fields have no member number, so Protobuf leaves them at their defaults
    /// when it reads a hero.
    /// </summary>
    public bool isNew;
    public bool isRevivable;
    public int isLock;
    public bool isCheckOthers;
    public int unionactivenum;

    /// <summary>Waits on the bench and was never raised in any way: such heroes can be given for another one's growth.</summary>
    public bool IsUntouched() => is_on == 8 && hero_level == 1 && (relive_level, daoheng_lv, now_exp, race_type, evo_lv) == default;
}
