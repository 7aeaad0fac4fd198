using System.Collections.Concurrent;
using System.Reflection;

namespace Sixfold.Art.Descriptions;

/// <summary>All drawing methods by name: every public static method that takes an easel.</summary>
static class Hands
{
    static readonly Dictionary<string, Action<Easel>> All = typeof(Hands).Assembly.GetTypes()
        .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
        .Where(method => method.GetParameters() is [{ ParameterType: var type }] && type == typeof(Easel))
        .ToDictionary(method => method.Name, method => method.CreateDelegate<Action<Easel>>(), StringComparer.Ordinal);

    static readonly ConcurrentDictionary<(string, string), string> Versions = new();

    /// <summary>Complains at once about rows that nothing can draw, and about two of one name.</summary>
    public static void Check(IReadOnlyList<Row> rows)
    {
        foreach (var row in rows)
            foreach (var kind in (ReadOnlySpan<string>)[row.Kind, ThingOf(row)])
                if (!All.ContainsKey(kind)) throw new InvalidDataException($"{row.Folder}/{row.Name}: no method draws a {kind}");
        if (rows.GroupBy(row => (row.Folder, row.Name)).FirstOrDefault(same => same.Skip(1).Any()) is { } twice)
            throw new InvalidDataException($"{twice.Key.Folder}/{twice.Key.Name} is described twice");
    }

    public static void Draw(Easel easel) => All[easel.Row.Kind](easel);

    /// <summary>Of all code that this picture is drawn with.</summary>
    public static string VersionOf(Row row) => Versions.GetOrAdd((row.Kind, ThingOf(row)), static kinds => CodeVersion.Of(
        [All[kinds.Item1].Method, All[kinds.Item2].Method, .. typeof(PictureMaker).GetMethods(BindingFlags.NonPublic | BindingFlags.Static).Where(method => method.Name == "File")]));

    static string ThingOf(Row row) => row.Text("thing", row.Kind);
}
