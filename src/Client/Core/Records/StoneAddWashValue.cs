/*
 * Holds one record of a stone's stone_add_data; StoneValue.Copy duplicates it through Copy, so two
 * stones don't share one.
 */
using ProtoBuf;

namespace Sixfold;

[ProtoContract]
[ForScripts]
public sealed class StoneAddWashValue
{
    [ProtoMember(1)] public int type;
    [ProtoMember(2)] public string value;
    [ProtoMember(3)] public int line;
    [ProtoMember(4)] public int od;

    public void Copy(StoneAddWashValue? other)
    {
        // Null leaves the present values alone instead of clearing them.
        if (other is null)
            return;
        type = other.type;
        value = other.value;
        line = other.line;
        od = other.od;
    }
}
