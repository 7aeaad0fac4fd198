/*
 * Takes a container of the older layout apart. ParseVTRBinHeader comes first; its offsets and
 * sizes tell ParseVTXmlSection and ParseVTLuaSection where to cut their sections out of the same
 * array. All three log what goes wrong with the data and return null, so callers have to test each
 * result.
 */
using System.Buffers.Binary;
using System.Text;
using System.Text.Json;

namespace Sixfold;

// The older layout: one section of tables as plain JSON behind a header of 13 bytes, and one of scripts back to back.
public static partial class VTDecryptorUtil
{
    /// <summary>
    /// Offsets count from the start of the container, header included; sizes are in bytes.
    /// </summary>
    public readonly record struct VTRBinHeader(ushort Version, uint XmlOffset, uint XmlSize, uint LuaOffset, uint LuaSize);

    public static VTRBinHeader? ParseVTRBinHeader(byte[] container)
    {
        // The last number starts at 20 and takes 4 bytes, so 24 is the least that can be read.
        if (container.Length < 24)
        {
            Logger.LogError("文件太小，无法包含完整的RBIN头");
            return null;
        }

        if (!HasMagic(container))
            return null;
        var header = new VTRBinHeader(
            BinaryPrimitives.ReadUInt16LittleEndian(container.AsSpan(4)), Number(container, 8), Number(container, 12), Number(container, 16), Number(container, 20));
        Logger.Log($"RBIN Header: Version={header.Version}, XML=({header.XmlOffset},{header.XmlSize}), Lua=({header.LuaOffset},{header.LuaSize})");
        return header;
    }

    static bool HasMagic(byte[] container)
    {
        var found = Encoding.ASCII.GetString(container, 0, magic.Length);
        if (found != magic)
            Logger.LogError("无效的RBIN文件魔数: " + found);
        return found == magic;
    }

    static uint Number(byte[] container, int offset) => BinaryPrimitives.ReadUInt32LittleEndian(container.AsSpan(offset));

    /// <summary>
    /// An offset or size beyond int.MaxValue throws here instead of turning negative, and AsSpan
    /// throws when the part reaches past the container. Both section parsers catch this and return
    /// null.
    /// </summary>
    static ReadOnlySpan<byte> Part(byte[] container, long offset, long size) => container.AsSpan(checked((int)offset), checked((int)size));

    /// <summary>The tables under the names of their record classes.</summary>
    public static List<XmlData>? ParseVTXmlSection(byte[] container, VTRBinHeader header)
    {
        try
        {
            // A section below 13 bytes gives null here, which the JSON reader sees as empty input
            // and rejects, so the method ends in the catch below.
            var text = LzmaDecompress(Part(container, header.XmlOffset, header.XmlSize).ToArray());
            var files = JsonSerializer.Deserialize<Dictionary<string, string>>(text)!;
            // This entry says which file belongs to which record class, so no table can be named
            // without it.
            if (!files.TryGetValue("Config.txt", out var map))
            {
                Logger.LogError("Config.txt未找到");
                return null;
            }

            var tables = new List<XmlData>();
            // Only listed files become tables. A listed file that is missing costs just that
            // table.
            foreach (var (file, name) in ParseConfigTxt(map))
            {
                if (files.TryGetValue(file, out var table))
                    tables.Add(new XmlData(name, table));
                else
                    Logger.LogWarning("XML文件缺失: " + file);
            }

            return tables;
        }
        catch (Exception exception)
        {
            Logger.LogError("解析XML段异常: " + exception.Message);
            return null;
        }
    }

    /// <summary>What lies behind the header, which this layout does not compress.</summary>
    public static byte[]? LzmaDecompress(byte[] data)
    {
        try
        {
            var header = ParseLzmaAloneHeader(data);
            Logger.LogWarning("LZMA解压使用简化实现，返回原始数据");
            // Only the offset is used, not the size or properties: 20 bytes in give the last 7
            // back.
            return data[header.DataOffset..];
        }
        catch (Exception exception)
        {
            Logger.LogError("LZMA解压失败: " + exception.Message);
            return null;
        }
    }

    /// <summary>A last script that is cut short is left out.</summary>
    public static Dictionary<string, byte[]>? ParseVTLuaSection(byte[] container, VTRBinHeader header)
    {
        try
        {
            var scripts = new Dictionary<string, byte[]>();
            var rest = Part(container, header.LuaOffset, header.LuaSize);
            // Each script is two blocks, name and then data. The loop ends at the first block that
            // can't be taken whole.
            while (TryTake(ref rest, out var name) && TryTake(ref rest, out var data))
            {
                var key = Encoding.UTF8.GetString(name);
                // A later script replaces an earlier one of the same name. The bytes are copied,
                // as the span only looks into the container.
                scripts[key] = data.ToArray();
                Logger.Log($"提取Lua文件: {key} ({data.Length} bytes)");
            }

            return scripts;
        }
        catch (Exception exception)
        {
            Logger.LogError("解析Lua段异常: " + exception.Message);
            return null;
        }
    }

    /// <summary>Bytes behind their length.</summary>
    static bool TryTake(ref ReadOnlySpan<byte> rest, out ReadOnlySpan<byte> bytes)
    {
        bytes = default;
        // The first test keeps the read from throwing on fewer than 4 bytes. Subtracting 4 from
        // the rest, not adding it to length, avoids overflow for a huge length. With 10 bytes
        // left, a length of 6 fits and 7 fails; 0 is valid and gives an empty block.
        if (rest.Length < 4 || BinaryPrimitives.ReadInt32LittleEndian(rest) is var length && (length < 0 || length > rest.Length - 4))
            return false;
        bytes = rest.Slice(4, length);
        // Moves the caller's span past the block; after a failure it stays where it was.
        rest = rest[(4 + length)..];
        return true;
    }
}
