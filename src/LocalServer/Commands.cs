using System.Text.Json;
using Sixfold.LocalServer.Features;
using CultureInfo = System.Globalization.CultureInfo;

namespace Sixfold.LocalServer;

/// <summary>What can be typed into a running server, to see how the client takes it.</summary>
sealed class Commands(Server server)
{
    const string Help = """
        delay SECONDS                   replies, pushes and files come that much later
        lose MODULE COMMAND             replies of this pair are lost; again: they are not
        cut                             the next reply breaks off, and the connection with it
        drop                            all connections end at once
        push MODULE COMMAND JSON        to everybody online
        give KIND,ID,COUNT              to everybody online
        event ID                        an event of lists/events.xml begins today; again: it ends, and pays what was not claimed
        later 6h                        sets the world's clock ahead, also by days (2d), minutes (30m) or to a time: 20:00, Sat 20:00
        show NAME                       everything that a player has
        player NAME                     new characters begin as content/players/NAME.xml says
        quit
        """;

    public string Run(string line)
    {
        var words = line.Split(' ', 4, StringSplitOptions.RemoveEmptyEntries);
        try
        {
            return Run(words);
        }
        catch (Exception exception) when (exception is FormatException or OverflowException or IndexOutOfRangeException or JsonException)
        {
            return $"{exception.Message}\n{Help}";
        }
    }

    string Run(string[] words)
    {
        switch (words.FirstOrDefault())
        {
            case "delay":
                server.Switches.Delay = TimeSpan.FromSeconds(double.Parse(words[1]));
                return "ok";
            case "lose":
                var pair = (int.Parse(words[1]), int.Parse(words[2]));
                if (!server.Switches.Lost.Remove(pair))
                    server.Switches.Lost.Add(pair);
                return "ok";
            case "cut":
                server.Switches.CutNext = true;
                return "ok";
            case "drop":
                server.DropConnections();
                return "ok";
            case "push":
                var content = Wire.Read(JsonDocument.Parse(words.ElementAtOrDefault(3) ?? "{}").RootElement);
                return ForAll(player => player.Push(int.Parse(words[1]), int.Parse(words[2]), content!));
            case "give":
                return ForAll(player => player.Add(words[1]));
            case "event":
                var said = "";
                server.World.Do(() => said = Calendar.Call(server.World, int.Parse(words[1])));
                return said;
            case "show":
                return server.World.Describe(words[1]) ?? "Nobody has this name";
            case "later":
                return SetAhead(string.Join(' ', words[1..]));
            case "player":
                server.World.Options.StartingPlayer = words[1];
                return "ok";
            default:
                return Help;
        }
    }

    string SetAhead(string time)
    {
        server.World.Later(Wait(time));
        return $"It is {server.World.Clock.GetLocalNow().ToString("ddd yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture)}";
    }

    TimeSpan Wait(string time) => time.LastOrDefault() switch
    {
        'd' => TimeSpan.FromDays(Count(time)),
        'h' => TimeSpan.FromHours(Count(time)),
        'm' => TimeSpan.FromMinutes(Count(time)),
        _ => TimeSpan.FromSeconds(server.World.Next(time) - server.World.Now),
    };

    static double Count(string time) => double.Parse(time[..^1], CultureInfo.InvariantCulture);

    string ForAll(Action<Player> action)
    {
        var count = 0;
        server.World.Do(() =>
        {
            foreach (var player in server.World.Online.ToList())
            {
                action(player);
                count++;
            }
        });
        return $"{count} players";
    }
}
