/*
 * Makes a new writer or reader for each call, so one payload's references never reach another.
 * Decode returns the first value and ignores bytes after it.
 */
namespace Sixfold;

/// <summary>One value to a payload and back.</summary>
[ForScripts]
public static class AMFCoder
{
    public static byte[] Encode(object? data)
    {
        var writer = new AMFWriter();
        writer.WriteAMF3Data(data);
        return writer.ToArray();
    }

    public static object? Decode(ReadOnlyMemory<byte> bytes) => new AMFReader(bytes).ReadAMF3Data();
}
