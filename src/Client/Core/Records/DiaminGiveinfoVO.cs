using ProtoBuf;

namespace Sixfold;

[ProtoContract]
[ForScripts]
public sealed class DiaminGiveinfoVO
{
    [ProtoMember(1)] public int bid;
    [ProtoMember(2)] public string ctype;
    [ProtoMember(3)] public int id;
    [ProtoMember(4)] public int num;
    [ProtoMember(5)] public string name;
    public string tid;
}
