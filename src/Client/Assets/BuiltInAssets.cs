namespace Sixfold;

/// <summary>What comes with the program, so that it can show something before any bundle is there.</summary>
static class BuiltInAssets
{
    public const string FileName = "resources.bundle";

    static (string Path, Bundle? Bundle) open = ("", null);

    public static T? Load<T>(string path) where T : class
    {
        var place = Path.Combine(Services.Desktop.ProgramFolder, FileName);
        if (open.Path != place)
            open = (place, Bundle.Open(place));
        return open.Bundle?.Load<T>(Path.GetFileNameWithoutExtension(path));
    }

    public static void ReleaseUnused() => open.Bundle?.ReleaseUnused();
}
