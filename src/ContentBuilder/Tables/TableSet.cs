using System.Xml.Linq;

namespace Sixfold.ContentBuilder.Tables;

/// <summary>The readable tables and players of the content, with all their formulas worked out.</summary>
public static class TableSet
{
    /// <summary>The texts of all tables by the name of the record class of their rows, in a fixed order.</summary>
    public static SortedDictionary<string, string> Read(string contentFolder)
    {
        var library = new Library(Folder(contentFolder));
        var tables = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var file in Directory.Exists(Folder(contentFolder)) ? Directory.GetFiles(Folder(contentFolder), "Xml*.xml") : [])
            tables[Path.GetFileNameWithoutExtension(file)] = new TableFile(file, library, "data").Read();
        return tables;
    }

    /// <summary>One table, or null when there is none of that name.</summary>
    public static string? Read(string contentFolder, string name)
    {
        var file = Path.Combine(Folder(contentFolder), name + ".xml");
        return File.Exists(file) ? new TableFile(file, new Library(Folder(contentFolder)), "data").Read() : null;
    }

    /// <summary>What a new character begins with, or null when nobody of that name is described.</summary>
    /// <param name="sex">1 is a man.</param>
    public static XElement? ReadPlayer(string contentFolder, string name, int sex) => ReadPlayer(contentFolder, name, ("sex", (double)sex));

    /// <summary>The same for somebody of whom more is known: names that the description's formulas use.</summary>
    public static XElement? ReadPlayer(string contentFolder, string name, params IEnumerable<(string Name, object Value)> given)
    {
        var file = Path.Combine(contentFolder, "players", name + ".xml");
        return File.Exists(file) ? XElement.Parse(new TableFile(file, new Library(Folder(contentFolder)), null).Read(given)) : null;
    }

    internal static string Folder(string contentFolder) => Path.Combine(contentFolder, "tables");
}
