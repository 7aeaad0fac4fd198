using Sixfold.Engine;

namespace Sixfold.ContentBuilder.Sources;

/// <summary>
/// Scripts that the start needs. Each folder of content/scripts is one bundle, the files beside them another;
/// the folder "package" travels with the tables instead.
/// </summary>
sealed class ScriptFiles : IContentSource
{
    public IEnumerable<SourceAsset> Find(ContentBuild build)
    {
        foreach (var (path, file) in build.Files("scripts", "*.lua"))
        {
            var folder = path.Contains('/') ? path.Split('/')[0] : "";
            if (folder == "package")
                continue;
            var data = File.ReadAllBytes(file);
            var name = Path.GetFileName(path);
            yield return new SourceAsset(Path.ChangeExtension(path, null), Cache.KeyOf(data), () => [new BundlePart($"{name}.bytes", AssetKind.Bytes, data)], [])
            {
                Bundle = folder.Length == 0 ? "lua/lua64.varn3d" : $"lua/lua64_{folder}.varn3d",
            };
        }
    }
}
