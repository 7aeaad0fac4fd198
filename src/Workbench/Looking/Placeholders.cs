/*
 * Wraps the asset source and fills its gaps: the real source is asked first, and only a missing
 * atlas or image is replaced. Use installs one instance both as the source and as the maker of
 * missing atlas pictures, so the two share the drawn images. These are kept by name, which means
 * that a name is drawn and warned about once per instance.
 */
using SkiaSharp;

namespace Sixfold.Workbench.Looking;

/// <summary>Striped boxes with names on them in place of pictures that nobody has drawn yet.</summary>
sealed class Placeholders(IAssetSource source) : IAssetSource
{
    readonly Dictionary<string, Image> images = [];
    readonly Dictionary<string, Atlas> atlases = [];

    public static void Use()
    {
        // The source must already be set, as it becomes the one that is asked first.
        var placeholders = new Placeholders(Assets.Source!);
        Assets.Source = placeholders;
        Atlas.Placeholder = placeholders.Picture;
    }

    /// <summary>
    /// Types other than atlases and images stay null when the source has none. Images are known by
    /// file name without folder or extension, so equal names in two folders share one picture.
    /// </summary>
    public T? Load<T>(string path) where T : class => source.Load<T>(path) ?? typeof(T) switch
    {
        // The empty atlas is kept, so that the same path gives the same object again.
        var type when type == typeof(Atlas) => (T)(object)(atlases.TryGetValue(path, out var atlas) ? atlas : atlases[path] = new Atlas(path, [])),
        var type when type == typeof(Image) => (T)(object)Draw(Path.GetFileNameWithoutExtension(path)),
        _ => null,
    };

    AtlasPicture Picture(string name) => new(name, Draw(name), SKRectI.Create(96, 96), default);

    Image Draw(string name)
    {
        if (images.TryGetValue(name, out var known))
            return known;
        using var surface = SKSurface.Create(new SKImageInfo(96, 96));
        using var paint = new SKPaint { Color = new SKColor(200, 60, 160, 150), IsAntialias = true, StrokeWidth = 6 };
        surface.Canvas.Clear(new SKColor(60, 20, 60, 150));
        // Starts left of the picture, because the stripes lean to the right: the one from x = -96
        // ends in the upper left corner, and those after it fill the upper left half.
        for (var x = -96; x < 96; x += 20)
            surface.Canvas.DrawLine(x, 96, x + 96, 0, paint);
        using var font = new SKFont(SKTypeface.Default, 15);
        paint.Color = SKColors.White;
        // Breaks the name into lines of 11 characters: 25 characters make lines of 11, 11 and 3.
        for (var i = 0; i * 11 < name.Length; i++)
            surface.Canvas.DrawText(name[(i * 11)..Math.Min(name.Length, i * 11 + 11)], 3, 18 + i * 17, SKTextAlign.Left, font, paint);
        Log.Warning($"Nobody has drawn the picture {name} yet");
        return images[name] = new Image(name, surface.Snapshot());
    }
}
