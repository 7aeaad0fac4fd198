using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Sixfold.LocalServer;

/// <summary>Tells whether a row is still what was written: a database notices damage to its structure, and none to what it holds.</summary>
static class Checksum
{
    public static long Of(KeptRow row) => Add(Add(0, Encoding.UTF8.GetBytes($"{row.Owner}/{row.Part}/")), row.Text);

    static uint Add(uint sum, ReadOnlySpan<byte> bytes)
    {
        var words = MemoryMarshal.Cast<byte, ulong>(bytes);
        foreach (var word in words)
            sum = BitOperations.Crc32C(sum, word);
        foreach (var rest in bytes[(words.Length * sizeof(ulong))..])
            sum = BitOperations.Crc32C(sum, rest);
        return sum;
    }
}
