namespace Sixfold;

/// <summary>What comes with the program, so that it can show something before any bundle is there.</summary>
static class BuiltInAssets
{
    public const string FileName = "resources.bundle";

    static readonly Lazy<Bundle?> bundle = new(static () => Bundle.Open(Path.Combine(Services.Desktop.ProgramFolder, FileName)));

    public static T? Load<T>(string path) where T : class => bundle.Value?.Load<T>(Path.GetFileNameWithoutExtension(path));
}
