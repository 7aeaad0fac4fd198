/*
 * Turns text into Base64 and back, in UTF-8 for scripts, while C# callers may choose the encoding.
 */
using System.Text;

namespace Sixfold;

[ForScripts]
public static class Base64
{
    public static string Base64Encode(string source) => Base64Encode(Encoding.UTF8, source);

    [NotForScripts]
    public static string Base64Encode(Encoding encodeType, string source) => Convert.ToBase64String(encodeType.GetBytes(source));

    /// <summary>What is no Base64 comes back as it was.</summary>
    public static string Base64Decoede(string result) => Base64Decoede(Encoding.UTF8, result);

    [NotForScripts]
    public static string Base64Decoede(Encoding encodeType, string result)
    {
        try
        {
            return encodeType.GetString(Convert.FromBase64String(result));
        }
        catch (Exception exception) when (exception is FormatException or ArgumentException)
        {
            // ArgumentException also covers a null input, which therefore comes back as null.
            // Valid Base64 whose bytes are not valid UTF-8 does not get here, since Encoding.UTF8
            // puts replacement characters instead of throwing.
            return result;
        }
    }
}
