/*
 * Serializes id and level through Protobuf; the fields without a member number are left out.
 */
using ProtoBuf;

namespace Sixfold;

[ProtoContract]
[ForScripts]
public sealed class AwakenSkillVO
{
    [ProtoMember(1)] public int id;
    [ProtoMember(2)] public int level;
    public int place;
    public int wash;
    public int lvOpen;
    public int skid;
}
