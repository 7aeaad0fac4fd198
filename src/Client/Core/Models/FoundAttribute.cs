using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Sixfold;

/// <summary>Marks static methods that are called for what they are marked with. Nobody lists them: they are found when the first one is needed.</summary>
[AttributeUsage(AttributeTargets.Method)]
abstract class FoundAttribute : Attribute
{
    static readonly Lazy<MethodInfo[]> all = new(FindAll);

    protected static IEnumerable<(MethodInfo Method, T[] Marks)> Find<T>() where T : FoundAttribute =>
        all.Value.Where(static method => method.IsDefined(typeof(T))).Select(static method => (method, method.GetCustomAttributes<T>().ToArray()));

    /// <summary>The file itself lists what is marked. The first picture would wait long for a question to each method of each class.</summary>
    static unsafe MethodInfo[] FindAll()
    {
        var client = typeof(FoundAttribute).Assembly;
        if (!client.TryGetRawMetadata(out var start, out var length))
            throw new InvalidOperationException("The client can't read itself");
        var file = new MetadataReader(start, length);
        return [.. file.CustomAttributes.Select(file.GetCustomAttribute)
            .Where(static mark => mark is { Parent.Kind: HandleKind.MethodDefinition, Constructor.Kind: HandleKind.MethodDefinition })
            .Select(mark => client.ManifestModule.ResolveMethod(MetadataTokens.GetToken(mark.Parent))).OfType<MethodInfo>()
            .Where(static method => method.IsDefined(typeof(FoundAttribute))).Distinct()];
    }
}
