using System.Runtime.InteropServices;

namespace Sixfold.Engine;

/// <summary>What a bundle says about one of its assets.</summary>
/// <param name="Checksum">None in files of earlier versions.</param>
sealed record BundleEntry(string Name, AssetKind Kind, long Offset, int Length, uint? Checksum)
{
    public bool Fits(byte[] data) => Checksum is null || Checksum == BundleFile.ChecksumOf(data);
}

/// <summary>One asset on its way into a bundle.</summary>
public sealed record BundlePart(string Name, AssetKind Kind, byte[] Data);

/// <summary>The layout of bundle files: a mark, the list of assets, then their data one after the other.</summary>
public static class BundleFile
{
    const uint Mark = 0x32424636;
    const uint MarkWithoutChecksums = 0x31424636;

    public static byte[] Write(IEnumerable<BundlePart> parts)
    {
        var all = parts.ToArray();
        using var bundle = new MemoryStream();
        using var writer = new BinaryWriter(bundle);
        writer.Write(Mark);
        writer.Write(all.Length);
        foreach (var (name, kind, data) in all)
        {
            writer.Write(name);
            writer.Write((byte)kind);
            writer.Write(data.Length);
            writer.Write(ChecksumOf(data));
        }

        foreach (var (_, _, data) in all)
            writer.Write(data);
        return bundle.ToArray();
    }

    /// <summary>Everything that <see cref="Write"/> was given.</summary>
    public static List<BundlePart> Read(byte[] bundle) =>
        ReadEntries(new MemoryStream(bundle)).ConvertAll(entry => new BundlePart(entry.Name, entry.Kind, bundle.AsSpan((int)entry.Offset, entry.Length).ToArray()));

    /// <summary>Damaged pictures can look whole to their decoder. This takes next to no time.</summary>
    internal static uint ChecksumOf(ReadOnlySpan<byte> data)
    {
        var sum = (uint)data.Length;
        foreach (var eight in MemoryMarshal.Cast<byte, ulong>(data))
            sum = BitOperations.Crc32C(sum, eight);
        foreach (var one in data[^(data.Length % sizeof(ulong))..])
            sum = BitOperations.Crc32C(sum, one);
        return sum;
    }

    internal static List<BundleEntry> ReadEntries(Stream file)
    {
        using var reader = new BinaryReader(file, System.Text.Encoding.UTF8, leaveOpen: true);
        var mark = file.Length < 8 ? 0 : reader.ReadUInt32();
        if (mark is not (Mark or MarkWithoutChecksums))
            throw new InvalidDataException("this is no bundle");
        var count = reader.ReadInt32();
        var heads = new List<(string Name, AssetKind Kind, int Length, uint? Checksum)>();
        for (var i = 0; i < count; i++)
            heads.Add((reader.ReadString(), (AssetKind)reader.ReadByte(), reader.ReadInt32(), mark == Mark ? reader.ReadUInt32() : null));

        var entries = new List<BundleEntry>();
        var offset = file.Position;
        foreach (var (name, kind, length, checksum) in heads)
        {
            if (length < 0 || length > file.Length - offset)
                throw new InvalidDataException("it is cut short");
            entries.Add(new BundleEntry(name, kind, offset, length, checksum));
            offset += length;
        }

        return entries;
    }
}
