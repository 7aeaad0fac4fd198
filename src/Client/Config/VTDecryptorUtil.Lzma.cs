using System.Buffers.Binary;
using SharpCompress.Compressors.LZMA;

namespace Sixfold;

// Streams that begin with 5 bytes of properties and 8 bytes of size.
public static partial class VTDecryptorUtil
{
    const int lzmaHeaderSize = 13;

    /// <summary>The size is -1 when the stream does not say it.</summary>
    public readonly record struct LzmaHeaderInfo(byte[] Properties, long Size, int DataOffset);

    public static LzmaHeaderInfo ParseLzmaAloneHeader(byte[] data) => data.Length < lzmaHeaderSize
        ? throw new InvalidDataException("LZMA Alone数据长度不足13字节")
        : new LzmaHeaderInfo(data[..5], BinaryPrimitives.ReadInt64LittleEndian(data.AsSpan(5)), lzmaHeaderSize);

    public static byte[]? DecompressByMethod(string method, byte[] data, int expectedSize) => method.ToLowerInvariant() switch
    {
        "" => throw new InvalidDataException("压缩类型为空"),
        "none" => data,
        "lzma" when data.Length >= lzmaHeaderSize => DecompressLzmaAlone(data, expectedSize),
        "lzma" => throw new InvalidDataException("LZMA Alone数据长度不足(需>=13字节)"),
        _ => throw new InvalidDataException("未知的压缩方案: " + method),
    };

    /// <param name="data">The whole stream.</param>
    /// <param name="expectedSize">Counts when the stream does not say its own size; 0 when unknown.</param>
    public static byte[]? DecompressLzmaAlone(byte[]? data, int expectedSize)
    {
        if (data is null || data.Length < lzmaHeaderSize)
        {
            Logger.LogError("LZMA Alone数据长度不足");
            return null;
        }

        try
        {
            var header = ParseLzmaAloneHeader(data);
            var size = Math.Max(header.Size, -1);
            if (size < 0 && expectedSize > 0)
            {
                size = expectedSize;
                Logger.Log("[LZMA] 使用元数据orig作为目标大小: " + size);
            }

            return Decode(data, header, size);
        }
        catch (Exception exception)
        {
            Logger.LogError("LZMA解码失败: " + exception.Message);
            Logger.LogError($"[LZMA] 首{Math.Min(data.Length, 32)}字节: {Hex(data, 32)}");
            return null;
        }
    }

    static byte[] Decode(byte[] data, LzmaHeaderInfo header, long size)
    {
        using var output = new MemoryStream();
        using var input = new WholeInput(data, header.DataOffset);
        using var stream = new LzmaStream(header.Properties, input, input.Length, size);
        try
        {
            if (size >= 0)
                stream.CopyTo(output);
            else
                CopyByteByByte(stream, output);
        }
        catch (EndOfStreamException) when (size < 0)
        {
            Logger.LogWarning("LZMA解码兼容重试：使用(-1,-1)长度参数");
        }

        return size < 0 || output.Length == size ? output.ToArray() : throw new EndOfStreamException();
    }

    /// <summary>What marks no end, either, goes on to the last byte of its input. A longer read that runs into it would lose what it had decoded.</summary>
    static void CopyByteByByte(LzmaStream stream, MemoryStream output)
    {
        while (stream.ReadByte() is var next and >= 0)
            output.WriteByte((byte)next);
    }

    /// <summary>The decoder takes the end of its input for endless zeros, and would go on for ever.</summary>
    sealed class WholeInput(byte[] data, int offset) : MemoryStream(data, offset, data.Length - offset)
    {
        public override int Read(byte[] buffer, int offset, int count) =>
            base.Read(buffer, offset, count) is var read && read == 0 && count > 0 ? throw new EndOfStreamException() : read;

        public override int ReadByte() => base.ReadByte() is var read && read < 0 ? throw new EndOfStreamException() : read;
    }
}
