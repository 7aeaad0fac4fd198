/*
 * Converts messages with protobuf-net, for types known only at run time as well as for those named
 * in the code.
 */
using ProtoBuf;

namespace Sixfold;

/// <summary>Messages in protocol-buffers form.</summary>
public static class ProtobufCoder
{
    public static byte[]? Encode(object? data)
    {
        // Null stays null, which keeps it apart from a message that encodes to no bytes.
        if (data is null)
            return null;
        using var stream = new MemoryStream();
        Serializer.NonGeneric.Serialize(stream, data);
        return stream.ToArray();
    }

    public static object Decode(ReadOnlyMemory<byte> bytes, Type type) => Serializer.NonGeneric.Deserialize(type, bytes);

    public static T Decode<T>(ReadOnlyMemory<byte> bytes) => Serializer.Deserialize<T>(bytes);
}
