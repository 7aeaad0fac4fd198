using System.Globalization;
using System.Text;
using SkiaSharp;
using Sixfold.Engine;

namespace Sixfold.ContentBuilder.Sources;

/// <summary>Lays the pictures of a folder out on as few sheets as rows of falling height allow.</summary>
static class AtlasPacker
{
    public const string Version = "5";

    /// <summary>
    /// Lists for each stretchable picture "name left top right bottom", the borders that keep their size;
    /// "density 1.5" says that all pictures have so many pixels for each unit.
    /// </summary>
    const string slicesFile = "slices.txt";

    /// <summary>A few middling sheets are decoded side by side, and only those of which something is shown.</summary>
    const int largest = 1024;
    const int gap = 2;

    public static IEnumerable<BundlePart> Pack(string atlas, (string Name, byte[] Data)[] files)
    {
        var lines = ReadLines(files.FirstOrDefault(static file => file.Name == slicesFile).Data ?? []);
        var slices = lines.Where(static words => words.Length == 5)
            .ToDictionary(static words => words[0], static words => new Borders((int)Number(words[1]), (int)Number(words[2]), (int)Number(words[3]), (int)Number(words[4])));
        var density = lines.Find(static words => words is ["density", _]) is [_, var number] ? Number(number) : 1;
        var pictures = files.Where(static file => file.Name != slicesFile)
            .Select(static file => (Name: Path.GetFileNameWithoutExtension(file.Name), Bitmap: SKBitmap.Decode(file.Data) ?? throw new InvalidDataException($"{file.Name} is no picture")))
            .OrderByDescending(static picture => picture.Bitmap.Height).ThenByDescending(static picture => picture.Bitmap.Width)
            .ThenBy(static picture => picture.Name, StringComparer.Ordinal).ToArray();
        var places = Place([.. pictures.Select(static picture => new SKSizeI(picture.Bitmap.Width, picture.Bitmap.Height))]);

        var painted = files.All(static file => file.Name == slicesFile || file.Data.AsSpan().StartsWith("RIFF"u8));
        var sheets = places.Select(static place => place.Sheet).Distinct().ToArray();
        string SheetName(int sheet) => $"{atlas}~{sheet}";
        yield return new BundlePart(atlas, AssetKind.Atlas, AtlasFile.Write([.. sheets.Select(SheetName)],
            pictures.Select((picture, i) => (picture.Name, places[i].Sheet, places[i].Area, slices.GetValueOrDefault(picture.Name))), density));
        foreach (var sheet in sheets)
            yield return new BundlePart(SheetName(sheet), AssetKind.Image, Draw([.. pictures.Select((picture, i) => (picture.Bitmap, places[i])).Where(item => item.Item2.Sheet == sheet).Select(static item => (item.Bitmap, item.Item2.Area))], painted));
        foreach (var (_, bitmap) in pictures)
            bitmap.Dispose();
    }

    /// <summary>In rows from the top; the pictures come by falling height.</summary>
    static (int Sheet, SKRectI Area)[] Place(SKSizeI[] sizes)
    {
        var places = new (int, SKRectI)[sizes.Length];
        var area = sizes.Sum(static size => (long)(size.Width + gap) * (size.Height + gap));
        var width = Math.Min(largest, Math.Max(sizes.Max(static size => size.Width), (int)Math.Sqrt(area * 1.1)));
        var (sheet, x, y, rowHeight) = (0, 0, 0, 0);
        for (var i = 0; i < sizes.Length; i++)
        {
            var size = sizes[i];
            if (x > 0 && x + size.Width > width)
                (x, y, rowHeight) = (0, y + rowHeight + gap, 0);
            if (y > 0 && y + size.Height > largest)
                (sheet, x, y, rowHeight) = (sheet + 1, 0, 0, 0);
            places[i] = (sheet, SKRectI.Create(x, y, size.Width, size.Height));
            x += size.Width + gap;
            rowHeight = Math.Max(rowHeight, size.Height);
        }

        return places;
    }

    /// <param name="painted">The pictures came with small losses (as WebP) and may go on so; without losses their grain would take ten times the room.</param>
    static byte[] Draw((SKBitmap Bitmap, SKRectI Place)[] pictures, bool painted)
    {
        using var sheet = new SKBitmap(new SKImageInfo(pictures.Max(static picture => picture.Place.Right), pictures.Max(static picture => picture.Place.Bottom), SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(sheet))
        {
            canvas.Clear();
            foreach (var (bitmap, place) in pictures)
                canvas.DrawBitmap(bitmap, place.Left, place.Top, SKSamplingOptions.Default);
        }

        using var pixels = sheet.PeekPixels();
        using var data = painted ? pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 90))! : pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 4))!;
        return data.ToArray();
    }

    static List<string[]> ReadLines(byte[] file) =>
        [.. Encoding.UTF8.GetString(file).Split('\n').Select(static line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))];

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
