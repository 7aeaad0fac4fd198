namespace Sixfold.Art;

/// <summary>
/// Makes one family of pictures or sounds from descriptions in content/. Makers are found by this interface.
/// The same description must always give the same bytes: no clock, no random numbers without a fixed seed.
/// </summary>
public interface IMaker
{
    IEnumerable<MadeFile> List(string contentFolder);
}

/// <summary>One file that can be made.</summary>
/// <param name="Path">
/// Where the client will look for it: "Sprite/Hero/name.png", "Texture/Module/name.png", "Audio/Music/name.mp3" (any decodable format);
/// a picture "name" of the atlas "Module/Atlas" is "Atlases/Module/Atlas/name.png".
/// </param>
/// <param name="Inputs">Everything of the description that the result depends on; it is made again only when this text or <see cref="Code"/> changes.</param>
/// <param name="Make">Called on any thread, many at a time.</param>
public sealed record MadeFile(string Path, string Inputs, Func<byte[]> Make)
{
    readonly string? code;

    /// <summary>Version of the code that makes it: if nothing else is said, all that lies in the maker's namespace.</summary>
    public string Code
    {
        get => code ?? CodeVersion.OfNamespace(Make.Method.DeclaringType!.Namespace!);
        init => code = value;
    }
}
