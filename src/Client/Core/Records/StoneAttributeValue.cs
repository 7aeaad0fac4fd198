using System.ComponentModel;
using System.Globalization;
using ProtoBuf;

namespace Sixfold;

[ProtoContract]
[ForScripts]
public sealed class StoneAttributeValue
{
    [ProtoMember(1)] public int type;
    [ProtoMember(2)] public string value;
    [ProtoMember(3), DefaultValue(1)] public int cu = 1;
    public int change;

    // What the server sent, and what was made of it.
    string? received;
    string? raised;

    public void Copy(StoneAttributeValue other)
    {
        type = other.type;
        value = other.value;
        cu = other.cu;
        change = other.change;
        received = other.received;
        raised = other.raised;
    }

    /// <summary>Makes the value that of a level, from what the server sent, however often this is called.</summary>
    [NotForScripts]
    public void Raise(int level)
    {
        if (value != raised)
            received = value;
        if (float.TryParse(received, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && Math.Abs(number * level) < 1e28f)
            value = raised = StringHelper.SevenDigits(number * level).ToString("0.############", CultureInfo.InvariantCulture);
    }
}
