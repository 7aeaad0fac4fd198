using System.Globalization;
using System.Text;

namespace Sixfold.ContentBuilder.Steps;

/// <summary>
/// The files of content/channel: what tells a client who it is and where its servers are. "{resversion}" and other words in braces
/// are filled in here as far as the build knows them; addresses are left to the server that hands the files out.
/// </summary>
sealed class ChannelFiles : IBuildStep
{
    /// <summary>After all that give versions.</summary>
    public int Order => 100;

    public void Run(ContentBuild build)
    {
        foreach (var (path, file) in build.Files("channel", "*.*"))
        {
            var text = build.Values.Aggregate(File.ReadAllText(file), static (text, value) => text.Replace($"{{{value.Key}}}", value.Value));
            var data = Encoding.UTF8.GetBytes(text);
            build.Outputs.Write($"{build.ServedFolder}/{(path.Contains('/') ? path : $"Channel/{path}")}", data);
            if (path is "channel_define.txt" or "channel_map.txt")
                build.Outputs.Write($"program/Channel/{path}", data);
            if (path == "channel_map.txt")
                build.Outputs.Write($"{build.ServedFolder}/Channel/channel_ver.txt", Encoding.UTF8.GetBytes(build.Outputs.Version("channel map", text).ToString(CultureInfo.InvariantCulture)));
        }
    }
}
