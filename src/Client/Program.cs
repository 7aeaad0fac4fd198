/*
 * Turns option pairs into two folders and an optional content address, then loads the settings and
 * runs the game. The exit code is 0 when the run returns and 1 when an exception is caught here.
 */
namespace Sixfold;

/// <summary>Starts the game. Options: --program FOLDER (files that came with it), --data FOLDER (its own), --content ADDRESS (of the first content server).</summary>
static class Program
{
    internal static int Main(string[] arguments)
    {
        // Pairs go by position: in "--data d --content" the last word has no partner and is
        // dropped.
        var given = arguments.Chunk(2).Where(static pair => pair.Length == 2).ToDictionary(static pair => pair[0], static pair => pair[1]);
        var program = Path.GetFullPath(given.GetValueOrDefault("--program", AppContext.BaseDirectory));
        var data = Path.GetFullPath(given.GetValueOrDefault("--data", Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "sixfold")));
        try
        {
            var settings = BuildSettings.Load(Path.Combine(program, "build.json"));
            // One address replaces both content servers; without it the values from build.json
            // stand.
            BuildSettings.Current = given.TryGetValue("--content", out var address) ? settings with { ReleaseContent = address, TestContent = address } : settings;
            GameStart.Run(new SystemDesktop(data, program));
            return 0;
        }
        catch (NoWindowException exception)
        {
            Log.Error(exception.Message);
            return 1;
        }
        catch (Exception exception)
        {
            Log.Error("The game can't go on", exception);
            return 1;
        }
    }
}
