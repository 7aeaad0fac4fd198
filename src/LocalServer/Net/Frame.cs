/*
 * Translates between the bytes on the wire and the parts of a message: Read takes a request apart,
 * and Write puts a reply or push together.
 */
using System.Buffers.Binary;

namespace Sixfold.LocalServer;

/// <summary>One request as it came in.</summary>
readonly record struct Frame(int Number, int Module, int Command, ASObject Content)
{
    /// <summary>
    /// Three big-endian ints of 4 bytes each are read from 0, 4 and 8, and the content from
    /// RequestHeader on. Content that decodes to something other than an ASObject becomes an empty
    /// one.
    /// </summary>
    public static Frame Read(byte[] bytes) => new(
        BinaryPrimitives.ReadInt32BigEndian(bytes),
        BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(4)),
        BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(8)),
        AMFCoder.Decode(bytes.AsMemory(SocketClient.RequestHeader)) as ASObject ?? []);

    /// <summary>A reply or push.</summary>
    public static byte[] Write(int number, int module, int command, long time, Payload payload)
    {
        var (type, bytes) = payload.Pack();
        return Write(number, module, command, time, type, bytes);
    }

    public static byte[] Write(int number, int module, int command, long time, PayloadType type, byte[] payload)
    {
        var frame = new CSByteBuffer(SocketClient.HEAD_LENGTH + SocketClient.ReplyHeader + payload.Length);
        frame.Write(SocketClient.PACKAGE_HEAD);
        // The length leaves out the HEAD_LENGTH bytes: a payload of 10 gives ReplyHeader + 10.
        frame.Write(SocketClient.ReplyHeader + payload.Length);
        frame.Write(number);
        frame.Write(module);
        frame.Write(command);
        frame.Write(time);
        frame.Write((int)type);
        frame.Write(payload);
        return frame.Written.ToArray();
    }
}
