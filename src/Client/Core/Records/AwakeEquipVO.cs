using ProtoBuf;

namespace Sixfold;

/// <summary>The item templates in the four awakening slots of a hero.</summary>
[ProtoContract]
[ForScripts]
public sealed class AwakeEquipVO
{
    [ProtoMember(1)] public int awaken_equip1;
    [ProtoMember(2)] public int awaken_equip2;
    [ProtoMember(3)] public int awaken_equip3;
    [ProtoMember(4)] public int awaken_equip4;

    /// <summary>Places count from 1.</summary>
    [NotForScripts]
    public int At(int place) => place switch
    {
        1 => awaken_equip1,
        2 => awaken_equip2,
        3 => awaken_equip3,
        4 => awaken_equip4,
        _ => 0,
    };
}
