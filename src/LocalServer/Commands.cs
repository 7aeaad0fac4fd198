/*
 * Finds the method for a typed line's first word and runs it with the rest; an empty line, an
 * unknown command or words that can't be read are answered with the help.
 */
using System.Reflection;
using System.Text.Json;

namespace Sixfold.LocalServer;

/// <summary>What can be typed into a running server, to see how the client takes it.</summary>
sealed class Commands(Server server)
{
    static readonly Dictionary<string, MethodInfo> commands = Handlers.Find<CommandAttribute, string>(command => command.Name);

    static string Help => string.Join('\n', commands.Values.Select(method => method.GetCustomAttribute<CommandAttribute>()!.Line).Order().Append("quit"));

    public string Run(string line)
    {
        var words = line.Split(' ', 4, StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0 || !commands.TryGetValue(words[0], out var method))
            return Help;
        try
        {
            // Called through a delegate, because MethodInfo.Invoke would by default wrap
            // exceptions and the filter below would miss them. A command that reads a word that
            // wasn't typed ends there with IndexOutOfRangeException.
            return method.CreateDelegate<Func<Server, string[], string>>()(server, words[1..]);
        }
        catch (Exception exception) when (exception is FormatException or OverflowException or IndexOutOfRangeException or JsonException)
        {
            return $"{exception.Message}\n{Help}";
        }
    }
}
