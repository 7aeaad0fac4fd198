/*
 * Orders food by the award_exp of its XmlItemDirect row, then by item_id; neither side may be
 * null.
 */
namespace Sixfold;

/// <summary>The plainest food first.</summary>
public sealed class DaoHengFoodComparer : IComparer<DaoHengFood>
{
    public static DaoHengFoodComparer Instance { get; } = new();

    public int Compare(DaoHengFood? left, DaoHengFood? right) => (ExperienceOf(left!), left!.item_id).CompareTo((ExperienceOf(right!), right!.item_id));

    /// <summary>
    /// Food without a row counts as 0.
    /// </summary>
    static int ExperienceOf(DaoHengFood food) => XmlModel.Get<XmlItemDirect>(food.item_id)?.award_exp ?? 0;
}
