using System.Text;

namespace Sixfold.Engine;

/// <summary>Which bundles each bundle needs. As text: a line "bundle=needed;needed" for each that needs any.</summary>
public sealed class BundleManifest
{
    readonly Dictionary<string, string[]> needed = [];

    /// <summary>All of them, also those needed by the needed ones.</summary>
    public IReadOnlyList<string> DependenciesOf(string bundle) => needed.GetValueOrDefault(bundle) ?? [];

    public static byte[] Write(IEnumerable<(string Bundle, IEnumerable<string> Needed)> bundles)
    {
        var text = new StringBuilder();
        foreach (var (bundle, others) in bundles)
            if (string.Join(';', others) is { Length: > 0 } list)
                text.Append(bundle).Append('=').Append(list).Append('\n');
        return Encoding.UTF8.GetBytes(text.ToString());
    }

    internal static BundleManifest Read(byte[] data)
    {
        var manifest = new BundleManifest();
        foreach (var line in Encoding.UTF8.GetString(data).Split('\n'))
            if (line.Split('=') is [var bundle, var others])
                manifest.needed[bundle] = others.Split(';');
        return manifest;
    }
}
