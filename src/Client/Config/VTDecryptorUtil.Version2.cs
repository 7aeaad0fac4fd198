/*
 * Unpacks version 2 containers: a header says where the file list and the data lie, the list is
 * LZMA-compressed JSON, and each entry is compressed by itself. Both ParseVTRBinFileV2 methods go
 * through ReadEntries, which parses the header, unpacks the list, picks the entries of one type
 * and has each cut out and unpacked. A bad header or list gives null, but a failing entry throws,
 * and the caller of these readers turns that into null for the whole package.
 */
using System.Text.Json;

namespace Sixfold;

// The present layout: a compressed list of files, and each file by itself.
public static partial class VTDecryptorUtil
{
    public readonly record struct VTRBinHeaderV2(
        ushort Version, ushort HeaderSize, uint TableOffset, uint TableSize, uint DataOffset, uint DataSize, uint Flags);

    public sealed class VTRBinTableMeta
    {
        public VTRBinEntryMeta[]? entries;
        public VTRBinStats? stats;
    }

    public sealed class VTRBinStats
    {
        public int total_files;
        public string? compression;
    }

    public sealed class VTRBinEntryMeta
    {
        public string name = "";
        public string type = "";
        public int offset;
        public int size;
        public int orig;
        public string compress = "";
    }

    public static VTRBinHeaderV2? ParseVTRBinHeaderV2(byte[] container)
    {
        // The last field starts at 24 and takes four bytes, hence 28.
        if (container.Length < 28)
        {
            Logger.LogError("文件太小，无法包含完整的RBIN v2头");
            return null;
        }

        // The word at 4 holds two fields: 0x001C0002 gives version 2 from its low half and header
        // size 28 from its high half.
        return !HasMagic(container) ? null : new VTRBinHeaderV2(
            (ushort)Number(container, 4), (ushort)(Number(container, 4) >> 16),
            Number(container, 8), Number(container, 12), Number(container, 16), Number(container, 20), Number(container, 24));
    }

    public static List<XmlData>? ParseVTRBinFileV2_Xml(byte[] container) => ReadEntries(container, "xml", isLogged: true) is { } files
        ? [.. files.Select(file => new XmlData(file.Name, Utf8.Read(file.Data)))]
        : null;

    public static Dictionary<string, byte[]>? ParseVTRBinFileV2_Lua(byte[] container)
    {
        if (ReadEntries(container, "lua", isLogged: false) is not { } files)
            return null;
        var scripts = new Dictionary<string, byte[]>();
        // Of two scripts with one name the later wins, while the list of tables keeps both.
        foreach (var (name, data) in files)
            scripts[name] = data;
        return scripts;
    }

    static List<(string Name, byte[] Data)>? ReadEntries(byte[] container, string type, bool isLogged)
    {
        if (ParseVTRBinHeaderV2(container) is not { } header
            || DecompressLzmaAlone(Part(container, header.TableOffset, header.TableSize).ToArray(), 0) is not { } list)
            return null;
        // The options matter because the list's classes have fields, not properties. JSON null or
        // missing entries fail the pattern; an empty list passes.
        if (JsonSerializer.Deserialize<VTRBinTableMeta>(list, json) is not { entries: { } entries } table)
        {
            Logger.LogError("RBIN v2 文件表为空");
            return null;
        }

        if (isLogged && table.stats is { } stats)
            Logger.Log($"RBIN v2 统计: 总文件 {stats.total_files}, 压缩: {stats.compression}");
        return [.. entries.Where(entry => entry.type == type).Select(entry => (entry.name, Read(container, header, entry)))];
    }

    static byte[] Read(byte[] container, VTRBinHeaderV2 header, VTRBinEntryMeta entry)
    {
        // Offsets count from the start of the data: DataOffset 1000 and offset 24 give 1024. The
        // sum is a long, so it can't wrap at 32 bits.
        var stored = Part(container, header.DataOffset + (long)entry.offset, entry.size).ToArray();
        try
        {
            // Null becomes an exception so that it is logged with the entry's details like any
            // other failure.
            return DecompressByMethod(entry.compress, stored, entry.orig) ?? throw new InvalidDataException(entry.name);
        }
        catch (Exception exception)
        {
            Logger.LogError($"解压失败: 条目={entry.name}, 方法={entry.compress}, 大小={stored.Length}, 头16={Hex(stored, 16)}, 错误={exception.Message}");
            throw;
        }
    }

    static string Hex(byte[] data, int most) => BitConverter.ToString(data, 0, Math.Min(data.Length, most));
}
