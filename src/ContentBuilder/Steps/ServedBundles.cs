/*
 * Serves every packed bundle under a name that holds its MD5, so changed content gets a new
 * address, then publishes the list of them as a signed, versioned file. FirstResources archives
 * FileList and ChannelFiles fills in "resversion", so both depend on this step having run.
 */
using System.Globalization;
using System.Text;

namespace Sixfold.ContentBuilder.Steps;

/// <summary>The bundles under names with their checksums, and the signed list by which clients find what has changed.</summary>
sealed class ServedBundles : IBuildStep
{
    public void Run(ContentBuild build)
    {
        var list = new StringBuilder();
        foreach (var (name, file) in build.Bundles)
        {
            var served = ServedName(name, file.Md5);
            build.Outputs.Repeat($"{build.ResourceFolder}/assetbundle/{served}", $"{Bundler.Folder}/{name}");
            // The size is in units of 1024 bytes with up to three decimals: 1536 bytes become 1.5.
            list.Append(CultureInfo.InvariantCulture, $"{served}|{file.Md5}|{file.Size / 1024.0:0.###}\n");
        }

        var text = Encoding.UTF8.GetBytes(list.ToString());
        build.FileList = text;
        var version = build.Outputs.Version("resources", Cache.KeyOf(text));
        build.Values["resversion"] = version.ToString(CultureInfo.InvariantCulture);
        build.WriteSigned($"{build.ResourceFolder}/files{version}.txt", version, text);
    }

    /// <summary>"ui/login.bundle" becomes "ui/login-9f3c.bundle".</summary>
    static string ServedName(string name, string md5) => name[..^Path.GetExtension(name).Length] + "-" + md5 + Path.GetExtension(name);
}
