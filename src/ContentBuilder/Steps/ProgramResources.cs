using System.Text.Json;

namespace Sixfold.ContentBuilder.Steps;

/// <summary>The start-up screen and the common message boxes, which are needed before any bundle is there, in one that comes with the program.</summary>
sealed class ProgramResources : IBuildStep
{
    static readonly string[] folders = ["Modules/Download/", "Modules/Common/"];

    public void Run(ContentBuild build)
    {
        var own = build.Assets.Where(static asset => folders.Any(folder => asset.Path.StartsWith(folder, StringComparison.Ordinal))).ToList();
        var mentioned = own.SelectMany(static asset => asset.Mentions).SelectMany(static text => (string[])[text, Engine.Assets.AtlasPath(text.Split(':')[0]), Engine.Assets.TemplatePath(text)]).ToHashSet();
        var all = own.Concat(build.Assets.Where(asset => !own.Contains(asset) && mentioned.Contains(asset.Path))).ToList();
        build.Outputs.Write("program/resources.bundle", Cache.KeyOf(all.Select(static asset => $"{asset.Path} {asset.Key}")), () => Bundler.Pack(all));
        build.Outputs.Write("program/build.json", JsonSerializer.SerializeToUtf8Bytes(build.Keys.Settings));
    }
}
