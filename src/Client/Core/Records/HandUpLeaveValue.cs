using ProtoBuf;

namespace Sixfold;

/// <summary>What the idle battle earned while the player was away.</summary>
[ProtoContract]
[ForScripts]
public sealed class HandUpLeaveValue
{
    [ProtoMember(1)] public int oldlv;
    [ProtoMember(2)] public int mtime;
    [ProtoMember(3)] public int newlv;
    [ProtoMember(4)] public int silver;
    [ProtoMember(5)] public int uexp;
    [ProtoMember(6)] public string reward;
    [ProtoMember(7)] public int gid;
}
