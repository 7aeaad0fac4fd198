/*
 * Carries out commands on players: two act on everybody online, one describes a player, and one
 * sets how new characters begin. Push and Give only choose an action, which ForAll runs for each
 * player inside one World.Do call. The returned string is the command's answer.
 */
using System.Text.Json;

namespace Sixfold.LocalServer;

/// <summary>What can be done to players from outside.</summary>
static class PlayerCommands
{
    [Command("push MODULE COMMAND JSON", "to everybody online")]
    static string Push(Server server, string[] words)
    {
        var (module, command) = (int.Parse(words[0]), int.Parse(words[1]));
        // Parsed before ForAll, so malformed JSON throws before any player is reached; a missing
        // third word counts as {}.
        var content = Wire.Read(JsonDocument.Parse(words.ElementAtOrDefault(2) ?? "{}").RootElement);
        return ForAll(server, player => player.Push(module, command, content!));
    }

    [Command("give KIND,ID,COUNT", "to everybody online")]
    static string Give(Server server, string[] words)
    {
        var things = words[0];
        return ForAll(server, player => player.Add(things));
    }

    [Command("show NAME", "everything that a player has")]
    static string Show(Server server, string[] words) => server.World.Describe(words[0]) ?? "Nobody has this name";

    [Command("player NAME", "new characters begin as content/players/NAME.xml says")]
    static string Begin(Server server, string[] words)
    {
        server.World.Options.StartingPlayer = words[0];
        return "ok";
    }

    static string ForAll(Server server, Action<Player> action)
    {
        var count = 0;
        server.World.Do(() =>
        {
            // ToList copies the players first, so an action that changes who is online can't break
            // the loop.
            foreach (var player in server.World.Online.ToList())
            {
                action(player);
                count++;
            }
        });
        return $"{count} players";
    }
}
