namespace Sixfold;

/// <summary>
/// A static method without parameters that says whether something waits behind a button, card or tab, named after the module that it opens:
/// <c>[Waits(ModuleName.Fate)] static bool AreThereStars() => …</c>. It is asked again after every answer of the server.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class WaitsAttribute(string place) : FoundAttribute
{
    static readonly Lazy<Dictionary<string, Func<bool>[]>> all = new(static () => Find<WaitsAttribute>()
        .SelectMany(static found => found.Marks, static (found, mark) => (mark.Place, Ask: found.Method.CreateDelegate<Func<bool>>()))
        .GroupBy(static reason => reason.Place, static reason => reason.Ask).ToDictionary(static group => group.Key, static group => group.ToArray()));

    string Place => place;

    public static ReadOnlySpan<Func<bool>> Of(string place) => all.Value.GetValueOrDefault(place);
}
