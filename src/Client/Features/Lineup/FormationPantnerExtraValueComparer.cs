/*
 * Compares pairs, false before true: slot 15 gives (false, 15) and precedes slot 1 with (true, 1);
 * null counts as (true, 0).
 */
namespace Sixfold;

/// <summary>Slot 15 first, then by number.</summary>
public sealed class FormationPantnerExtraValueComparer : IComparer<FormationItemValue>
{
    const int first = 15;

    public static FormationPantnerExtraValueComparer Instance { get; } = new();

    public int Compare(FormationItemValue? left, FormationItemValue? right) =>
        (left?.hpos != first, left?.hpos ?? 0).CompareTo((right?.hpos != first, right?.hpos ?? 0));
}
