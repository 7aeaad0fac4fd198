/*
 * Runs one server over a state file and answers console lines with command results. Main reads the
 * options, takes a lock file beside the state, and only then lets Start build the server, so a
 * second process gives up before it touches the state. The exit code is 1 when the lock or the
 * start fails, and 0 after a normal end.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Sixfold.LocalServer;

/// <summary>Runs the server until its input ends or says "quit". Options: --game-port, --web-port, --state, --content, --cdn, --player.</summary>
static class Program
{
    static int Main(string[] arguments)
    {
        Console.OutputEncoding = Encoding.UTF8;
        // Arguments are taken in pairs: "--state a.db --player x" gives two entries. A last one
        // without a partner is dropped, and an option given twice throws.
        var given = arguments.Chunk(2).Where(pair => pair.Length == 2).ToDictionary(pair => pair[0], pair => pair[1]);
        string Read(string name, string otherwise) => given.GetValueOrDefault("--" + name, otherwise);
        var state = Read("state", "build/world.db");
        // Declared before the server and so disposed after it: the lock is held until the world is
        // closed.
        using var own = TakeAlone(state + ".lock");
        if (own is null)
        {
            Console.Error.WriteLine($"The game is open already: another server keeps its players in {state}");
            return 1;
        }

        using var server = Start(new WorldOptions
        {
            GamePort = int.Parse(Read("game-port", "0")),
            WebPort = int.Parse(Read("web-port", "0")),
            StateFile = state,
            ContentFolder = Read("content", "content"),
            CdnFolder = Read("cdn", "build/cdn"),
            StartingPlayer = Read("player", "begin"),
        });
        if (server is null)
            return 1;
        // The game port is read back from its socket, since 0 in the options lets the system
        // choose.
        Console.WriteLine($"game port {server.GamePort}, web port {server.WebPort}");

        var commands = new Commands(server);
        while (Console.ReadLine() is { } line && line != "quit")
            Console.WriteLine(commands.Run(line));
        return 0;
    }

    /// <summary>None while another process has it: two servers would write over each other's players.</summary>
    static FileStream? TakeAlone(string path)
    {
        // The full path comes first because a bare file name has no folder part to create.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        try
        {
            // The open handle is the lock, not the file's existence, so a file left by a crash
            // stops nobody.
            return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            return null;
        }
    }

    static Server? Start(WorldOptions options)
    {
        try
        {
            return new Server(options);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or SocketException or HttpListenerException)
        {
            Console.Error.WriteLine($"The server can't start: {exception.Message}");
            return null;
        }
    }
}
