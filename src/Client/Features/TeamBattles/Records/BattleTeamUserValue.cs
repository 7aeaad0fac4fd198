using ProtoBuf;

namespace Sixfold;

/// <summary>A player in a team.</summary>
[ProtoContract]
[ForScripts]
public sealed class BattleTeamUserValue
{
    [ProtoMember(1)] public string serverid;
    [ProtoMember(2)] public string userid;
    [ProtoMember(3)] public string nickName;
    [ProtoMember(4)] public string accountid;

    /// <summary>Whose head stands for him in the report.</summary>
    [ProtoMember(5)] public int heroid;

    [ProtoMember(6)] public int channel;

    /// <summary>Whose figure stands for him on the field.</summary>
    [ProtoMember(7)] public int image;

    [ProtoMember(8)] public int level;
    [ProtoMember(9)] public int campid;
    [ProtoMember(10)] public int camplv;
}
