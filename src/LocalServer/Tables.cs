using System.Collections.Concurrent;
using System.Xml;
using System.Xml.Linq;
using Sixfold.ContentBuilder.Tables;

namespace Sixfold.LocalServer;

/// <summary>The server's own copy of the tables in content/tables, each read when first asked for.</summary>
public sealed class Tables(string contentFolder) : ITables
{
    static readonly ConcurrentDictionary<string, (string State, Tables Tables)> known = [];

    internal string ContentFolder => contentFolder;

    /// <summary>One for all worlds of this process that read the same files.</summary>
    public static Tables Of(string contentFolder)
    {
        var folder = new DirectoryInfo(Path.GetFullPath(contentFolder));
        var state = !folder.Exists ? "" : string.Join('|', folder.EnumerateFiles("*.xml", SearchOption.AllDirectories).Select(static file => $"{file.FullName} {file.LastWriteTimeUtc.Ticks}"));
        return known.AddOrUpdate(folder.FullName, _ => (state, new Tables(contentFolder)), (_, last) => last.State == state ? last : (state, new Tables(contentFolder))).Tables;
    }

    readonly ConcurrentDictionary<string, OrderedDictionary<string, object>> tables = [];
    readonly Lazy<Curves> curves = new(() => new Curves(contentFolder));
    readonly ConcurrentDictionary<string, (DateTime Written, XElement Root)> files = [];

    public IEnumerable<T> All<T>() where T : class, IXmlRecord => Rows<T>().Values.Cast<T>();

    public T? Find<T>(object key) where T : class, IXmlRecord => (T?)Rows<T>().GetValueOrDefault(key.ToString()!);

    /// <summary>The row, or a refusal: players cannot ask for what does not exist.</summary>
    public T Get<T>(object key) where T : class, IXmlRecord => Find<T>(key) ?? throw new Refusal("没有这个物品");

    /// <summary>A function of curves.xml: Curve("power", player.User.level).</summary>
    public double Curve(string name, params IEnumerable<double> given) => curves.Value.Of(name, given);

    /// <summary>What so many points of strength are worth in silver.</summary>
    public int Silver(int level, double strength) => (int)(Curve("pay", level) * strength);

    /// <summary>The elements of a list from which tables are made, for what only the server needs to know.</summary>
    public IEnumerable<XElement> List(string name) => Read($"tables/lists/{name}.xml").Elements();

    /// <summary>Any file of the content as it is now. What is missing or damaged counts as empty.</summary>
    public XElement Read(string path)
    {
        var file = Path.Combine(contentFolder, path);
        var written = File.GetLastWriteTimeUtc(file);
        if (files.TryGetValue(path, out var known) && known.Written == written)
            return known.Root;
        var root = new XElement("nothing");
        try
        {
            if (File.Exists(file))
                root = XElement.Load(file, LoadOptions.SetLineInfo);
        }
        catch (Exception exception) when (exception is XmlException or IOException)
        {
            Log.Error($"{file} counts as empty: {exception.Message}");
        }

        files[path] = (written, root);
        return root;
    }

    OrderedDictionary<string, object> Rows<T>() => tables.GetOrAdd(typeof(T).Name, name =>
    {
        if (TableSet.Read(contentFolder, name) is { } text)
            return TableReader.Read(text, name);
        Log.Warning($"The table {name} is missing; the server takes it for empty");
        return [];
    });
}
