/*
 * Lets whoever runs the server change its Switches by typed commands, which Connection.Send looks
 * at for each frame, or end all connections directly.
 */
using System.Globalization;

namespace Sixfold.LocalServer;

/// <summary>Bad weather, typed into a running server.</summary>
static class WeatherCommands
{
    [Command("delay SECONDS", "replies, pushes and files come that much later")]
    static string Delay(Server server, string[] words)
    {
        // The invariant culture makes 0.5 half a second on every machine. A new value replaces the
        // old one, and 0 ends the delay for later frames.
        server.Switches.Delay = TimeSpan.FromSeconds(double.Parse(words[0], CultureInfo.InvariantCulture));
        return "ok";
    }

    [Command("lose MODULE COMMAND", "replies of this pair are lost; again: they are not")]
    static string Lose(Server server, string[] words)
    {
        var pair = (int.Parse(words[0]), int.Parse(words[1]));
        // Remove returns false if the pair wasn't there, and only then is it added, so the same
        // command switches back and forth.
        if (!server.Switches.Lost.Remove(pair))
            server.Switches.Lost.Add(pair);
        return "ok";
    }

    [Command("cut", "the next reply breaks off, and the connection with it")]
    static string Cut(Server server, string[] words)
    {
        server.Switches.CutNext = true;
        return "ok";
    }

    [Command("drop", "all connections end at once")]
    static string Drop(Server server, string[] words)
    {
        server.DropConnections();
        return "ok";
    }
}
