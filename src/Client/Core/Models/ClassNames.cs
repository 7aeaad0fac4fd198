namespace Sixfold;

/// <summary>
/// The classes of the client that may be made by name: models and table records. A name that is not here makes nothing,
/// whatever else the runtime may hold. Found in one pass when the first name is asked for.
/// </summary>
static class ClassNames
{
    static readonly Lazy<Dictionary<string, Type>> types = new(FindAll);

    /// <summary>The class of this name, or none when there is no such class or it is of another kind.</summary>
    public static Type? Find<T>(string name) => types.Value.TryGetValue(name, out var type) && type.IsAssignableTo(typeof(T)) ? type : null;

    public static T? Make<T>(string name) where T : class => Find<T>(name) is { } type ? (T)Activator.CreateInstance(type, nonPublic: true)! : null;

    public static IEnumerable<string> AllOf<T>() => types.Value.Where(static entry => entry.Value.IsAssignableTo(typeof(T))).Select(static entry => entry.Key);

    static Dictionary<string, Type> FindAll()
    {
        var found = new Dictionary<string, Type>();
        foreach (var type in typeof(ClassNames).Assembly.GetTypes())
            if (type is { IsClass: true, IsAbstract: false, IsGenericTypeDefinition: false } && (type.IsAssignableTo(typeof(IModel)) || type.IsAssignableTo(typeof(IXmlRecord))))
                found.TryAdd(type.Name, type);
        return found;
    }
}
