/*
 * Listens to the static Log.Written event from construction until Dispose, which also puts the
 * channel define back, so it must be disposed before another test runs.
 */
namespace Sixfold.Tests;

/// <summary>What the client writes into its log while this lives.</summary>
sealed class ClientLog : IDisposable
{
    /// <summary>
    /// Set before the constructor's body runs, so it holds the earlier value.
    /// </summary>
    readonly string define = EnvUtil.ChannelDefine;

    public ClientLog()
    {
        EnvUtil.ChannelDefine = "NW_TEST";
        Log.Written += Hear;
    }

    public List<string> Lines { get; } = [];

    public int Errors { get; private set; }

    public void Dispose()
    {
        Log.Written -= Hear;
        EnvUtil.ChannelDefine = define;
    }

    void Hear(LogLevel level, string text)
    {
        Lines.Add(text);
        if (level == LogLevel.Error)
            Errors++;
    }
}
