using System.Globalization;
using System.Text;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Descriptions;

/// <summary>
/// The pictures described in content/art/interface, things and scenes. Attributes it reads itself:
/// folder, name; size ("width height" in pixels); units (size of the space the method draws in, by default the pixels); line;
/// large and largeSize (folder and size of a second, larger copy); frames (number of pictures of an animation, named name_01 …);
/// photo (quality of a painted picture that is stored with small losses);
/// dim (the same picture without its colours and its light: what can't be used yet);
/// density (pixels for each unit, the same in a whole folder: above 1 for what shall stay sharp in large windows);
/// slice ("left top right bottom": the borders that keep their size when the picture is stretched, listed in the folder's slices.txt).
/// </summary>
public sealed class PictureMaker : IMaker
{
    static readonly string[] Folders = ["interface", "things", "scenes"];

    public IEnumerable<MadeFile> List(string contentFolder)
    {
        var rows = Folders.Select(folder => Path.Combine(contentFolder, "art", folder)).Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*.xml").Order(StringComparer.Ordinal)).SelectMany(Row.Read).ToList();
        Hands.Check(rows);
        return rows.SelectMany(Pictures).Concat(rows.Where(row => row.Has("slice") || row.Has("density")).GroupBy(row => row.Folder, StringComparer.Ordinal).Select(Slices));
    }

    static IEnumerable<MadeFile> Pictures(Row row)
    {
        if (row.Has("frames")) return Frames(row);
        var picture = File(row, row.Folder, row.Name, row.Numbers("size", 2), 0);
        return row.Has("large") ? [picture, File(row.With("line", "1").With("density", "1"), row.Text("large"), row.Name, row.Numbers("largeSize", 2), 0)] : [picture];
    }

    static IEnumerable<MadeFile> Frames(Row row)
    {
        var count = row.Number("frames");
        for (var frame = 0; frame < count; frame++)
            yield return File(row, row.Folder, $"{row.Name}_{frame + 1:00}", row.Numbers("size", 2), (float)frame / count);
    }

    static MadeFile File(Row row, string folder, string name, float[] size, float moment)
    {
        var units = row.Has("units") ? row.Numbers("units", 2) : size;
        var density = row.Numbers("density", 1, 1)[0];
        var (width, height) = ((int)MathF.Round(size[0] * density), (int)MathF.Round(size[1] * density));
        void Draw(SKCanvas canvas)
        {
            using var dim = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([.24f, .3f, .08f, 0, .02f, .22f, .3f, .09f, 0, .02f, .23f, .32f, .14f, 0, .035f, 0, 0, 0, 1, 0]) };
            canvas.Scale(width / units[0], height / units[1]);
            if (row.Has("dim")) canvas.SaveLayer(dim);
            Hands.Draw(new Easel(canvas, row, units[0], units[1], row.Numbers("line", 1, 1)[0], moment));
            if (row.Has("dim")) canvas.Restore();
        }

        return new MadeFile($"{folder}/{name}.png", $"{row} {name} {moment}", () => !row.Has("photo") ? Png.Draw(width, height, Draw)
            : folder.StartsWith("Atlases/", StringComparison.Ordinal) ? Photo.DrawForSheet(width, height, Draw)
            : Photo.Draw(width, height, row.Number("photo"), Draw)) { Code = Hands.VersionOf(row) };
    }

    static MadeFile Slices(IGrouping<string, Row> atlas)
    {
        var text = new StringBuilder();
        var density = atlas.First().Numbers("density", 1, 1)[0];
        if (density != 1) text.Append(CultureInfo.InvariantCulture, $"density {density}\n");
        foreach (var row in atlas.Where(row => row.Has("slice")))
            text.Append(CultureInfo.InvariantCulture, $"{row.Name} {string.Join(' ', row.Numbers("slice", 4).Select(border => (int)MathF.Round(border * density)))}\n");
        var lines = text.ToString();
        return new MadeFile($"{atlas.Key}/slices.txt", lines, () => Encoding.UTF8.GetBytes(lines)) { Code = "" };
    }
}
