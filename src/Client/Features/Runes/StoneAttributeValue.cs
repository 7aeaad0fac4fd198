/*
 * Carries one attribute as a protobuf message; change has no member number, so it isn't
 * serialized, yet Copy takes it along.
 */
using ProtoBuf;

namespace Sixfold;

[ProtoContract]
[ForScripts]
public sealed class StoneAttributeValue
{
    [ProtoMember(1)] public int type;
    [ProtoMember(2)] public string value;
    [ProtoMember(3)] public int cu = 1;
    public int change;

    public void Copy(StoneAttributeValue other)
    {
        type = other.type;
        value = other.value;
        cu = other.cu;
        change = other.change;
    }
}
