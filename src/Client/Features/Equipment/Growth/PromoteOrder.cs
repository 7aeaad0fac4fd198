/*
 * Sorts a mixed list of wearer and pieces: the hero stands before pieces, and pieces follow by
 * place number, an unknown place counting as 0.
 */
namespace Sixfold;

static class PromoteOrder
{
    /// <param name="place">Where a piece is worn.</param>
    public static int Compare(object? left, object? right, Func<object, int?> place) => (left, right) switch
    {
        (HeroValue, EquipPromoteItemValue) => -1,
        (EquipPromoteItemValue, HeroValue) => 1,
        (EquipPromoteItemValue first, EquipPromoteItemValue second) => (place(first.equip) ?? 0).CompareTo(place(second.equip) ?? 0),
        _ => 0,
    };
}
