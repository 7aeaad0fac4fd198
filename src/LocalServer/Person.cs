using System.Xml;
using System.Xml.Linq;

namespace Sixfold.LocalServer;

/// <summary>Somebody who lives in town without a player, as content/players/people.xml describes.</summary>
public sealed record Person(int Id, string Name, int Hero, int Level, int Vip, string Guild)
{
    /// <summary>The heroes beside the person's own.</summary>
    public int[] Team { get; private init; } = [];

    /// <summary>Leads as many as there are places.</summary>
    public bool IsComplete => Team.Length >= 5;

    /// <summary>Makes friends with whoever asks, and sends them something now and then.</summary>
    public bool IsFriendly { get; private init; }

    /// <summary>Names of the described players whose friend the person is from the start.</summary>
    string[] Friends { get; init; } = [];

    /// <summary>What the world channel hears of the person.</summary>
    public string[] Says { get; private init; } = [];

    (int From, int To)[] Hours { get; init; } = [];

    public bool IsAround(DateTimeOffset localTime) => Hours.Any(hours => localTime.Hour >= hours.From && localTime.Hour < hours.To);

    public bool Knows(string startingPlayer) => Friends.Contains(startingPlayer);

    /// <summary>The hour at which the person first comes out.</summary>
    public int Rises => Hours.Length > 0 ? Hours[0].From : 0;

    internal static Person[] ReadAll(Tables tables, string file) => [.. tables.Read(file).Elements("person").Select(element => TryRead(element, file)).OfType<Person>()];

    static Person? TryRead(XElement element, string file)
    {
        try
        {
            return Read(element);
        }
        catch (Exception exception) when (exception is FormatException or ArgumentNullException or IndexOutOfRangeException)
        {
            Log.Error($"{file}, line {((IXmlLineInfo)element).LineNumber}: {exception.Message}");
            return null;
        }
    }

    static Person Read(XElement element) => new(
        element.Number("id"),
        (string)element.Attribute("name")!,
        element.Number("hero"),
        element.Number("level"),
        element.Number("vip"),
        element.Text("guild"))
    {
        Team = [.. element.Words("team").Select(int.Parse)],
        IsFriendly = element.Text("friendly") == "yes",
        Friends = element.Words("friends"),
        Says = [.. element.Elements("says").Select(line => line.Value)],
        Hours = [.. element.Words("hours").Select(ReadHours)],
    };

    static (int, int) ReadHours(string text)
    {
        var ends = text.Split('-');
        return (int.Parse(ends[0]), int.Parse(ends[1]));
    }
}
