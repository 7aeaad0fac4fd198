/*
 * Finds out by reflection, once for each component class, which steps it overrides, so that
 * StepList can leave out components that would only run the empty base step.
 */
using System.Reflection;

namespace Sixfold.Engine;

/// <summary>Which steps a component class replaces, so that the others cost nothing.</summary>
[Flags]
enum StepKinds
{
    None = 0,
    Frame = 1,
    Late = 2,
    Click = 4,
}

static class StepKindsOf
{
    static readonly Dictionary<Type, StepKinds> known = [];

    public static StepKinds Type(Type type)
    {
        if (known.TryGetValue(type, out var kinds))
            return kinds;
        return known[type] = (Replaces(type, nameof(Component.OnFrame), typeof(float)) ? StepKinds.Frame : 0)
            | (Replaces(type, nameof(Component.OnLate), typeof(float)) ? StepKinds.Late : 0)
            | (Replaces(type, nameof(Component.OnClick)) ? StepKinds.Click : 0);
    }

    /// <summary>
    /// The lookup yields the most derived override, so a step inherited from a class between this
    /// one and Component counts as replaced.
    /// </summary>
    static bool Replaces(Type type, string step, params Type[] arguments) =>
        type.GetMethod(step, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, arguments)!.DeclaringType != typeof(Component);
}
