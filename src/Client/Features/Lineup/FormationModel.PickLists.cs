using System.Collections;

namespace Sixfold;

// What can be put into a place. Things that another slot wears can be taken from it.
public sealed partial class FormationModel
{
    public ListCollection GetBackupHeroes()
    {
        var heroes = mGlobalModel.GetBackupHeroes();
        HeroHelper.SetHeroActiveUnionNum(heroes);
        return Sorted(heroes, HeroUnionComparer.Instance);
    }

    public ListCollection GetBackupHeroesNoFri() => Sorted(mGlobalModel.GetBackupHeroesNoFri(), HeroComparer.Instance);

    public ListCollection GetBackupEquips(int hpos, int minorType) =>
        Sorted(mGlobalModel.GetEquipsByMinorType(minorType).FindAll(item => item.hpos != hpos), EquipUnionComparer.Instance);

    public ListCollection GetBackupTreasure(int hpos, int minorType) =>
        Sorted(mGlobalModel.GetTreasuresByMinorType(minorType).FindAll(item => item.hpos != hpos), TreasureUnionComparer.Instance);

    public ListCollection GetBackupGenuines(int hpos) => Sorted(mGlobalModel.GetBackupGenuinesExceptExp(hpos), GenuineReverseComparer.Instance);

    static ListCollection Sorted(ICollection items, IComparer order)
    {
        var list = new ListCollection(items);
        list.Sort(order.Compare);
        return list;
    }
}
