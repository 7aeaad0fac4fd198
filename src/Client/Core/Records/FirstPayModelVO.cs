/*
 * Carries two integers over Protobuf, bound by member number rather than by name.
 */
using ProtoBuf;

namespace Sixfold;

[ProtoContract]
[ForScripts]
public sealed class FirstPayModelVO
{
    [ProtoMember(1)] public int model;
    [ProtoMember(2)] public int flag;
}
