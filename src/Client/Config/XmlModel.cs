using System.Collections.Concurrent;
using System.Globalization;

namespace Sixfold;

/// <summary>All configuration tables of this login: rows by table and key, in the order of the files.</summary>
[ForScripts]
public sealed class XmlModel : Model, ITables
{
    static XmlModel? mInstance;

    // Pushes may ask for rows while the tables are still being read on another thread.
    ConcurrentDictionary<string, OrderedDictionary<string, object>>? mXmlData = [];

    public static XmlModel GetInstance() => mInstance ??= ModelManager.GetModel<XmlModel>();

    /// <summary>Rows whose keys are there already stay as they are.</summary>
    [NotForScripts]
    public void AddXml(string name, OrderedDictionary<string, object> rows)
    {
        if (mXmlData?.TryAdd(name, rows) != false)
            return;
        foreach (var (key, row) in rows)
            mXmlData[name].TryAdd(key, row);
    }

    public void RemoveXml(string name) => mXmlData?.TryRemove(name, out _);

    [NotForScripts]
    public OrderedDictionary<string, object>? GetXml(string name)
    {
        if (mXmlData?.GetValueOrDefault(name) is { } rows)
            return rows;
        Logger.Log("Warning:" + name + ".xml is not found!");
        return null;
    }

    public object? GetXmlItem(string name, string key)
    {
        if (mXmlData?.GetValueOrDefault(name)?.TryGetValue(key, out var row) == true)
            return row;
        Logger.Log("Warning:" + name + ".xml is not found key '" + key + "'");
        return null;
    }

    [NotForScripts]
    public T? GetXmlItem<T>(string key) where T : class => (T?)GetXmlItem(typeof(T).Name, key);

    [NotForScripts]
    public T? GetXmlItem<T>(int key) where T : class => GetXmlItem<T>(key.ToString(CultureInfo.InvariantCulture));

    T? ITables.Find<T>(object key) where T : class => GetXmlItem<T>(key.ToString()!);

    IEnumerable<T> ITables.All<T>() => GetXml(typeof(T).Name)?.Values.Cast<T>() ?? [];

    public override void Destroy()
    {
        base.Destroy();
        mXmlData = null;
        mInstance = null;
    }

    public static object? Get(string name, string key) => GetInstance().GetXmlItem(name, key);

    public static object? Get(string name, int key) => Get(name, key.ToString(CultureInfo.InvariantCulture));

    [NotForScripts]
    public static T? Get<T>(string key) where T : class => GetInstance().GetXmlItem<T>(key);

    [NotForScripts]
    public static T? Get<T>(int key) where T : class => GetInstance().GetXmlItem<T>(key);

    /// <summary>Every row of a table, in a new list; empty when there is no such table.</summary>
    public static List<object> GetAll(string name) => GetInstance().GetXml(name) is { } rows ? [.. rows.Values] : [];

    [NotForScripts]
    public static List<T> GetAll<T>() where T : class => GetInstance().GetXml(typeof(T).Name) is { } rows ? [.. rows.Values.Cast<T>()] : [];
}
