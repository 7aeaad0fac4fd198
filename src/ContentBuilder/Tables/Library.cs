using System.Xml;
using System.Xml.Linq;

namespace Sixfold.ContentBuilder.Tables;

/// <summary>What all tables share: the lists that they are made from, and the functions of content/tables/curves.xml.</summary>
sealed class Library
{
    readonly string folder;
    readonly Dictionary<string, XElement> files = [];
    readonly Dictionary<string, XElement> curves;

    public Library(string folder)
    {
        this.folder = folder;
        curves = File.Exists(Path.Combine(folder, "curves.xml")) ? Elements("curves.xml", "curve").ToDictionary(static curve => (string)curve.Attribute("name")!) : [];
    }

    public static XElement Load(string path)
    {
        try
        {
            return XDocument.Load(path, LoadOptions.SetLineInfo).Root!;
        }
        catch (XmlException exception)
        {
            throw new FormatException($"{path}: {exception.Message}", exception);
        }
    }

    public bool Has(string file) => File.Exists(Path.Combine(folder, file));

    /// <summary>Of all files that the pattern names, from the folder of the tables on.</summary>
    public IEnumerable<XElement> Elements(string pattern, string name)
    {
        var path = Path.Combine(folder, pattern);
        foreach (var file in Directory.GetFiles(Path.GetDirectoryName(path)!, Path.GetFileName(path)).Order(StringComparer.Ordinal))
        {
            if (!files.TryGetValue(file, out var root))
                files[file] = root = Load(file);
            foreach (var element in root.DescendantsAndSelf(name))
                yield return element;
        }
    }

    /// <summary>A curve is a formula of its numbers, or a list of values counted from 1.</summary>
    public object? Call(string name, List<object> given, Scope scope)
    {
        if (!curves.TryGetValue(name, out var curve))
            return null;
        if (curve.Attribute("values") is { } list)
            return Scope.Value(list.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries)[(int)Formula.Number(given[0]) - 1]);
        var inner = scope.Inner();
        foreach (var (parameter, value) in ((string)curve.Attribute("of")!).Split(' ').Zip(given))
            inner[parameter] = value;
        return new Formula((string)curve.Attribute("is")!, inner).Value();
    }
}
