/*
 * Nests an optional DiaminGiveinfoVO in a Protobuf message, so readers must allow for a null
 * giveinfo.
 */
using ProtoBuf;

namespace Sixfold;

[ProtoContract]
[ForScripts]
public sealed class DiamondBattleUserVal
{
    [ProtoMember(1)] public int mine_id;
    [ProtoMember(2)] public int pos;
    [ProtoMember(3)] public DiaminGiveinfoVO? giveinfo;
    [ProtoMember(4)] public int ctime;
}
