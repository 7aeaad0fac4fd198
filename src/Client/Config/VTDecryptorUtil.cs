using System.Buffers.Binary;
using System.Collections;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Sixfold;

/// <summary>
/// Reads the package that brings the configuration tables and the scripts: enciphered as a whole, with compressed parts inside.
/// Whatever is wrong with one is logged and ends in null.
/// </summary>
public static partial class VTDecryptorUtil
{
    const string magic = "VTRB";

    static readonly JsonSerializerOptions json = new() { IncludeFields = true };

    /// <summary>The tables, or null.</summary>
    public static List<XmlData>? ParseVTRBinFile(byte[] data, string password, bool useAes) =>
        Read(data, password, useAes, "XML", ParseVTRBinFileV2_Xml, ParseVTXmlSection);

    /// <summary>The compiled scripts by name, or null.</summary>
    public static Dictionary<string, byte[]>? ExtractVTLuaBytes(byte[] data, string password, bool useAes) =>
        Read(data, password, useAes, "Lua", ParseVTRBinFileV2_Lua, ParseVTLuaSection);

    static T? Read<T>(byte[] data, string password, bool useAes, string kind, Func<byte[], T?> readVersion2, Func<byte[], VTRBinHeader, T?> readVersion1)
        where T : class, ICollection
    {
        try
        {
            if (Open(data, password, useAes) is not { } container)
                return null;
            T? files;
            if (IsVersion2(container))
                files = readVersion2(container);
            else if (ParseVTRBinHeader(container) is { } header)
                files = readVersion1(container, header);
            else
                throw new InvalidDataException("RBIN文件头解析失败");
            Logger.Log($"VT RBIN解析完成，{kind}文件数量: {files?.Count ?? 0}");
            return files;
        }
        catch (Exception exception)
        {
            Logger.LogError("解析VT RBIN文件异常: " + exception.Message);
            return null;
        }
    }

    static byte[]? Open(byte[] data, string password, bool useAes)
    {
        var container = useAes ? AESDecrypt(data, password) : data;
        if (container is null)
            Logger.LogError("AES解密失败");
        else if (container.Length < 8)
            Logger.LogError("RBIN数据长度过小");
        else
            return container;
        return null;
    }

    static bool IsVersion2(byte[] container) => BinaryPrimitives.ReadUInt16LittleEndian(container.AsSpan(4)) == 2;

    public static byte[]? AESDecrypt(byte[] encBytes, string password)
    {
        Logger.Log("encBytes length: " + encBytes.Length);
        try
        {
            using var aes = Aes.Create();
            aes.Key = PackageKey(password);
            return aes.DecryptCbc(encBytes, Encoding.UTF8.GetBytes(BuildSettings.Current.PackageVector));
        }
        catch (CryptographicException exception)
        {
            Console.WriteLine("解密异常: " + exception.Message);
            return null;
        }
    }

    /// <summary>The password's bytes, filled up or cut to the length of a key.</summary>
    public static byte[] PackageKey(string password)
    {
        var key = Encoding.UTF8.GetBytes(password);
        Array.Resize(ref key, 32);
        return key;
    }

    /// <summary>
    /// Which table file becomes which record class: lines of file=class. Lines that begin with ? are remarks.
    /// </summary>
    public static Dictionary<string, string> ParseConfigTxt(string configTxt)
    {
        var classes = new Dictionary<string, string>();
        foreach (var line in configTxt.ReplaceLineEndings("\n").Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            if (line[0] == '?' || line.Split('=', 2, StringSplitOptions.TrimEntries) is not [{ Length: > 0 } file, { Length: > 0 } name])
                continue;
            classes[TableFile(file)] = name;
        }

        return classes;
    }

    /// <summary>Names of tables stand with and without their ending.</summary>
    internal static string TableFile(string name) => name.EndsWith(".xml", StringComparison.Ordinal) ? name : name + ".xml";
}
