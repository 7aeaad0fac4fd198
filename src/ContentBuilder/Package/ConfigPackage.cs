using System.Globalization;
using System.Text;

namespace Sixfold.ContentBuilder.Package;

/// <summary>
/// The tables of content/tables and the scripts of content/scripts/package in the one file that clients load after the login.
/// A table's file is named after its record class.
/// </summary>
sealed class ConfigPackage : IBuildStep
{
    public int Order => 20;

    public void Run(ContentBuild build)
    {
        var tables = build.Files("tables", "*.xml").Select(static found => new PackageFile(found.Path, "xml", File.ReadAllBytes(found.File))).ToList();
        var map = string.Concat(tables.Select(static table => $"{table.Name}={Path.GetFileNameWithoutExtension(table.Name)}\n"));
        var scripts = build.Files("scripts/package", "*.lua").Select(static found => new PackageFile(found.Path, "lua", File.ReadAllBytes(found.File)));
        PackageFile[] files = [new("Config.txt", "xml", Encoding.UTF8.GetBytes(map)), .. tables, .. scripts];

        var key = Cache.KeyOf(files.SelectMany(static file => (string[])[file.Name, Cache.KeyOf(file.Data)]));
        build.Values["xmlversion"] = build.Outputs.Version("package", key).ToString(CultureInfo.InvariantCulture);
        build.WriteSigned($"{build.ServedFolder}/xml/{build.ResourceFlag}_64bit.vt", PackageWriter.Write(files, build.Keys.Settings));
    }
}
