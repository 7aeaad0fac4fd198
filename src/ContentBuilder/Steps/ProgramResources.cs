using System.Text.Json;

namespace Sixfold.ContentBuilder.Steps;

/// <summary>What the start-up screen shows before any bundle is there, in one bundle that comes with the program.</summary>
sealed class ProgramResources : IBuildStep
{
    const string screen = "Modules/Download/";

    public void Run(ContentBuild build)
    {
        var own = build.Assets.Where(static asset => asset.Path.StartsWith(screen, StringComparison.Ordinal)).ToList();
        var mentioned = own.SelectMany(static asset => asset.Mentions).SelectMany(static text => (string[])[text, Engine.Assets.AtlasPath(text.Split(':')[0]), Engine.Assets.TemplatePath(text)]).ToHashSet();
        var all = own.Concat(build.Assets.Where(asset => !own.Contains(asset) && mentioned.Contains(asset.Path))).ToList();
        build.Outputs.Write("program/resources.bundle", Cache.KeyOf(all.Select(static asset => $"{asset.Path} {asset.Key}")), () => Bundler.Pack(all));
        build.Outputs.Write("program/build.json", JsonSerializer.SerializeToUtf8Bytes(build.Keys.Settings));
    }
}
