namespace Sixfold;

/// <summary>
/// A static method that names the module which shows what has no screen of its own, and sees to it that this opens at the right page:
/// <c>[ShownElsewhere(ModuleName.Awake)] static string OpenPage() => …</c>.
/// </summary>
sealed class ShownElsewhereAttribute(string module) : FoundAttribute
{
    static readonly Lazy<Dictionary<string, Func<string>>> all = new(static () => Find<ShownElsewhereAttribute>()
        .ToDictionary(static found => found.Marks[0].Module, static found => found.Method.CreateDelegate<Func<string>>()));

    string Module => module;

    public static bool Has(string module) => all.Value.ContainsKey(module);

    /// <summary>The module to open.</summary>
    public static string Prepare(string module) => all.Value.TryGetValue(module, out var prepare) ? prepare() : module;
}
