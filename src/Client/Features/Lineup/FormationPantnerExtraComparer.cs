/*
 * Lets a list of untyped objects be sorted by the typed slot comparer; an entry of another type
 * goes in as null.
 */
using System.Collections;

namespace Sixfold;

/// <summary><see cref="FormationPantnerExtraValueComparer"/> for lists of anything.</summary>
public sealed class FormationPantnerExtraComparer : IComparer
{
    public static FormationPantnerExtraComparer Instance { get; } = new();

    public int Compare(object? left, object? right) =>
        FormationPantnerExtraValueComparer.Instance.Compare(left as FormationItemValue, right as FormationItemValue);
}
