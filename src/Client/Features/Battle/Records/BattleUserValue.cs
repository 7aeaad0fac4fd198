using ProtoBuf;

namespace Sixfold;

/// <summary>Who leads one side of a fight.</summary>
[ProtoContract]
[ForScripts]
public sealed class BattleUserValue
{
    [ProtoMember(1)] public string serverid;

    /// <summary>As a number in text.</summary>
    [ProtoMember(2)] public string userid;

    [ProtoMember(3)] public string nickName;
    [ProtoMember(4)] public long power;

    /// <summary>The tactic in use; 0 for none.</summary>
    [ProtoMember(5)] public int campid;

    /// <summary>0 while the side has no linkage.</summary>
    [ProtoMember(6)] public int link_age_show;

    /// <summary>Three linkage skills, each "id|level_id|level", with _ between them.</summary>
    [ProtoMember(7)] public string skill_str;

    /// <summary>What is at stake.</summary>
    [ProtoMember(8)] public ResourceValue? diamond;

    [ProtoMember(9)] public int image;
    [ProtoMember(10)] public int level;
}
