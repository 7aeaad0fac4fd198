using System.Globalization;
using System.Xml.Linq;

namespace Sixfold.Engine;

/// <summary>
/// The parts, skins and motions of a jointed figure. As a file:
/// <c>&lt;Skeleton atlas="Bonar/hero7"&gt;&lt;Part name="Body" picture="body" pos="0 80" depth="2"/&gt;&lt;Skin name="red"&gt;&lt;Picture part="Body" name="body_red"/&gt;&lt;/Skin&gt;
/// &lt;Motion name="idle"&gt;&lt;Track …/&gt;&lt;Event time="0.3" name="EVENT_ATTACK"/&gt;&lt;/Motion&gt;&lt;/Skeleton&gt;</c>
/// A part's parent is the path of an earlier part.
/// </summary>
public sealed class SkeletonData
{
    readonly Dictionary<string, Motion> motions = [];
    readonly Dictionary<(string Skin, string Part), string> skins = [];

    public sealed record Part(string Name, string Parent, string Picture, Vector2 Position, float Turn, int Depth)
    {
        public string Path => Parent.Length == 0 ? Name : $"{Parent}/{Name}";
    }

    public sealed record Motion(Clip Clip, (float Time, string Name)[] Events);

    public IReadOnlyList<Part> Parts { get; private init; } = [];

    public Atlas? Atlas { get; private init; }

    public Motion? Find(string name) => motions.GetValueOrDefault(name);

    /// <summary>The part's picture in a skin, or its own where the skin has none.</summary>
    public string PictureOf(Part part, string skin) => skins.GetValueOrDefault((skin, part.Path), part.Picture);

    /// <summary>Throws a <see cref="FormatException"/> that says what is wrong.</summary>
    public static SkeletonData Read(string name, Stream file, Func<string, Atlas?> findAtlas)
    {
        try
        {
            var root = XDocument.Load(file).Root!;
            var data = new SkeletonData
            {
                Atlas = root.Attribute("atlas") is { } atlas ? findAtlas(atlas.Value) : null,
                Parts = [.. root.Elements("Part").Select(ReadPart)],
            };
            foreach (var motion in root.Elements("Motion"))
                data.motions[motion.Attribute("name")!.Value] = new Motion(Clip.Read(motion.Attribute("name")!.Value, motion),
                    [.. motion.Elements("Event").Select(static moment => (Number(moment, "time"), moment.Attribute("name")!.Value))]);
            foreach (var picture in root.Elements("Skin").Elements("Picture"))
                data.skins[(picture.Parent!.Attribute("name")!.Value, picture.Attribute("part")!.Value)] = picture.Attribute("name")!.Value;
            return data;
        }
        catch (Exception exception) when (exception is not FormatException)
        {
            throw new FormatException($"The skeleton {name} can't be read: {exception.Message}", exception);
        }
    }

    static Part ReadPart(XElement element)
    {
        var position = element.Attribute("pos")?.Value.Split(' ').Select(number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray() ?? [0, 0];
        return new Part(element.Attribute("name")!.Value, element.Attribute("parent")?.Value ?? "", element.Attribute("picture")?.Value ?? "",
            new Vector2(position[0], position[1]), Number(element, "turn"), (int)Number(element, "depth"));
    }

    static float Number(XElement element, string attribute) =>
        element.Attribute(attribute) is { } number ? float.Parse(number.Value, CultureInfo.InvariantCulture) : 0;
}
