using System.Globalization;
using System.Reflection;

namespace Sixfold;

/// <summary>
/// A static method that opens the popup about the kind of thing that it takes: <c>[TellsAbout] static void Tell(EquipValue piece)</c>.
/// What the record lacks is filled in on a copy: it may be the player's own.
/// </summary>
sealed class TellsAboutAttribute : FoundAttribute
{
    static readonly Lazy<Dictionary<Type, MethodInfo>> all = new(static () => Find<TellsAboutAttribute>().ToDictionary(static found => found.Method.GetParameters()[0].ParameterType, static found => found.Method));

    /// <summary>Nothing happens for a kind that no popup tells about.</summary>
    public static void Tell(object thing)
    {
        if (all.Value.TryGetValue(thing.GetType(), out var method))
            method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [thing], CultureInfo.InvariantCulture);
    }
}
