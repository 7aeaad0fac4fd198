namespace Sixfold.Workbench.Playing;

/// <summary>Plays the game from its sources, on every system that .NET runs on. Closing the window ends everything.</summary>
static class PlayCommand
{
    public const string Usage = """
        usage: play [--player begin|middle|top]
        Plays the game. --player says what the next character that is created begins with.
        """;

    /// <summary>None when the arguments make no sense.</summary>
    public static string? ReadPlayer(string[] arguments) => arguments switch
    {
        [] => "begin",
        ["--player", "begin" or "middle" or "top"] => arguments[1],
        _ => null,
    };

    public static int Run(string player)
    {
        Directory.SetCurrentDirectory(Project.Folder);
        if (!MadeContent.Update())
            return 1;
        using var server = OtherProgram.Start("LocalServer", "--player", player);
        // "game port 41234, web port 41235"; it has said already why there is none.
        if (server.ReadLine() is not { } ports)
            return 1;
        server.PassOn();
        server.TakeCommands();
        return Sixfold.Program.Main(["--program", "build/program", "--data", "build/player", "--content", $"http://127.0.0.1:{ports.Split(' ')[^1]}"]);
    }
}
