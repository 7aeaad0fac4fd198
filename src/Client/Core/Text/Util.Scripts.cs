/*
 * Connects client code with the script host: it calls or fetches script functions by module and
 * name, and turns script tables into typed maps. The dictionary readers pass through Read, which
 * applies one converter to keys and one to values. Without a script host, function lookups give
 * null, while lookups of a table by name throw.
 */
using System.Globalization;

namespace Sixfold;

public static partial class Util
{
    /// <summary>Calls a function of the scripts; none when there is no script host.</summary>
    public static object?[]? CallMethod(string module, string func, params object?[] args) => ScriptManager.LuaManager?.CallFunction($"{module}.{func}", args);

    public static ScriptFunction? GetMethod(string module, string func) => ScriptManager.LuaManager?.GetFunction($"{module}.{func}");

    public static void AddClick(SceneObject target, ScriptFunction function) => target.Clicked.Add(() => function.Call());

    // Tables of the scripts as maps. A key counts once.

    public static Dictionary<string, object?> GetTableToDictForObject(string tableName) => Read(Table(tableName), Text, static value => value);

    public static Dictionary<string, string> GetTableToDictForString(string tableName) => GetTableToDictForString(Table(tableName));

    public static Dictionary<string, string> GetTableToDictForString(ScriptTable table) => Read(table, Text, Text);

    public static Dictionary<string, int> GetTableToDictForInt(string tableName) => Read(Table(tableName), Text, Number);

    /// <summary>
    /// An entry that is no table throws with the table's name; an element that is no whole number
    /// fails in Number.
    /// </summary>
    public static Dictionary<string, List<int>> GetTableToDictForIntArr(string tableName) =>
        Read(Table(tableName), Text, value =>
            (value as ScriptTable ?? throw new InvalidDataException($"{tableName} has an entry that is no list.")).ToArray().Select(Number).ToList());

    public static Dictionary<int, float> GetTableToDictForFloat(string tableName) =>
        Read(Table(tableName), Number, static value => float.Parse(Text(value), CultureInfo.InvariantCulture));

    /// <summary>The arguments of a request.</summary>
    public static ASObject GetTableToASObject(ScriptTable table)
    {
        var result = new ASObject();
        // Only keys become text; values go in as they are, so a nested table stays a ScriptTable.
        foreach (var (key, value) in table.Entries)
            result[Text(key)] = value;
        return result;
    }

    static ScriptTable Table(string name) =>
        ScriptManager.LuaManager?.GetTable(name) ?? throw new InvalidDataException($"The scripts have no table {name}.");

    static Dictionary<TKey, TValue> Read<TKey, TValue>(ScriptTable table, Func<object?, TKey> key, Func<object?, TValue> value) where TKey : notnull
    {
        var result = new Dictionary<TKey, TValue>();
        // When two keys convert to the same one, the first met wins. The later value is still
        // converted, so a malformed one throws even though it would be dropped.
        foreach (var entry in table.Entries)
            result.TryAdd(key(entry.Key), value(entry.Value));
        return result;
    }

    static string Text(object? value) => TypeHelper.ToString(value);

    /// <summary>
    /// Goes through text, so "1.5" throws here instead of being rounded.
    /// </summary>
    static int Number(object? value) => int.Parse(Text(value), CultureInfo.InvariantCulture);
}
