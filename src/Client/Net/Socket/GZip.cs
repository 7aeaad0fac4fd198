/*
 * Packs and unpacks whole byte arrays in memory; unpacking goes piece by piece so that the size
 * limit applies while the data grows.
 */
using System.IO.Compression;

namespace Sixfold;

/// <summary>Unpacks payloads, but never more than the game could mean.</summary>
public static class GZip
{
    public const int MaxUnpacked = 16 << 20;

    public static byte[] Decompress(byte[] bytes)
    {
        using var packed = new GZipStream(new MemoryStream(bytes, false), CompressionMode.Decompress);
        using var unpacked = new MemoryStream(Math.Min(bytes.Length * 4, MaxUnpacked));
        Span<byte> part = stackalloc byte[4096];
        while (packed.Read(part) is var count and > 0)
        {
            // Checked before the piece is stored: exactly 16 MiB passes, one byte more throws.
            if (unpacked.Length + count > MaxUnpacked)
                throw new InvalidDataException("a payload unpacks to more than the game accepts");
            unpacked.Write(part[..count]);
        }

        return unpacked.ToArray();
    }

    public static byte[] Compress(byte[] bytes)
    {
        using var packed = new MemoryStream();
        // The inner block closes the stream first, which writes the end of the packed data;
        // ToArray still works afterwards.
        using (var stream = new GZipStream(packed, CompressionLevel.Fastest))
            stream.Write(bytes);
        return packed.ToArray();
    }
}
