using System.Globalization;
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

    /// <summary>The owned thing itself, when a rune stone is meant.</summary>
    public string tid;

    ResourceValue Thing => new() { bid = bid, ctype = ctype, id = id, num = num, tid = int.TryParse(tid, CultureInfo.InvariantCulture, out var number) ? number : 0 };

    /// <summary>An owned record that shows this thing, chosen by <see cref="ctype"/>; itself for what has none.</summary>
    public object ToValue() => Thing.ToValue() is var value and not ResourceValue ? value : this;

    /// <summary>The same, chosen by <see cref="bid"/>.</summary>
    public object ToValueByBID() => bid == ResourceType.ResourceBid ? Thing : Thing.ToValueByBID() is var value and not ResourceValue ? value : this;
}
