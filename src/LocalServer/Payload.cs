namespace Sixfold.LocalServer;

/// <summary>What travels in a frame: a plain object, or a message in protocol-buffers form.</summary>
readonly record struct Payload(byte[] Bytes, bool IsMessage)
{
    public static Payload Object(ASObject content) => new(AMFCoder.Encode(content), false);

    public static Payload Message(object message) => new(ProtobufCoder.Encode(message)!, true);

    /// <summary>Gzipped when that is worth it.</summary>
    public (PayloadType Type, byte[] Bytes) Pack()
    {
        const int WorthPacking = 32 << 10;
        const PayloadType PlainMessage = (PayloadType)5;
        return (IsMessage, Bytes.Length < WorthPacking) switch
        {
            (false, true) => (PayloadType.Object, Bytes),
            (false, false) => (PayloadType.PackedObject, GZip.Compress(Bytes)),
            (true, true) => (PlainMessage, Bytes),
            (true, false) => (PayloadType.PackedMessage, GZip.Compress(Bytes)),
        };
    }
}
