/*
 * Ranks stacks of fragments by id and count alone, so that the model's FragmentReverserClass can
 * use the same order for its copies.
 */
namespace Sixfold;

/// <summary>Complete stacks first, then the best, then the largest.</summary>
public sealed class EquipFragmentValueComparer : RankComparer<EquipFragmentValue, (bool, int, long, int)>
{
    public static EquipFragmentValueComparer Instance { get; } = new();

    public override (bool, int, long, int) Rank(EquipFragmentValue fragment) => Rank(fragment.item_id, fragment.num);

    internal static (bool, int, long, int) Rank(int id, long count)
    {
        var row = XmlModel.Get<XmlItemFragment>(id);
        // With need_part 30, a stack of 30 gives false and comes before one of 29, which gives
        // true, whatever their quality.
        return (count < row?.need_part, -(row?.quality ?? 0), -count, id);
    }
}
