/*
 * Carries a line and its list of wash entries through protobuf; Copy overwrites both, keeping a
 * null list or entry null.
 */
using ProtoBuf;

namespace Sixfold;

[ProtoContract]
[ForScripts]
public sealed class StoneWashValue
{
    [ProtoMember(1)] public int line;
    [ProtoMember(2)] public StoneAddWashValue?[]? list;

    public void Copy(StoneWashValue other)
    {
        line = other.line;
        list = other.list is null ? null : Array.ConvertAll(other.list, static washed => washed is null ? null : ObjectHelper.Copy(washed));
    }
}
