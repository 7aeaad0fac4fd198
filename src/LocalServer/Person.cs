using System.Xml.Linq;

namespace Sixfold.LocalServer;

/// <summary>Somebody who lives in town without a player, as content/players/people.xml describes.</summary>
public sealed record Person(int Id, string Name, int Hero, int Level, long Power, string Guild)
{
    internal static Person[] ReadAll(string contentFolder)
    {
        var path = Path.Combine(contentFolder, "players", "people.xml");
        return File.Exists(path) ? [.. XElement.Load(path).Elements("person").Select(Read)] : [];
    }

    static Person Read(XElement element) => new(
        (int)element.Attribute("id")!,
        (string)element.Attribute("name")!,
        (int)element.Attribute("hero")!,
        (int)element.Attribute("level")!,
        (long)element.Attribute("power")!,
        (string?)element.Attribute("guild") ?? "");
}
