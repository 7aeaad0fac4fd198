namespace Sixfold;

/// <summary>Loads templates, pictures and atlases from the bundles.</summary>
[ForScripts]
public sealed class AssetManager
{
    public static AssetManager Instace { get; } = new();

    /// <summary>The template itself, not a copy; none when it is missing.</summary>
    public Template? LoadAtModule(string name, string module) => Sixfold.Engine.Assets.Load<Template>($"Modules/{module}/{name}.tmpl");

    public void UnloadUnsed() => Stage.Current?.ReleaseUnusedAssets();
}
