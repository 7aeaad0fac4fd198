using System.Globalization;

namespace Sixfold;

/// <summary>Small things that everything needs, and the way to the tables and functions of the scripts.</summary>
[ForScripts]
public static partial class Util
{
    /// <summary>Where the game keeps its files; ends with a slash.</summary>
    public static string DataPath => Services.Desktop.DataFolder + "/";

    public static string DataPathAssetBundle => DataPath + "assetbundle/";

    /// <summary>Read-only files that came with the program; ends with a slash.</summary>
    public static string AppContentPath() => Services.Desktop.ProgramFolder + "/";

    /// <summary>Texts are parsed, fractions rounded.</summary>
    public static int Int(object? value) => Convert.ToInt32(value, CultureInfo.InvariantCulture);

    public static long Long(object? value) => Convert.ToInt64(value, CultureInfo.InvariantCulture);

    /// <summary>With two decimals.</summary>
    public static float Float(object? value) => (float)Math.Round((double)Convert.ToSingle(value, CultureInfo.InvariantCulture), 2);

    /// <summary>From min up to, but not including, max.</summary>
    public static int Random(int min, int max) => Services.Random.Next(min, max);

    public static float Random(float min, float max) => min + Services.Random.NextSingle() * (max - min);

    /// <summary>What stands behind the last "_".</summary>
    public static string Uid(string uid) => uid[(uid.LastIndexOf('_') + 1)..];

    /// <summary>Milliseconds since 1970.</summary>
    public static long GetTime() => Services.Clock.GetUtcNow().ToUnixTimeMilliseconds();

    public static string md5(string source) => MD5.GetMd5String(source);

    /// <summary>A folder that stands where a file belongs would stop every download of it.</summary>
    [NotForScripts]
    public static void MakeWayForFile(string path)
    {
        if (Directory.Exists(path))
            Directory.Delete(path, recursive: true);
    }

    public static string md5file(string file)
    {
        try
        {
            using var stream = File.OpenRead(file);
            return Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(stream));
        }
        catch (Exception exception)
        {
            throw new IOException("md5file() fail, error:" + exception.Message, exception);
        }
    }

    /// <summary>icon-1a2b3c.png is icon.png.</summary>
    public static string GetFileNameWithoutMD5(string name)
    {
        if (name.Split('-') is not [var first, var second, ..])
            return name;
        return second.Split('.') is [_, var ending, ..] ? first + "." + ending : first;
    }

    public static void ClearMemory()
    {
        GC.Collect();
        AssetManager.Instace.UnloadUnsed();
        ScriptManager.LuaManager?.LuaGC();
    }

    public static void Log(string text) => Logger.Log(text);

    public static void LogWarning(string text) => Logger.LogWarning(text);

    public static void LogError(string text) => Logger.LogError(text);
}
