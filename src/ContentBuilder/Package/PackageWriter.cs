/*
 * Builds a package in memory: a fixed header, a compressed JSON list of the files, then their data
 * back to back in the same order. Write needs the stored sizes before it can make the list, and
 * the list's size before the header. The whole container is encrypted last, header included.
 */
using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using SharpCompress.Compressors.LZMA;

namespace Sixfold.ContentBuilder.Package;

/// <summary>Writes the package that <see cref="VTDecryptorUtil"/> reads.</summary>
public static class PackageWriter
{
    const int headerSize = 28;

    public static byte[] Write(IReadOnlyList<PackageFile> files, BuildSettings settings)
    {
        var stored = files.Select(static file => file.IsCompressed ? Compress(file.Data) : file.Data).ToArray();
        var list = Compress(List(files, stored));

        using var container = new MemoryStream();
        container.Write(Header(list.Length, stored.Sum(static data => data.Length)));
        container.Write(list);
        foreach (var data in stored)
            container.Write(data);

        using var aes = Aes.Create();
        aes.Key = VTDecryptorUtil.PackageKey(settings.PackagePassword);
        // The vector must come to 16 bytes in UTF-8, one AES block. Padding makes the result 1 to
        // 16 bytes longer than the container.
        return aes.EncryptCbc(container.ToArray(), Encoding.UTF8.GetBytes(settings.PackageVector));
    }

    static byte[] Header(int listSize, int dataSize)
    {
        var header = new byte[headerSize];
        "VTRB"u8.CopyTo(header);
        BinaryPrimitives.WriteUInt16LittleEndian(header.AsSpan(4), 2);
        BinaryPrimitives.WriteUInt16LittleEndian(header.AsSpan(6), headerSize);
        // With a list of 100 bytes these fields read 28, 100 and 128: the list follows the header,
        // and the data follows the list.
        BinaryPrimitives.WriteInt32LittleEndian(header.AsSpan(8), headerSize);
        BinaryPrimitives.WriteInt32LittleEndian(header.AsSpan(12), listSize);
        BinaryPrimitives.WriteInt32LittleEndian(header.AsSpan(16), headerSize + listSize);
        BinaryPrimitives.WriteInt32LittleEndian(header.AsSpan(20), dataSize);
        return header;
    }

    static byte[] List(IReadOnlyList<PackageFile> files, byte[][] stored)
    {
        // Counts from the start of the data, not of the container: sizes 10 and 20 give offsets 0
        // and 10. ToArray runs the counting lambda just once for each file; enumerating again
        // would count on from the end.
        var offset = 0;
        var entries = files.Select((file, i) => new
        {
            name = file.Name,
            type = file.Type,
            offset = (offset += stored[i].Length) - stored[i].Length,
            size = stored[i].Length,
            orig = file.Data.Length,
            compress = file.IsCompressed ? "lzma" : "none",
        }).ToArray();
        return JsonSerializer.SerializeToUtf8Bytes(new { entries, stats = new { total_files = files.Count, compression = "lzma" } });
    }

    /// <summary>With 5 bytes of properties and 8 of size in front.</summary>
    public static byte[] Compress(byte[] data)
    {
        using var output = new MemoryStream();
        // Leaves room for the 5 + 8 bytes that are filled in below, once the encoder has run.
        output.Position = 13;
        byte[] properties;
        using (var stream = new LzmaStream(LzmaEncoderProperties.Default, false, output))
        {
            properties = stream.Properties;
            stream.Write(data, 0, data.Length);
        }

        // Only after the stream is disposed, since the encoder writes its last bytes then.
        var result = output.ToArray();
        properties.CopyTo(result, 0);
        BinaryPrimitives.WriteInt64LittleEndian(result.AsSpan(5), data.Length);
        return result;
    }
}
