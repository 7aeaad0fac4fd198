using System.Text;

namespace Sixfold.Engine;

/// <summary>Texts of files and answers.</summary>
public static class Utf8
{
    /// <summary>Leaves out the mark that some editors put before everything they write.</summary>
    public static string Read(ReadOnlySpan<byte> text) => Encoding.UTF8.GetString(text).TrimStart('\uFEFF');
}
