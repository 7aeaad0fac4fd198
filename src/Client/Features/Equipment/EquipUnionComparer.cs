namespace Sixfold;

/// <summary>Equipment that the selected hero has a bond with goes before all other.</summary>
public sealed class EquipUnionComparer : RankComparer<EquipValue, (bool, (bool, int, int, int, int))>
{
    public static EquipUnionComparer Instance { get; } = new();

    public override (bool, (bool, int, int, int, int)) Rank(EquipValue item) =>
        (HeroHelper.GetEquipActiveUnionNum(item) == 0, EquipValueComparer.Instance.Rank(item));
}
