/*
 * Reads the fixed big-endian header of a frame, then lets the private Decode unpack the payload
 * and choose between AMF, raw bytes and a registered message class. Failures there, thrown or
 * returned, end as a ReceiveFailed record that keeps the request's numbers.
 */
using System.Buffers.Binary;
using System.Collections.Concurrent;

namespace Sixfold;

/// <summary>Makes records of reply frames. A frame that cannot be read becomes a report and costs nothing but itself.</summary>
public sealed class ReplyDecoder
{
    const int Undecodable = -2;
    const int UnknownType = -3;

    /// <summary>The message classes of protocol-buffers replies by pair.</summary>
    public readonly ConcurrentDictionary<string, Type> Types = [];

    /// <summary>Of the request that the frame answers.</summary>
    public static int NumberOf(byte[] frame) => BinaryPrimitives.ReadInt32BigEndian(frame);

    public SocketProtocol Decode(byte[] frame)
    {
        // These reads stand outside the try, so the frame must hold the whole header;
        // SocketClient's FrameReader rejects lengths below ReplyHeader.
        var record = new SocketProtocol
        {
            Status = EReplyStatus.Received,
            Sn = NumberOf(frame),
            Dest = BinaryPrimitives.ReadInt32BigEndian(frame.AsSpan(4)),
            Cmd = BinaryPrimitives.ReadInt32BigEndian(frame.AsSpan(8)),
            Time = BinaryPrimitives.ReadInt64BigEndian(frame.AsSpan(12)),
        };
        try
        {
            var type = (PayloadType)BinaryPrimitives.ReadInt32BigEndian(frame.AsSpan(20));
            var error = Decode(record, type, frame[SocketClient.ReplyHeader..]);
            return error == 0 ? record : Failed(record, error);
        }
        catch (Exception exception)
        {
            Log.Warning($"The reply {record.Dest}-{record.Cmd} cannot be read: {exception.Message}");
            return Failed(record, Undecodable);
        }
    }

    int Decode(SocketProtocol record, PayloadType type, byte[] payload)
    {
        if (type is PayloadType.PackedObject or PayloadType.PackedMessage)
            payload = GZip.Decompress(payload);
        // The unpacked size, since that is what the record occupies while it waits in
        // SocketClient's queue.
        record.Size = payload.Length;
        if (type is PayloadType.Object or PayloadType.PackedObject)
        {
            record.Response = AMFCoder.Decode(payload);
            return 0;
        }

        record.ResponseBytes = new ByteBuffer(payload);
        var pair = (record.Dest, record.Cmd);
        // Two pairs go against their type: 42-2 is decoded as a message although it comes as
        // Bytes, and 2-24 stays raw after unpacking.
        var isRaw = type is PayloadType.Bytes or PayloadType.MoreBytes ? pair != (42, 2) : type is PayloadType.PackedMessage && pair == (2, 24);
        if (isRaw)
            return 0;
        if (!Types.TryGetValue(SocketManager.CreateKey(record.Dest, record.Cmd), out var messageType))
            return UnknownType;
        record.Response = new ASObject { ["data"] = ProtobufCoder.Decode(payload, messageType) };
        return 0;
    }

    /// <summary>
    /// A fresh record, so a half-decoded response or its bytes don't travel on with the failure.
    /// </summary>
    static SocketProtocol Failed(SocketProtocol record, int error) =>
        new() { Status = EReplyStatus.ReceiveFailed, Sn = record.Sn, Dest = record.Dest, Cmd = record.Cmd, Error = error };
}
