/*
 * Packs an atlas's sheet names, density and pictures into bytes and builds the Atlas from them
 * again. Each picture refers to its sheet by position in the list of names that comes first.
 * Nothing in the data marks where a value begins, so Write and Read must keep exactly the same
 * order.
 */
using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>The list of an atlas's pictures as it lies in a bundle, beside the sheets that hold them.</summary>
public static class AtlasFile
{
    public static byte[] Write(IReadOnlyList<string> sheets, IEnumerable<(string Name, int Sheet, SKRectI Place, Borders Borders)> pictures, float density = 1)
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write7BitEncodedInt(sheets.Count);
        foreach (var sheet in sheets)
            writer.Write(sheet);
        writer.Write(density);
        var all = pictures.ToArray();
        writer.Write7BitEncodedInt(all.Length);
        foreach (var (name, sheet, place, borders) in all)
        {
            writer.Write(name);
            // Width and height are stored, not right and bottom: a place from 10 to 30 across
            // becomes 10 and 20.
            foreach (var number in (ReadOnlySpan<int>)[sheet, place.Left, place.Top, place.Width, place.Height, borders.Left, borders.Top, borders.Right, borders.Bottom])
                writer.Write7BitEncodedInt(number);
        }

        return file.ToArray();
    }

    internal static Atlas Read(string name, byte[] data, Func<string, Image?> findSheet)
    {
        using var reader = new BinaryReader(new MemoryStream(data));
        var sheets = new Image[reader.Read7BitEncodedInt()];
        // A single sheet that can't be found fails the whole atlas, even if no picture uses it.
        for (var i = 0; i < sheets.Length; i++)
            sheets[i] = findSheet(reader.ReadString()) ?? throw new InvalidDataException("one of its sheets is missing");
        var density = reader.ReadSingle();
        var pictures = new AtlasPicture[reader.Read7BitEncodedInt()];
        for (var i = 0; i < pictures.Length; i++)
        {
            var picture = reader.ReadString();
            var sheet = sheets[reader.Read7BitEncodedInt()];
            // C# evaluates arguments from left to right, which matches these reads to left, top,
            // width and height.
            var place = SKRectI.Create(reader.Read7BitEncodedInt(), reader.Read7BitEncodedInt(), reader.Read7BitEncodedInt(), reader.Read7BitEncodedInt());
            pictures[i] = new AtlasPicture(picture, sheet, place, new(reader.Read7BitEncodedInt(), reader.Read7BitEncodedInt(), reader.Read7BitEncodedInt(), reader.Read7BitEncodedInt()), density);
        }

        return new Atlas(name, pictures);
    }
}
