/*
 * Reads a clip from XML and applies it to an object tree. Each track names an object by path, one
 * value on it and a curve; Apply samples the curves at a time and writes the results straight to
 * the objects. It keeps no playing time, so looping and clamping are up to the caller.
 */
using System.Globalization;
using System.Xml.Linq;

namespace Sixfold.Engine;

/// <summary>
/// Curves for an object tree. As a file:
/// <c>&lt;Clip length="0.5" repeat="once"&gt;&lt;Track path="Body" value="y" keys="0 0; 0.5 20"/&gt;&lt;/Clip&gt;</c>
/// </summary>
public sealed class Clip
{
    public string Name { get; init; } = "";

    /// <summary>Seconds.</summary>
    public float Length { get; init; }

    public Repeat Repeat { get; set; }

    public IReadOnlyList<Track> Tracks { get; init; } = [];

    /// <summary>What a track changes on the object at its path.</summary>
    public enum Value
    {
        X,
        Y,
        Turn,
        ScaleX,
        ScaleY,
        Alpha,
    }

    public sealed record Track(string Path, Value Value, Curve Curve);

    /// <summary>Throws a <see cref="FormatException"/> that says what is wrong.</summary>
    public static Clip Read(string name, Stream file)
    {
        try
        {
            // Errors of XML, numbers and missing attributes all leave as a FormatException; one
            // that is already of that kind passes unchanged.
            var root = XDocument.Load(file).Root!;
            return Read(name, root);
        }
        catch (Exception exception) when (exception is not FormatException)
        {
            throw new FormatException($"The clip {name} can't be read: {exception.Message}", exception);
        }
    }

    internal static Clip Read(string name, XElement root)
    {
        var tracks = root.Elements("Track").Select(ReadTrack).ToArray();
        // Without a length the clip lasts until the latest last key, so keys "0 0; 0.5 20" alone
        // give 0.5. With neither length nor tracks, Max throws.
        return new Clip
        {
            Name = name,
            Tracks = tracks,
            Length = root.Attribute("length") is { } length ? float.Parse(length.Value, CultureInfo.InvariantCulture) : tracks.Max(static track => track.Curve.End),
            Repeat = root.Attribute("repeat") is { } repeat ? Enum.Parse<Repeat>(repeat.Value, ignoreCase: true) : Repeat.Once,
        };
    }

    /// <summary>
    /// A missing path becomes "", while a missing value or keys attribute throws.
    /// </summary>
    static Track ReadTrack(XElement element) => new(
        element.Attribute("path")?.Value ?? "",
        Enum.Parse<Value>(element.Attribute("value")!.Value, ignoreCase: true),
        Curve.Parse(element.Attribute("keys")!.Value));

    /// <summary>Brings the objects below to their state at a time.</summary>
    internal void Apply(SceneObject root, float time)
    {
        // A track whose path finds nothing is skipped, so a clip may run on a tree that lacks some
        // of its objects.
        foreach (var track in Tracks)
            if (root.Find(track.Path) is { } target)
                Set(target, track.Value, track.Curve.At(time));
    }

    static void Set(SceneObject target, Value kind, float value)
    {
        switch (kind)
        {
            case Value.X:
                // Only one axis is replaced, so separate tracks can drive X and Y.
                target.Position = target.Position with { X = value };
                break;
            case Value.Y:
                target.Position = target.Position with { Y = value };
                break;
            case Value.Turn:
                target.Turn = value;
                break;
            case Value.ScaleX:
                target.Scale = target.Scale with { X = value };
                break;
            case Value.ScaleY:
                target.Scale = target.Scale with { Y = value };
                break;
            // Without an IFading component on the target, an alpha track does nothing.
            case Value.Alpha when target.Get<IFading>() is { } fading:
                fading.Alpha = value;
                break;
        }
    }
}
