/*
 * Maps the types that callers ask for to asset kinds, and turns the data of a bundle entry into
 * the object of its kind. An atlas gets its images from the same bundle, while a skeleton looks
 * its atlas up through Assets. Pictures are only measured at first; their pixels are decoded when
 * the Image asks for them.
 */
using SkiaSharp;

namespace Sixfold.Engine;

public enum AssetKind : byte
{
    Bytes,
    Template,
    Image,
    Atlas,
    Sound,
    Clip,
    Skeleton,
    Manifest,
}

/// <summary>How each kind of asset comes out of its data.</summary>
static class AssetKinds
{
    /// <summary>
    /// Null for a type that is no asset.
    /// </summary>
    public static AssetKind? Of<T>() => typeof(T) switch
    {
        var type when type == typeof(Template) => AssetKind.Template,
        var type when type == typeof(Image) => AssetKind.Image,
        var type when type == typeof(Atlas) => AssetKind.Atlas,
        var type when type == typeof(SoundClip) => AssetKind.Sound,
        var type when type == typeof(Clip) => AssetKind.Clip,
        var type when type == typeof(SkeletonData) => AssetKind.Skeleton,
        var type when type == typeof(BundleManifest) => AssetKind.Manifest,
        var type when type == typeof(byte[]) => AssetKind.Bytes,
        _ => null,
    };

    /// <summary>
    /// Bytes, and any kind without a case, come back as the array itself.
    /// </summary>
    public static object? Read(BundleEntry entry, byte[] data, Bundle bundle) => entry.Kind switch
    {
        AssetKind.Template => new Template(entry.Name, PackedTemplate.Read(data)),
        AssetKind.Image => ReadImage(entry, data, bundle),
        AssetKind.Atlas => AtlasFile.Read(entry.Name, data, bundle.Load<Image>),
        AssetKind.Sound => SoundClip.Read(entry.Name, data),
        AssetKind.Clip => Clip.Read(entry.Name, new MemoryStream(data)),
        AssetKind.Skeleton => SkeletonData.Read(entry.Name, new MemoryStream(data), static atlas => Assets.Load<Atlas>(Assets.AtlasPath(atlas))),
        AssetKind.Manifest => BundleManifest.Read(data),
        _ => data,
    };

    static Image ReadImage(BundleEntry entry, byte[] data, Bundle bundle)
    {
        using var codec = SKCodec.Create(new MemoryStream(data)) ?? throw new InvalidDataException("this is no picture");
        var unread = data;
        // The first decoding takes the bytes at hand and lets go of them, so they do not stay in
        // memory beside the picture; later ones read the entry from the bundle again. The exchange
        // gives the array to one thread only.
        return new Image(entry.Name, new Vector2(codec.Info.Width, codec.Info.Height), () => Decode(Interlocked.Exchange(ref unread, null) ?? bundle.ReadAgain(entry)));
    }

    static SKImage? Decode(byte[]? data)
    {
        using var bitmap = data is null ? null : SKBitmap.Decode(data);
        if (bitmap is null)
            return null;
        // Skia can share the pixels of an immutable bitmap with the image, where it would copy
        // those of a mutable one.
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }
}
