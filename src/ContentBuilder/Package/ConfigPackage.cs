/*
 * Packs the tables and package scripts into one encrypted, signed file. Run gathers them behind a
 * map, hashes names and contents into a key, and lets Outputs turn that key into a version, which
 * is both published in Values and signed with the data.
 */
using System.Globalization;
using System.Text;
using Sixfold.ContentBuilder.Tables;

namespace Sixfold.ContentBuilder.Package;

/// <summary>
/// The tables of content/tables and the scripts of content/scripts/package in the one file that clients load after the login.
/// </summary>
sealed class ConfigPackage : IBuildStep
{
    /// <summary>
    /// A step that reads "xmlversion" needs a higher number, or it still sees the 1 that Values
    /// starts with.
    /// </summary>
    public int Order => 20;

    public void Run(ContentBuild build)
    {
        var tables = TableSet.Read(build.ContentFolder);
        var map = string.Concat(tables.Keys.Select(static name => $"{name}.xml={name}\n"));
        var scripts = build.Files("scripts/package", "*.lua").Select(static found => new PackageFile(found.Path, "lua", File.ReadAllBytes(found.File)));
        PackageFile[] files =
        [
            new("Config.txt", "xml", Encoding.UTF8.GetBytes(map)),
            .. tables.Select(static table => new PackageFile(table.Key + ".xml", "xml", Encoding.UTF8.GetBytes(table.Value))),
            .. scripts,
        ];

        var key = Cache.KeyOf(files.SelectMany(static file => (string[])[file.Name, Cache.KeyOf(file.Data)]));
        var version = build.Outputs.Version("package", key);
        build.Values["xmlversion"] = version.ToString(CultureInfo.InvariantCulture);
        build.WriteSigned($"{build.ServedFolder}/xml/{build.ResourceFlag}_64bit.vt", version, PackageWriter.Write(files, build.Keys.Settings));
    }
}
