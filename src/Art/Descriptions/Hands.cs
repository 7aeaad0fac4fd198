using System.Reflection;

namespace Sixfold.Art.Descriptions;

/// <summary>All drawing methods by name: every public static method that takes an easel.</summary>
static class Hands
{
    static readonly Dictionary<string, Action<Easel>> All = typeof(Hands).Assembly.GetTypes()
        .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
        .Where(method => method.GetParameters() is [{ ParameterType: var type }] && type == typeof(Easel))
        .ToDictionary(method => method.Name, method => method.CreateDelegate<Action<Easel>>(), StringComparer.Ordinal);

    public static void Draw(Easel easel)
    {
        if (!All.TryGetValue(easel.Row.Kind, out var draw)) throw new InvalidDataException($"{easel.Row.Folder}/{easel.Row.Name}: no method draws a {easel.Row.Kind}");
        draw(easel);
    }
}
