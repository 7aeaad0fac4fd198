using System.Collections.Concurrent;
using Sixfold.ContentBuilder.Tables;

namespace Sixfold.LocalServer;

/// <summary>The server's own copy of the tables in content/tables, each read when first asked for.</summary>
public sealed class Tables(string contentFolder)
{
    readonly ConcurrentDictionary<string, OrderedDictionary<string, object>> tables = [];

    public IEnumerable<T> All<T>() where T : class, IXmlRecord => Rows<T>().Values.Cast<T>();

    public T? Find<T>(object key) where T : class, IXmlRecord => (T?)Rows<T>().GetValueOrDefault(key.ToString()!);

    /// <summary>The row, or a refusal: players cannot ask for what does not exist.</summary>
    public T Get<T>(object key) where T : class, IXmlRecord => Find<T>(key) ?? throw new Refusal("没有这个物品");

    OrderedDictionary<string, object> Rows<T>() => tables.GetOrAdd(typeof(T).Name, name =>
    {
        if (TableSet.Read(contentFolder, name) is { } text)
            return TableReader.Read(text, name);
        Log.Warning($"The table {name} is missing; the server takes it for empty");
        return [];
    });
}
