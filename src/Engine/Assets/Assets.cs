namespace Sixfold.Engine;

/// <summary>
/// Where templates find what they name. The client answers from its bundles; built-in assets come from the program.
/// </summary>
public interface IAssetSource
{
    /// <summary>The asset of this kind (<see cref="Template"/>, <see cref="Image"/>, <see cref="Atlas"/>, <see cref="SoundClip"/>, <see cref="Clip"/>, <see cref="SkeletonData"/>, byte[]), or none.</summary>
    T? Load<T>(string path) where T : class;
}

/// <summary>The engine's view of all assets.</summary>
public static class Assets
{
    public static IAssetSource? Source { get; set; }

    public static T? Load<T>(string path) where T : class => Source?.Load<T>(path);

    internal static void ReleaseUnused()
    {
    }
}
