namespace Sixfold.Engine;

/// <summary>
/// Where templates find what they name. The client answers from its bundles; built-in assets come from the program.
/// </summary>
public interface IAssetSource
{
    /// <summary>The asset of this kind (<see cref="Template"/>, <see cref="Image"/>, <see cref="Atlas"/>, <see cref="SoundClip"/>, <see cref="Clip"/>, <see cref="SkeletonData"/>, byte[]), or none.</summary>
    T? Load<T>(string path) where T : class;

    /// <summary>Forgets everything that nobody holds any more.</summary>
    void ReleaseUnused()
    {
    }

    /// <summary>Something that it gave away turned out to be damaged.</summary>
    void HearOfDamage()
    {
    }
}

/// <summary>The engine's view of all assets.</summary>
public static class Assets
{
    public static IAssetSource? Source { get; set; }

    public static T? Load<T>(string path) where T : class => Source?.Load<T>(path);

    /// <summary>The path of a template that is written "Module/Template".</summary>
    public static string TemplatePath(string name) => name.EndsWith(".tmpl", StringComparison.Ordinal) ? name : $"Modules/{name}.tmpl";

    /// <summary>The path of an atlas that is written "Module/Atlas".</summary>
    public static string AtlasPath(string name) => name.EndsWith(".tmpl", StringComparison.Ordinal) ? name : $"Atlases/{name}.tmpl";

    internal static void ReleaseUnused() => Source?.ReleaseUnused();

    internal static void ReportDamage(string message)
    {
        Log.Error(message);
        Source?.HearOfDamage();
    }
}
