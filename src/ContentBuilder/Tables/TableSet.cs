namespace Sixfold.ContentBuilder.Tables;

/// <summary>The tables of content/tables, as clients and servers read them.</summary>
public static class TableSet
{
    /// <summary>Their texts by the name of the record class of their rows, in a fixed order.</summary>
    public static SortedDictionary<string, string> Read(string contentFolder)
    {
        var folder = Path.Combine(contentFolder, "tables");
        var library = new Library(folder);
        var tables = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var file in Directory.GetFiles(folder, "Xml*.xml"))
            tables[Path.GetFileNameWithoutExtension(file)] = new TableFile(file, library).Read();
        return tables;
    }
}
