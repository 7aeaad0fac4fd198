using System.Reflection;

namespace Sixfold.Art.Descriptions;

/// <summary>All drawing methods by name: every public static method that takes an easel.</summary>
static class Hands
{
    static readonly Dictionary<string, Action<Easel>> All = typeof(Hands).Assembly.GetTypes()
        .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
        .Where(method => method.GetParameters() is [{ ParameterType: var type }] && type == typeof(Easel))
        .ToDictionary(method => method.Name, method => method.CreateDelegate<Action<Easel>>(), StringComparer.Ordinal);

    /// <summary>Complains at once about rows that nothing can draw, and about two of one name.</summary>
    public static void Check(IReadOnlyList<Row> rows)
    {
        foreach (var row in rows)
            foreach (var kind in new[] { row.Kind, row.Text("thing", row.Kind) })
                if (!All.ContainsKey(kind)) throw new InvalidDataException($"{row.Folder}/{row.Name}: no method draws a {kind}");
        if (rows.GroupBy(row => (row.Folder, row.Name)).FirstOrDefault(same => same.Skip(1).Any()) is { } twice)
            throw new InvalidDataException($"{twice.Key.Folder}/{twice.Key.Name} is described twice");
    }

    public static void Draw(Easel easel) => All[easel.Row.Kind](easel);
}
